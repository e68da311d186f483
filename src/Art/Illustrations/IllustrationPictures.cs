using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// Still large pictures of the heroines, all in one box, their homes and what drifts there, the light of the ranks, and
/// summon cards.
/// </summary>
public sealed class IllustrationPictures : IPictureBook
{
    internal static readonly SKRect Box = new(-385, -1090, 385, 40);

    const string Plain = "_Illust", Home = "_Home", Air = "_Air", Full = "BX_ui_character_nonebg_full_";

    /// <summary>Two pictures that the windows ask for under a longer name.</summary>
    static readonly Dictionary<string, int> Longer = new() { [Full + "0_size"] = 0, [Full + "66_01"] = 66 };

    static readonly string Unknown = Full + Stranger.Number;

    public IEnumerable<string> Names => Enumerable.Range(0, HeroineBook.All.Length)
        .SelectMany(i => new[] { i + Plain, i + Home, i + Air, Full + i })
        .Concat(Longer.Keys).Append(Unknown).Concat(RankLight.Names).Concat(CardArt.Names);

    public Picture? Find(string name) => RankLight.Find(name) ?? CardArt.Find(name) ?? Around(name)
        ?? (name == Unknown ? Stranger.Of(Standing(0), new(0, -560), 7) : Number(name) is { } index ? Standing(index) : null);

    /// <summary>Where the middle of a heroine's head is in her picture, and how far above it her hat reaches.</summary>
    public static (SKPoint Head, float Hat)? HeadOf(string name) =>
        Number(name) is { } index ? HeadOf(new Sitter(HeroineBook.All[index], index)) : null;

    internal static (SKPoint Head, float Hat) HeadOf(Sitter she)
    {
        var head = Frames.Head(she.Stance).MapPoint(SKPoint.Empty);
        return (new(head.X * she.Height, head.Y * she.Height), HeadgearArt.Height(she.Look) * Frames.HeadScale * she.Height);
    }

    static Picture Standing(int index) => new(Box, SKPoint.Empty, canvas => FullBody.Draw(canvas, HeroineBook.All[index], index));

    /// <summary>What lies behind and before her. It stands where she does, and takes as long to paint: once, and kept.</summary>
    static Picture? Around(string name)
    {
        if (Before(name, Home) is { } home) return new(HomeArt.Box, SKPoint.Empty, canvas => HomeArt.Draw(canvas, HeroineBook.All[home], home));
        if (Before(name, Air) is { } air) return new(Motes.Box, SKPoint.Empty, canvas => Motes.Draw(canvas, HeroineBook.All[air], air));
        return null;
    }

    /// <summary>The heroine whom a name means.</summary>
    internal static int? Number(string name) =>
        Longer.TryGetValue(name, out int longer) ? longer
        : name.StartsWith(Full, StringComparison.Ordinal) ? Heroine(name.AsSpan(Full.Length))
        : Before(name, Plain);

    static int? Before(string name, string end) => name.EndsWith(end, StringComparison.Ordinal) ? Heroine(name.AsSpan(0, name.Length - end.Length)) : null;

    static int? Heroine(ReadOnlySpan<char> digits) => int.TryParse(digits, out int index) && index >= 0 && index < HeroineBook.All.Length ? index : null;
}
