/*
 * Shows the player's level, her experience and her free points, with a panel below for each stat
 * that takes points. The stat panels follow no events themselves; UpdateUI here refreshes them
 * together, since they all draw on the same free points. A reset goes to PlayerLevel and is then
 * counted for the quests.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The player's level, the way to the next one, and the six stats that its points go to.</summary>
public sealed class LevelUpPanel : Column
{
    readonly Label _level = new(Style.TitleText) { Name = "level", Plain = true, Grow = 1 };
    readonly Label _share = new(Style.SoftText, Align.End) { Plain = true };
    readonly Gauge _bar = UI.Looks.Gauge(Style.Sky, 24);
    readonly Label _points = new(Style.HeadingText) { Name = "points", Plain = true, Grow = 1 };
    /// <summary>
    /// The index goes along because each stat panel picks its picture by it.
    /// </summary>
    readonly StatUpgradePanel[] _stats = [.. StatPoint.All.Select(static (stat, i) => new StatUpgradePanel(stat, i))];

    public LevelUpPanel()
    {
        Gap = Style.Gap;
        Add(new Panel(Style.Card)
        {
            Height = 106,
            Content = [new Column { Fills = true, Pad = new(18, 10), Gap = Style.Tight, Along = Align.Center, Content = [new Row { Content = [_level, _share] }, _bar] }],
        });
        Add(new Row
        {
            Height = Buttons.Height,
            Pad = new(Style.Tight, 0),
            Content = [_points, Buttons.Make("Upgrades/Reset", Style.Sky, ResetStatPoint).Named("reset")],
        });
        foreach (var stat in _stats) Add(stat);
        this.Follows([DataChanged.OnExpChanged, DataChanged.OnLevelUpChanged, DataChanged.OnLanguageChanged], UpdateUI);
    }

    public void ResetStatPoint()
    {
        PlayerLevel.ResetStatPoints();
        QuestManager.instance.Count(EQuestType.StatReset);
        SoundManager.instance.Play("Sounds/SFX/ButtonClick");
    }

    void UpdateUI()
    {
        var player = DB_PlayerGameData.Ins;
        _level.Text = Words.Level(player.playerLevel.Value);
        // Experience may reach or pass what the level needs, and this text is not capped, so it
        // can read 100% or more. A quarter of the need reads 25%.
        _share.Text = Numbers.Grouped(player.playerExp.Value / PlayerLevel.GetExpMax() * 100, 2) + "%";
        _bar.Fill = PlayerLevel.Share;
        _points.Text = Scene.Terms.Format("Upgrades/Points", PlayerLevel.FreePoints);
        // Points spent on one stat can leave the others without any, so all their buttons are
        // judged anew, not just those of one.
        foreach (var stat in _stats) stat.UpdateUI();
    }
}
