namespace Tarnwick.Game.App;

// Marks that a scene may carry for tools. What they do otherwise, others do.

sealed class LockFunction : Node
{
    public int locknum { get; init; }
}

sealed class SetImage : Node
{
    public Tween? Animation { get; init; }
    public Sprite? ItemImage { get; init; }
    public Sprite? ItemImageBg { get; init; }
}

sealed class OfflineRewardSystem : Node
{
    public bool isOnce { get; init; } = true;
}

sealed class MainIllustResizer : Node;

sealed class NotificationManager : Node;

sealed class RemoteConfigManager : Node;

sealed class InitObjectPooling : Node;

/// <summary>There is one at most, and it outlives its scene.</summary>
sealed class EveningMailSender : Node
{
    public static EveningMailSender? instance => RunningGame.Current.Find<EveningMailSender>();

    protected override void OnStart()
    {
        if (instance != null)
        {
            Destroy();
            return;
        }
        RunningGame.Current.Put(this);
        Scene.Root.Add(this);
    }
}
