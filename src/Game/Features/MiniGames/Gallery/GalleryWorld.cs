/*
 * Puts the shooting gallery together and joins its round to what is seen. Begin makes the round,
 * ties the banner to its cleared stages and hands it to the field, which takes the shots. OnFrame
 * then copies stage, lives and counts from the round to the labels, and Account lists the score at
 * the end. The round holds the state of play; the nodes here only show it.
 */
using Tarnwick.Art.Gallery;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A stall by the sea. Dolly shoots with corks; the mouse is her sight.</summary>
public sealed class GalleryWorld : MiniGameWorld
{
    const float AwningHeight = 132;

    readonly MiniGame _game = MiniGame.Of("Gallery");
    readonly GalleryField _field = new() { Name = "field" };
    readonly GalleryBanner _banner = new();
    readonly GalleryBoard _board = new();
    readonly NumberLabel _bats = Digits(), _friends = Digits();
    readonly Row _counts;
    /// <summary>
    /// Set by Begin, which must run before OnFrame or Account reads it.
    /// </summary>
    GalleryRound _round = null!;

    public GalleryWorld()
    {
        _counts = new Row
        {
            Gap = 18,
            Pin = new(.5f, 1, 130, -10),
            Content =
            [
                Count(static ink => ink.At(24, 24, 0, .47f, () => GalleryTargets.PaintBoard(ink, 0)), _bats, "MiniGame/Gallery/ToHit"),
                Count(static ink => ink.At(24, 50, 0, .5f, () => GalleryTargets.PaintBalloon(ink)), _friends, "MiniGame/Gallery/Friends"),
            ],
        };
        foreach (var prize in (IconView[])[Prize(Icon.Gift, 1600, 706, 86), Prize(Icon.Gift, 1764, 700, 102), Prize(Icon.Trophy, 1682, 690, 109)]) Field.Add(prize);
        // Added after the prizes, so that targets and shooter are drawn in front of them, and
        // before the counts, which stay on top.
        Field.Add(_field);
        Field.Add(_counts);
        // From here on the order goes from back to front: sea, counter, field, awning, banner and,
        // over all of them, the red edge.
        Add(new GallerySea());
        var counter = new Painting(static (ink, size) => GalleryBeach.PaintCounter(ink, size), 6) { Height = GalleryBeach.Counter, Line = 4 };
        Add(new Column { Fills = true, Along = Align.End, Content = [counter] });
        Add(Field);
        Add(new Column { Fills = true, Content = [new Awning(Style.Coral, AwningHeight)] });
        Add(_banner);
        Add(new Alarm(_field) { Fills = true });
    }

    public override Node Board => _board;

    public override IReadOnlyList<MiniGameHint> Hints =>
    [
        new(Hint(static ink => GalleryTargets.Flying(0, false).Paint(ink.Canvas), .56f), "MiniGame/Gallery/Hint1"),
        new(Hint(static ink => GalleryTargets.Floating(0, false).Paint(ink.Canvas), .62f), "MiniGame/Gallery/Hint2"),
        new(new IconView(Icon.Clock, 130), "MiniGame/Gallery/Hint3"),
    ];

    /// <summary>
    /// These three are the parts that the round adds up to its score, so the lines agree with the
    /// total.
    /// </summary>
    public override IEnumerable<MiniGameLine> Account =>
    [
        new("MiniGame/Gallery/ForHits", null, Words.Whole(_round.ForHits)),
        new("MiniGame/Gallery/ForFriends", null, Words.Whole(_round.ForFriends)),
        new("MiniGame/Gallery/ForTime", null, Words.Whole(_round.ForTime)),
    ];

    public override string Music => "Sounds/BGM/1.beach";
    public override float MusicVolume => .3f;
    public override bool CountsDouble => true;

    public override MiniGameRound Begin()
    {
        // The round asks for the factor as it sets up each stage, so a change of IsPaid counts
        // from the next stage on. It multiplies the points for bats, not the bonuses.
        _round = new GalleryRound(() => _game.IsPaid ? 2 : 1, Random.Shared);
        // LastBonus is written before Cleared is raised, so it already belongs to the stage just
        // won.
        _round.Cleared += () => _banner.Show(_round.LastBonus);
        _field.Play(_round);
        // Clears away a banner that an earlier round may have left.
        _banner.Active = false;
        return _round;
    }

    public override void End(MiniGameScore score) => _field.IsHappy = true;

    public override void PaintSign(Ink ink) => ink.At(0, 172, 0, 3f, () =>
    {
        ink.Line = 2;
        ink.Relief = 3;
        GalleryTargets.PaintBalloon(ink);
    });

    protected override void OnFrame()
    {
        _board.Show(_round.StageNumber, _round.LivesLeft);
        _counts.Active = _round is { Waits: false, IsOver: false };
        _bats.Write(Words.Whole(_round.BatsLeft));
        _friends.Write(Words.Whole(_round.FriendsLeft));
        // After a won stage the round first calls out an empty text, and the banner stays for as
        // long as that lasts. It goes when the next call has words, or when the waiting ends, as
        // after the last stage.
        if (!_round.Waits || _round.Call != "") _banner.Active = false;
    }

    static NumberLabel Digits() => new(Style.TitleLight, Align.Center) { Width = 34, Height = 44 };

    static Panel Count(Action<Ink> picture, NumberLabel count, string term) => new(MiniGameBoard.Ground with { Shadow = 0, Radius = 18 })
    {
        Height = 64,
        Content =
        [
            new Row
            {
                Pad = new(12, 4, 20, 4),
                Gap = 10,
                Content = [new Painting((ink, _) => picture(ink)) { Width = 48, Height = 48 }, count, Words.Term(term, Style.BodyLight)],
            },
        ],
    };

    /// <summary>
    /// The place given is the middle: 86 wide at (1600, 706) is pinned at (1557, 663).
    /// </summary>
    static IconView Prize(Icon icon, float x, float y, float size) => new(icon, size) { Pin = new(0, 0, x - size / 2, y - size / 2) };

    /// <summary>The edge glows when a friend was hit.</summary>
    sealed class Alarm(GalleryField field) : Node
    {
        const float Edge = 30;
        const int Rings = 3;

        protected override void Draw(SKCanvas canvas)
        {
            if (field.Shock <= 0) return;
            // Strokes 20, 40 and 60 wide lie on the same edge. Half of each reaches inwards, 10,
            // 20 and 30 units, so they overlap and the glow is strongest at the rim.
            for (int i = 1; i <= Rings; i++)
                canvas.DrawRoundRect(Bounds, 22, 22, Pens.Stroke(Style.Coral.WithAlpha((byte)(90 * field.Shock)), 2 * Edge * i / Rings));
        }
    }
}
