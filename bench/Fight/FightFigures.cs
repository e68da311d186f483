namespace Tarnwick.Bench;

static class FightFigures
{
    public static readonly Figure[] All =
    [
        new("idle battle simulated without drawing", "game s / s", 10_000, 2_000, IdleBattleSpeed, IsCost: false),
    ];

    static double IdleBattleSpeed()
    {
        using var battle = new IdleBattle(stage: 5, level: 50);
        return battle.Speed(forSeconds: 2);
    }
}
