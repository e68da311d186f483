/*
 * Plays the celebration for a newly made EX weapon or ring. PopupStart reads the GearChoice and
 * has Feast build the whole scene as one Moment, a timeline whose steps each get a start, a length
 * and a function of progress t from 0 to 1. The gate spins and gathers, a white flash hides the
 * change to the sky, then the thing, the party, the name and the facts follow one after another.
 * Nearly all times are counted from Born, so the later steps move along when the opening is made
 * longer or shorter.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>An EX thing has been made. It comes out of the gate into its own sky, and the whole party celebrates below it.</summary>
public sealed class ExFeastPopup() : PopupObjectParent(WindowKind.Overlay)
{
    /// <summary>
    /// Born comes to .6 + .3 + .1 = 1. Jump is the delay between one party member and the next.
    /// </summary>
    const float Spin = .6f, Meet = .3f, White = .1f, Born = Spin + Meet + White, Jump = .08f;

    /// <summary>Where the party stands: the leader in the middle, then who goes with her, as a share of the width and with her size.</summary>
    static readonly (float Across, float Down, float Zoom)[] Places = [(.5f, -50, .76f), (.39f, -70, .64f), (.61f, -70, .64f), (.29f, -96, .62f), (.71f, -96, .62f)];

    /// <summary>
    /// Stays the window's root while its content is thrown away and built again at each start.
    /// </summary>
    readonly Node _stage = new() { Fills = true };

    public override void PopupStart()
    {
        base.PopupStart();
        // Without this a second feast would be stacked on the one before.
        _stage.DestroyKids();
        var made = myArgs as GearChoice ?? new(HandGear.Weapons, HandGear.FirstEx);
        _stage.Add(Feast(made.Gear, made.Item));
    }

    protected override Node Build() => _stage;

    /// <summary>
    /// Builds all layers first and then sets their times, because the steps capture the nodes they
    /// move.
    /// </summary>
    Moment Feast(HandGear gear, int item)
    {
        var sky = new GearSky { Fills = true, Heart = new(.5f, .35f), Disc = 250 };
        sky.Show(gear, item);
        var gate = new MergeGate(gear) { Pin = new(.5f, .3f) };
        gate.Show(HandGear.LastCommon, GearKind.ToMerge);
        var thing = new Sprite { Picture = Showpieces.Name(gear.PictureOf(item)), Width = 780, Height = 780, Pin = new(.5f, 0, 0, -2) };
        var flash = new Panel(new(Style.White, Style.White, 0)) { Fills = true, Alpha = 0 };
        var party = Party();
        var name = Names(gear, item);
        var facts = Facts(gear, item);
        var paper = new Painting(PaintPaper) { Fills = true };
        var on = Words.Term("Gear/GoOn", Style.BodyLight).Pinned(1, 1, -40, -28);
        // The layers are listed from back to front: the paper lies behind the hill, the party
        // stands before it, and the flash comes last to cover everything.
        var moment = new Moment(Leave)
        {
            Content =
            [
                new Panel(new(Style.PlumDeep, Style.Plum, 0)) { Fills = true },
                sky, gate, paper,
                new Painting(PaintHill, 8) { Fills = true },
                thing, .. party, name, facts, on, flash,
            ],
        };
        // The gate turns by 540 * t * t, so it speeds up: 135 degrees at half time, one and a half
        // turns at the end. The flash starts at .9 and lasts .4; its sine peaks at t = .25, which
        // is .1 later and so exactly at Born. That full white hides the swap of gate and sky,
        // which has no length. At t = 1 the flash is set to a plain 0, since the sine of a rounded
        // pi is not exactly zero.
        moment.Once(0, static () => SoundManager.instance.Play("Sounds/SFX/Buff 8"))
            .Play(0, Spin + Meet, t => gate.Rotation = 540 * t * t)
            .Play(Spin, Meet, t => gate.Gather(Ease.InQuad(t)))
            .Play(Born, 0, t => (gate.Alpha, sky.Alpha) = (1 - t, t))
            .Play(Spin + Meet, White * 4, t => flash.Alpha = t == 1 ? 0 : MathF.Sin(MathF.PI * MathF.Sqrt(t)))
            .Appear(thing, Born, 1.4f)
            .Once(Born + .2f, () => FilmBurst.Play(thing, "Gear/Awaken", 1.5f))
            .Play(Born, .3f, t => paper.Alpha = t);
        // With Born at 1 the first figure jumps at 1.3, the second at 1.38 and a fifth at 1.62.
        for (int i = 0; i < party.Length; i++) Rejoice(moment, party[i], Born + .3f + i * Jump);
        return moment.Slide(name, Born + .8f, -120).Slide(facts, Born + .95f, 120).Appear(on, Born + 1.4f);
    }

    /// <summary>
    /// One hop in .4: the figure is fully visible at t = .2, highest at t = .5 with a shift of -90,
    /// and back on the ground at t = 1.
    /// </summary>
    static void Rejoice(Moment moment, LivingFigure she, float at) => moment.Play(at, .4f, t =>
    {
        she.ShiftY = -90 * MathF.Sin(MathF.PI * t);
        she.Alpha = Math.Min(1, t * 5);
    });

    /// <summary>
    /// The index is counted after empty places are dropped, so the party closes up: if the second
    /// member is missing, the third takes the second spot. Places has five entries, and a longer
    /// party would run past its end.
    /// </summary>
    static LivingFigure[] Party() => [.. CharacterEquipManager.Members.Where(static who => who != CharacterEquipManager.Nobody).Select(static (who, i) =>
        new LivingFigure($"{who}_idle", Places[i].Zoom) { Deed = "cheer", CastsShadow = true, Order = i == 0 ? 1 : 0, Pin = new(Places[i].Across, 1, 0, Places[i].Down) })];

    static Column Names(HandGear gear, int item)
    {
        var name = new Label(Style.DisplayLight with { Size = 52 }, Align.Center) { Term = gear.NameOf(item) };
        name.SetParameter("level", $"{gear.BreakthroughsOf(item)}");
        return new Column
        {
            Width = 460,
            Pin = new(0, 0, 84, 250),
            Items = Align.Center,
            Content =
            [
                Words.Plain(RankMarks.Names[GearKind.RankOf(item)], Style.RankLight with { Color = Style.Coral.Lit(.3f), LineHeight = 1 }, Align.Center),
                name, Words.Term("Gear/NowYours", Style.HeadingLight, Align.Center),
            ],
        };
    }

    /// <summary>
    /// Lists at most the first two worn effects, then the skill in a pill that has no fixed height
    /// because its text can wrap.
    /// </summary>
    static Column Facts(HandGear gear, int item) => new()
    {
        Width = 410,
        Pin = new(1, 0, -84, 250),
        Gap = 14,
        Content =
        [
            new Panel(Style.Ribbon) { Height = 50, Content = [Words.Term(gear == HandGear.Weapons ? "Gear/NewWeapon" : "Gear/NewRing", Style.HeadingLight, Align.Center)] },
            .. gear.EffectsWorn(item).Take(2).Select(static effect => new Panel(Style.Pill)
            {
                Height = 52,
                Content =
                [
                    new Row
                    {
                        Fills = true,
                        Pad = new(14, 0, 20, 0),
                        Gap = 10,
                        Content =
                        [
                            new IconView(effect.Icon, 36),
                            Words.Term(effect.Term, Style.BodyLight).Growing(),
                            Words.Plain(effect.Gain.Now, Style.HeadingLight),
                        ],
                    },
                ],
            }),
            new Panel(Style.Pill with { Radius = 20 })
            {
                Content =
                [
                    new Row
                    {
                        Pad = new(16, 12),
                        Gap = 12,
                        Content = [new IconView(Icon.Power, 46), new Label(gear.SkillOf(item), Style.BodyLight) { Wraps = true, Grow = 1 }],
                    },
                ],
            },
        ],
    };

    static void PaintHill(Ink ink, SKSize size)
    {
        float w = size.Width, h = size.Height;
        // The invariant format keeps the decimal point in every language. With a decimal comma,
        // 422.4 would be read as two numbers and the path would break. The hill rises from h - 96
        // at the sides to h - 214 in the middle and ends 6 below the edge.
        using var hill = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M0,{h - 96} C{w * .22f},{h - 190} {w * .38f},{h - 214} {w / 2},{h - 214} C{w * .62f},{h - 214} {w * .78f},{h - 190} {w},{h - 96} L{w},{h + 6} L0,{h + 6}Z"));
        // Drawn before the fill, which covers the inner half of the line and leaves only a thin
        // rim outside.
        ink.Canvas.DrawPath(hill, Pens.Stroke(Style.Coral.Lit(.6f), 6));
        ink.Canvas.DrawPath(hill, Pens.Ramp(Style.Plum.Lit(.1f), Style.PlumDeep, h - 214, h));
    }

    /// <summary>Coloured paper, more at the sides than over the thing.</summary>
    static void PaintPaper(Ink ink, SKSize size)
    {
        SKColor[] colors = [Style.StarLit, Style.Coral.Lit(.2f), Style.Mint.Lit(.4f), Style.Violet.Lit(.3f), Style.Sky.Lit(.3f), Style.White];
        for (int i = 0; i < 120; i++)
        {
            float x = GearSky.Chance(i, 31) * size.Width, y = GearSky.Chance(i, 32) * size.Height;
            // Keeps a field 660 wide and 720 high free around the thing, so fewer than 120 pieces
            // may be drawn.
            if (MathF.Abs(x - size.Width / 2) < 330 && y < 720) continue;
            // Sizes run from .7 to just under 1.6, and the six colours take turns.
            var (turn, large, color) = (GearSky.Chance(i, 34) * 360, .7f + GearSky.Chance(i, 33) * .9f, colors[i % colors.Length]);
            ink.At(x, y, turn, large, () => ink.Canvas.DrawRoundRect(SKRect.Create(-8, -5, 16, 10), 2, 2, Pens.Fill(color)));
        }
    }
}
