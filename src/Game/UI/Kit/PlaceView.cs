namespace Tarnwick.Game.UI;

/// <summary>A still view of a land. It fills its box and is cut at round corners.</summary>
public sealed class PlaceView : RoundedView
{
    /// <summary>What stays of a view that is taller than its box lies around its horizon.</summary>
    const float Horizon = .62f;

    readonly Sprite _view = new();

    public PlaceView(float corners) : base(corners)
    {
        Fills = true;
        Add(_view);
    }

    /// <summary>Which of the lands.</summary>
    public int Land { set => _view.Picture = $"Sprites/Background/{value}"; }

    /// <summary>Multiplied into the view; nothing is broad daylight.</summary>
    public SKColor Light { set => _view.Color = value; }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        if (!IsInScene || Scene.Pictures.Find(_view.Picture) is not { Box: var box }) return;
        float height = Math.Max(room.Width * box.Height / box.Width, room.Height), width = height * box.Width / box.Height;
        _view.Arrange(room.MidX - width / 2, room.Top + (room.Height - height) * Horizon, width, height);
    }
}
