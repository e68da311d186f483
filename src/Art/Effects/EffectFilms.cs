using System.Collections.Frozen;

namespace Tarnwick.Art.Effects;

/// <summary>All short films of the fight and the windows by name.</summary>
public sealed class EffectFilms
{
    static readonly FrozenDictionary<string, EffectFilm> Films = new IEnumerable<KeyValuePair<string, EffectFilm>>[]
    {
        Muzzles.All, Hits.All, Buffs.All, HeroineSkills.All,
        RaidAttacks.All, Events.All, Reveals.All, FlyingGoods.All, GearFilms.All, ForgeFilms.All,
    }.SelectMany(films => films).ToFrozenDictionary();

    public IEnumerable<string> Names => Films.Keys;

    public EffectFilm? Find(string name) => Films.GetValueOrDefault(name);
}
