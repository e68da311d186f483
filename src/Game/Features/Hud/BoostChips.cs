/*
 * Shows small chips for the bonus hours and the running boosts, all of them calling the same
 * action when clicked. The chips are built once, hidden, in the order in which they stand; after
 * OnWake the followed values just switch them on and off. When boosts are endless, one chip with
 * their icons stands for them all.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Boosts;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What strengthens the player for a while: the server's bonus hours first, then her boosts with the time left.</summary>
public sealed class BoostChips : Row
{
    const float IconSize = 26;

    readonly Button _bonusHours, _endless;
    readonly (Boost Boost, Button Chip)[] _running;

    public BoostChips(Action clicked)
    {
        Width = 410;
        Height = 36;
        Gap = 8;
        _bonusHours = Add(Chip([new IconView(Icon.Clock, IconSize), Words.Term("Hud/BonusHours", Style.NoteLight, Align.Center).Growing()], 150, clicked));
        _running = [.. Boost.All.Select(boost => (boost, Add(Running(boost, clicked))))];
        _endless = Add(Chip([.. Boost.All.Select(Picture), Words.Plain("∞", Style.BodyLight, Align.Center).Growing()], 164, clicked)).Named("endless");
    }

    /// <summary>
    /// Bonus hours and boosts are followed apart, so a change in one leaves the chips of the other
    /// untouched.
    /// </summary>
    protected override void OnWake()
    {
        var bonusHours = GameManager.instance.hotTimeGo;
        this.Follows([bonusHours], () => _bonusHours.Active = bonusHours.Shown);
        this.Follows([.. Boost.Changes], ShowBoosts);
    }

    void ShowBoosts()
    {
        _endless.Active = Boost.AreEndless;
        // A running boost gives up its own chip while boosts are endless, or it would be shown
        // twice.
        foreach (var (boost, chip) in _running) chip.Active = boost.Runs && !Boost.AreEndless;
    }

    /// <summary>
    /// The countdown reads the time left through its lambda, so ShowBoosts has no times to write.
    /// </summary>
    static Button Running(Boost boost, Action clicked) =>
        Chip([Picture(boost), new CountdownLabel(() => boost.Left.Value, Style.NoteLight).Growing()], 96, clicked).Named(boost.Name);

    static IconView Picture(Boost boost) => new(BoostLook.Of(boost).Icon, IconSize);

    /// <summary>
    /// Starts inactive, so a chip takes no part until OnWake's handlers find a reason to show it.
    /// </summary>
    static Button Chip(Node[] content, float width, Action clicked) => new(Style.Pill with { Radius = 18 }, clicked)
    {
        Width = width,
        Height = 36,
        Active = false,
        Content = [new Row { Fills = true, Pad = new(8, 3, 12, 3), Gap = 4, Content = content }],
    };
}
