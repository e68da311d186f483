namespace Tarnwick.Engine;

/// <summary>A scene and the hands of a player on it: all goes through the real hit test.</summary>
sealed class PlayedScene
{
    public Scene Scene { get; } = new();

    public T Put<T>(T node) where T : Node => Scene.Root.Add(node);

    public void Run(double seconds)
    {
        for (int i = 0; i < Math.Round(seconds / GameClock.StepSeconds); i++) Scene.Step();
        Scene.Settle();
    }

    public void Click(Node node)
    {
        Down(node);
        Scene.Input.PointerUp(MiddleOf(node));
        Scene.Step();
    }

    public void Down(Node node)
    {
        Scene.Input.PointerMoved(MiddleOf(node));
        Scene.Input.PointerDown(MiddleOf(node));
        Scene.Step();
    }

    /// <summary>Moves with the button down, a part of the way in each frame.</summary>
    public void Drag(SKPoint from, SKPoint way, int frames = 10)
    {
        Scene.Input.PointerDown(from);
        for (int i = 1; i <= frames; i++)
        {
            Scene.Input.PointerMoved(new(from.X + way.X * i / frames, from.Y + way.Y * i / frames));
            Scene.Step();
        }
        Scene.Input.PointerUp(from + way);
        Scene.Step();
    }

    public void Press(Key key, bool shift = false, bool command = false)
    {
        Scene.Input.KeyDown(new(key, shift, command));
        Scene.Step();
    }

    public SKPoint MiddleOf(Node node)
    {
        Scene.Settle();
        return new(node.BoundsOnCanvas.MidX, node.BoundsOnCanvas.MidY);
    }
}
