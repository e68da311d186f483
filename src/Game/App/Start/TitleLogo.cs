using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The game's name in letters that rise and fall like something afloat.</summary>
public sealed class TitleLogo : Node
{
    const string Letters = "Tarnwick";
    const float Lift = 7, Turn = 1.6f, Closeness = .97f;

    Label[] _letters = [];

    public TitleLogo()
    {
        Name = "logo";
        Width = 900;
        Height = 280;
    }

    protected override void OnWake()
    {
        float x = 0;
        _letters = [.. Letters.Select((letter, i) => Place($"{letter}", i == 0 ? Style.LogoLarge : Style.Logo, ref x))];
    }

    protected override void OnFrame()
    {
        double time = Scene.Clock.RealTime;
        for (int i = 0; i < _letters.Length; i++)
        {
            double wave = time * 1.4 + i * .7;
            _letters[i].ShiftY = Lift * (float)Math.Sin(wave);
            _letters[i].Rotation = Turn * (float)Math.Sin(wave * .8 + 1);
        }
    }

    /// <summary>All letters stand on one line, whatever their size.</summary>
    Label Place(string letter, TextStyle style, ref float x)
    {
        var label = Add(new Label(letter, style) { Plain = true, X = x, Y = Height - style.Size * 1.3f });
        x += Scene.Text.WidthOf(letter, style) * Closeness;
        return label;
    }
}
