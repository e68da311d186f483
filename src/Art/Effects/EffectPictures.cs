using System.Collections.Frozen;

namespace Tarnwick.Art.Effects;

/// <summary>Still pictures of effects by name: the signs of damage numbers. What moves is found in <see cref="EffectFilms"/>.</summary>
public sealed class EffectPictures : IPictureBook
{
    static readonly FrozenDictionary<string, Picture> Pictures = DamageGlyphs.All.ToFrozenDictionary();

    public IEnumerable<string> Names => Pictures.Keys;

    public Picture? Find(string name) => Pictures.GetValueOrDefault(name);
}
