using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// Weapons 24 to 27 and ring 27 do something by themselves.
public sealed partial class Player
{
    const int FirstWeapon = 24;

    /// <summary>Weapons 24 and 25 act on a volley, 26 and 27 whenever they can.</summary>
    const int FirstRestless = 2;

    readonly EquipmentEffect[] _weapons;
    readonly EquipmentEffect _ring;
    readonly List<(BuffTypes Kind, int Id)> _weaponBuffs = [];
    int _ringBuff;

    public Player()
    {
        _weapons = [new(ExGear.Seconds, ExGear.Rest, Rage, Calm), new(ExGear.Seconds, 0, Corrode), new(ExGear.Seconds, 0, Drain), new(ExGear.Seconds, 0, Burst)];
        _ring = new(ExGear.Seconds, 0, Hurry, () => PlayerStatBuffManager.instance.RemoveBuff(BuffTypes.MoveSpeed, _ringBuff));
    }

    /// <summary>Ends those that a new stage has made ready again.</summary>
    public void RemoveAllEquipSkill()
    {
        foreach (var weapon in _weapons)
            if (weapon.IsReady) weapon.Stop();
        if (_ring.IsReady) _ring.Stop();
    }

    /// <summary>A kill hastens her, unless the last one still does.</summary>
    internal void Start_Ring27_Effect()
    {
        if (_ring.IsReady) _ring.Begin();
    }

    void ReadyEquipment()
    {
        foreach (var weapon in _weapons) weapon.MakeReady();
        _ring.MakeReady();
    }

    void TriggerOnVolley()
    {
        int weapon = _data.equippedWeapon.Value - FirstWeapon;
        if (weapon is >= 0 and < FirstRestless && _weapons[weapon].IsReady) _weapons[weapon].Begin();
    }

    void StepEquipment()
    {
        foreach (var effect in _weapons) effect.Step(StepSeconds);
        _ring.Step(StepSeconds);
        int weapon = _data.equippedWeapon.Value - FirstWeapon;
        if (weapon >= FirstRestless && weapon < _weapons.Length && _weapons[weapon].IsReady && Enemies.currentWave.Count > 0)
            _weapons[weapon].Begin();
    }

    void Rage()
    {
        var buffs = PlayerStatBuffManager.instance;
        _weaponBuffs.Add((BuffTypes.AttackSpeed, buffs.AddBuff(BuffTypes.AttackSpeed, ExGear.RageSpeed)));
        _weaponBuffs.Add((BuffTypes.Damage, buffs.AddBuff(BuffTypes.Damage, ExGear.RageDamage)));
        _show.Effects.Add(new("Prefabs/SkillEffect/Weapon_skill_24", x, y, OnHeroine: true));
    }

    void Calm()
    {
        foreach (var (kind, id) in _weaponBuffs) PlayerStatBuffManager.instance.RemoveBuff(kind, id);
        _weaponBuffs.Clear();
    }

    /// <summary>Eats the front enemy's armor and evasion, a tenth of what it came with each time.</summary>
    void Corrode()
    {
        if (Enemies.currentWave is not [var enemy, ..]) return;
        ShowAt(enemy, "Prefabs/SkillEffect/Weapon_skill_25");
        if (enemy.weaponSkill25Stack >= ExGear.MostCuts) return;
        enemy.weaponSkill25Stack++;
        enemy.armor -= ExGear.Cut * enemy.originalArmor;
        enemy.evasion -= ExGear.Cut * enemy.originalEvasion;
    }

    /// <summary>Takes a share of what the front enemy has left; a raid boss has no end, so it is struck instead.</summary>
    void Drain()
    {
        var enemy = Enemies.currentWave[0];
        ShowAt(enemy, "Prefabs/SkillEffect/Weapon_skill_26");
        if (Enemies.Mode.IsEndless) StrikeWithSkill(1, ExGear.DrainOfRaid, 1);
        else enemy.hp -= enemy.hp * (decimal)ExGear.Drained;
    }

    void Burst()
    {
        ShowAt(Enemies.currentWave[0], "Prefabs/SkillEffect/Weapon_skill_27");
        StrikeWithSkill(ExGear.BurstReach, ExGear.Burst, 1, isTrueDamage: true);
    }

    void Hurry()
    {
        _ringBuff = PlayerStatBuffManager.instance.AddBuff(BuffTypes.MoveSpeed, ExGear.Haste);
        _show.Effects.Add(new("Prefabs/SkillEffect/Ring_skill_27", x, y, OnHeroine: true));
    }

    void ShowAt(Enemy enemy, string effect) => _show.Effects.Add(new(effect, enemy.X, enemy.Y));
}
