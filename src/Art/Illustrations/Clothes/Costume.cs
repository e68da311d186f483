using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

public enum Top { Breastplate, Kimono, Corset, Uniform, Wrap, Robe, Jacket }

public enum Skirt { Pleated, Frilled, Hakama, Gown, Petals, Wrapped, Bell, Shorts }

/// <summary>What hangs behind her.</summary>
public enum Tail { None, Coat, Train, Cloak, Ribbons }

public enum Sleeve { Plate, Puff, Bell, Kimono, Cuffed, Bare }

public enum Legwear { Greaves, Boots, Stockings, Geta, Sandals }

/// <summary>What she wears: every class of every team has its own tailor, and most have several cuts.</summary>
public sealed record Costume(Top Top, Skirt Skirt, Tail Tail, Sleeve Sleeve, Legwear Legs)
{
    static readonly Dictionary<(HeroClass, Team), Costume[]> Wardrobe = new()
    {
        [(HeroClass.Warrior, Team.Empire)] =
        [
            new(Top.Breastplate, Skirt.Pleated, Tail.Train, Sleeve.Plate, Legwear.Greaves),
            new(Top.Breastplate, Skirt.Gown, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
            new(Top.Breastplate, Skirt.Bell, Tail.None, Sleeve.Puff, Legwear.Boots),
        ],
        [(HeroClass.Warrior, Team.East)] =
        [
            new(Top.Kimono, Skirt.Hakama, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Pleated, Tail.Ribbons, Sleeve.Plate, Legwear.Stockings),
            new(Top.Kimono, Skirt.Gown, Tail.Cloak, Sleeve.Kimono, Legwear.Geta),
        ],
        [(HeroClass.Warrior, Team.Forest)] =
        [
            new(Top.Corset, Skirt.Petals, Tail.Cloak, Sleeve.Bare, Legwear.Boots),
            new(Top.Corset, Skirt.Wrapped, Tail.Ribbons, Sleeve.Puff, Legwear.Boots),
        ],
        [(HeroClass.Warrior, Team.South)] =
        [
            new(Top.Wrap, Skirt.Wrapped, Tail.Ribbons, Sleeve.Bare, Legwear.Sandals),
            new(Top.Breastplate, Skirt.Wrapped, Tail.Cloak, Sleeve.Bare, Legwear.Greaves),
        ],
        [(HeroClass.Warrior, Team.Mercenary)] =
        [
            new(Top.Jacket, Skirt.Shorts, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Breastplate, Skirt.Wrapped, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
            new(Top.Corset, Skirt.Shorts, Tail.Ribbons, Sleeve.Bare, Legwear.Boots),
            new(Top.Jacket, Skirt.Pleated, Tail.None, Sleeve.Plate, Legwear.Stockings),
        ],
        [(HeroClass.Warrior, Team.OtherWorld)] =
        [
            new(Top.Breastplate, Skirt.Gown, Tail.Train, Sleeve.Plate, Legwear.Boots),
            new(Top.Corset, Skirt.Petals, Tail.Coat, Sleeve.Puff, Legwear.Boots),
            new(Top.Breastplate, Skirt.Frilled, Tail.Cloak, Sleeve.Plate, Legwear.Greaves),
        ],
        [(HeroClass.Commander, Team.Empire)] =
        [
            new(Top.Uniform, Skirt.Pleated, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Bell, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Gown, Tail.Train, Sleeve.Puff, Legwear.Stockings),
        ],
        [(HeroClass.Commander, Team.East)] =
        [
            new(Top.Jacket, Skirt.Hakama, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Kimono, Skirt.Hakama, Tail.Coat, Sleeve.Kimono, Legwear.Geta),
        ],
        [(HeroClass.Commander, Team.Forest)] =
        [
            new(Top.Jacket, Skirt.Petals, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Corset, Skirt.Shorts, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
        ],
        [(HeroClass.Commander, Team.South)] =
        [
            new(Top.Jacket, Skirt.Shorts, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Wrapped, Tail.Ribbons, Sleeve.Puff, Legwear.Sandals),
        ],
        [(HeroClass.Commander, Team.Mercenary)] =
        [
            new(Top.Jacket, Skirt.Pleated, Tail.Coat, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Uniform, Skirt.Shorts, Tail.Cloak, Sleeve.Cuffed, Legwear.Boots),
            new(Top.Corset, Skirt.Gown, Tail.None, Sleeve.Cuffed, Legwear.Stockings),
        ],
        [(HeroClass.Commander, Team.OtherWorld)] =
        [
            new(Top.Uniform, Skirt.Frilled, Tail.Coat, Sleeve.Cuffed, Legwear.Stockings),
            new(Top.Uniform, Skirt.Gown, Tail.Cloak, Sleeve.Bell, Legwear.Boots),
        ],
        [(HeroClass.Wizard, Team.Empire)] =
        [
            new(Top.Robe, Skirt.Frilled, Tail.Train, Sleeve.Puff, Legwear.Stockings),
            new(Top.Robe, Skirt.Gown, Tail.Cloak, Sleeve.Bell, Legwear.Stockings),
        ],
        [(HeroClass.Wizard, Team.East)] =
        [
            new(Top.Kimono, Skirt.Frilled, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Hakama, Tail.Ribbons, Sleeve.Kimono, Legwear.Geta),
            new(Top.Kimono, Skirt.Gown, Tail.Train, Sleeve.Bell, Legwear.Geta),
        ],
        [(HeroClass.Wizard, Team.Forest)] =
        [
            new(Top.Robe, Skirt.Petals, Tail.Cloak, Sleeve.Bell, Legwear.Sandals),
            new(Top.Corset, Skirt.Bell, Tail.Ribbons, Sleeve.Bell, Legwear.Boots),
        ],
        [(HeroClass.Wizard, Team.South)] =
        [
            new(Top.Wrap, Skirt.Gown, Tail.Ribbons, Sleeve.Bell, Legwear.Sandals),
            new(Top.Robe, Skirt.Wrapped, Tail.Cloak, Sleeve.Bare, Legwear.Sandals),
            new(Top.Wrap, Skirt.Frilled, Tail.Train, Sleeve.Bell, Legwear.Sandals),
        ],
        [(HeroClass.Wizard, Team.Mercenary)] =
        [
            new(Top.Robe, Skirt.Pleated, Tail.Cloak, Sleeve.Bell, Legwear.Boots),
            new(Top.Jacket, Skirt.Bell, Tail.Ribbons, Sleeve.Bell, Legwear.Stockings),
        ],
        [(HeroClass.Wizard, Team.OtherWorld)] =
        [
            new(Top.Robe, Skirt.Frilled, Tail.Ribbons, Sleeve.Puff, Legwear.Stockings),
            new(Top.Corset, Skirt.Gown, Tail.Train, Sleeve.Bell, Legwear.Stockings),
            new(Top.Robe, Skirt.Bell, Tail.Cloak, Sleeve.Bell, Legwear.Boots),
        ],
    };

    /// <summary>The top is tucked into the skirt and a belt lies over both.</summary>
    public bool Tucked => Top is not (Top.Kimono or Top.Corset);

    public static Costume For(HeroineLook look, int index)
    {
        var cuts = Wardrobe[(look.Class, look.Team)];
        var costume = cuts[index / 3 % cuts.Length];
        return look.Rank >= Rank.SR ? costume : costume with { Tail = look.Rank == Rank.R ? Tail.Ribbons : Tail.None };
    }
}
