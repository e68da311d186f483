/*
 * Puts the smithy together and ties its nodes to one HammerRound. Begin makes the round and hands
 * it to the anvil and the bar; OnFrame then copies misses, heat and state from it to the other
 * nodes. A press and the space key both end in Strike, which lets the round judge first and then
 * tells the anvil, the smith, the shout, the sounds and the sparks. The nodes decide nothing about
 * the score.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Smithy;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Hilda's smithy. A press anywhere lets the hammer fall.</summary>
public sealed class HammerWorld : MiniGameWorld
{
    const float ShakeSeconds = .12f, Shake = 4, ButtonSeconds = .1f, ButtonDepth = 7;

    readonly HammerBoard _board = new();
    readonly HammerFire _fire = new() { Fills = true };
    readonly HammerAnvil _anvil = new() { Fills = true };
    readonly HammerSmith _hilda = new() { Fills = true };
    readonly HammerSparks _sparks = new() { Fills = true };
    readonly HammerBar _bar = new() { Pin = new(.5f, 0, 0, 720) };
    readonly HammerShout _shout = new() { Pin = new(0, 0, 1250, 282) };
    readonly Node _shaken, _button = StrikeButton();
    /// <summary>
    /// Set by Begin, which must come before the first frame, strike or look at Account.
    /// </summary>
    HammerRound _round = null!;
    /// <summary>
    /// Begins above both durations, so at first nothing shakes and the button isn't pressed in.
    /// </summary>
    float _sinceStrike = 1, _shake;
    bool _hasBegun;

    public HammerWorld()
    {
        Solid = true;
        // The shake moves this node alone, so the bar and the shout hold still and stay readable.
        _shaken = new Node { Fills = true, Content = [_fire, _anvil, _sparks, _hilda] };
        foreach (var part in (Node[])[_shaken, _bar, _shout]) Field.Add(part);
        Content = [new GameBackdrop("smithy", SmithyRoom.Paint, SmithyRoom.Dark) { Fills = true }, Field, _button];
    }

    public override Node Board => _board;

    public override IReadOnlyList<MiniGameHint> Hints =>
    [
        new(Hint(static ink => SmithyPieces.Hot(0).Paint(ink.Canvas), .3f), "MiniGame/Hammer/Hint1"),
        new(Hint(HammerBar.PaintMiddle, .8f), "MiniGame/Hammer/Hint2"),
        new(new IconView(Icon.Heart, 130), "MiniGame/Hammer/Hint3"),
    ];

    public override IEnumerable<MiniGameLine> Account =>
    [
        new("MiniGame/Hammer/ForPerfects", null, Words.Whole(_round.ForPerfects)),
        new("MiniGame/Hammer/ForGoods", null, Words.Whole(_round.ForGoods)),
    ];

    public override string Music => "Sounds/BGM/Fishing_bgm";

    public override MiniGameRound Begin()
    {
        _round = new HammerRound(Random.Shared);
        _anvil.Play(_round);
        _bar.Play(_round);
        // With _hasBegun false again, OnFrame calls Start once for this round too.
        _hasBegun = _hilda.IsHappy = false;
        return _round;
    }

    /// <summary>
    /// Seconds are cut, not rounded: 75.9 gives 1:15, and .9 gives 0:00.
    /// </summary>
    public override string WriteTime(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    public override void TakeKey(Key key)
    {
        if (key == Key.Space) Strike();
    }

    public override void PaintSign(Ink ink) => SmithyRoom.PaintSign(ink);

    /// <summary>
    /// Works turns false when the round is over, so she cheers on her way back to the fire.
    /// </summary>
    public override void End(MiniGameScore score) => _hilda.IsHappy = true;

    protected override void OnPressed(SKPoint at) => Strike();

    protected override void OnFrame()
    {
        // Until the round has a Call, the shelf keeps the pieces that Play laid out.
        if (!_hasBegun && _round.Call != "") Start();
        _board.Show(_round.Misses);
        _fire.Heat = _round.Heat;
        // Set before the next line, which reads it: bar and button show only while she works.
        _hilda.Works = _hasBegun && !_round.IsOver;
        _bar.Active = _button.Active = _hilda.Works;
        _sinceStrike += Scene.Clock.RealDelta;
        _button.ShiftY = _sinceStrike < ButtonSeconds ? ButtonDepth : 0;
        // One and a half swings of a cosine: from 4 through 0 at .06 seconds to -4, then still.
        // After a good strike or a miss _shake is 0.
        _shaken.ShiftY = _sinceStrike < ShakeSeconds ? _shake * MathF.Cos(_sinceStrike / ShakeSeconds * 3 * MathF.PI) : 0;
        // Runs on every frame of the wait, so that the pictures are asked for before play draws
        // them.
        if (_round is { Waits: true, Call: not "" }) Prepare();
    }

    /// <summary>Pictures that only play needs take too much memory to be kept.</summary>
    protected override void OnHidden() => Scene.Pictures.Forget("smithy/play/");

    void Start()
    {
        _hasBegun = true;
        _anvil.Clear();
    }

    void Prepare()
    {
        _fire.Prepare();
        _anvil.Prepare();
        _hilda.Prepare();
        _bar.Prepare();
        _shout.Prepare();
    }

    void Strike()
    {
        int piece = _round.Piece;
        // Null while the round is over, waits or rests: such a press has no sound and no effect,
        // and doesn't count as a miss.
        if (_round.Strike() is not { } strike) return;
        _sinceStrike = 0;
        _shake = strike == HammerStrike.Perfect ? Shake : 0;
        _anvil.Strike(piece, strike);
        _hilda.Strike(strike);
        _shout.Show(strike);
        if (strike == HammerStrike.Miss)
        {
            SoundManager.instance.PlayAside("Sounds/SFX/Mini_Fail");
            return;
        }
        SoundManager.instance.PlayAside("Sounds/SFX/UI_Equipment_Distroy");
        if (strike == HammerStrike.Perfect) SoundManager.instance.PlayAside("Sounds/SFX/Skill_Char");
        // A miss has returned above, so sparks fly only from a good or perfect strike.
        _sparks.Burst(strike == HammerStrike.Perfect);
    }

    /// <summary>It only shows the key: a press counts wherever it falls.</summary>
    static Panel StrikeButton() => new(Style.Strike)
    {
        Width = 250,
        Height = 104,
        Pin = new(1, 1, -28, -26),
        Content =
        [
            new Row
            {
                Pin = new(.5f, .5f),
                Gap = Style.Gap,
                Content =
                [
                    new IconView(Icon.Forge, 62),
                    new Column { Content = [Words.Term("MiniGame/Hammer/Strike", Style.TitleLight), Words.Term("Keys/Space", Style.BodyLight)] },
                ],
            },
        ],
    };
}
