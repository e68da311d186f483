namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Taps as most people do: five times a second, now and then on the wrong side, and faster where any side counts.</summary>
/// <param name="slips">How often she takes the wrong side.</param>
sealed class AverageTapper(Random dice, float slips = .02f)
{
    const float Reading = .17f, Hesitation = .06f, Drumming = .12f;

    float _wait = .3f;

    /// <returns>Her score, which counts double after the day's coins.</returns>
    public static int Play(Random dice)
    {
        var round = new RhythmRound(MiniGame.Of("Rhythm").IsPaid ? 2 : 1, dice);
        var she = new AverageTapper(dice);
        while (!round.IsOver)
        {
            round.Advance();
            if (she.Tap(round) is { } side) round.Tap(side);
        }
        return round.Score;
    }

    /// <summary>To be asked in each step.</summary>
    /// <returns>The side that she taps, if she does.</returns>
    public RhythmNote? Tap(RhythmRound round)
    {
        if (round.Waits || (_wait -= MiniGameRound.Step) > 0) return null;
        var next = round.Notes[0];
        _wait += next == RhythmNote.Gold ? Drumming : Reading + 2 * Hesitation * dice.NextSingle();
        if (next == RhythmNote.Gold) return RhythmNote.Left;
        return dice.NextSingle() < slips ? 1 - next : next;
    }
}
