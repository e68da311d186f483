using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Sweeps;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>A dungeon whose runs cost a key of its own and pay one kind of goods.</summary>
/// <param name="Door">What opens it, by its name in menu-unlocks.csv.</param>
/// <param name="Key">What a run costs.</param>
/// <param name="Who">The living figure that stands there, and its size on a card.</param>
/// <param name="Colour">Lies behind the words of its card.</param>
/// <param name="SweepWindow">Where won runs are settled again.</param>
sealed record KeyDungeon(DungeonType Mode, string Door, GoodsType Key, string Who, float Size, uint Colour, GameScenePopupIndex SweepWindow)
{
    public static readonly KeyDungeon TreasureIsland = new(
        DungeonType.TREASURE_ISLAND, "Dungeons/TreasureIsland", GoodsType.GoldKey,
        "Sprites/Enemy/treasure/0", .95f, 0x14648E, GameScenePopupIndex.TreasureIslandAutoBattlePopup);

    public static readonly KeyDungeon Mine = new(
        DungeonType.MINE, "Dungeons/Mine", GoodsType.MineKey,
        "Sprites/Enemy/mine/1", .84f, 0x5A2E52, GameScenePopupIndex.MineAutoBattlePopup);

    public static readonly KeyDungeon LandOfTrials = new(
        DungeonType.LAND_OF_TRIALS, "Dungeons/LandOfTrials", GoodsType.LandOfTrialsKey,
        "Sprites/Enemy/trials/0", .88f, 0x7C3C48, GameScenePopupIndex.LandOfTrialsAutoBattlePopup);

    public static readonly KeyDungeon Dice = new(
        DungeonType.DICE_DUNGEON, "Dungeons/Dice", GoodsType.DiceDungeonKey,
        "Sprites/Enemy/cube/0", .78f, 0x6A2E62, GameScenePopupIndex.CubeOfInfinityAutoBattlePopup);

    public static KeyDungeon[] All { get; } = [TreasureIsland, Mine, LandOfTrials, Dice];

    /// <summary>How it is fought, and what its runs have brought.</summary>
    public CollectingRun Run => CollectingRun.Of(Mode);

    /// <summary>A term.</summary>
    public string Name => Run.Term;

    /// <summary>Its place among the badges, on the tab of those that pay goods.</summary>
    public string Badge => Door.Replace("Dungeons/", "Dungeons/Goods/", StringComparison.Ordinal);

    public int Land => Run.Background!.Value;

    /// <summary>Starts a run, if there is a key for it.</summary>
    public void Fight()
    {
        if (RunStart.IsFree() && Run.Key.Value >= 1) RunStart.Enter(Mode);
    }

    public DungeonPlace Card
    {
        get
        {
            var run = Run;
            return new(Name, Door, run.Window, Colors.Hex(Colour), GoodsKind.Of(Key).Icon, Look, run.Key, run.Best.Changes)
            {
                Badge = Badge,
            };
        }
    }

    public Sweep Sweep
    {
        get
        {
            var run = Run;
            return new(Name, Key, () => run.Best.Amount > 0 ? Runs.FreeKeys : 0, runs => Runs.Worth(runs),
                runs => Runs.Settle(runs) is { } paid ? [paid.AsReward] : null, run.Key, run.Best.Changes);
        }
    }

    DungeonSweep Runs => new(Mode);

    PlaceLook Look()
    {
        var run = Run;
        string best = run.Best.Amount > 0 ? PlaceLook.Write("Dungeons/Best", Words.Amount(run.Best.Amount)) : TD.Text("Dungeons/NotTried");
        return new(Land, Who, Size, GoodsKind.Of(run.Goods).Icon, best, run.Key.Value);
    }
}
