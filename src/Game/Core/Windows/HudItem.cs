namespace Tarnwick.Game.Core;

/// <summary>A control of the main screen as far as the rules decide about it. The screen follows; the fight runs without one.</summary>
public sealed class HudItem(bool shown = false) : Followed
{
    public bool Shown
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            TellChange();
        }
    } = shown;

    /// <summary>Where the rules put it, as an offset from its parent on the screen, y upwards.</summary>
    public float X { get; set; }
    public float Y { get; set; }

    public void PutAt(float x, float y) => (X, Y) = (x, y);
}
