using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Once fate is open, normal stages now and then leave a skein for it.</summary>
static class FateDrop
{
    const int Chances = 10_000, FineChance = 1, PlainChances = 1000;

    public static void Draw()
    {
        var player = DB_PlayerGameData.Ins;
        if (player.fateGuide.Value < 1) return;
        int drawn = BattleRandom.Ins.Whole(1, Chances + 1);
        if (drawn > PlainChances) return;
        var skein = drawn <= FineChance ? GoodsType.Skein2 : GoodsType.Skein1;
        GoodsKind.Of(skein).Add(1);
        if (Player.instance is { } heroine) BattleShow.Ins.Goods.Add(new(skein, 1, 1, heroine.x, heroine.y, IsGained: true));
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
    }
}
