/*
 * Draws the golden glow, the ring and the combo around its own 0, 0, all read from the round as it
 * is at that moment. Beat and Drop only note the time of a tap; Draw works out the pop and the
 * fall from how long ago that was. Before the first Play there is no round and nothing is drawn.
 */
using Tarnwick.Art.Rhythm;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The moon counts the combo. The ring around it fills until the fever begins, and runs back during it.</summary>
sealed class RhythmMoon : Node
{
    const float PopSeconds = .12f, Pop = .22f, FallSeconds = .7f, Gravity = 1700, Lift = 240, Radius = RhythmStage.MoonRadius + 2;

    static readonly StillPicture Sun = new("rhythm/play/sun", RhythmStage.Sun);

    readonly Label _word = new(Style.HeadingLight, Align.Center) { Name = "combo", Width = 180, Pin = new(.5f, 0, 0, 46) };
    RhythmRound? _round;
    float _time, _popped = float.MinValue, _fell = float.MinValue, _gold;
    /// <summary>
    /// The combo that was lost, kept here because the round has already set its own to 0.
    /// </summary>
    int _lost;

    public RhythmMoon() => Add(_word);

    /// <summary>
    /// A number still falling from the last game must not show in the new one. _popped can stay: it
    /// matters only while there is a combo, and each right tap sets it.
    /// </summary>
    public void Play(RhythmRound round) => (_round, _fell, _gold) = (round, float.MinValue, 0);

    public void Prepare() => StillPicture.Prepare(RhythmCombo.Pictures.Append(Sun), Scene.Pictures, Density);

    public void Beat() => _popped = _time;

    /// <summary>The number falls off.</summary>
    public void Drop(int combo) => (_lost, _fell) = (combo, _time);

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        bool isGold = _round is { Fever: > 0, IsOver: false };
        // A tenth a frame, so the glow takes ten frames to come or go.
        _gold = Math.Clamp(_gold + (isGold ? .1f : -.1f), 0, 1);
        _word.Term = isGold ? "MiniGame/Rhythm/Fever" : "MiniGame/Rhythm/Combo";
        _word.Active = _round is { Combo: > 0 };
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_round is null) return;
        // Closed before the ring is drawn and opened again after it, so that the ring lies over
        // the glow and the number over both.
        using (var stamps = new Stamps(canvas)) stamps.Put(Sun.On(Scene.Pictures, Density), 0, 0, alpha: _gold);
        DrawRing(canvas, _round);
        using (var stamps = new Stamps(canvas)) DrawCombo(stamps, _round);
    }

    static void DrawRing(SKCanvas canvas, RhythmRound round)
    {
        bool isFever = round.Fever > 0;
        float share = isFever ? round.Fever / RhythmRound.FeverSeconds : (float)round.Charge / RhythmRound.TapsToFever;
        canvas.DrawCircle(0, 0, Radius, Pens.Stroke(Colors.Hex(0x2A1550, 190), 18));
        if (share <= 0) return;
        var ring = SKRect.Create(-Radius, -Radius, 2 * Radius, 2 * Radius);
        // Begins at the top. Several taps within one step can bring Charge past 100 before the
        // fever starts, hence the limit.
        canvas.DrawArc(ring, -90, 360 * Math.Min(1, share), false, Pens.Stroke(isFever ? RhythmRoad.Gold : Style.Coral, 12));
    }

    void DrawCombo(in Stamps stamps, RhythmRound round)
    {
        float pop = Math.Max(0, 1 - (_time - _popped) / PopSeconds), fallen = _time - _fell;
        if (round.Combo > 0) RhythmCombo.Draw(stamps, Scene.Pictures, round.Combo, 0, -6, 1 + Pop * pop);
        // The lost number first rises a little, then drops to the right and fades: after .1
        // seconds it is 7 above the middle, after .5 seconds 305 below.
        if (fallen < FallSeconds) RhythmCombo.Draw(stamps, Scene.Pictures, _lost, 90 * fallen, fallen * fallen * Gravity - fallen * Lift, 1, 1 - fallen / FallSeconds);
    }
}
