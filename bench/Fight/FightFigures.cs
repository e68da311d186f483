using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

static class FightFigures
{
    public static readonly Figure[] All =
    [
        new("idle battle simulated without drawing", "game s / s", 10_000, 2_000, () => Speed(5, Newcomer), IsCost: false),
        new("the same late in the game, with all skills", "game s / s", 15_000, 8_000, () => Speed(Veteran.Stage, Veteran.Grow), IsCost: false),
        new("the same with a pet's missions and all boards", "game s / s", 12_000, 7_000, () => Speed(Veteran.Stage, Veteran.GrowPetAndBoards), IsCost: false),
    ];

    static double Speed(int stage, Action<DB_PlayerGameData> grow)
    {
        using var battle = new IdleBattle(stage, grow);
        return battle.Speed(forSeconds: 2);
    }

    static void Newcomer(DB_PlayerGameData player) => player.playerLevel.Value = 50;
}
