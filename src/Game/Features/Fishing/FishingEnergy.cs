using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Every cast takes one. New energy rests for nine hours, by the server's clock, until the player claims it.</summary>
public static class FishingEnergy
{
    public const int MostRested = 30;

    const int Window = PeriodResets.EnergyWindow, SecondsOfOne = Window / MostRested;
    const int MostADay = 120, LastClaimFrom = 111, MostRefusals = 100;

    public static int Now => Player.fishDay.Value;

    /// <summary>What a day begins with at least.</summary>
    public static int OfDay => ZtGameSetting.Ins.i_fishing_day;

    public static int Rested => Elapsed / SecondsOfOne;

    /// <summary>How long it is until there is one more; 0 once all have rested.</summary>
    public static int SecondsToNext => Rested == MostRested ? 0 : SecondsOfOne - Elapsed % SecondsOfOne;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static int Elapsed => Math.Max(0, Window - ZtTime.Ins.GetRestOfTimeSec_ToEnd(Player.fishDayRec.Value));

    /// <summary>Takes what has rested. More than the day allows is refused whole; time towards the next one is kept.</summary>
    public static bool Claim()
    {
        int elapsed = Elapsed, rested = elapsed / SecondsOfOne, today = Player.fishDayRecCnt.Value;
        if (rested == 0) return false;
        if (today > LastClaimFrom || today + rested > MostADay)
        {
            if (Player.fishDayDetect.Value < MostRefusals) Player.fishDayDetect.Value++;
            return false;
        }
        DB_Pref.SaveTogether(() =>
        {
            Player.fishDayRecCnt.Value += rested;
            Player.fishDay.Amount += rested;
            Player.fishDayRec.Value = ZtTime.Ins.GetEpochTimeForDBSave(Window - elapsed % SecondsOfOne);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
        return true;
    }
}
