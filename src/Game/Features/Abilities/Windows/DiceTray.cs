using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>One die for each place that was rolled. They tumble and land one after another, the best one last and in front.</summary>
sealed class DiceTray : Node
{
    const float Seconds = .25f, Between = .03f, High = 190, Turns = 300, Half = 50;
    const string Glow = "glow of the best die";

    /// <summary>Where they lie on the tray, the best one first.</summary>
    static readonly (float X, float Y, float Half, float Tilt)[] Places =
        [(0, -18, 78, 5), (-134, -10, 46, -14), (138, -14, 46, 12), (-178, -58, 36, 10), (180, -60, 36, -8), (-96, -66, 34, 6), (98, -68, 34, -12)];

    static readonly Picture[] Dice = [Die.Picture(Style.Clay, ""), .. Enumerable.Range(1, AbilitySet.Best).Select(Face)];
    static readonly Picture Light = Picture.Around(380, 380, static canvas => canvas.DrawCircle(0, 0, 190, Pens.Glow(Style.StarLit.Lit(.4f).WithAlpha(235), 0, 0, 190)));

    int[] _grades = [];
    float _seconds = float.PositiveInfinity;

    float End => Seconds + Between * _grades.Length;

    public void Lay(int[] grades)
    {
        _grades = [.. grades.OrderDescending()];
        _seconds = float.PositiveInfinity;
        Repaint();
    }

    /// <summary>Dice that are still in the air land on what was thrown last.</summary>
    /// <returns>Whether they had come to rest.</returns>
    public bool Throw(int[] grades)
    {
        float seconds = _seconds;
        Lay(grades);
        bool hadLanded = seconds >= End;
        _seconds = hadLanded ? 0 : seconds;
        return hadLanded;
    }

    protected override void OnFrame()
    {
        if (_seconds >= End) return;
        _seconds += Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        float x = Size.Width / 2, y = Size.Height - TableView.Tray;
        using var stamps = new Stamps(canvas);
        if (_seconds >= End && _grades is [>= AbilitySet.Golden, ..]) stamps.Put(Scene.Pictures.Get(Glow, Light, Density), x, y - 30);
        for (int i = _grades.Length - 1; i >= 0; i--) Put(stamps, i, x, y);
    }

    void Put(Stamps stamps, int number, float x, float y)
    {
        var (across, down, half, tilt) = Places[number];
        int grade = _grades[number];
        float left = 1 - Math.Clamp((_seconds - Between * (_grades.Length - 1 - number)) / Seconds, 0, 1);
        var image = Scene.Pictures.Get($"die {grade}", Dice[grade], stamps.Density * half / Half);
        stamps.PutTurned(image, x + across * (1 - left * .5f), y + down - High * left * (2 - left), tilt + left * Turns, default);
    }

    static Picture Face(int grade) => Die.Picture(Style.Of(AbilityGrade.Of(grade)), $"{AbilityGrade.Of(grade)}");
}
