using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What strengthens the player for a while: the server's bonus hours first, then her boosts with the time left.</summary>
public sealed class BoostChips : Row
{
    static readonly (Icon Icon, Func<DB_PlayerGameData, DB_PrefInt> Left)[] Boosts =
    [
        (Icon.Sword, static player => player.getDamageBuffTime), (Icon.GoldGain, static player => player.getGoldBuffTime),
        (Icon.ExpGain, static player => player.getExpBuffTime), (Icon.ItemGain, static player => player.getItemBuffTime),
    ];

    readonly Button _bonusHours;
    readonly (Button Chip, DB_PrefInt Left)[] _boosts;

    public BoostChips(Action clicked)
    {
        Width = 410;
        Height = 36;
        Gap = 8;
        _bonusHours = Add(Chip(Icon.Clock, Words.Term("Hud/BonusHours", Style.NoteLight, Align.Center), 150, clicked));
        _boosts = [.. Boosts.Select(boost => Running(boost.Icon, boost.Left(DB_PlayerGameData.Ins), clicked))];
    }

    protected override void OnWake()
    {
        var bonusHours = GameManager.instance.hotTimeGo;
        this.Follows([bonusHours], () => _bonusHours.Active = bonusHours.Shown);
        foreach (var (chip, left) in _boosts) this.Follows([left], () => chip.Active = left.Value > 0);
    }

    (Button, DB_PrefInt) Running(Icon icon, DB_PrefInt left, Action clicked) =>
        (Add(Chip(icon, new CountdownLabel(() => left.Value, Style.NoteLight), 96, clicked)), left);

    static Button Chip(Icon icon, Node text, float width, Action clicked) => new(Style.Pill with { Radius = 18 }, clicked)
    {
        Width = width,
        Height = 36,
        Active = false,
        Content = [new Row { Fills = true, Pad = new(8, 3, 12, 3), Gap = 4, Content = [new IconView(icon, 26), text.Growing()] }],
    };
}
