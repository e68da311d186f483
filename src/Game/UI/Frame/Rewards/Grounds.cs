using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>The colours that goods and rewards lie on: one of the theme, or that of a rank, which tables give as a number.</summary>
static class Grounds
{
    public static SKColor Of(string name) => name switch
    {
        "honey" => Style.Honey,
        "mint" => Style.Mint,
        "coral" => Style.Coral,
        "violet" => Style.Violet,
        "sky" => Style.Sky,
        _ => RankMarks.Color(int.Parse(name)),
    };
}
