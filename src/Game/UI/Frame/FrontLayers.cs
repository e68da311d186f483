namespace Tarnwick.Game.UI;

/// <summary>What lies above the screens of every scene: waits, toasts, message boxes, tips, and the trace of a touch.</summary>
public sealed class FrontLayers : Node
{
    readonly WaitingOverlay[] _waits;

    public FrontLayers(ToastLayer? toasts = null)
    {
        Fills = true;
        var controller = UI_Controller.Ins;
        UI_Progressbar[] waits = [controller.uiProgressbar_Normal, controller.uiProgressbar_Server, controller.uiProgressbar_Payload, controller.uiProgressbar_GameService];
        _waits = [.. waits.Select(wait => Add(new WaitingOverlay(wait)))];
        Add(toasts ?? new ToastLayer());
        Boxes = Add(new MessageBoxLayer());
        Add(new TipLayer());
        Add(new TouchTraces());
    }

    public MessageBoxLayer Boxes { get; }

    protected override void OnFrame()
    {
        foreach (var wait in _waits) wait.Follow();
    }
}
