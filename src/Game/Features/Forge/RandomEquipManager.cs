using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>
/// The forge. It works whether or not anybody looks, and answers every button that leads to it. What is made, spent and
/// counted is saved in one step; all that takes time only shows it.
/// </summary>
public sealed partial class RandomEquipManager
{
    /// <summary>Real seconds until an item comes to light, and for a look at it.</summary>
    const double StrikeSeconds = 1.2, LookSeconds = 1;

    readonly EventList _followers = new(RunningGame.Current.Get<EventIds>());
    TimedTask? _work;

    public RandomEquipManager()
    {
        GlobalEventModule.AddEvent(DataChanged.OnLanguageChanged, _ => Wishes.Forget());
        Begin();
    }

    public static RandomEquipManager instance => RunningGame.Current.Get<RandomEquipManager>();

    public ForgeState State { get; private set; }

    public ForgeWishes Wishes { get; } = new();

    /// <summary>Half the waiting, for those who have bought it.</summary>
    public static bool IsQuick => Player.equipAccelNum.Value == 1;

    /// <summary>For following: anything about the forge and its items has changed.</summary>
    public Watched Changes => new((listener, owner) =>
    {
        int id = _followers.Add(listener, owner);
        return () => _followers.Remove(id);
    });

    public event Action<ForgeMoment>? Happened;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>A player has signed in. What waited when she left waits still.</summary>
    public void Begin()
    {
        _work?.Stop();
        _goesOn = IsStopping = false;
        if (Player.anvilLevel.Value < 1) Player.anvilLevel.Value = 1;
        if (Player.hammerLevel.Value < 1) Player.hammerLevel.Value = 1;
        Rest();
    }

    /// <summary>The button that is pressed most: makes an item, or shows what waits. A running forge comes to its end.</summary>
    public void CreateEquip()
    {
        if (State == ForgeState.Running) StopAutomatic();
        else if (State == ForgeState.Waiting) ShowWaiting();
        else if (State == ForgeState.Idle && Strike(1, ForgeState.Revealing))
        {
            SoundManager.instance.Play("Sounds/SFX/Gacha_SR", isFishing: true);
            Work(Reveal());
        }
    }

    internal void Tell(ForgeMoment moment)
    {
        Happened?.Invoke(moment);
        _followers.Emit(null);
    }

    static double Pace(double seconds) => IsQuick ? seconds / 2 : seconds;

    IEnumerator<Wait> Reveal()
    {
        yield return Wait.RealSeconds(Pace(StrikeSeconds));
        Tell(ForgeMoment.Appeared);
        yield return Wait.RealSeconds(Pace(LookSeconds));
        Rest();
        ShowByItself();
    }

    /// <summary>Spends the material and makes as many items, or tells that there is too little.</summary>
    bool Strike(int items, ForgeState then)
    {
        if (Player.equipMaterial.Value < items)
        {
            UI_Controller.Ins.ShowToastForScene("New/Forge_Orichalcum_Notenough");
            return false;
        }
        int hammer = Hammer.Level;
        _takenOff.Clear();
        Make(items);
        State = then;
        SoundManager.instance.Play(IsQuick ? "Sounds/SFX/Forging_accel" : "Sounds/SFX/Forging", useRewind: true, isFishing: true);
        Tell(ForgeMoment.Struck);
        if (Hammer.Level > hammer) Tell(ForgeMoment.HammerRose);
        return true;
    }

    internal static void Make(int items) => DB_Pref.SaveTogether(() =>
    {
        GoodsKind.Of(GoodsType.EquipMaterial).Take(items);
        QuestManager.instance.Count(EQuestType.CreateEquip, items);
        for (int i = 0; i < items; i++)
        {
            ForgeRoll.Fill(Player.createForgeList[i]);
            Hammer.Learn();
        }
    });

    void Work(IEnumerator<Wait> steps) => _work = RunningGame.Current.Get<Scene>().Tasks.Run(steps);

    /// <summary>The work is done; the anvil is free once nothing waits.</summary>
    void Rest()
    {
        State = Waiting.Any() ? ForgeState.Waiting : ForgeState.Idle;
        if (State == ForgeState.Idle) _goesOn = IsStopping = false;
        _chosen = null;
        _followers.Emit(null);
    }
}
