using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Books or pendants of the classes. What is worn is no copy any more, and is lost when another one takes its place.</summary>
public sealed class ClassGear : GearKind
{
    public const int Nothing = -1, Best = 23;

    const int StonesOfBest = 20_000, BestThatSuffice = 3;

    static readonly Row[] Rows = GameTable.Open("class-equipment.csv").Read(static row => new Row(
        new(row.Text("weaponNameKey"), row.Text("weaponSprite")), new(row.Text("accessoryNameKey"), row.Text("accessorySprite")),
        row.Int("decomposePoints", 0)));

    readonly Func<Row, Look> _look;
    readonly Func<DB_PlayerGameData, (DB_PrefInt[] Copies, DB_PrefInt[] Worn)> _saved;
    readonly Func<int, int, float> _percent;

    ClassGear(string name, Func<Row, Look> look, Func<DB_PlayerGameData, (DB_PrefInt[], DB_PrefInt[])> saved, Func<int, int, float> percent) : base(name) =>
        (_look, _saved, _percent) = (look, saved, percent);

    readonly record struct Look(string Name, string Picture);

    readonly record struct Row(Look Book, Look Pendant, int Stones);

    public static ClassGear Books { get; } = new("Gear/Books", static row => row.Book,
        static player => (player.classWeaponList, player.equipClassWeapon), ClassEquipStats.GetClassDamagePercent);

    public static ClassGear Pendants { get; } = new("Gear/Pendants", static row => row.Pendant,
        static player => (player.classAccessoryList, player.equipClassAccessory), ClassEquipStats.GetMonsterHpPercent);

    public override DB_PrefInt[] Copies => _saved(Player).Copies;

    /// <summary>What each class wears.</summary>
    public DB_PrefInt[] Worn => _saved(Player).Worn;

    /// <summary>It opens with the first weapon, or ring, of the rank UR.</summary>
    public bool IsOpen => this == Books ? GameManager.instance.OpenClassWeapon : GameManager.instance.OpenClassAccessory;

    public bool CanMergeAny => Copies.Take(Best).Any(static copies => copies.Value >= ToMerge);

    /// <summary>Nobody needs more of the best one, so that the rest may become stones.</summary>
    public bool CanBeDismantled => Worn.Count(static worn => worn.Value == Best) + Copies[Best].Value > BestThatSuffice;

    /// <summary>Class stones that all spare copies are worth.</summary>
    public int StonesOfAll
    {
        get
        {
            int stones = Math.Max(0, Copies[Best].Value - BestToKeep) * StonesOfBest;
            for (int item = 0; item < Best; item++) stones += Copies[item].Value * Rows[item].Stones;
            return stones;
        }
    }

    /// <summary>One of the best for each class that doesn't wear one.</summary>
    int BestToKeep => Worn.Count(static worn => worn.Value != Best);

    public override string PictureOf(int item) => _look(Rows[item]).Picture;

    public string NameOf(int item) => _look(Rows[item]).Name;
    public override string PlainNameOf(int item) => NameOf(item);

    /// <summary>The term of what it raises, or lowers.</summary>
    public string EffectTerm => this == Books ? "New/ClassDMGPer" : "New/MonsterMaxHPDis";

    /// <summary>The term of what opens it.</summary>
    public string OpensWith => this == Books ? "Gear/BooksOpen" : "Gear/PendantsOpen";

    public string Write(float percent) => (this == Books ? "+" : "-") + percent.ToString("#,0.##", Numbers.Marks) + "%";

    /// <summary>What it gives to a class whose places have this level.</summary>
    public float PercentOf(int item, int level = 0) => item == Nothing ? 0 : _percent(item, level);

    public int MergeAll()
    {
        int made = 0;
        DB_Pref.SaveTogether(() =>
        {
            for (int item = 0; item < Best; item++) made += Raise(item);
        });
        TellChanged();
        return made;
    }

    /// <summary>Turns spare copies into class stones and tells how many those are.</summary>
    public int DismantleAll()
    {
        int stones = StonesOfAll;
        if (!CanBeDismantled || stones == 0) return 0;
        DB_Pref.SaveTogether(() =>
        {
            for (int item = 0; item < Best; item++)
                if (Rows[item].Stones > 0) Copies[item].Value = 0;
            Copies[Best].Value = Math.Min(Copies[Best].Value, BestToKeep);
            GoodsKind.Of(GoodsType.ClassEquipReinforce).Add(stones);
        });
        TellChanged();
        return stones;
    }

    public bool CanWear(ClassPlace place, int item) => Copies[item].Value > 0 && Worn[place.Number].Value != item;

    public bool Wear(ClassPlace place, int item)
    {
        if (!CanWear(place, item)) return false;
        GrowthShop.Ins.Buy(Copies[item], 1, () => Worn[place.Number].Value = item);
        GlobalEventModule.EmitEvent(DataChanged.OnClassEquipChanged);
        return true;
    }

    static void TellChanged()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnClassEquipChanged);
    }
}
