/*
 * Measures two fishing scenes over a running fight: automatic casting at one of the waters, and
 * the fish book being scrolled and paged. The constructor prepares a player with fish of many
 * levels and opens the fishing window, and each measurement adds its own activity before the
 * warm-up.
 */
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Fishing;

namespace Tarnwick.Bench;

/// <summary>She fishes by herself, cast after cast, with the fight behind; or her book turns its pages and scrolls.</summary>
sealed class FishingFrames : WindowFrames
{
    const int WarmUp = 900, Frames = 2400, BetweenFish = 40;

    FishingFrames(int water) : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.stageClearIndex.Value, player.fishingLev.Value, player.fishDay.Value, player.fishMap.Value) = (2500, 12, 1000, water);
        // Levels run from 1 to 20 and start over: index 0 gets 1, index 19 gets 20, index 20 gets
        // 1 again.
        foreach (var fish in Fish.All) player.FishLevels(fish.Bonus.Water)[fish.Index].Value = 1 + fish.Index % 20;
        FishBookGrowth.GrowAll();
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.FishingPopup);
        Frame();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    /// <param name="water">0 to 3.</param>
    public static double MeasureWater(int water)
    {
        using var shore = new FishingFrames(water);
        // Set before the throw, so one call is enough to keep her fishing through warm-up and
        // measurement.
        FishingTrip.Ins.IsAutomatic = true;
        FishingTrip.Ins.Throw();
        shore.Play(WarmUp, static _ => { });
        return Below(.99, shore.Play(Frames, static _ => { }));
    }

    public static double MeasureBook()
    {
        using var shore = new FishingFrames(0);
        PopupManager.instance.Popup(GameScenePopupIndex.FishingBookPopup);
        shore.Frame();
        var book = PopupManager.instance.Find<FishingBookPopup>(GameScenePopupIndex.FishingBookPopup);
        var sums = Ride(book.Find<ScrollView>(), 3);
        // Scrolls in each frame and turns to the next item in every 40th, which makes 60 turns in
        // the 2,400 measured frames.
        void Read(int frame)
        {
            sums(frame);
            if (frame % BetweenFish == 0) book.StepItem(1);
        }
        shore.Play(WarmUp, Read);
        return Below(.99, shore.Play(Frames, Read));
    }
}
