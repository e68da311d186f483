using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

/// <summary>
/// The player's stat sheet. It is never saved: every recalculation fills it anew, all but the shots left in the
/// magazine.
/// </summary>
public sealed partial class PlayerStatData
{
    const int FirstBonus = (int)Stat.originalPlusDamage;

    readonly double[] _values = new double[(int)Stat.plusAbilityEffect + 1];

    // at hand, since the fight reads stats thousands of times a frame
    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;
    readonly ZtGameSetting _settings = ZtGameSetting.Ins;
    readonly PlayerStatBuffManager _buffs = PlayerStatBuffManager.instance;

    int _stamina;

    CharacterInfo Leader => CharacterInfoManager.instance.characters[_player.equippedCharacter.Value];

    /// <summary>Damage grows without bound and is kept in double precision, everything else in single.</summary>
    public double this[Stat stat]
    {
        get => _values[(int)stat];
        set => _values[(int)stat] = stat is Stat.damage or >= Stat.originalPlusDamage and <= Stat.lastplusDamage ? value : (float)value;
    }

    public void Add(Stat stat, double amount) => this[stat] += amount;

    public void Add(Bonus bonus) => Add(bonus.Stat, bonus.Amount);

    /// <summary>Forgets all bonuses; what the stats start from stays.</summary>
    public void StatInit() => Array.Clear(_values, FirstBonus, _values.Length - FirstBonus);

    /// <summary>Shots left in the magazine.</summary>
    public int GetStamina() => _stamina;

    public void SetStamina(int value)
    {
        _stamina = value;
        GlobalEventModule.EmitEvent(PlayerStat.OnMagazineChanged);
    }

    /// <summary>Spends shots when negative; there are never fewer than none.</summary>
    public void AddStamina(int value) => SetStamina((int)Math.Clamp((long)_stamina + value, 0, int.MaxValue));

    float Of(Stat stat) => (float)_values[(int)stat];

    float Sum(Stat stat, Stat bonus) => Of(stat) + Of(bonus);
}
