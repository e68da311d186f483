using Tarnwick.Art.Backdrops;
using Tarnwick.Game.Battle.View;

namespace Tarnwick.Game.UI;

/// <summary>The lands, walked through one after the other.</summary>
sealed class BackdropsPage : Node
{
    const float UnitsASecond = 160;

    readonly Label _number = new(Style.HeadingLight, Align.Center) { Plain = true, Width = 160 };
    readonly Node _bar;
    Landscape? _land;
    int _index;
    float _walked;

    public BackdropsPage()
    {
        Fills = true;
        Clips = true;
        _bar = Add(new Row
        {
            Pin = new(.5f, 1, 0, -Style.Edge),
            Gap = Style.Gap,
            Content = [Buttons.Make("<", Style.Sky, () => Turn(-1)), _number, Buttons.Make(">", Style.Sky, () => Turn(1))],
        });
        Turn(0);
    }

    protected override void OnFrame()
    {
        _walked += UnitsASecond * Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        float pixels = Density * Size.Height / Backdrop.Height;
        if (_land?.Index != _index || _land.Density != pixels)
        {
            _land?.Dispose();
            _land = new(_index, pixels, Scene.Pictures.PaintsAtOnce);
        }
        _land.TakeIn();
        canvas.Save();
        canvas.Scale(1 / Density);
        _land.Draw(canvas, _walked, (int)MathF.Ceiling(Size.Width * Density), 0, 0);
        canvas.Restore();
    }

    protected override void OnHidden()
    {
        _land?.Dispose();
        _land = null;
    }

    void Turn(int by)
    {
        _index = (_index + by + BackdropPictures.Count) % BackdropPictures.Count;
        _number.Text = $"{_index}";
    }
}
