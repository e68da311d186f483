namespace Tarnwick.Game.Features.Forge;

// Forging by itself: strike after strike until something comes that the player wishes for.
public sealed partial class RandomEquipManager
{
    /// <summary>Real seconds from one strike's dust to the next strike.</summary>
    const double DustSeconds = .8;

    /// <summary>A run has found something and goes on once that is broken down.</summary>
    bool _goesOn;

    /// <summary>The run ends with the present strike.</summary>
    public bool IsStopping { get; private set; }

    /// <summary>Starts a run, or tells why there can be none. What waits has to be settled first.</summary>
    public void StartCreateEquip()
    {
        if (State == ForgeState.Waiting) ShowWaiting();
        if (State != ForgeState.Idle) return;
        if (!Hammer.StrikesByItself) UI_Controller.Ins.ShowToastForScene("New/Forge_Anvil_Auto_Level");
        else if (!Worn.All(static item => item.IsThere)) UI_Controller.Ins.ShowToastForScene("New/Forge_Anvil_Auto_Fullitem");
        else if (Strike(Wishes.AtOnce, ForgeState.Running)) Work(Run());
    }

    /// <summary>The present strike comes to its end; what it made then waits.</summary>
    public void StopAutomatic()
    {
        _goesOn = false;
        IsStopping = State == ForgeState.Running;
        _followers.Emit(null);
    }

    IEnumerator<Wait> Run()
    {
        bool hasFound;
        do
        {
            var made = Waiting.ToLookup(Wishes.AreMetBy);
            ForgeItem[] missed = [.. made[false]];
            hasFound = made[true].Any();
            if (hasFound) Chosen = made[true].First();
            yield return Wait.RealSeconds(Pace(StrikeSeconds));
            Tell(ForgeMoment.Appeared);
            if (hasFound)
            {
                SoundManager.instance.Play("Sounds/SFX/Gacha_SR", isFishing: true);
                BreakDown(missed);
            }
            yield return Wait.RealSeconds(Pace(LookSeconds));
            if (hasFound || IsStopping) break;
            BreakDown(missed);
            yield return Wait.RealSeconds(Pace(DustSeconds));
        } while (!IsStopping && Strike(Wishes.AtOnce, ForgeState.Running));
        _goesOn = hasFound && !IsStopping;
        IsStopping = false;
        Rest();
        ShowByItself();
    }
}
