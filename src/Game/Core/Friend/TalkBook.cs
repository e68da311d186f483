using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The friends' two stories, talk by talk.</summary>
public static class TalkBook
{
    /// <summary>The first one ends with the choice of a heroine, which counts as a talk.</summary>
    public const int SecondBegins = 57;

    const int Guide = 31, FirstWish = 260, BetweenWishes = 9, UntilMore = 5;

    static readonly GoodsAmount Thanks = new(GoodsType.Diamond, 100);

    static readonly FriendTalk[] First = GameTable.Open("friend-talks.csv").Read(ReadFirst);
    static readonly FriendTalk[] Second = [.. ReadSecond()];

    public static int Count => SecondBegins + Second.Length;

    /// <summary>The talk that comes after so many; null for the choice, and when all is told.</summary>
    public static FriendTalk? After(int talks) => talks < SecondBegins ? At(First, talks) : At(Second, talks - SecondBegins);

    /// <summary>How far the guide has come since the last talk of the second story, from 0 to 1. Nothing while the next one waits for a wish.</summary>
    public static float? WayToNext
    {
        get
        {
            var player = DB_PlayerGameData.Ins;
            int talks = player.npcDialogueCnt.Value;
            if (talks <= SecondBegins || After(talks) is not { } next || next.Wishes > player.questLikeAbilityNumber.Value) return null;
            int from = After(talks - 1)!.Quests;
            return Math.Clamp((player.questGuideNumber.Value - from) / (float)Math.Max(1, next.Quests - from), 0, 1);
        }
    }

    static FriendTalk? At(FriendTalk[] story, int index) => index < story.Length ? story[index] : null;

    static FriendTalk ReadFirst(CsvRow row) =>
        new(row.Int("speaker", -1), $"New/Talk_Quest{row.Text("words")}", row.Int("quests"), row.Int("gain"), row.Has("ok")
            ? [Answer(row.Text("ok"), GoodsAmount.Read(row.Text("okPays"))), Answer(row.Text("cancel"), GoodsAmount.Read(row.Text("cancelPays")))]
            : []);

    /// <summary>A friend says what she wishes, then that it is granted, and later somebody has more to say about it.</summary>
    static IEnumerable<FriendTalk> ReadSecond()
    {
        int words = 1, quests = FirstWish, wishes = 0;
        yield return new(Guide, Words(), 251, 3, [Answer("Happy", Thanks), Answer("Ignore", Thanks)]);
        foreach (var row in GameTable.Open("friend-wishes.csv").Rows)
        {
            var pays = row.Has("pays") ? row.Read("pays", GoodsAmount.Read) : Thanks;
            yield return new(row.Int("speaker"), Words(), quests, 0, [Answer("Done", pays)])
            {
                Besides = row.Has("besides") ? row.Read("besides", GoodsAmount.Read) : null,
            };
            yield return new(row.Int("speaker"), Words(), quests, row.Int("gain"), [Answer(row.Text("ok"), Thanks), Answer(row.Text("cancel"), Thanks)]) { Wishes = ++wishes };
            if (row.Has("thenSpeaker"))
                yield return new(row.Int("thenSpeaker"), Words(), quests + UntilMore, 0, [Answer(row.Text("thenOk"), Thanks), Answer(row.Text("thenCancel"), Thanks)]);
            quests += BetweenWishes;
        }

        string Words() => $"New/Talk_Quest2_{words++}";
    }

    /// <param name="caption">A heroine's name stands for itself.</param>
    static FriendAnswer Answer(string caption, GoodsAmount pays) => new(caption.Contains('/') ? caption : $"New/Talk_Quest_Button_{caption}", pays);
}
