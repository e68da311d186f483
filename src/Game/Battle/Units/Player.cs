namespace Tarnwick.Game.Battle.Units;

/// <summary>The heroine on the battlefield: she walks to each wave, fires, reloads and fills the gauges of her skills.</summary>
public sealed partial class Player : Node
{
    /// <summary>There is none outside the main scene.</summary>
    public static Player? instance => RunningGame.Current.Find<Player>();

    /// <summary>Where she stands, in battle units, y upwards.</summary>
    public float x = -6.5f, y = -1.65f;

    public bool isMoving, canAttack;

    /// <summary>She reloads.</summary>
    public bool isRecovery { get; private set; }

    /// <summary>While set, shots cost nothing.</summary>
    public bool isRecoveryBuff { get; set; }

    /// <summary>Grows with every volley, for those who show them.</summary>
    public int volleys { get; private set; }

    public void SetTargetX(float targetX) { }
    public void StartAttack() { }
    public void StopAttack() { }

    /// <summary>Takes up the look and the gauges of the saved leader; the caller saves her first.</summary>
    public void SetCharacter(int characterIndex) { }

    /// <summary>The opening of a new player's first fight: she jumps onto the field.</summary>
    public void FirstInit() { }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
