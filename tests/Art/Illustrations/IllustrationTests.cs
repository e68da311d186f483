/*
 * Checks the large illustrations: that each heroine's is painted whole, that windows find the
 * names they use, and that the moving figure at rest matches the still picture. Drawing is done at
 * a small scale to keep the many large pictures quick.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

public class IllustrationTests
{
    const float Scale = .12f;

    readonly IllustrationPictures _pictures = new();

    [Fact]
    public void Every_heroine_is_painted_whole_within_her_box()
    {
        string[] names = [.. Enumerable.Range(0, HeroineBook.All.Length).Select(i => $"{i}_Illust")];
        // The query runs only when the assertion reads it; its threads share _pictures.
        var faults = names.AsParallel().Select(name => (name, fault: Fault(_pictures.Find(name)))).Where(each => each.fault != null);
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("BX_ui_character_nonebg_full_0_size")]
    [InlineData("BX_ui_character_nonebg_full_66_01")]
    [InlineData("BX_ui_character_nonebg_full_115")]
    [InlineData("54_Home")]
    [InlineData("54_Air")]
    [InlineData("Rays.UR")]
    [InlineData("Glow.C")]
    [InlineData("card_44")]
    [InlineData("back_3")]
    public void Windows_find_what_they_ask_for(string name)
    {
        Assert.NotNull(_pictures.Find(name));
        // Finding a name isn't enough: the book must list it too.
        Assert.Contains(name, _pictures.Names);
    }

    /// <summary>
    /// 116 is one past the last heroine, and 12_Full is a name that HeroinePictures answers to.
    /// </summary>
    [Theory]
    [InlineData("116_Illust")]
    [InlineData("116_Home")]
    [InlineData("_Illust")]
    [InlineData("12_Full")]
    public void Other_names_are_left_to_other_books(string name) => Assert.Null(_pictures.Find(name));

    [Theory]
    [InlineData("31_Illust")] // floats, her staff across her back
    [InlineData("54_Illust")] // sits on the moon
    [InlineData("109_Illust")] // both hands on her weapon
    public void A_living_figure_at_rest_looks_like_her_still_picture(string name)
    {
        var figure = new IllustrationFigures().Find(name)!;
        using var still = Pixels.Of(IllustrationPictures.Box, Scale, canvas => _pictures.Find(name)!.Paint(canvas));
        using var alive = Pixels.Of(IllustrationPictures.Box, Scale, canvas => FigureFilm.Paint(canvas, figure, "none", 0));
        // Compares byte for byte, so even the smoothing of edges must agree between the two ways
        // of painting.
        Assert.Equal(still.Bytes, alive.Bytes);
    }

    static string? Fault(Picture? picture)
    {
        if (picture is null) return "missing";
        using var bitmap = Pixels.Of(picture.Box, Scale, picture.Paint);
        int filled = 0;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha < 60) continue;
                // The bitmap has no margin and clips what leaves the box, so a covered pixel on
                // the outermost row or column is taken as a cut.
                if (x == 0 || y == 0 || x == bitmap.Width - 1 || y == bitmap.Height - 1) return $"cut at {x}, {y}";
                filled++;
            }
        return filled < bitmap.Width * bitmap.Height / 10 ? "empty" : null;
    }
}
