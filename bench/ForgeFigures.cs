using System.Diagnostics;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Forge;

namespace Tarnwick.Bench;

/// <summary>What months of forging ask of the rules.</summary>
static class ForgeFigures
{
    const int Items = 100_000, AtOnce = 10;

    public static readonly Figure[] All =
    [
        new("100,000 items forged, judged and settled", "s", 3, 10, Forged),
    ];

    static double Forged()
    {
        using var game = new RunningGame();
        game.Bind();
        var player = DB_PlayerGameData.Ins;
        player.equipMaterial.Value = Items;
        player.anvilLevel.Value = Anvil.MaxLevel;
        var wishes = new ForgeWishes { Grade = ForgeGrade.Legend };
        wishes.Wish(0, 0);
        wishes.Wish(1, 1);
        var watch = Stopwatch.StartNew();
        while (player.equipMaterial.Value > 0)
        {
            RandomEquipManager.Make(AtOnce);
            foreach (var kept in RandomEquipManager.Waiting.Where(wishes.AreMetBy).ToArray()) RandomEquipManager.WornAt(kept.Place).Record.ExchangeWith(kept.Record);
            RandomEquipManager.TurnToDust([.. RandomEquipManager.Waiting]);
        }
        return watch.Elapsed.TotalSeconds;
    }
}
