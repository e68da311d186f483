using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

// The items that wait for the player's word: put on or broken down.
public sealed partial class RandomEquipManager
{
    const GameScenePopupIndex Window = GameScenePopupIndex.RanodmEquipSlotPopup;

    readonly HashSet<ForgeRecord> _takenOff = [];
    ForgeItem? _chosen;

    /// <summary>The ten places of the preset that is worn.</summary>
    public static IEnumerable<ForgeItem> Worn => Player.presetForgeList[Player.nowForgePresetNum.Value].Select(static record => new ForgeItem(record));

    /// <summary>What is on the anvil, the best first and of equal ones the latest. Only in <see cref="ForgeState.Waiting"/> may the player decide.</summary>
    public static IEnumerable<ForgeItem> Waiting => Player.createForgeList.Reverse<ForgeRecord>().Select(static record => new ForgeItem(record)).Where(static item => item.IsThere)
        .OrderByDescending(static item => item.Record.Rare.Value).ThenBy(static item => item.Record.Part.Value);

    /// <summary>The waiting item that is looked at; unless the player has chosen another one, the best.</summary>
    public ForgeItem? Chosen
    {
        get => _chosen is { IsThere: true } ? _chosen : Waiting.Cast<ForgeItem?>().FirstOrDefault();
        set
        {
            _chosen = value;
            _followers.Emit(null);
        }
    }

    /// <summary>What the items that were broken down last have become.</summary>
    public int LastDust { get; private set; }

    public static ForgeItem WornAt(ForgePlace place) => new(Player.presetForgeList[Player.nowForgePresetNum.Value][place.Number]);

    /// <summary>The ten places with this item in its own.</summary>
    public static ForgeItem[] WornWith(ForgeItem item)
    {
        ForgeItem[] worn = [.. Worn];
        worn[item.Place.Number] = item;
        return worn;
    }

    /// <summary>It waits because something else has taken its place.</summary>
    public bool IsTakenOff(ForgeItem item) => _takenOff.Contains(item.Record);

    /// <summary>Puts the chosen item on. What was worn there waits in its place.</summary>
    public void ReplaceEquip()
    {
        if (State != ForgeState.Waiting || Chosen is not { } item) return;
        var worn = WornAt(item.Place);
        GrowthShop.Ins.Grow(() => worn.Record.ExchangeWith(item.Record));
        _takenOff.Add(item.Record);
        SoundManager.instance.Play("Sounds/SFX/UI_Equipment_Equip", isFishing: true);
        PetGrade.TellMissions();
        Tell(ForgeMoment.Equipped);
        Rest();
    }

    /// <summary>Asks first where the item is better than what is worn.</summary>
    public void DisassembleEquip()
    {
        if (State == ForgeState.Waiting && Chosen is { } item) AskAndSettle([item], "Forge/DismantleBetter");
    }

    public void DisassembleAllEquip()
    {
        if (State == ForgeState.Waiting) AskAndSettle([.. Waiting], "Forge/DismantleAllBetter");
    }

    /// <summary>Opens the forge's window on what waits, because the player wants to see it.</summary>
    public static void ShowWaiting() => PopupManager.instance.Popup(Window);

    /// <summary>Covers nothing that the player is busy with; the button shows that something waits.</summary>
    void ShowByItself()
    {
        if (State == ForgeState.Waiting && PopupManager.instance.PopupActiveCount() == 0 && CurrentFight.Ins.dungeonType.IsCampaign())
            PopupManager.instance.PopupByItself(Window);
    }

    void AskAndSettle(ForgeItem[] items, string question)
    {
        if (items.Any(static item => item.Against(WornAt(item.Place)).IsBetter))
            UI_PopUp.AskBeforeLoss(TD.Text("New/Popup_Guidance"), TD.Text(question), () => Settle(items));
        else Settle(items);
    }

    void Settle(ForgeItem[] items)
    {
        if (State != ForgeState.Waiting) return;
        BreakDown(items);
        bool goesOn = _goesOn;
        Rest();
        if (goesOn && State == ForgeState.Idle) StartCreateEquip();
    }

    void BreakDown(IReadOnlyCollection<ForgeItem> items)
    {
        if (items.Count == 0) return;
        LastDust = items.Sum(static item => item.Grade.Dust);
        TurnToDust(items);
        SoundManager.instance.Play("Sounds/SFX/UI_Equipment_Distroy", isFishing: true);
        GlobalEventModule.EmitEvent(DataChanged.OnEquipdustChanged);
        Tell(ForgeMoment.BrokenDown);
    }

    internal static void TurnToDust(IEnumerable<ForgeItem> items) => DB_Pref.SaveTogether(() =>
    {
        foreach (var item in items)
        {
            if (!item.IsThere) continue;
            GoodsKind.Of(GoodsType.EquipDust).Add(item.Grade.Dust);
            item.Record.Rare.Value = -1;
        }
    });
}
