using Tarnwick.Art.Backdrops;

namespace Tarnwick.Game.UI;

/// <summary>The lands, walked through one after the other.</summary>
sealed class BackdropsPage : Node
{
    const float UnitsASecond = 160;

    readonly Label _number = new(Style.HeadingLight, Align.Center) { Plain = true, Width = 160 };
    readonly Node _bar;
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
        canvas.Save();
        canvas.Scale(Size.Height / Backdrop.Height);
        BackdropPictures.Backdrop(_index).Draw(canvas, _walked);
        canvas.Restore();
    }

    void Turn(int by)
    {
        _index = (_index + by + BackdropPictures.Count) % BackdropPictures.Count;
        _number.Text = $"{_index}";
    }
}
