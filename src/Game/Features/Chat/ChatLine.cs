using System.Globalization;

namespace Tarnwick.Game.Features.Chat;

/// <summary>One line of the chat as the player sees it.</summary>
/// <param name="Id">The speaker's number; empty when the game itself speaks.</param>
/// <param name="Place">Her place on the stage board, and on wider channels her server before it.</param>
public sealed record ChatLine(string Who, string Words, string Id, int Face, string Place, ChatRank Rank)
{
    const string MarkOfGameMasters = "[GM]";

    public bool IsOfGame => Id == "";
    public bool IsOwn => Id == SignedIn.Ins.UN.ToString(CultureInfo.InvariantCulture);

    /// <summary>Her name alone: what else she is has a sign of its own.</summary>
    public string Speaker => Who.Replace(MarkOfGameMasters, "");

    public bool IsOfGameMaster => Rank == ChatRank.GameMaster;

    public static ChatLine OfGame(string words) => new("SYSTEM", words, "", -1, "", ChatRank.System);

    public static bool IsGameMaster(string name) => name.Contains(MarkOfGameMasters);

    /// <summary>Null for what is no line, or not a whole one.</summary>
    public static ChatLine? Read(string text, ChatRoom room)
    {
        string[] fields = text.Split(';');
        if (fields is not ["", var who, var words, var id, var face, var order, ..] || id == "" || Before(fields, room) is not { } server) return null;
        _ = int.TryParse(order, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int place);
        _ = int.TryParse(face, NumberStyles.None, CultureInfo.InvariantCulture, out int heroine);
        var rank = IsGameMaster(who) ? ChatRank.GameMaster : ChatRank.Of(place);
        return new(who, BadWords.Ins.Mask(words), id, heroine, server == "" ? Shown(place) : TextTable.Fill(TD.Text("Kit/And"), server, Shown(place)), rank);
    }

    static string Shown(int place) =>
        ChatRank.IsRanked(place) ? TextTable.Fill(TD.Text("New/Ranking_Number"), place.ToString(CultureInfo.InvariantCulture)) : TD.Text("Raid/NoPlace");

    /// <summary>Where players of several servers meet, theirs is told; null when it is missing.</summary>
    static string? Before(string[] fields, ChatRoom room) => room switch
    {
        ChatRoom.Server => "",
        ChatRoom.World => fields is [_, _, _, _, _, _, var server, { Length: >= 2 } region, ..] ? region[..2] + server : null,
        _ => fields.Length > 6 ? fields[6] : null,
    };
}
