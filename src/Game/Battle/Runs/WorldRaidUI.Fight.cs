namespace Tarnwick.Game.Battle;

// What the running raid keeps.
public sealed partial class WorldRaidUI
{
    /// <summary>The damage dealt so far.</summary>
    public static decimal earnDamage
    {
        get => RunningGame.Current.Get<RaidFight>().Damage;
        set => RunningGame.Current.Get<RaidFight>().Damage = value;
    }

    /// <summary>The raid's second skill was cast: shots cost nothing.</summary>
    public static bool onSkill2
    {
        get => RunningGame.Current.Get<RaidFight>().ShotsAreFree;
        set => RunningGame.Current.Get<RaidFight>().ShotsAreFree = value;
    }

    sealed class RaidFight
    {
        public decimal Damage { get; set; }
        public bool ShotsAreFree { get; set; }
    }
}
