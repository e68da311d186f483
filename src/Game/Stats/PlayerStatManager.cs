using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

/// <summary>
/// Holds the live stat sheet and fills it anew whenever something that feeds it changes. The game makes it before
/// anyone else can listen for that, so that all others read the new values.
/// </summary>
public sealed class PlayerStatManager
{
    readonly PlayerStatBasicDefiner _definer = new();

    PStatCalculator[] _calculators = EverySystem();
    PlayerStatData _stats = new();

    public PlayerStatManager()
    {
        GlobalEventModule.AddEvent(PlayerStat.OnStatChanged, _ => CalcStat());
        GlobalEventModule.AddEvent(PlayerStat.OnPowerChanged, _ => UpdatePower());
    }

    public static PlayerStatManager instance => RunningGame.Current.Get<PlayerStatManager>();

    public static PlayerStatData statData => instance._stats;

    /// <summary>Combat power, and what it was before it was last asked for.</summary>
    public double Power { get; private set; }
    public double PowerBefore { get; private set; }

    public string PowerText => ToStringWithUnit.GetValueWithUnit(Power, 1);

    /// <summary>
    /// A new sheet and a full magazine, for each stage and for whoever has signed in by then. Buffs still count for the
    /// magazine's size; the caller ends them then.
    /// </summary>
    public void InitStat()
    {
        (_calculators, _stats) = (EverySystem(), new());
        CalcStat();
        _stats.SetStamina(_stats.GetStaminaMax());
    }

    public void CalcStat()
    {
        _definer.DefineStat(_stats);
        foreach (var calculator in _calculators) calculator.SumStat(_stats);
        foreach (var calculator in _calculators) calculator.MultiplierStat(_stats);
        GlobalEventModule.EmitEvent(PlayerStat.OnMagazineChanged);
    }

    void UpdatePower()
    {
        PowerBefore = Power;
        Power = _stats.GetPower();
        var best = DB_PlayerGameData.Ins.onPowerMax;
        if (Power > BestPower.Unpack(best.Value)) best.Value = BestPower.Pack(Power);
    }

    // Whoever strengthens the bonuses of another system stands before it.
    static PStatCalculator[] EverySystem() =>
    [
        new FateStat(),
        new PetStat(),
        new EssenceStat(),
        new OrbStat(),
        new SlateStat(),
        new TreeStat(),
        new FishingStat(),
        new WorldRaidStats(),
        new BasicUpgrade(),
        new LevelStats(),
        new AbilityStats(),
        new FightStats(),
        new EquipmentStats(),
        new ClassEquipStats(),
        new RandomEquipStat(),
        new CharacterOwnStats(),
        new SupporterStat(),
        new SealStats(),
        new CollectionStat(),
        new AwakeningStats(),
        new TeamStats(),
        new PurificationStats(),
    ];
}
