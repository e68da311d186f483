namespace Tarnwick.Engine;

public class KeptPictureTests
{
    sealed class Squares : IPictureBook
    {
        public IEnumerable<string> Names => ["square"];

        public Picture? Find(string name) => name == "square" ? Picture.Around(20, 20, static canvas => canvas.Clear(SKColors.Red)) : null;
    }

    [Fact]
    public void A_kept_part_shows_pictures_that_came_late()
    {
        var scene = new Scene { Pictures = new([new Squares()]) };
        scene.Root.Add(new Node { Keeps = true, Width = 20, Height = 20, Content = [new Sprite { Picture = "square", Width = 20, Height = 20 }] });
        using var bitmap = new SKBitmap(new SKImageInfo(1920, 1080));
        using var canvas = new SKCanvas(bitmap);
        for (int i = 0; i < 5; i++) scene.Draw(canvas);
        Assert.Equal(0, bitmap.GetPixel(10, 10).Alpha);

        Patience.Await(Arrived);
        scene.Draw(canvas);
        Assert.Equal(SKColors.Red, bitmap.GetPixel(10, 10));

        bool Arrived()
        {
            scene.Pictures.TakeIn();
            return scene.Pictures.Bytes > 0;
        }
    }
}
