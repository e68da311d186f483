using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Events;

/// <summary>A gift on each of a newcomer's first seven days; afterwards one for an hour of play on each day.</summary>
sealed class GiftsPage : Node
{
    const float TagWidth = 224, TagHeight = 350;

    readonly GiftTag[] _tags;
    readonly LanternString _string;
    readonly FairFoot _foot;

    public GiftsPage()
    {
        Fills = true;
        _tags = [.. DayGifts.Newcomer.Rows.Select(static (_, row) => new GiftTag(() => DayGifts.Claim(row), width: TagWidth, height: TagHeight) { Name = $"gift {row}" })];
        _string = new LanternString(_tags.Length, row => _tags[row]) { Height = 560 };
        _foot = new FairFoot(IconPictures.Name(Icon.Gift), "Events/NextDay", DayGifts.ClaimAll);
        Add(new EveningFair(new Column { Fills = true, Pad = new(0, 50, 0, 0), Content = [_string] }, _foot));
        this.Follows([.. DayGifts.Changes, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        var track = DayGifts.Now;
        for (int row = 0; row < _tags.Length; row++)
        {
            var state = track.StateOf(row);
            _string.Show(row, TextTable.Fill(TD.Text("Events/Day"), row + 1), state != ClaimState.Counting);
            _tags[row].Show(track.Rows[row].Rewards[0], state);
        }
        if (DayGifts.IsNewcomer) TellDays((int)Math.Min(track.Progress(0), _tags.Length));
        else TellMinutes(DayGifts.Played);
    }

    void TellDays(int days)
    {
        _foot.Show($"{days} / {_tags.Length}", "Events/Newcomer", (float)days / _tags.Length, DayGifts.Now.Waiting);
        _foot.Tell("");
    }

    void TellMinutes(int played)
    {
        _foot.Show($"{played}", "Events/MinutesToday", (float)played / DayGifts.MinutesADay, DayGifts.Now.Waiting);
        if (played < DayGifts.MinutesADay) _foot.Tell("Events/MoreMinutes", DayGifts.MinutesADay - played);
        else _foot.Tell("Events/Tomorrow");
    }
}
