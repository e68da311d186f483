namespace Tarnwick.Engine;

/// <summary>Something with a colour of its own that can change over time.</summary>
public interface IColoured
{
    SKColor Color { get; set; }
}

/// <summary>Something that can be partly full: a bar, a gauge, a picture that fills.</summary>
public interface IFilled
{
    float Fill { get; set; }
}

/// <summary>The words of a tween's sentence.</summary>
public static class TweenWords
{
    static readonly Func<float, float> Usual = Ease.OutQuad;

    /// <summary>Moves a node that no row or column places.</summary>
    public static Tween MoveTo(this Node node, float x, float y, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float fromX = node.X, fromY = node.Y;
            return t => (node.X, node.Y) = (Between(fromX, x, t), Between(fromY, y, t));
        });

    /// <summary>Moves a node away from where its layout puts it; 0, 0 is home.</summary>
    public static Tween ShiftTo(this Node node, float x, float y, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float fromX = node.ShiftX, fromY = node.ShiftY;
            return t => (node.ShiftX, node.ShiftY) = (Between(fromX, x, t), Between(fromY, y, t));
        });

    public static Tween ScaleTo(this Node node, float scale, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float fromX = node.ScaleX, fromY = node.ScaleY;
            return t => (node.ScaleX, node.ScaleY) = (Between(fromX, scale, t), Between(fromY, scale, t));
        });

    public static Tween ScaleXTo(this Node node, float scale, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float from = node.ScaleX;
            return t => node.ScaleX = Between(from, scale, t);
        });

    public static Tween TurnTo(this Node node, float degrees, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float from = node.Rotation;
            return t => node.Rotation = Between(from, degrees, t);
        });

    public static Tween FadeTo(this Node node, float alpha, float seconds, Func<float, float>? ease = null) =>
        node.Change(seconds, ease, () =>
        {
            float from = node.Alpha;
            return t => node.Alpha = Between(from, alpha, t);
        });

    public static Tween ColourTo<T>(this T node, SKColor color, float seconds, Func<float, float>? ease = null) where T : Node, IColoured =>
        node.Change(seconds, ease, () =>
        {
            var from = node.Color;
            return t => node.Color = Colors.Mix(from, color, Math.Clamp(t, 0, 1));
        });

    public static Tween FillTo<T>(this T node, float fill, float seconds, Func<float, float>? ease = null) where T : Node, IFilled =>
        node.Change(seconds, ease, () =>
        {
            float from = node.Fill;
            return t => node.Fill = Between(from, fill, t);
        });

    /// <summary>Trembles around its place and comes to rest there.</summary>
    public static Tween Shake(this Node node, float strength, float seconds, float perSecond = 20) =>
        node.Change(seconds, Ease.Linear, () => t =>
        {
            float left = strength * (1 - t), turn = t * seconds * perSecond * MathF.PI;
            node.ShiftX = left * MathF.Sin(turn);
            node.ShiftY = left * MathF.Sin(turn * 1.37f + 1) * (1 - t);
        });

    /// <summary>Any change: <paramref name="begin"/> notes the present state and returns what sets one between 0 and 1.</summary>
    public static Tween Change(this Node node, float seconds, Func<float, float>? ease, Func<Action<float>> begin) =>
        node.Scene.Tweens.Add(new Tween(node, seconds, ease ?? Usual, begin, node.OnGameTime));

    public static void KillTweens(this Node node) => node.Scene.Tweens.Kill(node);

    static float Between(float from, float to, float t) => from + (to - from) * t;
}
