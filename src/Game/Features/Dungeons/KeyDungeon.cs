using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>A dungeon whose runs cost a key of its own and pay one kind of goods.</summary>
/// <param name="Name">A term.</param>
/// <param name="Door">What opens it, by its name in menu-unlocks.csv.</param>
/// <param name="Key">What a run costs.</param>
/// <param name="Who">The living figure that stands there, and its size on a card.</param>
sealed record KeyDungeon(DungeonType Mode, string Name, string Door, GoodsType Key, string Who, float Size, SKColor Colour)
{
    public static readonly KeyDungeon[] All =
    [
        new(DungeonType.TREASURE_ISLAND, "Unlock/TreasureIsland", "Dungeons/TreasureIsland", GoodsType.GoldKey, "Sprites/Enemy/treasure/0", .95f, Colors.Hex(0x14648E)),
        new(DungeonType.MINE, "Unlock/Mine", "Dungeons/Mine", GoodsType.MineKey, "Sprites/Enemy/mine/1", .84f, Colors.Hex(0x5A2E52)),
        new(DungeonType.LAND_OF_TRIALS, "Unlock/Trials", "Dungeons/LandOfTrials", GoodsType.LandOfTrialsKey, "Sprites/Enemy/trials/0", .88f, Colors.Hex(0x7C3C48)),
        new(DungeonType.DICE_DUNGEON, "Unlock/DiceDungeon", "Dungeons/Dice", GoodsType.DiceDungeonKey, "Sprites/Enemy/cube/0", .78f, Colors.Hex(0x6A2E62)),
    ];

    public int Land => BattleMode.Of(Mode).Background!.Value;

    public DungeonPlace Card
    {
        get
        {
            var run = CollectingRun.Of(Mode);
            return new(Name, Door, run.Window, Colour, GoodsKind.Of(Key).Icon, Look, run.Key, run.Best.Changes)
            {
                Badge = Door.Replace("Dungeons/", "Dungeons/Goods/", StringComparison.Ordinal),
            };
        }
    }

    PlaceLook Look()
    {
        var run = CollectingRun.Of(Mode);
        string best = run.Best.Amount > 0 ? PlaceLook.Write("Dungeons/Best", Words.Amount(run.Best.Amount)) : TD.Text("Dungeons/NotTried");
        return new(Land, Who, Size, GoodsKind.Of(run.Goods).Icon, best, run.Key.Value);
    }
}
