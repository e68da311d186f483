/*
 * Paints a sample of the backdrops and looks for seams between repeated tiles and for see-through
 * holes, then checks that the names in the book can be found.
 */
namespace Tarnwick.Art.Backdrops;

public class BackdropTests
{
    public static TheoryData<int> Places => [0, 20, 34, 48, 60, 70, 83, 91, 95, 101, 105, 107];

    [Theory, MemberData(nameof(Places))]
    public void Tiles_fit_themselves_and_leave_no_hole(int index)
    {
        var backdrop = BackdropPictures.Backdrop(index);
        foreach (var layer in backdrop.Layers)
        {
            using var tile = Pixels.Of(layer.Tile.Box, .25f, layer.Tile.Paint);
            // An uneven scale puts edges between whole pixels, where a gap between two shapes
            // would show as lower alpha.
            using var uneven = Pixels.Of(layer.Tile.Box, .1777f, layer.Tile.Paint);
            if (layer.Opaque) Assert.DoesNotContain(uneven.Pixels, pixel => pixel.Alpha < 250);
            // The last column meets the first when the tile repeats. That step may be somewhat
            // larger than the steps just inside both ends: with inner steps of 1 and 2 it must
            // stay below 12.
            Assert.True(Step(tile, tile.Width - 1, 0) < 3 + 3 * Step(tile, 0, 1) + 3 * Step(tile, tile.Width - 2, tile.Width - 1), $"{layer.Name} shows a seam");
        }

        using var bitmap = new SKBitmap(480, 270);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(.25f);
        backdrop.Draw(canvas, 777);
        Assert.DoesNotContain(bitmap.Pixels, pixel => pixel.Alpha < 250);
    }

    [Fact]
    public void Every_world_mode_and_raid_has_its_backdrop()
    {
        var book = new BackdropPictures();
        Assert.Equal(108, BackdropPictures.Count);
        Assert.All(book.Names, name => Assert.NotNull(book.Find(name)));
        // Indices run from 0 to 107, so 108 is the first one outside.
        Assert.Null(book.Find("backdrop/108/sky"));
    }

    /// <summary>How much two columns differ, per pixel and colour.</summary>
    static float Step(SKBitmap tile, int left, int right)
    {
        float sum = 0;
        for (int y = 0; y < tile.Height; y++)
        {
            SKColor a = tile.GetPixel(left, y), b = tile.GetPixel(right, y);
            sum += Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) + Math.Abs(a.Alpha - b.Alpha);
        }
        return sum / tile.Height / 4;
    }
}
