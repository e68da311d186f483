using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Clothes of a chibi. Feet stand at y = 0, shoulders are at y = -136.</summary>
public static class Outfit
{
    public static void Draw(Ink ink, HeroineLook look, TeamPalette team)
    {
        Action<Ink, TeamPalette> clothes = look.Wear switch
        {
            Wear.Armour => WarriorOutfits.Armour,
            Wear.Plate => WarriorOutfits.Plate,
            Wear.Tunic => WarriorOutfits.Tunic,
            Wear.Leathers => WarriorOutfits.Leathers,
            Wear.Kimono => EasternOutfits.Kimono,
            Wear.Haori => EasternOutfits.Haori,
            Wear.Shrine => EasternOutfits.Shrine,
            Wear.Coat => CommanderOutfits.Coat,
            Wear.Jacket => CommanderOutfits.Jacket,
            Wear.Uniform => CommanderOutfits.Uniform,
            Wear.Frills => WizardOutfits.Frills,
            Wear.Petals => WizardOutfits.Petals,
            Wear.Robe => WizardOutfits.Robe,
            Wear.Silks => (pen, colors) => WizardOutfits.Silks(pen, colors, Colors.Hex(look.Skin)),
            Wear.Shorts => (pen, colors) => WarriorOutfits.Shorts(pen, colors, Colors.Hex(look.Skin)),
            _ => (pen, colors) => WarriorOutfits.Wraps(pen, colors, Colors.Hex(look.Skin)),
        };
        clothes(ink, team);
    }
}
