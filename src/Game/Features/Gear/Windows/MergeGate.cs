/*
 * Draws a round gate with ToMerge sockets, a picture of the item in each, and the result of the
 * merge in the middle. Show sets the pictures and how many sockets are lit; the ring is a cached
 * painting that is redone when that number changes. The copies are nodes of their own above the
 * ring, so Gather can move them without repainting. Their angles and those of the painted sockets
 * are worked out separately and have to agree.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>A ring with a socket for each copy that is needed, and in its light what they become.</summary>
sealed class MergeGate : Node
{
    public const float Side = 520;

    const float Middle = Side / 2, Radius = 206, Socket = 45;

    static readonly SKColor Gold = Style.Honey.Lit(.1f), Light = Style.SummonSky[0];

    readonly HandGear _gear;
    readonly Painting _ring;
    readonly Rays _rays = new(Style.Glare.WithAlpha(150), 16) { Width = 380, Height = 380, Pin = new(.5f, .5f) };
    readonly IconView[] _copies, _coming;
    readonly IconView _next = new IconView("", 210).Pinned(.5f, .5f);
    int _item, _lit;

    public MergeGate(HandGear gear)
    {
        _gear = gear;
        Width = Height = Side;
        // Steps of 72 degrees from -90, the top: -90, -18, 54, 126, 198. PaintRing uses the same
        // angles in radians, so a change here needs one there.
        _copies = [.. Enumerable.Range(0, GearKind.ToMerge).Select(i => PutAround(new IconView("", 66) { Tip = () => new GearTip(gear, _item) }, Radius, i * 72 - 90))];
        // Steps of 90 degrees from -135 put the EX pictures on the diagonals: -135, -45, 45, 135.
        _coming = [.. Enumerable.Range(0, HandGear.ExItems).Select(static i => PutAround(ExItem(), 96, i * 90 - 135))];
        _ring = new Painting(PaintRing, 60) { Fills = true };
        // From back to front: light and rays, then the results, then the ring, and the copies on
        // top of their sockets.
        Content = [new Painting(PaintLight, 60) { Fills = true }, _rays, .. _coming, _next, _ring, .. _copies];
    }

    static IconView ExItem() => new("", 128) { Color = Style.Unseen, Tip = static () => new GearTip("Gear/OneInFour") };

    public void Show(int item) => Show(item, Math.Min(_gear.Copies[item].Value, GearKind.ToMerge));

    /// <param name="lit">How many copies are shown as being there.</param>
    public void Show(int item, int lit)
    {
        // Compared before _lit is overwritten. The item doesn't matter here, as PaintRing depends
        // on nothing but the number of lit sockets.
        if (lit != _lit) _ring.PaintAnew();
        (_item, _lit) = (item, lit);
        for (int i = 0; i < _copies.Length; i++)
        {
            _copies[i].Picture = _gear.PictureOf(item);
            _copies[i].Color = i < _lit ? default : Style.Unseen;
            _copies[i].Alpha = i < _lit ? 1 : .45f;
        }
        // The last common item shows the possible EX items, lower ones their successor, and an EX
        // item leaves the middle empty.
        bool isSecret = item == HandGear.LastCommon;
        for (int i = 0; i < _coming.Length; i++)
        {
            _coming[i].Active = isSecret;
            _coming[i].Picture = Showpieces.Name(_gear.PictureOf(HandGear.FirstEx + i));
        }
        _next.Active = item < HandGear.LastCommon;
        if (_next.Active) _next.Picture = Showpieces.Name(_gear.PictureOf(item + 1));
    }

    /// <summary>The copies fly into the middle, from 0 to 1.</summary>
    public void Gather(float share)
    {
        // Shifts are set from the resting place and not added up, so calls may come in any order
        // and Gather(0) puts the copies back. At 1 they are twice their size.
        foreach (var copy in _copies)
        {
            (copy.ShiftX, copy.ShiftY) = (-copy.Pin!.Value.X * share, -copy.Pin.Value.Y * share);
            copy.Scale = 1 + share;
        }
    }

    /// <summary>Turns once in so many seconds.</summary>
    protected override void OnFrame() => _rays.Rotation = (float)(Scene.Clock.RealTime * 360 / 40 % 360);

    static IconView PutAround(IconView picture, float radius, float degrees)
    {
        // Y grows downwards: 0 degrees gives (radius, 0), to the right, and -90 gives (0,
        // -radius), the top.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return picture.Pinned(.5f, .5f, cos * radius, sin * radius);
    }

    static void PaintLight(Ink ink, SKSize size)
    {
        ink.Glow(Middle, Middle, 320, Style.Coral.Lit(.2f).WithAlpha(190));
        // Radius 200 ends under the ring, whose dark stroke covers 189 to 223, so no gap shows
        // between them.
        ink.Canvas.DrawCircle(Middle, Middle, Radius - 6, Pens.Ramp(Style.Coral.Lit(.15f), Style.Violet.Shaded(.2f), 60, 460));
        ink.Glow(Middle, Middle, 180, Style.White.WithAlpha(220));
    }

    void PaintRing(Ink ink, SKSize size)
    {
        var canvas = ink.Canvas;
        // The wide dark stroke goes first; the gold one of 26 over its 34 leaves a rim of 4 on
        // both sides.
        canvas.DrawCircle(Middle, Middle, Radius, Pens.Stroke(Style.PlumDeep, 34));
        canvas.DrawCircle(Middle, Middle, Radius, Pens.Stroke(Gold, 26));
        canvas.DrawCircle(Middle, Middle, Radius + 7, Pens.Stroke(Light, 5));
        canvas.DrawCircle(Middle, Middle, Radius - 9, Pens.Stroke(Gold.Shaded(.3f), 4));
        // In radians, the same places as the copies: i = 1 gives -.1 π, which is -18 degrees.
        for (int i = 0; i < GearKind.ToMerge; i++) PaintSocket(ink, (i * .4f - .5f) * MathF.PI, i < _lit);
    }

    static void PaintSocket(Ink ink, float angle, bool isLit)
    {
        float x = Middle + MathF.Cos(angle) * Radius, y = Middle + MathF.Sin(angle) * Radius;
        // The glow is laid down before the discs, so it shows around the socket and not over it.
        if (isLit) ink.Glow(x, y, 74, Light.WithAlpha(230));
        ink.Canvas.DrawCircle(x, y, Socket, Pens.Fill(Style.PlumDeep));
        ink.Canvas.DrawCircle(x, y, Socket - 5, isLit ? Pens.Ramp(Light, Style.Honey, y - 40, y + 40) : Pens.Fill(Style.Plum));
        ink.Canvas.DrawCircle(x, y, Socket - 7, Pens.Stroke(isLit ? Style.White : Style.Idle, isLit ? 4 : 2));
    }
}
