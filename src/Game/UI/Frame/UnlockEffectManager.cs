namespace Tarnwick.Game.UI;

/// <summary>The banners that announce what has opened, one after another. So far nothing shows them: they wait here.</summary>
public sealed partial class UnlockEffectManager
{
    public enum unlockType
    {
        characterSummon, Weapon, Ring, Skill, Seal, Team, Ability, Vardolin, Exploror, Treasure, SoulTower, Daily, Mine,
        Trials, Cube, Fishing, CreateEquip, Fate, Pet, Null,
    }

    public static UnlockEffectManager instance => RunningGame.Current.Get<UnlockEffectManager>();

    /// <summary>The last banner that was asked for, which isn't asked for twice in a row.</summary>
    public unlockType unlockEffectType { get; private set; } = unlockType.Null;

    /// <summary>Those that the player hasn't seen yet.</summary>
    public Queue<unlockType> Waiting { get; } = [];

    public void Announce(unlockType opened)
    {
        unlockEffectType = opened;
        Waiting.Enqueue(opened);
    }
}
