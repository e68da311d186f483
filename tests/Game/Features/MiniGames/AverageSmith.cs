namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Strikes as most people do: she sees the mark coming and is a little early or late.</summary>
sealed class AverageSmith(Random dice)
{
    const float Tremble = .055f, SeesAgain = .25f;

    float _before, _wait, _late;

    /// <returns>Her score.</returns>
    public static int Play(Random dice)
    {
        var round = new HammerRound(dice);
        var she = new AverageSmith(dice);
        while (!round.IsOver)
        {
            round.Advance();
            if (she.Strikes(round)) round.Strike();
        }
        return round.Score;
    }

    /// <summary>To be asked in each step.</summary>
    public bool Strikes(HammerRound round)
    {
        float speed = (round.Mark - _before) / MiniGameRound.Step;
        _before = round.Mark;
        if (round.Waits || round.Rests)
        {
            _wait = SeesAgain;
            // twelve equal draws make a bell
            _late = (Enumerable.Range(0, 12).Sum(_ => dice.NextSingle()) - 6) * Tremble;
            return false;
        }
        if ((_wait -= MiniGameRound.Step) > 0) return false;
        float toMiddle = (.5f - round.Mark) / speed + _late;
        return toMiddle is > -.1f and <= 0;
    }
}
