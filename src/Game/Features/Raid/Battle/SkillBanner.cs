/*
 * A banner that lives once: the constructor builds the painted band, the heroine's picture and the
 * words, and OnFrame moves it by its age until it destroys itself. It starts a full width to the
 * left, so nothing shows before the first frame.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Slides in from the left to tell what a skill does, and is gone when its time is up.</summary>
sealed class SkillBanner : Node
{
    const float Seconds = 1.8f, SlideSeconds = .2f, Wide = 560, Tall = 148, Slant = 54;

    readonly SKColor _color;
    float _age;

    /// <param name="heroine">Who fires it.</param>
    public SkillBanner(int heroine, RaidSkillLook look)
    {
        _color = look.Color;
        Width = Wide;
        Height = Tall;
        ShiftX = -Wide;
        RunsOnGameTime = true;
        Add(new Painting(PaintBand, spill: 30) { Fills = true });
        Add(new Node { Width = 260, Height = Tall - 3, Clips = true, Content = [new Sprite { Picture = $"{heroine}_Cut", Width = 300, Height = 150, X = -36, Y = 3 }] });
        Add(new Column
        {
            X = 212,
            Width = 300,
            Height = Tall,
            Along = Align.Center,
            Gap = 2,
            Content = [Words.Term(look.FullName, Style.TitleLight), Words.Term(look.About, Style.BodyLight)],
        });
    }

    protected override void OnFrame()
    {
        _age += Scene.Clock.Delta;
        // The larger of two shifts wins: the way in, which shrinks over the first .2 seconds, and
        // the way out, which grows over the last .2. At an age of .1 or 1.7 it stands 70 to the
        // left, an eighth of 560; between the slides it stands at 0.
        ShiftX = -Wide * Math.Max(1 - Ease.OutCubic(Math.Min(1, _age / SlideSeconds)), Ease.InCubic(Math.Clamp(1 - (Seconds - _age) / SlideSeconds, 0, 1)));
        if (_age >= Seconds) Destroy();
    }

    /// <summary>
    /// Hidden before its time is up, it goes at once and can't come back with an old age.
    /// </summary>
    protected override void OnHidden() => Destroy();

    void PaintBand(Ink ink, SKSize size)
    {
        var canvas = ink.Canvas;
        // The right edge runs from 560 at the top to 506 at the bottom, and the left one lies 20
        // outside the node.
        using var band = SKPath.ParseSvgPathData($"M-20,0 L{size.Width},0 L{size.Width - Slant},{size.Height} L-20,{size.Height}Z");
        canvas.DrawPath(band, Pens.Blur(Style.PlumDeep.WithAlpha(130), 10));
        canvas.DrawPath(band, Pens.Ramp(_color.Lit(.1f), _color.Shaded(.35f), 0, size.Height));
        canvas.Save();
        // The rays run 60 past the right edge, so they are cut to the band. The clip is lifted
        // before the white rim, which would otherwise lose its outer half.
        canvas.ClipPath(band, antialias: true);
        for (int y = -120; y < 290; y += 46)
        {
            using var ray = SKPath.ParseSvgPathData($"M80,{size.Height / 2} L{size.Width + 60},{y} L{size.Width + 60},{y + 22}Z");
            canvas.DrawPath(ray, Pens.Fill(Style.White.WithAlpha(44)));
        }
        canvas.Restore();
        canvas.DrawPath(band, Pens.Stroke(Style.White, 5));
    }
}
