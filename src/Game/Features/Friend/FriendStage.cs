/*
 * Layers a landscape, rays, an animated figure, hearts and a percent label into one framed
 * picture. The layer with the figure is not added here but handed out through Friend, so whoever
 * creates the stage must place it as well. Refresh rewrites the percentage, while Rejoice starts
 * the hearts at once and raises a flag that the layer's frame step turns into a single laugh.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Friend;

/// <summary>Soleil before her land, with what she feels. She is larger than her frame, so she stands in front of the window.</summary>
sealed class FriendStage : RoundedView
{
    const float Across = 492, Tall = 824, Left = 16, Foot = 16, Beside = 200, Above = 120, Feet = 250, Larger = 1, GladFor = 1.4f;

    /// <summary>
    /// Offsets count from the frame's corner, not the wider layer's: X -70 becomes 200 - 70 = 130,
    /// left of the frame.
    /// </summary>
    static readonly (float X, float Y, float Turn, float Size)[] Places = [(-70, 44, -18, 50), (-100, 190, 14, 34), (-34, 470, -10, 62), (-78, 580, 18, 40)];

    readonly LivingFigure _she = new($"{Affinity.Soleil}_Illust", Larger) { Pin = new(0, 1, Beside + Across / 2 - 38, Feet) };
    readonly Label _percent = Words.Plain("", Style.DisplayLight);
    readonly IconView[] _hearts = [.. Places.Select(static place =>
        new IconView(Icon.Heart, place.Size) { X = Beside + place.X, Y = Above + place.Y, Rotation = place.Turn, Alpha = 0 })];
    bool _isGlad;

    public FriendStage() : base(18)
    {
        Width = Across;
        Add(new LandView { Index = 28 });
        Add(new Rays(beams: 16) { Width = 1300, Height = 1300, Pin = new(.5f, .4f) });
        // The layer is 892 by 944, and its pin of 16 - 200 = -184 puts the frame's area back at
        // 16.
        Friend = new Glad(this)
        {
            Width = Beside + Across + Beside,
            Height = Above + Tall,
            Pin = new(0, 1, Left - Beside, -Foot),
            Clips = true,
            Content = [_she, .. _hearts, Foreground()],
        };
    }

    public Node Friend { get; }

    public void Refresh() => _percent.Text = Affinity.PercentAt(Affinity.Now);

    public void Rejoice()
    {
        _isGlad = true;
        foreach (var heart in _hearts)
        {
            // A second call may come while hearts still fly, so their old tweens must not go on
            // against the new ones.
            heart.KillTweens();
            (heart.ShiftY, heart.Alpha) = (40, 1);
            heart.ShiftTo(0, -60, GladFor, Ease.OutCubic);
            heart.FadeTo(0, GladFor, Ease.InQuad);
        }
    }

    Node Foreground() => new()
    {
        Width = Across,
        Height = 230,
        Pin = new(0, 1, Beside, 0),
        Content =
        [
            new Panel(new(Style.PlumDeep.WithAlpha(0), Style.PlumDeep.WithAlpha(235), 18)) { Fills = true },
            new Column
            {
                Pin = new(.5f, 1, 0, -18),
                Items = Align.Center,
                Content = [new Row { Gap = 14, Content = [new IconView(Icon.Heart, 64), _percent] }, Words.Term($"New/ChrSubName{Affinity.Soleil}", Style.BodyLight, Align.Center)],
            },
        ],
    };

    /// <summary>She laughs as soon as she is painted.</summary>
    sealed class Glad(FriendStage stage) : Node
    {
        protected override void OnFrame()
        {
            // The flag stays up until a figure is shown, so an early Rejoice is delayed, not lost.
            if (!stage._isGlad || stage._she.Shown is not { } she) return;
            stage._isGlad = false;
            she.PlayOnce("happy", GladFor);
        }
    }
}
