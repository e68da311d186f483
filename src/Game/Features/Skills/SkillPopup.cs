using Tarnwick.Game.Battle.Skills;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The window of the 24 skills that any heroine can use, with the places for them and three presets.</summary>
public sealed class SkillPopup() : PopupObjectParent(WindowKind.Side)
{
    const int Columns = 4;

    SkillCard[] _cards = [];
    Label _hint = null!;
    PresetButtons _presets = null!;

    public PlaceRow Places { get; private set; } = null!;

    /// <summary>The player has chosen a skill and picks its place next.</summary>
    public void Equip(int skill)
    {
        Places.Waiting = skill;
        Refresh(null);
    }

    public override void PopupStart()
    {
        base.PopupStart();
        Refresh(null);
    }

    protected override Node Build()
    {
        Places = new PlaceRow();
        Places.Changed += () => Refresh(null);
        _hint = new Label(Style.GainText, Align.Center) { Height = 24, Term = "Skills/PickPlace" };
        _presets = new PresetButtons(["1", "2", "3"], static preset => SkillManager.instance?.SetPreset(preset), DB_PlayerGameData.Ins.skillPresetIndex.Value, 56);
        _cards = [.. Enumerable.Range(0, SkillManager.skillCount).Select(static skill => new SkillCard(skill, () => PopupManager.instance.Popup(GameScenePopupIndex.SkillDetailPopup, skill)))];
        var list = new ScrollView(new Grid { Columns = Columns, CellHeight = SkillCard.CardHeight, Gap = 10, Pad = new(0, 0, 22, 0), Content = _cards }) { Grow = 1 };
        return new WindowFrame("Skills/Title", new Column { Gap = Style.Tight, Content = [Places, _hint, list] }, Leave, _presets);
    }

    protected override void OnStart() => GlobalEventModule.AddEvent(DataChanged.OnSkillDataChanged, Refresh);

    void Refresh(object? _)
    {
        if (Places is null) return;
        _hint.Alpha = Places.Waiting >= 0 ? 1 : 0;
        _presets.Mark(DB_PlayerGameData.Ins.skillPresetIndex.Value);
        foreach (var card in _cards) card.ShowState();
    }
}
