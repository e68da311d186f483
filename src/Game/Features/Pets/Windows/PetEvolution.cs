/*
 * Plays the change from one grade to the next over the page that it covers. The constructor lays
 * out the scene and creates the Moment that serves as its clock; Change, SendStars, ThrowOff and
 * Tell then schedule their parts on it, so _moment must exist before they run. They share the
 * start times in the constants and the nest, a point without size at the pet's feet. The grade
 * itself is not changed here: before and before + 1 are merely drawn.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Monsters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The pet becomes what it dreamt of: the stars of its missions dive into it, and in their light it is another one.</summary>
sealed class PetEvolution : Node
{
    /// <summary>
    /// Gather, Dive, Born and Told are start times, but the second argument of Play is a length. A
    /// phase that lasts until the next one is therefore a difference: Born - Dive is 1.1 - .8 = .3.
    /// </summary>
    const float Gather = .3f, Dive = .8f, Born = 1.1f, Told = 1.3f, Reading = 1.4f;

    /// <summary>Where it sits: a share of the width, and the height above the floor.</summary>
    const float Across = .586f, Feet = 225;

    /// <summary>How high its heart beats above its feet.</summary>
    const float Heart = 210;

    /// <summary>How much of its old shape is still seen around it.</summary>
    const float Ghost = .6f, Around = 900;

    const int Meadow = 13;

    /// <summary>
    /// Measured from the nest, and close to where PetThings.Toys shows the shell on the stage.
    /// ThrowOff turns it by 368, which ends at the same tilt of 8.
    /// </summary>
    static readonly SKPoint ShellLies = new(404, 14);
    static readonly Pin AtHeart = new(.5f, .5f, 0, -Heart);

    readonly int _before;
    readonly Moment _moment;

    /// <param name="before">Its grade until now.</param>
    /// <param name="page">Gives way to it.</param>
    public PetEvolution(int before, Node page, Action close)
    {
        _before = before;
        Fills = true;
        var nest = new Node { Width = 0, Height = 0, Pin = new(Across, 1, 0, -Feet) };
        var words = new Column { Pin = new(0, 0, 56, 130), Gap = 14, Items = Align.Start, Width = 560 };
        var steps = new PetSteps(showsFriends: false) { Width = 1480, Pin = new(.5f, 1, 0, -14) };
        var leader = new LivingFigure($"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", .84f)
        {
            Deed = "cheer",
            CastsShadow = true,
            Mirrored = true,
            Pin = new(.88f, 1, 0, -150),
        };
        _moment = Add(new Moment(close)
        {
            ClosesAfter = Reading,
            Content = [new RoundedView(20) { Fills = true, Content = [new LandView { Index = Meadow }, new Painting(PaintEvening) { Fills = true }, nest, leader] }, words, steps],
        });
        // The page disappears at Gather, when this node has become opaque, so the swap isn't seen.
        // Nothing here brings it back; whoever closes the moment must restore its Alpha.
        _moment.Play(0, Gather, t => Alpha = t).Play(Gather, 0, t => page.Alpha = 1 - t).Play(Told, 0, t => steps.Show(t > 0 ? before + 1 : before));
        Change(nest);
        Tell(words);
    }

    void Change(Node nest)
    {
        nest.Add(new Rays(Style.Ray, 22) { Width = 1500, Height = 1500, Alpha = .6f, Pin = AtHeart });
        nest.Add(PetThings.Cushion().Pinned(.5f, .5f, 0, 12));
        var old = Sit(_before, 2.25f);
        // The wrapper sits Heart above the nest and the old figure Heart below the wrapper's
        // middle, so its feet stay on the cushion. The wrapper fades, grows and hops while the
        // figure inside it rocks.
        var past = nest.Add(new Node { Width = Around, Height = Around, Pin = AtHeart, Content = [old.Pinned(.5f, .5f, 0, Heart)] });
        var flash = nest.Add(new Painting(static (ink, size) => ink.Glow(size.Width / 2, size.Height / 2, size.Width / 2, Style.White))
        {
            Width = 900,
            Height = 900,
            Pin = AtHeart,
        });
        nest.Add(new DreamBurst(_moment, Dive).Pinned(.5f, .5f, 0, -Heart));
        var grown = nest.Add(Sit(_before + 1, 2.5f));
        // an egg rocks until it breaks
        float rocks = _before == PetGrade.Egg ? 14 : 4;
        // The sine makes three full swings and is back at 0 when t is 1, so the old shape is
        // upright as the flash starts. At Born the past drops from full to Ghost and fades out
        // while the grown one appears.
        _moment.Once(0, static () => SoundManager.instance.Play("Sounds/SFX/Gacha3"))
            .Play(0, Dive, t => old.Rotation = rocks * MathF.Sin(6 * MathF.PI * t))
            .Play(Dive, Born - Dive, t => flash.Scale = Math.Max(.01f, t))
            .Play(Born, .6f, t => flash.Alpha = 1 - t)
            .Play(Born, 0, t => grown.Alpha = t)
            .Play(Born, .6f, t => (past.Alpha, past.Scale) = (t > 0 ? Ghost * (1 - t) : 1, 1 + .4f * t))
            .Once(Born, static () => SoundManager.instance.Play("Sounds/SFX/Pet_SFX"))
            .Play(Born, .4f, t => grown.ShiftY = past.ShiftY = -70 * MathF.Sin(MathF.PI * t));
        if (_before == PetGrade.Egg) ThrowOff(nest.Add(PetThings.HalfShell().Pinned(.5f, .5f)));
        SendStars(nest);
    }

    void SendStars(Node nest)
    {
        // Counts the missions of the old grade, as PetsPanel creates this node after Pet.Evolve
        // has succeeded.
        int stars = PetMissions.Ins.Of(_before).Count;
        // The first angle spreads the stars evenly around the circle, the second over the upper
        // half. Three stars end at 210, 270 and 330 degrees, which is above the heart because y
        // grows downwards.
        for (int i = 0; i < stars; i++) Circle(nest.Add(new IconView(Icon.Star, 70) { Pin = AtHeart }), MathF.Tau * i / stars, MathF.PI * (1 + (i + .5f) / stars));
    }

    /// <summary>Half of the shell flies off and lies beside it from then on.</summary>
    void ThrowOff(Node shell) => _moment.Play(Born, .5f, t =>
    {
        (shell.Alpha, shell.Rotation) = (t > 0 ? 1 : 0, 368 * t);
        (shell.ShiftX, shell.ShiftY) = (ShellLies.X * t, ShellLies.Y * t - Heart * 1.6f * (1 - t) - 160 * MathF.Sin(MathF.PI * t));
    });

    /// <summary>A star circles the pet, dives into it and comes out again, to its place in the arch above.</summary>
    void Circle(Node star, float angle, float last) =>
        _moment.Play(0, Gather, t => Put(star, angle, 900 - 560 * t)).Play(Gather, Dive - Gather, t => Put(star, angle + 3 * t, 340))
            .Play(Dive, Born - Dive, t => Put(star, angle + 3, 340 * (1 - t))).Play(Born, .5f, t => Put(star, last, 380 * Ease.OutBack(t)));

    static void Put(Node star, float angle, float far) =>
        (star.ShiftX, star.ShiftY, star.Rotation) = (far * 1.1f * MathF.Cos(angle), far * .8f * MathF.Sin(angle), 18 * MathF.Cos(angle));

    void Tell(Column words)
    {
        int grade = _before + 1;
        var name = Words.Term(PetGrade.Of(grade).Name, Style.DisplayLight with { Size = 92, OutlineWidth = 10 });
        Node[] lines = grade == PetGrade.Hatched
            ? [Ribbon("Pets/Hello"), name]
            : [Ribbon("Pets/Grade", grade, PetGrade.Grown), name, Gain(PetGains.Basic()), Gain(PetGains.Final())];
        // Lines follow each other by .12: four of them start at 1.3, 1.42, 1.54 and 1.66.
        for (int i = 0; i < lines.Length; i++) _moment.Slide(words.Add(lines[i]), Told + .12f * i, -44);
    }

    static Panel Ribbon(string term, params object?[] values) =>
        new(Style.Ribbon) { Height = 52, Pad = new(30, 4), Content = [Words.Term(term, Style.HeadingLight, Align.Center, values)] };

    Panel Gain(PetGains gain) => new(Style.Card) { Width = 510, Height = 68, Content = [new Column { Fills = true, Pad = new(16, 8, 20, 8), Content = [gain.Show(_before)] }] };

    static LivingFigure Sit(int grade, float zoom) => new(WindowPet.PictureOf(grade, 0) + MonsterPictures.Fine, zoom) { Pin = new(.5f, .5f) };

    static void PaintEvening(Ink ink, SKSize size)
    {
        // Must agree with the nest's pin and AtHeart, or the light leaves the pet. At a height of
        // 900 it lies at 900 - 225 - 210 = 465.
        var heart = new SKPoint(size.Width * Across, size.Height - Feet - Heart);
        SKColor[] sky = [.. Style.SummonSky.Select(static color => color.WithAlpha(235))];
        using var shader = SKShader.CreateRadialGradient(heart, size.Width * .62f, sky, [0, .2f, .44f, .74f, 1], SKShaderTileMode.Clamp);
        using var light = new SKPaint { Shader = shader, IsDither = true };
        ink.Canvas.DrawRect(SKRect.Create(size), light);
    }
}
