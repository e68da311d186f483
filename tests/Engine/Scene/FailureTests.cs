namespace Tarnwick.Engine;

/// <summary>What fails is told and left out; all else is drawn, wherever it stands.</summary>
public sealed class FailureTests
{
    readonly Scene _scene = new() { Pictures = new([]) };
    readonly List<string> _told = [];

    public FailureTests() => _scene.Failed = failure => _told.Add(failure.Message);

    [Fact]
    public void A_node_that_cant_be_drawn_or_laid_out_is_left_out()
    {
        _scene.Root.Add(new Broken { X = 10, Width = 10, Height = 10, Content = [new Dot { X = 10 }] });
        _scene.Root.Add(new Broken { Alpha = .5f, Keeps = true });
        _scene.Root.Add(new Dot { X = 40 });

        using var picture = Draw();

        Assert.Equal([SKColors.Red, SKColors.Red], new[] { 25, 45 }.Select(x => picture.GetPixel(x, 5)));
        Assert.Equal(["layout", "layout", "drawing", "drawing"], _told);
    }

    [Fact]
    public void A_picture_that_cant_be_painted_is_tried_once()
    {
        int tries = 0;
        var picture = Picture.Around(10, 10, _ =>
        {
            Interlocked.Increment(ref tries);
            throw new FormatException("painting");
        });
        Patience.Await(() =>
        {
            _scene.Pictures.TakeIn();
            return _scene.Pictures.Get("broken", picture, 1) != null;
        });
        Assert.Equal((1, "painting"), (tries, Assert.Single(_told)));
    }

    SKBitmap Draw()
    {
        var bitmap = new SKBitmap(100, 20);
        using var canvas = new SKCanvas(bitmap);
        _scene.View.Fit(960, 540);
        canvas.Scale(1 / _scene.View.Density);
        _scene.Draw(canvas);
        return bitmap;
    }

    sealed class Broken : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Save();
            canvas.Translate(500, 500);
            throw new FormatException("drawing");
        }

        protected override void LayOut(SKRect room)
        {
            base.LayOut(room);
            throw new FormatException("layout");
        }
    }

    sealed class Dot : Node
    {
        public Dot() => Width = Height = 10;

        protected override void Draw(SKCanvas canvas) => canvas.DrawRect(Bounds, Pens.Fill(SKColors.Red));
    }
}
