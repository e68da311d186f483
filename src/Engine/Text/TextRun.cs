namespace Tarnwick.Engine;

/// <summary>A part of a text that looks the same. Without a colour it has that of its style.</summary>
readonly record struct TextRun(int Start, int End, float Size, bool Bold, bool Italic = false, SKColor? Color = null, string? Sprite = null);

/// <summary>A text without its markup, and how its parts look.</summary>
sealed record MarkedText(string Text, IReadOnlyList<TextRun> Runs);
