namespace Tarnwick.Game.Battle.Stage;

/// <summary>
/// The hub of the main scene: what its parts share, and the rules that belong to no single one of them. There is none
/// outside that scene.
/// </summary>
public sealed partial class GameManager : Node
{
    public static GameManager? instance => RunningGame.Current.Find<GameManager>();

    /// <summary>Which of the four mini games runs this half period, 0 to 3.</summary>
    public int miniTwoWeek { get; set; }

    /// <summary>Fishing, whose sounds nothing else may drown.</summary>
    public bool isFishing { get; set; }

    /// <summary>Bosses are challenged one after another.</summary>
    public bool autoBossBattleToggle { get; set; }

    public void UpdateUI() { }

    public void StartBGM() { }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
