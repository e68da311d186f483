namespace Tarnwick.Tests.Engine.Drawing;

public class PictureShelfTests
{
    [Fact]
    public void KeepsOnlyWhatIsPaintedAndLeavesItInItsPlace()
    {
        using var shelf = new PictureShelf([]) { PaintsAtOnce = true };
        var picture = Picture.Around(100, 80, canvas => canvas.DrawRect(10, -5, 20, 15, Pens.Fill(SKColors.Red)));

        var finished = shelf.Get("dot", picture, 2)!;

        Assert.Equal(new SKSizeI(40, 30), finished.Image.Info.Size);
        Assert.Equal(new SKPoint(-20, 10), finished.Pivot);
    }
}
