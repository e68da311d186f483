using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>The guest at home, and a gift for each of seven days until she comes.</summary>
public sealed class CollaborationDaysPage : Row
{
    const float StageWidth = 620, Share = .8f, PictureSize = 170;

    readonly RewardTile[] _days;
    readonly HeroineStage _guest = new(static () => PopupManager.instance.Popup(GameScenePopupIndex.SrSelectCheckPopup, CollaborationDays.Guest), Share) { Width = StageWidth };
    readonly Label _comes = new(Style.TitleText) { Name = "comes" };

    public CollaborationDaysPage()
    {
        Fills = true;
        Gap = Style.Margin;
        Items = Align.Stretch;
        _days = [.. CollaborationDays.Gifts.Rows.Select(static (_, day) => Tile(day))];
        var head = new Row { Height = 62, Gap = Style.Gap, Content = [_comes.Growing(), new TimeLeft(static () => CollaborationDays.SecondsLeft, "Collaboration/DaysLeft")] };
        Content = [_guest, new Column { Grow = 1, Gap = Style.Margin, Content = [head, Board(_days[..4]), Board(_days[4..])] }];
        _guest.Show(CollaborationDays.Guest);
        this.Follows([.. CollaborationDays.Changes, DataChanged.OnLanguageChanged], Write);
    }

    static RewardTile Tile(int day) => new(() => CollaborationDays.Claim(day), isGolden: day == CollaborationDays.Gifts.Rows.Count - 1)
    {
        Name = $"day {day + 1}",
        Width = float.NaN,
        Height = float.NaN,
        PictureSize = PictureSize,
    };

    static Row Board(RewardTile[] days) => new() { Grow = 1, Gap = Style.Margin, Items = Align.Stretch, Content = days.Select(static day => day.Growing()) };

    void Write()
    {
        var gifts = CollaborationDays.Gifts;
        bool hasCome = gifts.Claimed >= gifts.Rows.Count;
        _comes.Term = hasCome ? "Collaboration/Came" : "Collaboration/Guest";
        _comes.Values = [CharacterInfoManager.instance.characters[CollaborationDays.Guest].name];
        for (int day = 0; day < _days.Length; day++)
            _days[day].Show(gifts.Rows[day].Rewards[0], CollaborationDays.StateOf(day), TextTable.Fill(TD.Text("Collaboration/Day"), day + 1));
    }
}
