using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

static class FightFigures
{
    public static readonly Figure[] All =
    [
        new("idle battle simulated without drawing", "game s / s", 10_000, 2_000, () => Speed(5, Newcomer), IsCost: false),
        new("the same late in the game, with all skills", "game s / s", 10_000, 2_000, () => Speed(1000, Veteran), IsCost: false),
    ];

    static double Speed(int stage, Action<DB_PlayerGameData> grow)
    {
        using var battle = new IdleBattle(stage, grow);
        return battle.Speed(forSeconds: 2);
    }

    static void Newcomer(DB_PlayerGameData player) => player.playerLevel.Value = 50;

    /// <summary>She fires fast and far, with every place for skills and supporters taken.</summary>
    static void Veteran(DB_PlayerGameData player)
    {
        player.playerLevel.Value = 2000;
        player.equippedCharacter.Value = 28;
        player.equippedWeapon.Value = player.equippedRing.Value = 24;
        foreach (var level in player.characterLevelArr) level.Value = 1000;
        foreach (var upgrade in new[] { player.goldDmg, player.goldAS, player.goldCR, player.goldCD, player.goldCA, player.goldSR, player.goldAR, player.goldMS })
            upgrade.Value = 1000;
        foreach (var level in player.skillLevel) level.Value = 20;
        int[] supporters = [58, 83, 102, 115], skills = [0, 3, 4, 12, 15, 16, 17, 21];
        for (int i = 0; i < supporters.Length; i++) player.subCharacterEquipArr[i].Value = supporters[i];
        for (int i = 0; i < skills.Length; i++) player.skillInventory[0][i].Value = skills[i];
    }
}
