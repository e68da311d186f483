using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Tells a leader whose reach is too short for a place which class would hit all there.</summary>
sealed class RangeHint : Panel
{
    /// <summary>The middle that the rules measure from.</summary>
    const float MiddleX = 960, MiddleY = 540, LeastSize = .8f;

    /// <summary>The rules put it where the creatures stand; it is read above their heads.</summary>
    const float Higher = 180;

    readonly Lens _lens;
    readonly Label _label = new(Style.BodyLight, Align.Center) { Fills = true };

    public RangeHint(Lens lens) : base(Style.Pill)
    {
        _lens = lens;
        (Width, Height, Active) = (470, 52, false);
        Pad = new(20, 6);
        Add(_label);
    }

    public void Follow()
    {
        var hub = GameManager.instance;
        Active = hub is { needRandgeTextGo.Shown: true };
        if (!Active) return;
        _label.Term = hub.recommandClassGos[0].Shown ? "Fight/CommandersReach" : "Fight/WizardsReach";
        Scale = Math.Max(_lens.Zoom, LeastSize);
        X = (MiddleX + hub.needRandgeTextGo.X) * _lens.Zoom - Width / 2;
        Y = _lens.Height(MiddleY - hub.needRandgeTextGo.Y - Higher) - Height / 2;
    }
}
