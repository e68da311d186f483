using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Lets the time of a raid be felt: it flashes when a new grade winds it back, and its last seconds beat.</summary>
sealed class RaidTime(NumberLabel label)
{
    const float LastSeconds = 5, Beat = .22f, Flash = 1.5f, FlashSeconds = .5f;

    static readonly SKColor Gained = Style.StarLit, Ends = Style.Coral.Lit(.3f);

    float _before = float.MaxValue;

    public void Follow(float left)
    {
        // the fight before may have had a smaller one
        if (_before == float.MaxValue) label.Scale = 1;
        if (left > _before) Shine();
        else if (left is > 0 and < LastSeconds) Pulse(left);
        _before = left;
    }

    /// <summary>It is another fight's time now.</summary>
    public void Leave()
    {
        if (_before == float.MaxValue) return;
        _before = float.MaxValue;
        label.KillTweens();
        (label.Color, label.Scale) = (Style.White, 1);
    }

    void Shine()
    {
        label.KillTweens();
        (label.Color, label.Scale) = (Gained, Flash);
        label.ColourTo(Style.White, FlashSeconds, Ease.InQuad);
        label.ScaleTo(1, FlashSeconds, Ease.OutBack);
    }

    void Pulse(float left)
    {
        float sinceBeat = MathF.Ceiling(left) - left;
        label.Color = Ends;
        label.Scale = 1 + Beat * (1 - Ease.OutQuad(sinceBeat));
    }
}
