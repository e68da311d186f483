/*
 * Builds small looping films of goods, one for each entry in Pieces, and paints an icon that
 * either turns over or rocks, with a glint on top. The icon is looked up when the film is built
 * and captured by its closure, so a frame needs no search. The motions end where they began, which
 * lets the loop run without a jump.
 */
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>Goods on their way to the purse. Coins turn over, other things rock; all loop.</summary>
static class FlyingGoods
{
    /// <summary>
    /// Names are unique because they become keys, but icons may repeat, as coin does. Turns suits
    /// round, flat pieces.
    /// </summary>
    static readonly (string Name, string Icon, bool Turns)[] Pieces =
    [
        ("CoinEffect", "coin", true), ("MoneyEffect_Image", "coin", true), ("HeroCoinEffect", "heroCoin", true), ("DiamondEffect", "diamond", false),
        ("StoneEffect", "classStone", false), ("DiceEffect", "abilityDice", false), ("EnchantStoneEffect", "enchantStone", false),
        ("OrihalconEffect", "EquipMaterial", false), ("EventEffect", "rotationGoods", false),
        ("GoodsEffect", "puriSoul", false), ("GoodsEffect_Tree", "treeStone", false), ("GoodsEffect_Fight", "fightSoul", false), ("GoodsEffect_Slate", "slateStone", false),
        ("GoodsEffect_orb", "orbSoul", false), ("GoodsEffect_Skein", "BX_tailoring_sign_01", false),
        ("GoodsEffect_0", "forestCoin", true), ("GoodsEffect_1", "eastCoin", true), ("GoodsEffect_2", "southCoin", true),
        ("GoodsEffect_3", "mercenaryCoin", true), ("GoodsEffect_4", "empireCoin", true), ("GoodsEffect_5", "otherworldCoin", true),
    ];

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All
    {
        get
        {
            var icons = new IconPictures();
            return Pieces.Select(piece =>
            {
                // Each icon named in Pieces must exist, as the result is taken to be non-null.
                // Select is lazy, so this runs when the films are enumerated.
                var picture = icons.Find(piece.Icon)!;
                return KeyValuePair.Create($"Prefabs/{piece.Name}", EffectFilm.Around(.6f, 72, 72, (canvas, t) => Paint(canvas, t, picture, piece.Turns), loops: true));
            });
        }
    }

    static void Paint(SKCanvas canvas, float t, Picture picture, bool turns)
    {
        float angle = t * MathF.Tau;
        canvas.Save();
        // Half the angle gives one flip per loop: the width goes from 1 down to .12 at the middle
        // and back. The lower limit keeps a coin seen edge-on from vanishing.
        if (turns) canvas.Scale(MathF.Max(.12f, MathF.Abs(MathF.Cos(angle / 2))), 1);
        else canvas.RotateDegrees(MathF.Sin(angle) * 9);
        picture.Paint(canvas);
        canvas.Restore();
        // The glint runs twice per loop, and after Restore, so it is neither squeezed nor rocked
        // with the icon.
        float glint = (t * 2 % 1).Swell();
        Sparks.Draw(canvas, Marks.Spark, 17, -18, .75f * glint, 0, SKColors.White.Faded(glint));
    }
}
