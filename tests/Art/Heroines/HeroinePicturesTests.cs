/*
 * Checks the heroines' pictures by drawing each at a tenth of its size, and compares the drawn
 * looks with the game's character table. Fault does the judging and returns null for a good
 * picture or a short reason for a bad one.
 */
using System.Collections.Concurrent;
using Tarnwick.Game.Data;

namespace Tarnwick.Art.Heroines;

public class HeroinePicturesTests
{
    const float Scale = .1f;
    const int Margin = 3;

    static readonly string[] Painted = ["idle", "idle_s", "0", "1", "2", "move1", "Sub", "Full", "Cut"];
    /// <summary>
    /// These are only looked up, for heroine 115, and not drawn.
    /// </summary>
    static readonly string[] LikeMove1 = ["move0", "move2", "move3", "move4", "move5"];

    readonly HeroinePictures _pictures = new();

    [Fact]
    public void Every_heroine_has_every_picture_and_none_is_cut_off()
    {
        var faults = new ConcurrentBag<string>();
        // Covers the numbers 0 to 115; the threads share _pictures and gather their faults in a
        // concurrent bag.
        Parallel.For(0, 116, number =>
        {
            foreach (string suffix in Painted)
                if (Fault(_pictures.Find($"{number}_{suffix}"), isPortrait: suffix is "Sub" or "Cut") is { } fault)
                    faults.Add($"{number}_{suffix}: {fault}");
        });
        Assert.Empty(faults);
        Assert.All(LikeMove1, suffix => Assert.NotNull(_pictures.Find("115_" + suffix)));
    }

    [Fact]
    public void Each_wears_the_class_team_and_rank_of_the_game()
    {
        var told = GameTable.Open("characters.csv").Read(row => (row.Text("characterClass"), row.Text("characterTeam"), row.Text("characterRank")));
        var drawn = HeroineBook.All.Select(look => ($"{look.Class}", $"{look.Team}", $"{look.Rank}"));
        // Compares in order, so HeroineBook.All must follow the rows of the table and have as many
        // entries.
        Assert.Equal(told, drawn);
    }

    /// <summary>
    /// 116 and -1 lie just outside the heroines, and move6 just after the last move.
    /// </summary>
    [Theory]
    [InlineData("116_idle")]
    [InlineData("-1_idle")]
    [InlineData("3_move6")]
    [InlineData("3")]
    [InlineData("coin")]
    public void Leaves_other_names_to_other_books(string name) => Assert.Null(_pictures.Find(name));

    /// <summary>Draws with a margin around the box. Portraits fill their frame, so only a hat must not reach beyond it.</summary>
    static string? Fault(Picture? picture, bool isPortrait)
    {
        if (picture is null) return "missing";
        int width = (int)(picture.Box.Width * Scale), height = (int)(picture.Box.Height * Scale);
        using var bitmap = Pixels.Of(picture.Box, Scale, picture.Paint, Margin);
        int inside = 0;
        for (int y = 0; y < bitmap.Height; y++)
            for (int x = 0; x < bitmap.Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha < 60) continue;
                if (y < Margin - 1) return "cut at the top";
                // One pixel beyond the box is let through on each side, for soft edges and the
                // rounding down of width and height.
                if (!isPortrait && (x < Margin - 1 || x > width + Margin || y > height + Margin)) return $"cut at {x}, {y} of {width}, {height}";
                inside++;
            }
        // At 40 by 60 pixels, fewer than 200 covered ones are too few.
        return inside < width * height / 12 ? "nearly empty" : null;
    }
}
