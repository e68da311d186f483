using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

/// <summary>How each heroine moves, fires and sounds in the fight.</summary>
/// <param name="Hovers">She drifts up and down while she reloads; the others breathe.</param>
/// <param name="FirstAimPoint">As a supporter she aims at one of three points from this one on.</param>
public sealed record BattleLook(bool Hovers, bool HasShadowlessIdle, string[] MuzzleEffects, string HitSound, int FirstAimPoint)
{
    /// <summary>By character index.</summary>
    public static readonly BattleLook[] All = GameTable.Open("character-battle-looks.csv").Read(static row => new BattleLook(
        row.Bool("hovers"), row.Bool("shadowlessIdle"), row.List("muzzleEffect"), row.Text("hitSound"), row.Int("firstAimPoint")));
}
