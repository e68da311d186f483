using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The six teams and what their own coins make of them.</summary>
public sealed class TeamPanel : Column
{
    readonly TeamRow[] _rows;

    public TeamPanel()
    {
        Fills = true;
        Gap = Style.RowGap;
        _rows = [.. TeamReinforcement.All.Select(team => new TeamRow(team, () => Reinforce(team)) { Grow = 1 })];
        foreach (var row in _rows) Add(row);
    }

    public void SetContent()
    {
        foreach (var row in _rows) row.UpdateUI();
    }

    protected override void OnShown() => SetContent();

    void Reinforce(TeamReinforcement team)
    {
        if (!team.Reinforce()) return;
        FilmBurst.Play(_rows[(int)team.Team].Mark, "Prefabs/Job_lv_up0");
        SoundManager.instance.Play("Sounds/SFX/buff8", useRewind: true);
        SetContent();
    }
}
