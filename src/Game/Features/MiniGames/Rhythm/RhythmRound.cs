namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// A row of notes, each for one of two sides. There is no beat to wait for: whoever taps what comes next wins time, a little
/// less with every tap, and a hundred in a row start a fever.
/// </summary>
public sealed class RhythmRound : MiniGameRound
{
    public const int NotesSeen = 8, TapsToFever = 100;
    public const float FeverSeconds = 5;

    const int Points = 2, ComboStep = 100, BonusSteps = 10;
    const float FirstSeconds = 5, LeastRoom = 1.2f, RoomLostASecond = .03f;
    const float FirstGain = 1, GainKept = .99f, LeastGain = .15f;

    /// <summary>Faster than any hand: what comes beyond them isn't counted.</summary>
    const int MostTaps = 17, StepsOfTaps = 30;

    readonly RhythmNote[] _notes = new RhythmNote[NotesSeen];
    readonly int _points;
    readonly Random _dice;
    float _seconds = FirstSeconds, _room = FirstSeconds, _gain = FirstGain;
    int _taps, _steps, _won;

    /// <param name="times">What a tap counts: more after the day's coins.</param>
    public RhythmRound(int times, Random dice)
    {
        (_points, _dice) = (Points * times, dice);
        for (int i = 0; i < _notes.Length; i++) _notes[i] = Draw();
    }

    /// <summary>The first one is next.</summary>
    public IReadOnlyList<RhythmNote> Notes => _notes;

    public int Combo { get; private set; }
    public int BestCombo { get; private set; }

    /// <summary>Right taps since the last fever.</summary>
    public int Charge { get; private set; }

    /// <summary>Seconds that are left of a fever.</summary>
    public float Fever { get; private set; }

    /// <summary>What the taps have won, before the best combo counts.</summary>
    public int ForTaps => _won;

    /// <summary>Tenths that the best combo adds to the points.</summary>
    public int BonusTenths => BestCombo / ComboStep;

    public override int Score => IsOver ? _won + (int)((long)_won * BonusTenths / BonusSteps) : _won;
    public override float SecondsLeft => Math.Max(0, _seconds);
    public override float TimeShare => Math.Min(1, SecondsLeft / _room);

    /// <summary>One side was hit. Taps before the start are lost, and count as taps all the same.</summary>
    /// <returns>Whether it was right; null if it came too early or too fast.</returns>
    public bool? Tap(RhythmNote side)
    {
        if (IsOver || ++_taps > MostTaps || Waits) return null;
        bool isRight = _notes[0] == side || _notes[0] == RhythmNote.Gold;
        MoveOn();
        if (isRight) Win();
        else Combo = Charge = 0;
        _gain = _gain > LeastGain ? _gain * GainKept : LeastGain;
        return isRight;
    }

    protected override void Play()
    {
        if (_seconds <= 0)
        {
            End();
            return;
        }
        if (++_steps % StepsOfTaps == 0) _taps = 0;
        _seconds -= Step;
        _room = Math.Max(LeastRoom, _room - RoomLostASecond * Step);
        // several taps can fall into one step
        if (Charge >= TapsToFever && Fever == 0) StartFever();
        else Fever = Math.Max(0, Fever - Step);
    }

    void StartFever()
    {
        Charge = 0;
        Fever = FeverSeconds;
        Array.Fill(_notes, RhythmNote.Gold);
    }

    void Win()
    {
        _won += _points;
        if (_seconds < _room) _seconds += _gain;
        BestCombo = Math.Max(BestCombo, ++Combo);
        if (_notes[0] != RhythmNote.Gold) Charge++;
    }

    void MoveOn()
    {
        _notes.AsSpan(1).CopyTo(_notes);
        _notes[^1] = Fever > 0 ? RhythmNote.Gold : Draw();
    }

    RhythmNote Draw() => (RhythmNote)_dice.Next(2);
}
