using Tarnwick.Art.Effects;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The finished signs of one kind of damage number at one size.</summary>
sealed class NumberSigns(PictureShelf pictures, string style, float scale)
{
    /// <summary>Its star has room for more digits than numbers have late in the game, when most of them fall.</summary>
    public const float StarSize = .6f;

    readonly PictureShelf.Finished?[] _signs = new PictureShelf.Finished?[DamageGlyphs.Signs.Length];
    readonly float[] _advances = [.. DamageGlyphs.Signs.Select(sign => DamageGlyphs.Advance(style, sign))];
    readonly bool _hasBack = pictures.Find(DamageGlyphs.Back(style)) != null;
    PictureShelf.Finished? _back;

    /// <summary>The star behind the number, if its kind has one.</summary>
    public PictureShelf.Finished? Back => _hasBack ? _back ??= pictures.Get(DamageGlyphs.Back(style), scale * StarSize) : null;

    public PictureShelf.Finished? this[int sign] => _signs[sign] ??= pictures.Get(DamageGlyphs.Name(style, DamageGlyphs.Signs[sign]), scale);

    public float Advance(int sign) => _advances[sign];
}
