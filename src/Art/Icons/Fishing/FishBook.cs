using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.FishPlans;
using static Tarnwick.Art.Icons.Scales;
using static Tarnwick.Art.Icons.SeaCreatures;

namespace Tarnwick.Art.Icons;

/// <summary>Everything that can be caught: six finds of all waters and 24 kinds in each of four places, four to a rarity.</summary>
static class FishBook
{
    /// <summary>Sunny garden ponds: leaf greens, petals, honey.</summary>
    static readonly FishLook[] Eden =
    [
        new(Carp, Belly, 0x8CCB6E, 0xF6F2C8, 0x5FA455), new(Trout, Spots, 0xC9B08A, 0x8A6A4C, 0xE8C88C), new(Shrimp, Plain, 0xF2A07A, 0xFFF0DC, 0xD9704A), new(Catfish, Belly, 0x9A8A6A, 0xF2E6C8, 0x6E5C44),
        new(Carp, Stripes, 0xF2C14E, 0x9A6A2E, 0xE8903C), new(Crab, Belly, 0x7FB85C, 0xE8F0B8, 0x5C9448), new(Puffer, Spots, 0xF6DC7A, 0xB98A3C, 0xF2A84E), new(Turtle, Spots, 0x6E9A4E, 0xB8D87A, 0xA8CC70),
        new(Angelfish, Stripes, 0xFFF2D8, 0xF0803C, 0xF6A85C), new(Trout, Bands, 0x5FB8A0, 0xF08AA0, 0x3C8C7C), new(Shell, Plain, 0xF6C8D4, 0xD98AA4, 0xE8A0B4), new(Goldfish, Belly, 0xFF8A4E, 0xFFF0C8, 0xFFB46E),
        new(Octopus, Spots, 0xE8788C, 0xFFC8D0, 0xC85A74), new(Eel, Plain, 0x7AA83C, 0xE8F08A, 0xC8D85C), new(Seahorse, Plain, 0xF2B03C, 0xFFF0B0, 0xE86A4E), new(Swordfish, Belly, 0x4EA878, 0xE0F8D8, 0x2E8468),
        new(Ray, Spots, 0xB89AE0, 0xF0E0FF, 0x8A6AC8), new(Goldfish, Mask, 0xFFF6E8, 0xF0503C, 0xFFC8B0), new(Angelfish, Bands, 0x58C87A, 0xFFF08A, 0xF6D84E), new(Jelly, Spots, 0xFFA8C8, 0xFFE8F0, 0xFFD0A0),
        new(Whale, Belly, 0x7AC8B0, 0xF6FFE8, 0x4EA08C), new(Starfish, Spots, 0xFFD04E, 0xFFF6C8, 0xF08A3C), new(Catfish, Bands, 0xF2F0E0, 0xE8A02E, 0xF6C04E), new(Carp, Mask, 0xFFD24A, 0xFFF4B8, 0xFF7A5C),
    ];

    /// <summary>Cold moonlit tides: silver, ice, violet.</summary>
    static readonly FishLook[] Selene =
    [
        new(Trout, Belly, 0x9AB0D8, 0xF4F8FF, 0x7488B8), new(Carp, Spots, 0xB8B0D0, 0x8478A8, 0x9A8CC0), new(Crab, Plain, 0x8CA0D8, 0xE8F0FF, 0x6A7CC0), new(Squid, Spots, 0xE0D8F6, 0xA898D8, 0xC0B0E8),
        new(Eel, Plain, 0x6A84C8, 0xD0E0FF, 0x9AB4F0), new(Puffer, Belly, 0xA0C0F0, 0xFFFFFF, 0x6E94D8), new(Angelfish, Mask, 0xD8E4FF, 0x6A78C8, 0x98A8E8), new(Shell, Plain, 0xC8D4F6, 0x8C9CD8, 0xA8B8E8),
        new(Goldfish, Belly, 0xA88CE8, 0xF0E4FF, 0xC8B0F8), new(Shark, Belly, 0x8090B8, 0xF0F4FF, 0x8090B8), new(Seahorse, Plain, 0x7CC0F0, 0xF0FAFF, 0x5A88E0), new(Turtle, Stripes, 0x6C78B8, 0xA8B4E8, 0x98A8D8),
        new(Jelly, Belly, 0xB0D0FF, 0xF4FAFF, 0x88B0F8), new(Swordfish, Bands, 0x5868C0, 0xC8D8FF, 0x8898F0), new(Ray, Belly, 0x5C70B0, 0xB0C4F4, 0x465890), new(Octopus, Spots, 0x9878E0, 0xE0CCFF, 0x7858C0),
        new(Angler, Plain, 0x4A5490, 0x8898D0, 0xF6F4B0), new(Angelfish, Stripes, 0xF4F8FF, 0x7898F0, 0xB4CCFF), new(Whale, Spots, 0x6078C8, 0xD8E8FF, 0x48589C), new(Catfish, Belly, 0xC8C0F0, 0xFFFFFF, 0x9888D8),
        new(Starfish, Plain, 0xE8F0FF, 0xFFFFFF, 0xA0B8F0), new(Carp, Bands, 0xF0F4FF, 0x98A4F8, 0xC8A8FF), new(Squid, Belly, 0x8CE0F8, 0xF4FFFF, 0xB89CF8), new(Goldfish, Stripes, 0xFFF4C8, 0xB8A0F0, 0xE0D0FF),
    ];

    /// <summary>A fairies' lagoon: candy pinks, mint, lemon.</summary>
    static readonly FishLook[] Perry =
    [
        new(Puffer, Belly, 0xFFB0C8, 0xFFF4F0, 0xFF88A8), new(Shrimp, Plain, 0xFFC0A0, 0xFFF8E8, 0xFF8C8C), new(Carp, Spots, 0xA8E8C8, 0xFFFFFF, 0x6CC8A0), new(Trout, Stripes, 0xFFD88C, 0xFF9C7C, 0xFFB86C),
        new(Shell, Plain, 0xFFE8A8, 0xF8B868, 0xFFC880), new(Jelly, Plain, 0xD8C0FF, 0xFFFFFF, 0xFFB0D8), new(Goldfish, Spots, 0xFF98B8, 0xFFE0EC, 0xFFC0D8), new(Seahorse, Plain, 0x98E0D0, 0xFFFFFF, 0xFF98C0),
        new(Starfish, Spots, 0xFF9C8C, 0xFFE0C8, 0xFF6C7C), new(Octopus, Belly, 0xB0E088, 0xF8FFD8, 0x88C068), new(Angelfish, Bands, 0xFFE880, 0xFF88B0, 0xFFA8C8), new(Crab, Spots, 0xFF8CA8, 0xFFD0DC, 0xF06488),
        new(Turtle, Bands, 0xF0A0D0, 0xFFE0F4, 0xA8E0B8), new(Whale, Belly, 0xFFA8D0, 0xFFFFFF, 0xE078B0), new(Squid, Stripes, 0xFFB890, 0xFFF0D8, 0xFF9078), new(Catfish, Spots, 0x98D8F8, 0xF0FCFF, 0x68B0E8),
        new(Ray, Bands, 0xFFC8E0, 0xFF88B8, 0xFF98C0), new(Eel, Plain, 0xFF80A8, 0xFFF0A8, 0xFFC860), new(Swordfish, Belly, 0xC098F8, 0xFFF0FF, 0xFF98D8), new(Puffer, Stripes, 0x80E0D8, 0xFFFFFF, 0xFFD868),
        new(Jelly, Stripes, 0xFFE070, 0xFFFFFF, 0xFF90B0), new(Shark, Belly, 0xFFA0C0, 0xFFFFFF, 0xFFA0C0), new(Goldfish, Mask, 0xB0F0E0, 0xFF90B8, 0xFFD0E8), new(Seahorse, Plain, 0xFFD860, 0xFF88B8, 0xB890FF),
    ];

    /// <summary>The bottomless night: ink, embers, lights of its own.</summary>
    static readonly FishLook[] Moonlight =
    [
        new(Angler, Plain, 0x5A4A78, 0x8878A8, 0xB0F0A0), new(Eel, Plain, 0x483C68, 0x78E0C0, 0x685898), new(Carp, Mask, 0x685880, 0x403458, 0x8C7CB0), new(Squid, Spots, 0x784C80, 0x58E0C8, 0x58386C),
        new(Crab, Spots, 0x683C58, 0xF09060, 0x883C58), new(Trout, Bands, 0x384878, 0x60E8E0, 0x506CA8), new(Puffer, Spots, 0x504078, 0xF0D068, 0x7C60A8), new(Shrimp, Plain, 0x8C3C58, 0xF8B070, 0xC05868),
        new(Catfish, Spots, 0x3C5060, 0x70F0B8, 0x587888), new(Jelly, Spots, 0x6048A0, 0x80F8F0, 0xA078E0), new(Shark, Bands, 0x404868, 0x68C8F0, 0x404868), new(Octopus, Spots, 0x9C3858, 0xFFC070, 0x702848),
        new(Ray, Spots, 0x303C70, 0x78F0E8, 0x4858A0), new(Angelfish, Bands, 0x483070, 0xF078D8, 0x8048B0), new(Starfish, Spots, 0x7858D0, 0xB8F8FF, 0x9078E8), new(Turtle, Spots, 0x384058, 0x80F0A8, 0x608098),
        new(Angler, Plain, 0x882C48, 0xC05068, 0xFFE068), new(Swordfish, Bands, 0x302858, 0xF86078, 0xA03868), new(Shell, Plain, 0x584888, 0x90F0F0, 0x786CB0), new(Whale, Spots, 0x382C60, 0xA8E8FF, 0x584890),
        new(Eel, Plain, 0xC83850, 0xFFE878, 0xFF8850), new(Goldfish, Spots, 0x402878, 0x80FFF0, 0xA050E0), new(Shark, Belly, 0x702040, 0xFFC078, 0x702040), new(Whale, Bands, 0xF0F0FF, 0x88A0FF, 0xC0C8FF),
    ];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        [.. Finds.All, .. Place(1, Eden), .. Place(2, Selene), .. Place(3, Perry), .. Place(4, Moonlight)];

    static IEnumerable<KeyValuePair<string, Action<Ink>>> Place(int place, FishLook[] looks) =>
        looks.Select((look, index) => KeyValuePair.Create<string, Action<Ink>>($"BX_fish_Map_0{place}_{index}", ink => Draw(ink, look, index / 4)));

    static void Draw(Ink ink, FishLook look, int rarity)
    {
        if (rarity >= 4) ink.Glow(0, 0, 32, (rarity == 5 ? Palette.Gold : look.Fin.Lit(.3f)).WithAlpha(190));
        ink.At(0, 0, 0, .97f, () => look.Plan(ink, look));
        if (rarity >= 3) ink.Sparkle(23, -22, .46f);
        if (rarity == 5) ink.Sparkle(-24, 21, .4f);
    }
}
