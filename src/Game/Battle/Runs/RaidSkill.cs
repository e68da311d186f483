using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>A skill that only raids have. It can be used once in each.</summary>
/// <param name="seconds">How long it works; 0 for at once.</param>
public sealed class RaidSkill(int number, float seconds, Action begin, Action end)
{
    /// <summary>The one that makes shots cost nothing.</summary>
    public const int Quiver = 1;

    const float Seconds = 3, LightSeconds = 1;

    public bool IsUsed { get; private set; }

    public float SecondsLeft { get; private set; }

    /// <summary>How much of its time is left.</summary>
    public float Share => seconds > 0 ? SecondsLeft / seconds : 0;

    internal static RaidSkill[] MakeAll()
    {
        int fury = 0;
        return
        [
            new(0, 0, Refresh, Nothing),
            new(Quiver, Seconds, static () => PlayerStatManager.statData.SetStamina(PlayerStatManager.statData.GetStaminaMax()), Nothing),
            new(2, Seconds, () => fury = PlayerStatBuffManager.instance.AddBuff(BuffTypes.Damage, 1), () => PlayerStatBuffManager.instance.RemoveBuff(BuffTypes.Damage, fury)),
        ];
    }

    internal bool Cast()
    {
        if (IsUsed) return false;
        (IsUsed, SecondsLeft) = (true, seconds);
        begin();
        BattleShow.Ins.Effects.Add(new($"Prefabs/SkillEffect/Raid_buff_0{number}", 0, 0, OnHeroine: true, Math.Max(seconds, LightSeconds)));
        BattleShow.Ins.Sounds.Add(new("Sounds/SFX/Skill_Char"));
        return true;
    }

    internal void Advance(float passed)
    {
        if (SecondsLeft <= 0) return;
        SecondsLeft = Math.Max(0, SecondsLeft - passed);
        if (SecondsLeft == 0) end();
    }

    internal void Renew()
    {
        Advance(SecondsLeft);
        IsUsed = false;
    }

    static void Refresh()
    {
        foreach (var place in SkillManager.instance?.cooltimeSlots ?? []) place.cooldown = 0;
    }

    static void Nothing()
    {
    }
}
