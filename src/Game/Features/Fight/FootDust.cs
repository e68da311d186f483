using Tarnwick.Art.Effects;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The puffs that a walking heroine's feet leave on the road.</summary>
sealed class FootDust(FilmShelf films, EffectLayer effects)
{
    const float StepSeconds = .3f, Behind = .5f;

    static readonly SKColor Color = Colors.Hex(0xFFFAF0, 215);

    readonly Light _puff = films.GetLight("foot dust", static () => EffectFilm.Around(.5f, 160, 90, Paint));
    float _sinceStep;

    public void Follow(float x, float y, bool isWalking, float speed, float seconds, double now)
    {
        if (!isWalking) return;
        _sinceStep += seconds * speed;
        if (_sinceStep < StepSeconds) return;
        _sinceStep -= StepSeconds;
        effects.Play(_puff, x - Behind, y, now);
    }

    static void Paint(SKCanvas canvas, float part)
    {
        float grow = Ease.OutCubic(part);
        for (int i = 0; i < 3; i++)
        {
            float x = -4 - i * 24 * grow, y = -4 - (i % 2 * 12 + 8) * grow, radius = (17 - i * 3) * (.4f + .6f * grow) * (1 - part * .4f);
            canvas.DrawCircle(x, y, radius, Pens.Fill(Color.Faded(1 - part)));
        }
    }
}
