using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>One step of the pet's growth: what it gives its heroine and how hard it strikes beside her.</summary>
public sealed class PetGrade
{
    /// <summary>Grades with a meaning of their own. Between the egg and the last one it has missions.</summary>
    public const int None = -2, Egg = -1, Hatched = 0, Grown = 10;

    static readonly PetGrade[] Grades = GameTable.Open("pet-grades.csv").Read(static row => new PetGrade(row));

    PetGrade(CsvRow row)
    {
        Name = row.Text("nameKey");
        Damage = row.Float("normalDamage", 0);
        LastDamage = row.Float("finalDamage", 0);
        Strike = row.Float("attackCoefficient", 0);
        Offer = row.Has("offerSlot") ? row.Int("offerSlot") : null;
    }

    /// <summary>A term.</summary>
    public string Name { get; }

    /// <summary>What it adds to her damage, and to what that comes to in the end.</summary>
    public float Damage { get; }
    public float LastDamage { get; }

    /// <summary>The share of her damage in each of its strikes; 0 for an egg.</summary>
    public float Strike { get; }

    /// <summary>The limited offer that starts when it has grown this far.</summary>
    public int? Offer { get; }

    /// <summary>That of the player's pet; null while there is none.</summary>
    public static PetGrade? Present => Find(DB_PlayerGameData.Ins.petGrade.Value);

    public static PetGrade Of(int grade) => Grades[grade - Egg];

    /// <summary>Something has changed that the missions of a young pet may ask for.</summary>
    public static void TellMissions()
    {
        if (DB_PlayerGameData.Ins.petGrade.Value is >= Egg and < Grown) GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.DataChanged.OnPetMissionChanged);
    }

    static PetGrade? Find(int grade) => grade is >= Egg and <= Grown ? Of(grade) : null;
}
