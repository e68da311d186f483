namespace Tarnwick.Game.Core;

/// <summary>One thing that somebody says, and how the player can answer.</summary>
/// <param name="Title">The speaker's name.</param>
/// <param name="Speaker">Her large picture, an enemy's picture with <see cref="IsEnemy"/>, or nobody.</param>
public sealed record NpcLine(string Title, string Message, string Speaker = NpcLine.Nobody)
{
    public const string Nobody = "1";

    const string Portrait = "BX_ui_character_nonebg_full_";

    public NpcAnswer? Ok { get; init; }
    public NpcAnswer? Mid { get; init; }
    public NpcAnswer? Cancel { get; init; }
    public bool IsEnemy { get; init; }

    /// <summary>Written letter by letter.</summary>
    public bool IsTyped { get; init; }

    /// <summary>A picture of what she speaks of, beside her words.</summary>
    public string? Shows { get; init; }

    /// <summary>How fond she is of the player is no matter here.</summary>
    public bool HidesAffinity { get; init; }

    /// <summary>There is one answer, and perhaps a way past the rest of the talk.</summary>
    public bool HasNoChoice => Ok != null && Mid is null && Cancel is null or { Skips: true };

    /// <summary>The picture of a heroine who speaks.</summary>
    public static string PortraitOf(int character) => Portrait + character;
}

/// <summary>An answer without an action ends the talk. One with an action goes on with it: by another line, or by closing the talk.</summary>
/// <param name="Skips">It only leaves out the rest.</param>
public sealed record NpcAnswer(string Caption, Action? Chosen = null, bool Skips = false);
