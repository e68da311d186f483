namespace Tarnwick.Game.UI;

/// <summary>What the system puts before the whole game. Until it is left, nothing else takes clicks or keys. No key says yes there.</summary>
abstract class SystemScreen : TouchBlocker
{
    const float Seconds = .18f;

    protected SystemScreen() : base(Style.Dusk) => Alpha = .1f;

    protected bool IsClosing { get; private set; }

    /// <summary>Esc.</summary>
    protected abstract void Leave();

    protected void Close()
    {
        if (IsClosing) return;
        IsClosing = true;
        StopListening();
        this.KillTweens();
        this.FadeTo(0, Seconds, Ease.OutQuad).Then(Destroy);
    }

    protected override void OnWake()
    {
        UI_Controller.Ins.IsAway = true;
        Scene.Input.KeyPressed += Take;
        this.FadeTo(1, Seconds, Ease.Linear);
    }

    protected override void OnDestroyed() => StopListening();

    void StopListening()
    {
        UI_Controller.Ins.IsAway = false;
        RunningGame.Current.Get<Scene>().Input.KeyPressed -= Take;
    }

    void Take(KeyPress key)
    {
        if (key is { Key: Key.Escape, Repeated: false }) Leave();
    }
}
