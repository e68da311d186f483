namespace Tarnwick.Game.Features.Summon;

/// <summary>What is said about a pick-up in several places.</summary>
static class PickUpWords
{
    const float HalfOfThem = 50;

    /// <summary>How many of the highest rank are she.</summary>
    public static string Share(PickUp pickUp)
    {
        if (pickUp.Heroine == PickUp.Nobody) return "";
        var terms = RunningGame.Current.Get<Scene>().Terms;
        string she = pickUp.NameOf(pickUp.Heroine);
        float share = ZtGameSetting.Ins.f_pickup_per;
        return share == HalfOfThem ? terms.Format("Summon/EverySecond", she) : terms.Format("New/Summon_Info_PickPer", share, she);
    }
}
