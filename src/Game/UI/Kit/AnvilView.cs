namespace Tarnwick.Game.UI;

/// <summary>An anvil and the hammer above it, which comes down when it is told to.</summary>
public sealed class AnvilView : Node
{
    const float Fall = .07f, Rest = .1f, Rise = .32f;

    /// <summary>Degrees that the hammer is lifted while nothing happens, and before it falls.</summary>
    const float Lifted = 32, Raised = 62;

    /// <summary>Turns the picture so that the hammer's head lies on the anvil and its grip points to the right.</summary>
    const float Lying = -62;

    readonly Sprite _anvil = new(), _picture = new() { Fills = true, Mirrored = true, Rotation = Lying };
    readonly Node _hammer;

    public AnvilView(float size)
    {
        Width = Height = size;
        _hammer = new Node { Pivot = new(.94f, .4f), Rotation = Lifted, Content = [_picture] };
        Content = [_anvil, _hammer];
    }

    /// <summary>Where iron meets iron, as shares of its box.</summary>
    public static readonly SKPoint Hit = new(.46f, .42f);

    public void Show(string anvil, string hammer) => (_anvil.Picture, _picture.Picture) = (anvil, hammer);

    public void Strike()
    {
        _hammer.KillTweens();
        _hammer.Rotation = Raised;
        _hammer.TurnTo(0, Fall, Ease.InQuad).Then(() => _hammer.TurnTo(Lifted, Rise, Ease.OutBack).After(Rest));
    }

    protected override void OnHidden()
    {
        _hammer.KillTweens();
        _hammer.Rotation = Lifted;
    }

    protected override void LayOut(SKRect room)
    {
        Put(_anvil, .42f, .62f, .76f);
        Put(_hammer, .66f, .33f, .6f);
    }

    void Put(Node part, float x, float y, float share)
    {
        float size = Size.Height * share;
        part.Arrange(Size.Width * x - size / 2, Size.Height * y - size / 2, size, size);
    }
}
