using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The six teams and what their own coins make of them.</summary>
public sealed class TeamPanel : Column
{
    static readonly string[] OwnBonus =
        ["New/Movement_Speed", "New/Attack_Speed", "New/Strategy_Skill_Cooldown_Reduction", "New/Max_Stamina", "New/Critical_Hit_Damage", "New/Stamina_Recovery_Time_Reduction"];

    readonly UpgradeRow[] _rows;

    public TeamPanel()
    {
        Fills = true;
        Gap = Style.RowGap;
        _rows = [.. TeamReinforcement.All.Select(MakeRow)];
        foreach (var row in _rows) Add(row);
        this.Follows([DataChanged.OnTeamReinforceChanged], UpdateUI);
    }

    UpgradeRow MakeRow(TeamReinforcement team) => new(new IconView($"{(int)team.Team}t", 72), team.Team.Term(), new PriceButton(() => Reinforce(team), Style.Mint))
    {
        Name = $"{team.Team}",
        Grow = 1,
        Title = { Style = Style.HeadingText },
        Owned = team.Team.Coin(),
    };

    void Reinforce(TeamReinforcement team)
    {
        if (!team.Reinforce()) return;
        FilmBurst.Play(_rows[(int)team.Team].Picture, "Prefabs/Job_lv_up0");
        SoundManager.instance.Play("Sounds/SFX/buff8", useRewind: true);
    }

    void UpdateUI()
    {
        for (int i = 0; i < _rows.Length; i++) Show(_rows[i], TeamReinforcement.All[i]);
    }

    static void Show(UpgradeRow row, TeamReinforcement team)
    {
        int level = team.Level.Value;
        row.Show(
            Words.Level(level, team.Highest),
            team.IsFull ? null : (team.Team.Coin(), team.Price),
            new Gain(team.DamageAt(level), team.IsFull ? null : team.DamageAt(level + 1), "New/Attack_Power"),
            new Gain(team.OwnBonusAt(level), team.OwnBonusGrows ? team.OwnBonusAt(level + 1) : null, OwnBonus[(int)team.Team]));
    }
}
