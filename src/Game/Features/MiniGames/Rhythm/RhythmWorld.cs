/*
 * Joins the rules of a RhythmRound to the views of the stage. Begin makes the round and hands it
 * to lanes and moon; a key or a press goes to Tap, which asks the round first and then passes the
 * outcome to the views through Hit or Miss. What lasts longer than a tap, such as the fever, is
 * read from the round in OnFrame. Begin has to come before any frame or tap, since there is no
 * round until then.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Rhythm;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A concert under the moon. Lark has the left notes, Melodia the right ones.</summary>
public sealed class RhythmWorld : MiniGameWorld
{
    readonly MiniGame _game = MiniGame.Of("Rhythm");
    readonly RhythmBoard _board = new();
    readonly RhythmDusk _dusk = new();
    readonly RhythmFans _fans = new();
    readonly RhythmLanes _lanes = new() { Fills = true };
    readonly RhythmMoon _moon = new() { Pin = new(0, 0, RhythmRoad.Middle, RhythmStage.MoonY), Width = 0, Height = 0 };
    readonly RhythmSingerView _lark = Singer("lark", RhythmSinger.Lark, RhythmRoad.Blue, 1), _melodia = Singer("melodia", RhythmSinger.Melodia, RhythmRoad.Pink, -1);
    RhythmRound _round = null!;

    public RhythmWorld()
    {
        Solid = true;
        foreach (var part in (Node[])[_moon, _lark, _melodia, _lanes]) Field.Add(part);
        // The order is that of depth: the dusk lies behind the field, so notes and singers stay
        // bright, and the fans stand before it all.
        Content = [new GameBackdrop("rhythm", RhythmStage.Paint, RhythmStage.Dusk) { Fills = true }, _dusk, Field, _fans];
    }

    public override Node Board => _board;

    public override IReadOnlyList<MiniGameHint> Hints =>
    [
        new(Hint(static ink =>
        {
            ink.At(-44, 26, 0, .56f, () => RhythmNotes.Left.Paint(ink.Canvas));
            ink.At(44, -12, 0, .56f, () => RhythmNotes.Right.Paint(ink.Canvas));
        }), "MiniGame/Rhythm/Hint1"),
        new(new IconView(Icon.Clock, 130), "MiniGame/Rhythm/Hint2"),
        new(Hint(static ink => ink.At(0, 10, 0, .95f, () => RhythmNotes.Gold.Paint(ink.Canvas))), "MiniGame/Rhythm/Hint3"),
    ];

    /// <summary>
    /// The factor is the one that Score uses at the end: a best combo of 350 gives 3 tenths, shown
    /// as ×1.3, and turns 1000 points into 1300.
    /// </summary>
    public override IEnumerable<MiniGameLine> Account =>
    [
        new("MiniGame/Rhythm/Points", null, Words.Whole(_round.ForTaps)),
        new("MiniGame/Rhythm/BestCombo", _round.BestCombo, string.Create(Numbers.Marks, $"×{1 + _round.BonusTenths / 10m:0.#}")),
    ];

    public override bool CountsDouble => true;

    public override MiniGameRound Begin()
    {
        // With 2, a right tap wins 4 points in place of 2.
        _round = new RhythmRound(_game.IsPaid ? 2 : 1, Random.Shared);
        _lanes.Play(_round);
        _moon.Play(_round);
        _lark.IsLit = _melodia.IsLit = true;
        Cheer(false);
        return _round;
    }

    public override void TakeKey(Key key)
    {
        if (key == Key.Left) Tap(RhythmNote.Left);
        else if (key == Key.Right) Tap(RhythmNote.Right);
    }

    public override void PaintSign(Ink ink) => RhythmStage.PaintSign(ink);

    public override void End(MiniGameScore score) => Cheer(true);

    /// <summary>
    /// The halves are those of the whole view, not of the field, so a press on the scenery counts
    /// too.
    /// </summary>
    protected override void OnPressed(SKPoint at) => Tap(at.X < Size.Width / 2 ? RhythmNote.Left : RhythmNote.Right);

    protected override void OnFrame()
    {
        _board.Show(_round);
        // Stops when the round is over, or the next frame would undo the cheering that End has
        // set.
        if (!_round.IsOver) Cheer(_round.Fever > 0);
        // Asks for the pictures on every frame of the count-in. A game that hasn't been started
        // waits too, but its call is still empty, so nothing is painted for it.
        if (_round is { Waits: true, Call: not "" }) Prepare();
    }

    /// <summary>Pictures that only play needs take too much memory to be kept.</summary>
    protected override void OnHidden() => Scene.Pictures.Forget("rhythm/play/");

    void Prepare()
    {
        _lark.Prepare();
        _melodia.Prepare();
        _lanes.Prepare();
        _moon.Prepare();
    }

    void Tap(RhythmNote side)
    {
        if (_round.IsOver) return;
        // The light follows the tap even where the round then doesn't count it, as during the
        // count-in.
        var (singer, other) = side == RhythmNote.Left ? (_lark, _melodia) : (_melodia, _lark);
        (singer.IsLit, other.IsLit) = (true, false);
        // Both are read before the round takes the tap: it moves the notes on, and a wrong tap
        // sets the combo to 0. Read later, the burst would have the next note's colour and no lost
        // number would fall.
        var (note, combo) = (_round.Notes[0], _round.Combo);
        // Null means too early or too fast. The notes haven't moved then, so the lanes must not
        // slide.
        if (_round.Tap(side) is not { } isRight) return;
        _lanes.MoveOn();
        if (isRight) Hit(singer, side, note);
        else Miss(singer, combo);
    }

    void Hit(RhythmSingerView singer, RhythmNote side, RhythmNote note)
    {
        SoundManager.instance.PlayAside("Sounds/SFX/Mini_Clap");
        singer.Sing();
        _lanes.Flash(side, note);
        _moon.Beat();
    }

    void Miss(RhythmSingerView singer, int combo)
    {
        SoundManager.instance.PlayAside("Sounds/SFX/Mini_Fail");
        singer.Wince();
        _dusk.Fall();
        // Without a combo there is no number to fall.
        if (combo > 0) _moon.Drop(combo);
    }

    void Cheer(bool isWild) => _fans.IsWild = _lark.IsCheering = _melodia.IsCheering = isWild;

    /// <summary>
    /// The same sign places her and aims her songs: 1 puts her left of the middle, -1 right of it.
    /// </summary>
    static RhythmSingerView Singer(string name, RhythmSinger singer, SKColor color, float toMiddle) =>
        new(name, singer, color, toMiddle) { Pin = new(0, 0, RhythmRoad.Middle - toMiddle * RhythmStage.Singer, RhythmStage.Floor), Width = 0, Height = 0 };
}
