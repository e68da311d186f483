namespace Tarnwick.Engine;

public class PictureShelfTests
{
    [Fact]
    public void Keeps_only_what_is_painted_and_leaves_it_in_its_place()
    {
        using var shelf = new PictureShelf([]) { PaintsAtOnce = true };
        var picture = Picture.Around(100, 80, canvas => canvas.DrawRect(10, -5, 20, 15, Pens.Fill(SKColors.Red)));

        var finished = shelf.Get("dot", picture, 2)!;

        Assert.Equal(new SKSizeI(40, 30), finished.Image.Info.Size);
        Assert.Equal(new SKPoint(-20, 10), finished.Pivot);
    }

    [Fact]
    public void Once_the_window_keeps_its_size_only_pictures_of_that_size_stay()
    {
        var scene = new Scene { Pictures = new([new Dots()]) { PaintsAtOnce = true } };
        scene.Root.Add(new Sprite { Picture = "dot", Width = 100, Height = 100 });
        var sizes = new List<long>();
        for (int width = 1920; width >= 960; width -= 96) sizes.Add(BytesAt(width));
        scene.Step();
        Assert.Equal(sizes.Order(), sizes);
        for (int i = 0; i < 130; i++) scene.Step();
        Assert.Equal(sizes[^1] - sizes[^2], scene.Pictures.Bytes);

        long BytesAt(int width)
        {
            scene.View.Fit(width, width * 9 / 16);
            using var surface = SKSurface.Create(new SKImageInfo(width, width));
            scene.Draw(surface.Canvas);
            return scene.Pictures.Bytes;
        }
    }

    /// <summary>A minimised window draws nothing meanwhile, and what stands in a kept picture is still needed for the next one.</summary>
    [Fact]
    public void Tidying_frees_the_pictures_of_what_is_closed_alone()
    {
        var scene = new Scene { Pictures = new([new Dots()]) { PaintsAtOnce = true } };
        scene.Root.Add(new Node { Keeps = true, Width = 100, Height = 100, Content = [new Sprite { Picture = "dot", Width = 100, Height = 100 }] });
        Draw(3);
        long needed = scene.Pictures.Bytes;
        var closed = scene.Root.Add(new Sprite { Picture = "dot", Width = 200, Height = 200 });
        Draw(1);
        closed.Active = false;
        scene.Tidy();
        for (int i = 0; i < 130; i++) scene.Step();
        Assert.Equal(needed, scene.Pictures.Bytes);

        void Draw(int frames)
        {
            using var surface = SKSurface.Create(new SKImageInfo(400, 400));
            for (int i = 0; i < frames; i++) scene.Draw(surface.Canvas);
        }
    }

    sealed class Dots : IPictureBook
    {
        public IEnumerable<string> Names => ["dot"];

        public Picture? Find(string name) => Picture.Around(100, 100, static canvas => canvas.DrawCircle(0, 0, 50, Pens.Fill(SKColors.Red)));
    }
}
