/*
 * Checks which background and flag names PlacePictures knows, and paints the flags of worlds 1 to
 * 91 to see that they are filled near the middle and keep clear of the edges.
 */
namespace Tarnwick.Art.Places;

public class PlacePicturesTests
{
    [Fact]
    public void Every_world_has_a_view_and_a_flag_that_stays_in_its_box()
    {
        var places = new PlacePictures();
        Assert.All(Enumerable.Range(0, 108), index => Assert.NotNull(places.Find($"Sprites/Background/{index}")));
        Assert.Null(places.Find("Sprites/Background/108"));
        Assert.Null(places.Find("BX_ui_dungeon_flag_0"));

        using var bitmap = new SKBitmap(72, 72);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(36, 36);
        for (int world = 1; world <= 91; world++)
        {
            canvas.Clear();
            places.Find($"BX_ui_dungeon_flag_{world}")!.Paint(canvas);
            Assert.Equal(255, bitmap.GetPixel(36, 20).Alpha);
            // Walks four lines, each three pixels in from an edge: 3 and 68 of 0 to 71.
            for (int i = 0; i < 72; i++)
                foreach (var (x, y) in new[] { (i, 3), (i, 68), (3, i), (68, i) }) Assert.Equal(0, bitmap.GetPixel(x, y).Alpha);
        }
    }
}
