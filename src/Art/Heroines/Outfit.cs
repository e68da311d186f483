/*
 * Paints the clothes of the body, and legs with boots, around the middle of the figure with the
 * ground at y = 0. Draw only chooses the painter by what she wears; colours come from the team.
 * The living figure uses it for its body part, and the portraits shift it by 228 to hang below the
 * head.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Clothes of a chibi by class and team. Feet stand at y = 0, shoulders are at y = -136.</summary>
public static class Outfit
{
    public static readonly SKColor Steel = Colors.Hex(0xD5E2F2), Gold = Colors.Hex(0xFFC845);

    public static void Draw(Ink ink, HeroineLook look, TeamPalette team)
    {
        // Kinds not named here, Robe among them, get the robe.
        Action<Ink, TeamPalette> clothes = look.Wear switch
        {
            Wear.Kimono or Wear.Haori or Wear.Shrine => WarriorOutfits.Kimono,
            Wear.Tunic or Wear.Wraps or Wear.Leathers => WarriorOutfits.Tunic,
            Wear.Armour or Wear.Plate => WarriorOutfits.Armour,
            Wear.Coat => CommanderOutfits.Coat,
            Wear.Jacket or Wear.Uniform => CommanderOutfits.Jacket,
            Wear.Frills => WizardOutfits.Frills,
            _ => WizardOutfits.Robe,
        };
        clothes(ink, team);
    }

    public static void Legs(Ink ink, HeroClass heroClass, TeamPalette team, SKColor skin)
    {
        var boots = heroClass == HeroClass.Warrior ? Steel : team.Main.Shaded(.35f);
        ink.Twice(() =>
        {
            // The leg ends at -20, inside the boot that starts at -36, so the boot has to be
            // painted after it.
            ink.Taper(heroClass == HeroClass.Commander ? team.Second : skin, (21, -66, 13), (21, -20, 11));
            ink.Shape("M7,-36 L35,-36 L36,-14 Q47,-4 40,2 L8,2 Q4,-16 7,-36Z", boots);
            ink.Stroke("M9,-33 L33,-33", Gold, 5);
        });
    }
}
