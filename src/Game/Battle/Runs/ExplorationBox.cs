using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>A weapon from a box.</summary>
public readonly record struct BoxedWeapon(int Index, bool IsNew)
{
    public const int WeaponsOfRank = 4;

    public int Rank => Index / WeaponsOfRank;
}

/// <summary>The box of a stage of the exploration. All that it shows is the player's already.</summary>
/// <param name="IsAuto">The stage was won before, and nobody has fought for this box.</param>
public sealed record ExplorationBox(int Stage, bool IsAuto, IReadOnlyList<BoxedWeapon> Weapons, GoodsAmount Diamonds)
{
    /// <summary>The first stages bring one more each, the very first only weapons of the lowest rank.</summary>
    const int GrowingStages = 5, PlainStages = 3, LeastWeapons = 5, UsualWeapons = 10, PlainWeapons = 3;

    static readonly Band[] Bands = GameTable.Open("exploration-boxes.csv")
        .Read(static row => new Band(row.Int("firstStage"), row.Int("weaponsAPlace"), row.Int("summonLevel")));

    readonly record struct Band(int FirstStage, int WeaponsAPlace, int SummonLevel);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int CountOf(int stage)
    {
        if (stage < GrowingStages) return LeastWeapons + stage;
        var band = BandOf(stage);
        return UsualWeapons + (stage - band.FirstStage + 1) / Explorer.StagesOfPlace * band.WeaponsAPlace;
    }

    /// <summary>The picture of a closed one.</summary>
    public static string PictureOf(int stage) => $"bx_box{WorthOf(stage) + 1}";

    /// <summary>From 0 to 3. The last two maps share theirs.</summary>
    public static int WorthOf(int stage) => Math.Min(MapOf(stage), 3);

    /// <summary>Draws what lies in it and gives it to the player; to be saved together with what it cost.</summary>
    internal static ExplorationBox Fill(int stage, bool isAuto, int diamonds)
    {
        var weapons = new BoxedWeapon[CountOf(stage)];
        using (var luck = new DrawRow(Player.exploreSeedValue, Player.exploreSeedCount))
            for (int i = 0; i < weapons.Length; i++) weapons[i] = Give(Draw(stage, luck));
        var pay = new GoodsAmount(GoodsType.Diamond, diamonds);
        pay.Give();
        return new(stage, isAuto, weapons, pay);
    }

    /// <summary>Whoever shows or counts weapons hears of them once they have been seen.</summary>
    internal void Tell()
    {
        GameManager.instance.ClassEquipSet();
        GlobalEventModule.EmitEvent(DataChanged.OnWeaponDataChanged);
        if (!Weapons.Any(static weapon => weapon.IsNew)) return;
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
    }

    static int MapOf(int stage) => stage / (Explorer.StagesOfPlace * Explorer.PlacesOfMap);

    static Band BandOf(int stage) => Bands[MapOf(stage)];

    static int Draw(int stage, DrawRow luck) => stage < PlainStages
        ? BattleRandom.Ins.Whole(0, PlainWeapons)
        : WeaponDraw.Rank(luck, BandOf(stage).SummonLevel) * BoxedWeapon.WeaponsOfRank + WeaponDraw.Grade(luck);

    static BoxedWeapon Give(int weapon)
    {
        bool isNew = Player.weaponLevel[weapon].Value == 0;
        Player.weaponCount[weapon].Amount++;
        if (isNew) Player.weaponLevel[weapon].Value = 1;
        return new(weapon, isNew);
    }
}
