namespace Tarnwick.Game.Features.MiniGames;

public sealed class RhythmTests
{
    const int CountIn = 204, ASecond = 60;

    readonly RhythmRound _round = new(1, new Random(5));

    [Fact]
    public void Without_a_tap_it_lasts_five_seconds()
    {
        Run(CountIn + 5 * ASecond - 2);
        Assert.False(_round.IsOver);
        Run(4);
        Assert.Equal((true, 0), (_round.IsOver, _round.Score));
    }

    [Fact]
    public void A_wrong_tap_costs_combo_and_charge_but_no_points()
    {
        Run(CountIn + 1);
        for (int i = 0; i < 9; i++) Assert.True(_round.Tap(_round.Notes[0]));
        Assert.False(_round.Tap(Other(_round.Notes[0])));
        Assert.Equal((0, 9, 0, 18), (_round.Combo, _round.BestCombo, _round.Charge, _round.Score));
        Assert.True(_round.Tap(_round.Notes[0]));
    }

    [Fact]
    public void Hands_faster_than_hands_are_not_counted()
    {
        for (int i = 0; i < 10; i++) Assert.Null(_round.Tap(_round.Notes[0]));
        Run(CountIn + 1);
        Assert.Equal(7, Hits(20));
        Run(ASecond / 2);
        Assert.Equal(17, Hits(20));
    }

    /// <summary>Eight taps in one step jump over the hundredth.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void The_hundredth_tap_starts_a_fever_in_which_either_side_counts(int atOnce)
    {
        Run(CountIn + 1);
        while (_round.Fever == 0)
        {
            Assert.Equal(atOnce, Hits(atOnce));
            Run(atOnce * 2);
        }
        Assert.InRange(_round.Combo, 100, 100 + atOnce);
        Assert.All(_round.Notes, static note => Assert.Equal(RhythmNote.Gold, note));
        int steps = 0;
        for (; _round.Fever > 0; steps++)
        {
            if (steps % 10 == 0) Assert.True(_round.Tap(steps % 20 == 0 ? RhythmNote.Left : RhythmNote.Right));
            Run(1);
        }
        Assert.InRange(steps, 5 * ASecond - 2 * atOnce, 5 * ASecond + 1);
        Assert.Equal(0, _round.Charge);
        // gold notes that are still there take any tap, but charge nothing
        for (int i = 0; i < RhythmRound.NotesSeen - 1; i++) Assert.True(_round.Tap(RhythmNote.Left));
        Assert.Equal(0, _round.Charge);
    }

    [Fact]
    public void The_best_combo_adds_a_tenth_for_each_hundred()
    {
        Run(CountIn + 1);
        while (_round.BestCombo < 250)
        {
            Hits(1);
            Run(4);
        }
        _round.Tap(Other(_round.Notes[0]));
        int points = _round.Score;
        Run(10 * ASecond);
        Assert.Equal((true, 500, 600), (_round.IsOver, points, _round.Score));
    }

    static RhythmNote Other(RhythmNote note) => note == RhythmNote.Left ? RhythmNote.Right : RhythmNote.Left;

    int Hits(int taps) => Enumerable.Range(0, taps).Count(_ => _round.Tap(_round.Notes[0]) == true);

    void Run(int steps)
    {
        for (int i = 0; i < steps; i++) _round.Advance();
    }
}
