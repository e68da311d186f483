/*
 * Chooses the drawing for each headgear and reports how much room it takes. A caller paints Behind
 * before the hair and InFront after it, with the same headgear, since some pieces have a half in
 * each. Height and Breadth give the extent from fixed tables in head units; nothing is measured,
 * so a changed drawing may need its table entry changed too.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What a heroine wears on her head, in head coordinates.</summary>
public static class HeadgearArt
{
    /// <summary>Parts that stick out from behind the hair.</summary>
    public static void Behind(Ink ink, Headgear headgear, TeamPalette team, SKColor hair)
    {
        // Veil, Plumes, Jellyfish and SailorCap continue in InFront. Halo, BunnyEars and Antlers
        // have no arm there and are drawn from here.
        switch (headgear)
        {
            case Headgear.Halo: Jewels.Halo(ink); break;
            case Headgear.BunnyEars: Ears.Bunny(ink, hair); break;
            case Headgear.Antlers: Horns.Antlers(ink); break;
            case Headgear.Plumes: Jewels.Plumes(ink, team); break;
            case Headgear.Veil: Hoods.Veil(ink, team); break;
            case Headgear.Jellyfish: Hoods.Tentacles(ink, team); break;
            case Headgear.SailorCap: Hats.SailorRibbons(ink, team); break;
        }
    }

    public static void InFront(Ink ink, Headgear headgear, TeamPalette team, SKColor hair)
    {
        // The methods named here must take just an ink and a palette, even where one of them has
        // no use for the palette. Headgear without an arm gives null, and then only the call to
        // Furry below remains.
        Action<Ink, TeamPalette>? plain = headgear switch
        {
            Headgear.Crown => Jewels.Crown,
            Headgear.Tiara => Jewels.Tiara,
            Headgear.WingedCirclet => Jewels.WingedCirclet,
            Headgear.Veil or Headgear.Plumes => Jewels.Chain,
            Headgear.Flowers => Garlands.Flowers,
            Headgear.Kanzashi => Garlands.Kanzashi,
            Headgear.RoseCrown => Garlands.Roses,
            Headgear.Laurel => Garlands.Laurel,
            Headgear.ShellCrown => Garlands.Shells,
            Headgear.FlameCrown => Crests.Flames,
            Headgear.IceCrown => Crests.Ice,
            Headgear.MoonPin => Crests.MoonPin,
            Headgear.SkullPin => Crests.SkullPin,
            Headgear.ClockPin => Crests.ClockPin,
            Headgear.Butterfly => Crests.Butterfly,
            Headgear.Headphones => Crests.Headphones,
            Headgear.MaidBand => Crests.MaidBand,
            Headgear.Headband => Crests.Headband,
            Headgear.Goggles => Crests.Goggles,
            Headgear.FoxMask => Crests.FoxMask,
            Headgear.Ribbon => (pen, colors) => pen.At(64, -92, 24, 1.15f, () => Motifs.Bow(pen, colors.Trim)),
            Headgear.ElfEars => Ears.LeafBand,
            Headgear.Horns => Horns.Demon,
            Headgear.RamHorns => Horns.Ram,
            Headgear.OniHorns => Horns.Oni,
            Headgear.Antennae => Horns.Antennae,
            Headgear.WitchHat => Hats.Witch,
            Headgear.OfficerCap => Hats.OfficerCap,
            Headgear.Beret => Hats.Beret,
            Headgear.Bandana => Hats.Bandana,
            Headgear.SailorCap => Hats.SailorCap,
            Headgear.ChefHat => Hats.Chef,
            Headgear.FurCap => Hats.FurCap,
            Headgear.Tricorn => WideHats.Tricorn,
            Headgear.FeatherHat => WideHats.FeatherHat,
            Headgear.TopHat => WideHats.TopHat,
            Headgear.CowgirlHat => WideHats.Cowgirl,
            Headgear.StrawHat => WideHats.Straw,
            Headgear.JesterHat => WideHats.Jester,
            Headgear.MushroomCap => WideHats.Mushroom,
            Headgear.PumpkinHat => WideHats.Pumpkin,
            Headgear.Helmet => Helmets.Plumed,
            Headgear.HornedHelm => Helmets.Horned,
            Headgear.Kabuto => Helmets.Kabuto,
            Headgear.DragonHelm => Helmets.Dragon,
            Headgear.MinerHelm => Helmets.Miner,
            Headgear.GlassDome => Helmets.GlassDome,
            Headgear.Hood => Hoods.Plain,
            Headgear.FurHood => Hoods.Fur,
            Headgear.FrogHood => Hoods.Frog,
            Headgear.SharkHood => Hoods.Shark,
            Headgear.Jellyfish => Hoods.Jellyfish,
            _ => null,
        };
        plain?.Invoke(ink, team);
        // This runs for every headgear, matched above or not, and is passed the value itself along
        // with the hair colour.
        Ears.Furry(ink, headgear, hair);
    }

    /// <summary>How far above the head's centre her hair and headgear reach.</summary>
    public static float Height(HeroineLook look) => Math.Max(Height(look.Cut), Height(look.Headgear));

    /// <summary>How far aside it stands there.</summary>
    public static float Breadth(HeroineLook look) => look.Headgear switch
    {
        Headgear.HornedHelm or Headgear.JesterHat or Headgear.FeatherHat or Headgear.CowgirlHat or Headgear.DragonHelm => 132,
        Headgear.ElfEars or Headgear.GlassDome or Headgear.RamHorns or Headgear.Tricorn => 112,
        Headgear.Kabuto or Headgear.CatEars or Headgear.WolfEars or Headgear.FoxEars or Headgear.Horns or Headgear.Antlers or Headgear.FurHood => 96,
        Headgear.BunnyEars or Headgear.RoundEars or Headgear.FrogHood or Headgear.Antennae => 80,
        _ => look.Cut == Cut.TopKnot ? 80 : 50,
    };

    /// <summary>
    /// The 0 stands for cuts that don't rise above the headgear's own figure, which then decides.
    /// </summary>
    static float Height(Cut cut) => cut switch { Cut.TopKnot => 232, Cut.SideTail => 160, Cut.Ponytail => 146, _ => 0 };

    /// <summary>
    /// Distances are positive although up is negative y in the drawings. They leave some room: the
    /// fur cap's crown tops out at y -224 and is listed with 240. Headgear not named gets 164, so a
    /// taller new piece needs an arm of its own.
    /// </summary>
    static float Height(Headgear headgear) => headgear switch
    {
        Headgear.BunnyEars or Headgear.FurCap or Headgear.Kabuto => 240,
        Headgear.WitchHat or Headgear.Plumes or Headgear.FlameCrown or Headgear.FeatherHat or Headgear.Helmet or Headgear.TopHat => 224,
        Headgear.Antlers or Headgear.Horns or Headgear.ChefHat or Headgear.MushroomCap or Headgear.PumpkinHat or Headgear.SharkHood
            or Headgear.FurHood => 212,
        Headgear.FoxEars or Headgear.WolfEars or Headgear.CatEars or Headgear.Crown or Headgear.OfficerCap or Headgear.HornedHelm or Headgear.IceCrown
            or Headgear.Antennae or Headgear.Tricorn or Headgear.StrawHat or Headgear.DragonHelm or Headgear.JesterHat => 184,
        Headgear.None or Headgear.Headband or Headgear.Kanzashi or Headgear.ElfEars or Headgear.MaidBand => 134,
        _ => 164,
    };
}
