using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Skills;

/// <summary>What one skill does now and at its next level, and the ways to raise and equip it.</summary>
public sealed class SkillSheet : Column
{
    readonly Label _name = new(Style.TitleText) { Name = "name" }, _level = new(Style.HeadingText) { Name = "level", Plain = true };
    readonly Label _kind = new(Style.SoftText), _rest = new(Style.SoftText) { Plain = true }, _copies = new(Style.BodyText, Align.Center) { Name = "copies", Plain = true };
    readonly Label _now = new(Style.BodyText) { Name = "now", Wraps = true }, _next = new(Style.GainText) { Name = "next", Wraps = true };
    readonly Sprite _picture = new() { Width = 150, Height = 150, Pin = new(.5f, .5f) };
    readonly Gauge _bar = Looks.Gauge(Style.Mint, 26);
    readonly Panel _frame;
    readonly HoldableButton _upgrade;
    readonly Button _equip;

    /// <param name="equip">The player wants the skill that shows.</param>
    public SkillSheet(Action<int> equip)
    {
        Gap = Style.Margin;
        _frame = new Panel(SkillCard.FrameOf(0)) { Width = 190, Height = 190, Content = [_picture] };
        _upgrade = new HoldableButton(Style.Button(Style.Mint), Upgrade)
        {
            Name = "upgrade", Grow = 1, Height = 60, IdleSurface = Style.Button(Style.Idle),
            Content = [Words.Term("Skills/Upgrade", Style.HeadingLight, Align.Center).Pinned(.5f, .5f)],
        };
        _equip = Buttons.Make("Skills/Equip", Style.Honey, () => equip(Skill), style: Style.HeadingLight, grow: 1).Named("equip");
        _equip.Height = 60;
        Add(new Row
        {
            Gap = 24,
            Height = 190,
            Content = [_frame, new Column { Grow = 1, Gap = Style.Tight, Along = Align.Center, Content = [_name, _level, _kind, _rest] }],
        });
        Add(new Panel(Style.Card) { Grow = 1, Content = [new Column { Fills = true, Pad = new(20, 12), Gap = Style.Gap, Along = Align.Center, Content = [_now, _next] }] });
        Add(new Node { Height = 30, Content = [new Column { Fills = true, Along = Align.Center, Content = [_bar] }, _copies.Pinned(.5f, .5f)] });
        Add(new Row { Gap = Style.Gap, Content = [_upgrade, _equip] });
        this.Follows([DataChanged.OnSkillDataChanged], Refresh);
    }

    public int Skill { get; private set; }

    public void Show(int skill)
    {
        Skill = skill;
        Refresh();
    }

    void Upgrade()
    {
        if (!SkillGrowth.Upgrade(Skill)) return;
        SoundManager.instance.Play("Sounds/SFX/buff2", useRewind: true);
        _picture.ScaleTo(1.15f, .08f).Then(() => _picture.ScaleTo(1, .18f, Ease.OutBack));
        Refresh();
    }

    void Refresh()
    {
        int level = SkillGrowth.LevelOf(Skill), copies = SkillGrowth.CopiesOf(Skill), need = SkillGrowth.Need(Skill);
        bool full = level >= SkillGrowth.MaxLevel;
        _frame.Surface = SkillCard.FrameOf(Skill);
        _picture.Picture = $"Skill_{Skill}";
        _name.Term = $"New/SkillName{Skill}";
        _level.Text = level == 0 ? Scene.Terms["Skills/NotOwned"] : Words.Level(level, SkillGrowth.MaxLevel);
        _kind.Term = $"Skills/{SkillTexts.KindOf(Skill)}";
        _rest.Text = RestOf(Skill);
        _now.Text = SkillTexts.Effect(Skill, level);
        _next.Text = full ? Scene.Terms["New/Skill_Max_Msg"] : SkillTexts.Effect(Skill, level + 1);
        _copies.Text = full ? Scene.Terms["Kit/Full"] : $"{Words.Whole(copies)} / {Words.Whole(need)}";
        _copies.Style = Style.BodyLight;
        _bar.Fill = full ? 1 : Math.Clamp((float)copies / need, 0, 1);
        _upgrade.Active = !full;
        _upgrade.Interactable = SkillGrowth.CanUpgrade(Skill);
        _equip.Interactable = level > 0;
        if (!_upgrade.Interactable) _upgrade.PointerUp();
    }

    string RestOf(int skill)
    {
        float seconds = EquipableSkill.All[skill].Cooldown;
        if (seconds > 0) return Scene.Terms.Format("Skills/Rests", Numbers.Text(seconds));
        return SkillTexts.KindOf(skill) == "Stack" ? Scene.Terms["New/Skill_Cooltime_Count"] : "";
    }
}
