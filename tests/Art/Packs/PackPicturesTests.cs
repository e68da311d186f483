/*
 * Paints a pack of each size, with the same three goods in it, on a bitmap with a spare margin and
 * looks for paint that got into the margin.
 */
namespace Tarnwick.Art.Packs;

public class PackPicturesTests
{
    const int Margin = 8;

    [Fact]
    public void Packs_of_all_sizes_stay_in_their_box_whatever_they_hold()
    {
        var packs = new PackPictures();
        using var bitmap = new SKBitmap(168 + 2 * Margin, 168 + 2 * Margin);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(bitmap.Width / 2f, bitmap.Height / 2f);
        foreach (var size in Enum.GetValues<PackSize>())
        {
            canvas.Clear();
            packs.Find(PackPictures.Name(size, SKColors.Red, "orbStone", "diamond", "characterTicket"))!.Paint(canvas);
            // The box covers pixels 8 to 175 of 184, so paint in row or column 7 or 176, the first
            // ones outside, means that a pack sticks out.
            bool isCut = Enumerable.Range(0, bitmap.Width).Any(i =>
                IsPainted(i, Margin - 1) || IsPainted(i, bitmap.Height - Margin) || IsPainted(Margin - 1, i) || IsPainted(bitmap.Width - Margin, i));
            Assert.False(isCut, $"{size}");
        }
        Assert.Null(packs.Find("pack/Crate/FF0000/nothing of this name"));

        bool IsPainted(int x, int y) => bitmap.GetPixel(x, y).Alpha > 0;
    }
}
