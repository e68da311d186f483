namespace Tarnwick.Game.Core;

/// <summary>The banners that announce what has opened, one after another.</summary>
public sealed partial class UnlockEffectManager
{
    public enum unlockType
    {
        characterSummon, Weapon, Ring, Skill, Seal, Team, Ability, Vardolin, Exploror, Treasure, SoulTower, Daily, Mine,
        Trials, Cube, Fishing, CreateEquip, Fate, Pet, Null,
    }

    /// <summary>A banner is gone; somebody may have something to say about it.</summary>
    public event Action? Seen;

    public static UnlockEffectManager instance => RunningGame.Current.Get<UnlockEffectManager>();

    /// <summary>Those that the player hasn't seen yet; the first one shows.</summary>
    public Queue<unlockType> Waiting { get; } = [];

    public void Announce(unlockType opened)
    {
        unlockEffectType = opened;
        if (opened != unlockType.Null) Waiting.Enqueue(opened);
    }

    /// <summary>The player has seen the first one.</summary>
    public void HidePopup()
    {
        if (Waiting.TryDequeue(out _)) Seen?.Invoke();
    }
}
