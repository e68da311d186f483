using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>A ladder of which one rung pays, before the colours of its season.</summary>
sealed class LadderPanel : RoundedView
{
    const float Room = 60;

    readonly Label _title = new(Style.TitleLight) { Name = "season" }, _line = new(Style.BodyLight) { Name = "line" };
    readonly RewardLadder _ladder;

    public LadderPanel(SKColor color, IReadOnlyList<LadderStep> steps, Action<int> claim) : base(18)
    {
        Grow = 1;
        var behind = new Panel(new(Colors.Mix(Style.Plum, color, .7f), Colors.Mix(Style.PlumDeep, color, .35f), 0)) { Fills = true };
        _ladder = new RewardLadder(steps, $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", new Node(), claim, Room) { Grow = 1 };
        Add(behind);
        Add(new Column { Fills = true, Pad = new(0, 12, 4, 6), Gap = 6, Content = [new Column { Pad = new(20, 0), Content = [_title, _line] }, _ladder] });
    }

    public void Say(string title, object[] named, string line, object[] counted)
    {
        (_title.Term, _title.Values) = (title, named);
        (_line.Term, _line.Values) = (line, counted);
    }

    /// <param name="rung">The one that pays; -1 while none does.</param>
    public void Show(int reached, int rung, ClaimState state) => _ladder.ShowOnly(reached, rung, state);
}
