using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Pets;

/// <summary>The missions of every grade from the egg on.</summary>
public sealed class PetMissions
{
    /// <summary>No grade has more.</summary>
    public const int Most = 5;

    readonly PetMission[][] _byGrade = new PetMission[PetGrade.Grown - PetGrade.Egg][];

    public PetMissions()
    {
        var all = GameTable.Open("pet-missions.csv").Read(static row => new PetMission(row));
        for (int i = 0; i < _byGrade.Length; i++) _byGrade[i] = [.. all.Where(mission => mission.Grade == PetGrade.Egg + i)];
    }

    public static PetMissions Ins => RunningGame.Current.Get<PetMissions>();

    /// <summary>What the pet is waiting for; nothing without a pet and once it is grown.</summary>
    public IReadOnlyList<PetMission> Present => Of(DB_PlayerGameData.Ins.petGrade.Value);

    public bool AreAllClaimed
    {
        get
        {
            foreach (var mission in Present)
                if (!mission.IsClaimed) return false;
            return Present.Count > 0;
        }
    }

    public IReadOnlyList<PetMission> Of(int grade) => grade is >= PetGrade.Egg and < PetGrade.Grown ? _byGrade[grade - PetGrade.Egg] : [];

    public bool CanClaim(int place)
    {
        foreach (var mission in Present)
            if (mission.Place == place) return mission.CanClaim;
        return false;
    }
}
