using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Still large pictures of the heroines, all in one box, the light behind them, and summon cards.</summary>
public sealed class IllustrationPictures : IPictureBook
{
    internal static readonly SKRect Box = new(-385, -1090, 385, 40);

    const string Plain = "_Illust", Full = "BX_ui_character_nonebg_full_";

    /// <summary>Two pictures that the windows ask for under a longer name.</summary>
    static readonly Dictionary<string, int> Longer = new() { [Full + "0_size"] = 0, [Full + "66_01"] = 66 };

    static readonly string Unknown = Full + Stranger.Number;

    public IEnumerable<string> Names => Enumerable.Range(0, HeroineBook.All.Length)
        .SelectMany(i => new[] { i + Plain, Full + i })
        .Concat(Longer.Keys).Append(Unknown).Concat(RankLight.Names).Concat(CardArt.Names);

    public Picture? Find(string name) =>
        RankLight.Find(name) ?? CardArt.Find(name) ?? (name == Unknown ? Stranger.Of(Standing(0), new(0, -560), 7) : Number(name) is { } index ? Standing(index) : null);

    static Picture Standing(int index) => new(Box, SKPoint.Empty, canvas => FullBody.Draw(canvas, HeroineBook.All[index], index));

    /// <summary>The heroine whom a name means.</summary>
    internal static int? Number(string name)
    {
        if (Longer.TryGetValue(name, out int longer)) return longer;
        var digits = name.EndsWith(Plain, StringComparison.Ordinal) ? name.AsSpan(0, name.Length - Plain.Length)
            : name.StartsWith(Full, StringComparison.Ordinal) ? name.AsSpan(Full.Length) : [];
        return int.TryParse(digits, out int index) && index >= 0 && index < HeroineBook.All.Length ? index : null;
    }
}
