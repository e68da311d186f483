/*
 * Draws one item large over a sky, lets it bob, and places the leader's figure below. Show changes
 * the picture, sky and rank plate when the item differs, and slides the new one in if another was
 * there before. ShowOwned refreshes what can change while the item stays, its tint and the leader,
 * and relies on the item that Show stored. LayOut places the thing by Heart, while OnFrame and the
 * slide move it through separate shift values.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>One thing as large as it deserves, floating in its own sky, and below it the leader, who is glad about it.</summary>
sealed class HandGearStage : Node
{
    const float Float = 6, SecondsAFloat = 4, Away = 90;

    readonly HandGear _gear;
    readonly GearSky _sky;
    readonly Sprite _thing = new();
    readonly LivingFigure _leader = new(zoom: .6f) { Deed = "cheer", CastsShadow = true };
    readonly Label _rank = new(Style.HeadingLight, Align.Center) { Plain = true, Pin = new(.5f, .5f) };
    readonly Panel _plate;
    readonly float _size;
    /// <summary>
    /// -1 means that nothing has been shown: item 0 then still counts as new, and the first picture
    /// appears without a slide.
    /// </summary>
    int _shown = -1;

    /// <param name="heart">Where the thing floats, as shares of the room.</param>
    public HandGearStage(HandGear gear, float size, SKPoint heart)
    {
        _gear = gear;
        _size = size;
        _thing.Width = _thing.Height = size;
        _sky = new GearSky { Fills = true, Disc = size * .3f, Heart = heart };
        Add(new RoundedView(18) { Fills = true, Content = [_sky, _thing, new CloudBank { Fills = true }, _leader] });
        _plate = Add(new Panel(Surface.None) { Width = 74, Height = 44, Pin = new(0, 0, 16, 16), Content = [_rank] });
    }

    /// <summary>Where the leader stands, in units from the lower left corner.</summary>
    public SKPoint Feet { get; init; } = new(140, 170);

    public bool ShowsThing { set => _thing.Active = value; }

    public SKPoint Heart
    {
        get => _sky.Heart;
        set
        {
            // The sky keeps the value, but the thing's own place is worked out in LayOut and would
            // lag behind without a new layout.
            _sky.Heart = value;
            Relayout();
        }
    }

    public void Show(int item)
    {
        // Repeated calls with the same item must not restart the slide, so changes of ownership
        // have to come through ShowOwned.
        if (_shown == item) return;
        // Taken before _shown is overwritten: going from 3 to 7 gives 1, from 7 to 3 gives -1.
        int way = Math.Sign(item - _shown);
        bool slides = _shown >= 0 && IsLive;
        _shown = item;
        int rank = GearKind.RankOf(item);
        _thing.Picture = Showpieces.Name(_gear.PictureOf(item));
        _sky.Show(_gear, item);
        _rank.Text = RankMarks.Names[rank];
        _plate.Surface = Style.Button(RankMarks.Color(rank));
        if (slides) SlideIn(way);
    }

    public void ShowOwned()
    {
        bool isOwned = _gear.IsOwned(_shown);
        _thing.Color = isOwned ? default : Style.Unseen;
        _leader.Who = $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle";
    }

    /// <summary>
    /// The film grows with the thing: a size of 720 plays it at about 1.29.
    /// </summary>
    public void Rejoice(string film) => FilmBurst.Play(_thing, film, _size / 560);

    protected override void OnFrame()
    {
        // One full swing in SecondsAFloat. After one second the sine is 1, which shifts the thing
        // by 6 and turns it by 2.
        float turn = MathF.Sin((float)Scene.Clock.RealTime / SecondsAFloat * MathF.Tau);
        (_thing.ShiftY, _thing.Rotation) = (Float * turn, 2 * turn);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        // Comes after the base layout so that this place wins. Heart marks the centre, hence half
        // the size is taken off: width 1000, Heart.X .5 and size 720 give a left edge of 140.
        _thing.Arrange(room.Width * Heart.X - _size / 2, room.Height * Heart.Y - _size / 2, _size, _size);
        (_leader.X, _leader.Y) = (Feet.X, room.Height - Feet.Y);
    }

    void SlideIn(int way)
    {
        // A slide still running would go on writing ShiftX and Alpha against the new one.
        _thing.KillTweens();
        (_thing.ShiftX, _thing.Alpha) = (Away * way, 0);
        // Halfway, at t = .5, the thing is 45 units off and half visible. ShiftY and Rotation are
        // left to OnFrame, so it bobs while it slides.
        _thing.Change(.3f, Ease.OutCubic, () => t => (_thing.ShiftX, _thing.Alpha) = (Away * way * (1 - t), t));
    }
}
