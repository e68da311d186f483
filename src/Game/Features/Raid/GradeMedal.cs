/*
 * Paints a grade as two discs with its letters on top, all in a space of 64 units that is scaled
 * to the medal's size. Grade and IsReached are all it depends on, and without a grade it paints
 * nothing.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Raid;

/// <summary>A grade of the raid as a medal: the better, the more precious. One that isn't reached is dark.</summary>
public sealed class GradeMedal : Control
{
    const int FirstThatShines = 7;

    /// <summary>
    /// One pair for each grade, taken at its number less 1, so numbers must run from 1 to 10; any
    /// other would throw while painting.
    /// </summary>
    static readonly (uint Rim, uint Heart)[] Colours =
    [
        (0xA89AA6, 0x7A6A80), (0xA89AA6, 0x6E8A7A), (0xB98A66, 0x4DA07A), (0xB98A66, 0x3E9AB0), (0xC4D0E0, 0x4A82D8),
        (0xC4D0E0, 0x7A62DC), (0xFFB93A, 0xF4697A), (0xFFB93A, 0xE0488A), (0xFFB93A, 0xB03AC0), (0xFFE45C, 0x3B2446),
    ];

    public GradeMedal(float size) => Width = Height = size;

    public RaidGrade? Grade { get; set => Show(ref field, value); }

    public bool IsReached { get; set => Show(ref field, value); } = true;

    /// <summary>
    /// Wider than the bounds, because the glow is drawn at 42 from the middle while the half side
    /// is only 32.
    /// </summary>
    protected override SKRect Painted => SKRect.Inflate(Bounds, Size.Width * .35f, Size.Width * .35f);

    protected override void Paint(SKCanvas canvas)
    {
        if (Grade is not { } grade) return;
        var (rim, heart) = (Hex(Colours[grade.Number - 1].Rim), Hex(Colours[grade.Number - 1].Heart));
        if (!IsReached) (rim, heart) = (Mix(rim, Style.Plum, .62f), Mix(heart, Style.PlumDeep, .62f));
        var ink = new Ink(canvas) { Line = 3, Relief = 4 };
        ink.At(Size.Width / 2, Size.Height / 2, 0, Size.Width / 64, () =>
        {
            if (IsReached && grade.Number >= FirstThatShines) ink.Glow(0, 0, 42, Style.Honey.WithAlpha(120));
            ink.Oval(0, 0, 28, 28, rim);
            ink.Oval(0, 0, 21, 21, heart);
            using var letters = Lettering.Path(grade.Letter, 5.4f, 1);
            // Longer letters are drawn smaller, so that two or three still fit the inner disc.
            ink.At(0, 0, 0, grade.Letter.Length switch { 1 => 1.25f, 2 => .92f, _ => .66f }, () =>
            {
                (ink.Relief, ink.Line) = (0, 3.2f);
                ink.Shape(letters, IsReached ? Style.White : Hex(0xC3ABBC));
            });
        });
    }
}
