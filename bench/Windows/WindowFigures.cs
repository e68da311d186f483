using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Events;

namespace Tarnwick.Bench;

/// <summary>What windows cost without a graphics card, at 1280 by 720.</summary>
static class WindowFigures
{
    /// <summary>The tab of the shop with the most packs.</summary>
    const int Special = 4;

    /// <summary>The tab of the limited offers; in the bench all of them run.</summary>
    const int Offers = 9;

    public static readonly Figure[] All =
    [
        new("a frame while the heroines' list scrolls, median", "ms", 8, 12, static () => ScrolledRoster.Measure(.5)),
        new("a frame while the heroines' list scrolls, p99", "ms", 12, 16, static () => ScrolledRoster.Measure(.99)),
        new("a frame while the forge runs at its fastest, p99", "ms", 8, 12, static () => ForgeAtWork.Measure(.99)),
        new("memory grown in an hour of automatic forging", "%", 2, 5, ForgeAtWork.MeasureMemory),
        new("a frame with a new heroine over thirty cards, p99", "ms", 8, 12, static () => LargeReveal.Measure(.99)),
        new("a frame while weapons are looked at in their list, p99", "ms", 8, 12, static () => GearFrames.Measure(inItsWindow: false)),
        new("a frame while weapons are looked at one by one, p99", "ms", 8, 12, static () => GearFrames.Measure(inItsWindow: true)),
        new("a frame while a reroll of all abilities is held, p99", "ms", 8, 12, HeldReroll.MeasureAbilities),
        new("a frame while a reroll of a board's stars is held, p99", "ms", 8, 12, HeldReroll.MeasureBoard),
        new("the slowest window opens late in the game", "ms", 17, 33, WindowOpenings.Measure),
        new("the shop's tab of 22 packs opens", "ms", 100, 100, static () => ShopFrames.MeasureOpening(Special)),
        new("a frame while the shop's packs scroll, p99", "ms", 8, 12, static () => ShopFrames.MeasureScrolling(Special)),
        new("the shop's tab of 152 offers opens", "ms", 100, 100, static () => ShopFrames.MeasureOpening(Offers)),
        new("a frame while all 152 offers scroll, p99", "ms", 8, 12, static () => ShopFrames.MeasureScrolling(Offers)),
        new("a frame with the kills of the day over the fight, p99", "ms", 8, 12, static () => EventFrames.Measure(EventTab.Kills)),
        new("a frame while the events' exchange scrolls, p99", "ms", 8, 12, static () => EventFrames.Measure(EventTab.Exchange)),
        new("a frame while the longest pass scrolls over the fight, p99", "ms", 8, 12, ScrolledPass.Measure),
        new("a frame while the wheel spins over the fight, p99", "ms", 8, 12, SpinningWheel.Measure),
        new("a frame with the dungeons' hub over the fight, p99", "ms", 8, 12, static () => DungeonFrames.Measure(GameScenePopupIndex.Dungeon_Popup, "Dungeons/Goods")),
        new("a frame with a dungeon's page over the fight, p99", "ms", 8, 12, static () => DungeonFrames.Measure(GameScenePopupIndex.MinePopup)),
        new("a frame with a team's party over the fight, p99", "ms", 8, 12, static () => DungeonFrames.Measure(GameScenePopupIndex.DailyDungeon_Popup)),
        new("a frame with the raid's boss and party over the fight, p99", "ms", 8, 12, static () => DungeonFrames.Measure(GameScenePopupIndex.WorldRaidTabView)),
        new("a frame of the shooting gallery over the fight, p99", "ms", 8, 12, MiniGameFrames.Measure<GalleryFrames>),
        new("a frame of the trading game over the fight, p99", "ms", 8, 12, MiniGameFrames.Measure<TradingFrames>),
        new("a frame of the rhythm tap over the fight, p99", "ms", 8, 12, MiniGameFrames.Measure<RhythmFrames>),
        new("a frame with a map of the exploration over the fight, p99", "ms", 8, 12, ExplorationFrames.MeasureMap),
        new("a frame while a box of 50 weapons opens, p99", "ms", 8, 12, ExplorationFrames.MeasureBox),
        new("a frame of the timing hammer over the fight, p99", "ms", 8, 12, MiniGameFrames.Measure<HammerFrames>),
        new("a frame while she fishes over the fight, p99", "ms", 8, 12, static () => FishingFrames.MeasureWater(1)),
        new("a frame while the fish book is read and scrolls, p99", "ms", 8, 12, FishingFrames.MeasureBook),
        new("memory grown after every window opened ten times", "%", 2, 5, MemoryOfWindows.Measure),
    ];
}
