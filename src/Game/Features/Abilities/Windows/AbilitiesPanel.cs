using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>The abilities as a page of the heroines' window: four sets, the seven places of one, and the dice that change them.</summary>
public sealed class AbilitiesPanel : Row, IGuided
{
    const float AfterPlain = .05f, AfterGood = .1f, SheetWidth = 340, Edge = 14;
    const int Good = 3;

    readonly SetCard[] _cards;
    readonly AbilityRow[] _rows;
    readonly PresetButtons _presets;
    readonly DiceTable _table = new(SheetWidth + Edge) { Fills = true };
    readonly SetSheet _sheet;
    readonly Refresher _refresher;
    TimedTask? _reveal;

    public AbilitiesPanel()
    {
        Fills = true;
        Gap = 18;
        Items = Align.Stretch;
        _cards = [.. AbilitySet.All.Select(static (_, number) => new SetCard(number))];
        _presets = new PresetButtons(_cards, static set => AbilityWishes.Use(AbilitySet.All[set]), ChoiceLook.Cards, 84)
        {
            Now = static () => DB_PlayerGameData.Ins.abilityPresetIndex.Value,
            ClosedBy = static set => AbilitySet.All[set].IsOpen ? null : TD.Text("New/Ablilty_Preset_Lock"),
        };
        _rows = [.. AbilitySet.Current.Places.Select((_, number) => new AbilityRow(number, () => _refresher!.Ask()))];
        _sheet = new SetSheet(Roll) { Width = SheetWidth };
        Add(new Column { Grow = 1, Gap = 10, Content = [_presets, .. _rows] });
        Add(new Node { Width = 846, Content = [_table, new Row { Fills = true, Pad = new(Edge), Along = Align.End, Items = Align.Stretch, Content = [_sheet] }] });
        _refresher = this.Follows([DataChanged.OnAbilityPresetChanged, DataChanged.OnLanguageChanged, DataChanged.OnCharacterChanged], Write);
        GlobalEventModule.AddEvent(DataChanged.OnAbilityPresetChanged, _ => Reveal(), this);
    }

    /// <summary>Whoever is to change sets still uses the first one.</summary>
    public Node? GuideTarget => QuestManager.instance.Asks(EQuestType.ChangeAbilityPreset) ? _cards[1] : null;

    protected override void OnShown() => Reveal();

    void Write()
    {
        foreach (var card in _cards) card.Show();
        foreach (var row in _rows) row.Show();
        _presets.ShowNow();
        _sheet.Show(AbilitySet.Current);
    }

    void Roll() => AbilityWishes.Roll(_sheet.Spares, Celebrate);

    void Celebrate(AbilitySet set)
    {
        Write();
        for (int i = 0; i < _rows.Length; i++)
            if (set.Places[i].Rolls) _rows[i].Flash();
        _table.Throw(set);
    }

    void Reveal()
    {
        if (!IsLive) return;
        _reveal?.Stop();
        _table.Lay(AbilitySet.Current);
        foreach (var row in _rows) row.Alpha = 0;
        _reveal = Run(RevealRows());
    }

    IEnumerator<Wait> RevealRows()
    {
        var set = AbilitySet.Current;
        for (int i = 0; i < _rows.Length; i++)
        {
            _rows[i].Unfold();
            yield return Wait.RealSeconds(set.Places[i].Grade >= Good ? AfterGood : AfterPlain);
        }
    }
}
