using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Forge;

/// <summary>One of the twelve grades of forged items, the plainest first.</summary>
public sealed class ForgeGrade
{
    public const int Legend = 10, Myth = 11;

    readonly float _damage, _damagePerLevel;

    ForgeGrade(CsvRow row)
    {
        Number = row.Int("grade");
        Name = row.Text("nameKey");
        FullBonus = row.Int("fullPresetBonus");
        Dust = row.Int("dust");
        SubStats = row.Int("subStats");
        TicketsForSet = row.Int("setChangeTickets", 0);
        DustForSet = row.Int("setChangeDust", 0);
        Ground = row.Text("backgroundSprite");
        Frame = row.Text("frameSprite");
        Flash = $"Forge/Flash{row.Int("oneShotEffect")}";
        Glow = row.Has("loopEffect") ? $"Forge/Glow{row.Int("loopEffect")}" : null;
        _damage = row.Float("normalStatStart");
        _damagePerLevel = row.Float("normalStatMulti");
    }

    public static IReadOnlyList<ForgeGrade> All { get; } = GameTable.Open("forge-grades.csv").Read(static row => new ForgeGrade(row));

    public int Number { get; }

    /// <summary>A term.</summary>
    public string Name { get; }

    /// <summary>Attack in percent for ten worn items of at least this grade.</summary>
    public int FullBonus { get; }

    /// <summary>What an item leaves when it is broken down.</summary>
    public int Dust { get; }

    public int SubStats { get; }

    /// <summary>What another set costs, in tickets or else in dust.</summary>
    public int TicketsForSet { get; }
    public int DustForSet { get; }

    public bool HasSet => Number >= Legend;

    /// <summary>The pictures behind and around an item.</summary>
    public string Ground { get; }
    public string Frame { get; }

    /// <summary>The films in which an item appears and lies there; the plainest grades don't glow.</summary>
    public string Flash { get; }
    public string? Glow { get; }

    internal float DamageAt(int level) => _damagePerLevel * level + _damage;
}
