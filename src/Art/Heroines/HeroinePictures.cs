/*
 * Answers requests for heroine art by name, as a flat picture or as a living figure. Split turns
 * the name into a number and a suffix, and Find picks the painter: Portraits for faces, strips and
 * small figures, or one frozen moment of a motion from Living. Nothing is cached here, and a still
 * builds its model anew each time it is painted.
 */
namespace Tarnwick.Art.Heroines;

/// <summary>
/// The heroines of the fight by number and suffix: "28_idle" is the twenty-ninth as she stands. The living figure
/// has the name of the picture in which she stands. "Sprites/Character/28/0" means "28_0".
/// </summary>
public sealed class HeroinePictures : IPictureBook, IFigureBook
{
    /// <summary>How long one strike of a living heroine takes.</summary>
    public const float StrikeSeconds = AttackMove.Seconds;

    static readonly string[] Suffixes =
        ["idle", "idle_s", "0", "1", "2", "move0", "move1", "move2", "move3", "move4", "move5", "Sub", "Full", "Cut"];

    const string Folder = "Sprites/Character/";

    static readonly string Unknown = $"{Stranger.Number}_Full";

    public IEnumerable<string> Names =>
        Enumerable.Range(0, HeroineBook.All.Length).SelectMany(number => Suffixes.Select(suffix => $"{number}_{suffix}")).Append(Unknown);

    IEnumerable<string> IFigureBook.Names => Enumerable.Range(0, HeroineBook.All.Length).Select(number => $"{number}_idle");

    Figure? IFigureBook.Find(string name) => Split(name) is (var number, "idle") ? Living(number) : null;

    public Picture? Find(string name)
    {
        // Must come before Split, which refuses numbers past the end of the book. The stranger
        // borrows the outline of heroine 0.
        if (name == Unknown) return Stranger.Of(Portraits.Small(HeroineBook.All[0], 0), new(0, -50), 4);
        if (Split(name) is not var (number, suffix)) return null;
        var look = HeroineBook.All[number];
        // Walk frames lie a tenth of a second apart: "move3" is 3 * .6 / 6 = .3 seconds, half a
        // stride cycle, and a seventh frame would repeat the stance of "move0".
        return suffix switch
        {
            "idle" => Still(number, "idle", .6f),
            "idle_s" => Still(number, "hover", 0),
            "0" or "1" or "2" => Still(number, "attack" + suffix, AttackMove.Seconds * AttackMove.StrikeAt),
            "Sub" => Portraits.Face(look),
            "Full" => Portraits.Small(look, number),
            "Cut" => Portraits.Strip(look, number),
            _ when suffix.StartsWith("move") && suffix.Length == 5 && suffix[4] is >= '0' and <= '5' =>
                Still(number, "walk", (suffix[4] - '0') * HeroineMotions.StepSeconds / 6),
            _ => null,
        };
    }

    /// <summary>
    /// Uses the number as a plain index, so it must already lie within the book.
    /// </summary>
    public static Figure Living(int number)
    {
        var look = HeroineBook.All[number];
        var model = HeroineModel.Make(look);
        return new(model, HeroineMotions.For(new HeroineRig(model, Grip.For(look.Weapon)), number));
    }

    static Picture Still(int number, string motion, float seconds) =>
        new(HeroineModel.Box, SKPoint.Empty, canvas => FigureFilm.Paint(canvas, Living(number), motion, seconds));

    /// <summary>
    /// Cuts at the first underscore only, so "28_idle_s" gives 28 and "idle_s". A missing or
    /// unknown number gives null.
    /// </summary>
    static (int Number, string Suffix)? Split(string name)
    {
        if (name.StartsWith(Folder, StringComparison.Ordinal)) name = name[Folder.Length..].Replace('/', '_');
        int at = name.IndexOf('_');
        return at > 0 && int.TryParse(name.AsSpan(0, at), out int number) && number >= 0 && number < HeroineBook.All.Length
            ? (number, name[(at + 1)..]) : null;
    }
}
