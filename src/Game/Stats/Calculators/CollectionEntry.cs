using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

/// <summary>What a set is made of. The numbers are those of the things themselves.</summary>
public enum CollectionType { Character, Skill, EquipWeapon, EquipRing }

/// <summary>A set of the collection book: its members, and the bonus that grows as long as all of them keep up.</summary>
public sealed class CollectionEntry
{
    static readonly string[] Kinds = ["character", "skill", "equipment"], Members = ["character", "skill", "weapon", "ring"];

    static readonly CollectionEntry[][] Book = ReadBook();

    readonly float _start, _step;
    readonly bool _isPercent;
    readonly int _kind;

    CollectionEntry(CsvRow row)
    {
        _kind = Array.IndexOf(Kinds, row.Text("kind"));
        collectionNum = row.Int("entry");
        collectionType = (CollectionType)Array.IndexOf(Members, row.Text("of"));
        checkItems = [.. row.List("members").Select(int.Parse)];
        Term = row.Text("term");
        Stat = row.Enum<Stat>("field");
        Highest = row.Int("maxLevel");
        (_start, _step, _isPercent) = (row.Float("base"), row.Float("step", 0), row.Bool("shownAsPercent"));
    }

    public static CollectionEntry[] Characters => Book[0];
    public static CollectionEntry[] Skills => Book[1];
    public static CollectionEntry[] Equipment => Book[2];

    public int collectionNum { get; }
    public CollectionType collectionType { get; }

    /// <summary>Heroines, skills, weapons or rings by their numbers.</summary>
    public int[] checkItems { get; }

    public string Term { get; }
    public Stat Stat { get; }
    public int Highest { get; }

    public DB_PrefInt Level => (_kind switch
    {
        0 => Player.characterCollectionList,
        1 => Player.skillCollectionList,
        _ => Player.equipmentCollectionList,
    })[collectionNum];

    /// <summary>As far as a member can get.</summary>
    public int MostProgress => Math.Max(1, Highest - 1);

    public bool IsComplete => Level.Value >= Highest;

    /// <summary>All members keep up with the next level: owned for the first, and then as far on as the set is.</summary>
    public bool canLevelUp
    {
        get
        {
            int level = Level.Value;
            if (level >= Highest) return false;
            foreach (int member in checkItems)
                if (!Owns(member) || ProgressOf(member) < level) return false;
            return true;
        }
    }

    /// <summary>A set with a heroine whom nobody can meet yet doesn't show.</summary>
    public bool IsReleased => collectionType != CollectionType.Character || checkItems.All(static member => CanBeMet(member));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public float At(int level) => level <= 0 ? 0 : _start + (level - 1) * _step;

    public string TextAt(int level) => _isPercent ? $"+{Numbers.Percent(At(level))}" : $"+{Numbers.Text(At(level))}";

    public bool Owns(int member) => collectionType switch
    {
        CollectionType.Character => Player.characterLevelArr[member].Value >= 1,
        CollectionType.Skill => Player.skillLevel[member].Value >= 1,
        CollectionType.EquipWeapon => Player.weaponLevel[member].Value >= 1,
        _ => Player.ringLevel[member].Value >= 1,
    };

    /// <summary>What counts against the level of the set.</summary>
    public int ProgressOf(int member) => collectionType switch
    {
        CollectionType.Character => Player.characterAwakeningArr[member].Value,
        CollectionType.Skill => Player.skillLevel[member].Value,
        _ => Owns(member) ? 1 : 0,
    };

    public bool LevelUp()
    {
        if (!canLevelUp) return false;
        Level.Value++;
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        return true;
    }

    /// <summary>Two of those who came early wait for their event.</summary>
    static bool CanBeMet(int character) =>
        CharacterInfoManager.instance.characters[character].IsReleased
        && (character is not (87 or 88) || character < ZtGameSetting.Ins.i_character_opennum || ZtGameSetting.Ins.i_event_character_pickup != 0);

    static CollectionEntry[][] ReadBook()
    {
        var entries = GameTable.Open("collections.csv").Read(static row => new CollectionEntry(row));
        return [.. Kinds.Select((_, kind) => entries.Where(entry => entry._kind == kind).ToArray())];
    }
}
