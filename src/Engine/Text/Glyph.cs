namespace Tarnwick.Engine;

/// <summary>A shaped character, or a sprite between characters. At is its place in the text.</summary>
readonly record struct Glyph(int At, int Run, ushort Id, SKFont? Font, float Advance, SKPoint Offset);
