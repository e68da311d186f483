/*
 * Builds the owl from three layers: a face that stays, open pupils and shut lids. IsGlad shows
 * either the pupils or the lids through their alpha, and Look shifts the pupil layer alone.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>The owl in the middle of the wheel. It watches the light, and shuts its eyes for joy.</summary>
sealed class OwlFace : Node
{
    /// <summary>
    /// Roll and Pupil together must stay below White: 13 + 21 at the tallest is 34 of 36, so the
    /// pupils keep within the whites for a way of length 1.
    /// </summary>
    const float Aside = 38, Above = -13, White = 36, Pupil = 20, Roll = 13;

    static readonly SKColor Feathers = Colors.Hex(0xA06A42), Down = Colors.Hex(0xF6DDB4), Eye = Colors.Hex(0x4A2A3C), Blush = Colors.Hex(0xFF9C8E, 170);

    readonly float _radius;
    readonly Node _pupils = new() { Fills = true };
    readonly Painting _shut;

    public OwlFace(float radius)
    {
        _radius = radius;
        Width = Height = 2 * radius;
        Add(new Painting(PaintFace, 12) { Fills = true, Line = 4 });
        _pupils.Add(new Painting(PaintPupils) { Fills = true });
        _shut = new Painting(PaintShut) { Fills = true, Line = 4 };
        Add(_pupils);
        Add(_shut);
        // Sets both alphas, so it has to wait until _shut is made; without it pupils and lids
        // would start out together.
        IsGlad = false;
    }

    public bool IsGlad
    {
        set => (_pupils.Alpha, _shut.Alpha) = value ? (0, 1) : (1, 0);
    }

    /// <param name="way">Of length 1.</param>
    public void Look(SKPoint way) => (_pupils.ShiftX, _pupils.ShiftY) = (way.X * Roll, way.Y * Roll);

    /// <summary>
    /// The origin moves to the middle of the node. Only the disc grows with the radius; body, eyes
    /// and beak have fixed measures, so another radius changes how they fit.
    /// </summary>
    void PaintFace(Ink ink, SKSize size) => ink.At(_radius, _radius, 0, 1, () =>
    {
        ink.Relief = 9;
        ink.Oval(0, 0, _radius, _radius, Style.Honey);
        ink.At(0, 0, 0, 1.1f, () =>
        {
            ink.Shape("M-78,-70 C-84,-98 -70,-104 -44,-86 Q0,-100 44,-86 C70,-104 84,-98 78,-70 C96,-20 92,80 0,86 C-92,80 -96,-20 -78,-70Z", Feathers);
            ink.Patch("M0,-60 C60,-80 84,-10 60,40 Q30,76 0,74 Q-30,76 -60,40 C-84,-10 -60,-80 0,-60Z", Down);
        });
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            ink.Oval(side * Aside, Above, White, White, Colors.Hex(0xFFFDF4));
            ink.Dot(side * 62, 31, 12, 8, Blush);
        }
        ink.Relief = 4;
        ink.Shape("M-14,11 Q0,2 14,11 Q9,37 0,42 Q-9,37 -14,11Z", Style.Gold);
    });

    void PaintPupils(Ink ink, SKSize size)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Here the origin is the node's corner, so the radius is added: with 116 the eyes lie
            // at x 78 and 154, y 103, right on the whites of PaintFace.
            ink.Dot(_radius + side * Aside, _radius + Above, Pupil, Pupil + 1, Eye);
            ink.Dot(_radius + side * Aside - 7, _radius + Above - 8, 6.5f, 6.5f, SKColors.White);
        }
    }

    void PaintShut(Ink ink, SKSize size)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            ink.At(_radius + side * Aside, _radius + Above, 0, 1, () =>
            {
                ink.Dot(0, 0, White - 2, White - 2, Down);
                ink.Stroke("M-22,8 Q0,-22 22,8", Eye, 7);
            });
    }
}
