using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Chat;

/// <summary>How the lines of a player look, by her place on the stage board.</summary>
/// <param name="IsTop">Her face is larger and her bubble has a strong edge.</param>
public sealed record ChatRank(int From, int To, bool IsTop, SKColor Color)
{
    public static readonly ChatRank GameMaster = new(0, 0, true, new(207, 28, 167));
    public static readonly ChatRank System = new(0, 0, false, SKColors.Black);

    static readonly ChatRank Unranked = new(0, 0, false, new(80, 80, 80));

    static readonly ChatRank[] All =
    [
        .. GameTable.Open("chat-rank-styles.csv").Rows.Select(static row => new ChatRank(
            row.Int("rankFrom"), row.Int("rankTo", int.MaxValue), row.Bool("topRankTemplate"), SKColor.Parse(row.Text("bubbleColor")))),
    ];

    public static bool IsRanked(int place) => place != 0 && place <= ZtGameSetting.Ins.i_chat_unrank;

    public static ChatRank Of(int place) =>
        IsRanked(place) ? All.FirstOrDefault(rank => place >= rank.From && place <= rank.To, All[^1]) : Unranked;
}
