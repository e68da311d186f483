using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The bar below an enemy. Targets that refill take another colour each time.</summary>
static class HealthBar
{
    static readonly SKColor[] Steps = [Colors.Hex(0xFF9A3C), Colors.Hex(0xFFD84A), Colors.Hex(0xF060C8), Colors.Hex(0x4FA0F0), Colors.Hex(0xF0485A)];

    public static void Draw(SKCanvas canvas, SKRect box, Enemy enemy)
    {
        float radius = box.Height / 2, edge = box.Height * .2f, share = enemy.HpShare;
        canvas.DrawRoundRect(box, radius, radius, Pens.Fill(Style.PlumDeep));
        box.Inflate(-edge, -edge);
        box.Right = box.Left + Math.Max(box.Height, box.Width * share);
        if (share <= 0) return;
        var color = ColorOf(enemy, share);
        canvas.DrawRoundRect(box, radius - edge, radius - edge, Pens.Fill(color));
        canvas.DrawRect(box.Left + radius * .6f, box.Top + edge * .5f, Math.Max(0, box.Width - radius * 1.2f), edge, Pens.Fill(color.Lit(.5f)));
    }

    static SKColor ColorOf(Enemy enemy, float share) =>
        EnemySpawnManager.instance is { } fight && fight.Mode.PaysPerHit ? Steps[enemy.hpColorStep - 1]
        : share > .5f ? Style.Mint : Style.Coral;
}
