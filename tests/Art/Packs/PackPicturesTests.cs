using Tarnwick.Art.Packs;

namespace Tarnwick.Tests.Art.Packs;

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
            bool isCut = Enumerable.Range(0, bitmap.Width).Any(i =>
                bitmap.GetPixel(i, Margin - 1).Alpha + bitmap.GetPixel(i, bitmap.Height - Margin).Alpha + bitmap.GetPixel(Margin - 1, i).Alpha + bitmap.GetPixel(bitmap.Width - Margin, i).Alpha > 0);
            Assert.False(isCut, $"{size}");
        }
        Assert.Null(packs.Find("pack/Crate/FF0000/nothing of this name"));
    }
}
