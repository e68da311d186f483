using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// How a fight begins, goes on and ends.
public abstract partial class BattleMode
{
    /// <summary>Missions that count each entry.</summary>
    internal virtual DB_PrefInt[] Missions => [];

    /// <summary>Its time runs, whether or not it is written.</summary>
    internal virtual bool IsTimed => HasCountdown;

    /// <summary>Where she is led after she has left it.</summary>
    internal virtual GameScenePopupIndex? WayBack => null;

    /// <summary>False where the player ends the fight herself, once she has seen what it brought.</summary>
    internal virtual bool GoesOnByItself => true;

    /// <summary>What is fought after a victory.</summary>
    internal virtual DungeonType Next => DungeonType.NORMAL;

    internal virtual float WalkSpeed => PlayerStatManager.statData.GetMoveSpeed();

    /// <summary>What a heroine should reach there, so that she is told if she doesn't.</summary>
    internal virtual NeededReach? Reach => null;

    internal virtual int BackgroundOf(int stage) => Background ?? StageManager.instance.GetWorldIndex(stage);

    internal virtual void Begin(EnemySpawnManager fight, int stage) => fight.InitStage(stage, StageData ?? StageManager.instance.GetWorldData(stage));

    /// <summary>Buffs, and a friend's word, for those who are new to it. They last until the next fight.</summary>
    internal virtual void HelpBeginner(Player heroine)
    {
    }

    /// <summary>How far ahead of her the next wave starts.</summary>
    /// <param name="gap">As usual at this stage.</param>
    internal virtual float Ahead(float gap) => gap;

    /// <summary>How far she walks towards it.</summary>
    internal virtual float WayToWave(float gap, bool isBoss) => gap;

    internal virtual void Advance(float seconds)
    {
    }

    /// <summary>The last wave has fallen: what that brings is the player's at once.</summary>
    internal virtual void Complete(EnemySpawnManager fight)
    {
    }

    /// <returns>What follows a moment later, unless another fight begins.</returns>
    internal virtual IEnumerator<Wait>? EndByTime()
    {
        EnemySpawnManager.instance!.SetDungeonType(DungeonType.NORMAL);
        GameEndManager.instance?.FailGame();
        return null;
    }

    private protected static void Encourage() => GameManager.instance.soulmessage.Encourage();
}
