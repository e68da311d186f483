using Tarnwick.Art.Icons;

namespace Tarnwick.Game.Features.Pets;

/// <summary>One thing that a pet wants to see done before it grows on.</summary>
public sealed class PetMission
{
    readonly Func<long> _progress;
    readonly int _goal;
    readonly bool _isDoneOnce;

    internal PetMission(CsvRow row)
    {
        Grade = row.Int("grade");
        Place = row.Int("row");
        Picture = row.Enum<Icon>("picture");
        Title = row.Text("title");
        Name = row.Text("names");
        _progress = PlayerProgress.Of(row, "progress", row.Int("argument", 0));
        _goal = row.Int("goal");
        _isDoneOnce = row.Has("once");
    }

    public int Grade { get; }

    /// <summary>Which of the five saved marks is its own.</summary>
    public int Place { get; }

    public Icon Picture { get; }

    /// <summary>A term with a place for <see cref="Name"/>.</summary>
    public string Title { get; }

    /// <summary>What it is about, as a term or as it stands; "" where the goal tells it.</summary>
    public string Name { get; }

    /// <summary>Some goals are reached or not, and nothing lies between.</summary>
    public int Goal => _isDoneOnce ? 1 : _goal;
    public long Now => _isDoneOnce ? _progress() >= _goal ? 1 : 0 : _progress();

    public bool IsClaimed => Mark.Value == 1;
    public bool CanClaim => !IsClaimed && Now >= Goal;

    DB_PrefInt Mark => DB_PlayerGameData.Ins.petMissionList[Place];

    /// <summary>What was done once counts, whatever happens to the progress later.</summary>
    public bool Claim()
    {
        if (Grade != DB_PlayerGameData.Ins.petGrade.Value || !CanClaim) return false;
        Mark.Value = 1;
        Pet.TellChange();
        return true;
    }
}
