using Tarnwick.Game.UI;

namespace Tarnwick.Tests;

/// <summary>
/// What every screen must keep: texts that are whole, large enough and inside what holds them, no term without a text, no
/// picture that nobody paints.
/// </summary>
static class Screens
{
    const float LeastShare = .7f, LeastSize = 13, Capital = .73f, Spill = 2;

    /// <summary>With PICTURES set to a folder, the screen is kept there.</summary>
    public static void Check(HeadlessGame game, Node shown, string name, int width, int height)
    {
        game.Scene.View.Fit(width, height);
        game.Step();
        game.Scene.Settle();
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, name + ".png"), width, height);
        else Draw(shown);
        var faults = shown.Everything().OfType<Label>().Where(static label => label.IsLive).SelectMany(FaultsOf).ToList();
        Assert.True(faults.Count == 0, $"{name}:\n{string.Join('\n', faults)}");
        foreach (var sprite in shown.Everything().OfType<Sprite>().Where(static sprite => sprite.IsLive && sprite.Picture != ""))
            Assert.True(game.Scene.Pictures.Find(sprite.Picture) != null, $"{name}: nobody paints '{sprite.Picture}'.");
    }

    static IEnumerable<string> FaultsOf(Label label)
    {
        if (label.Text == "")
        {
            if (label is { Name: "title", Term: "" }) yield return "The title has no words.";
            yield break;
        }
        var shown = label.Fitted;
        if (shown.IsCut) yield return $"'{label.Text}' is cut.";
        if (shown.IsBroken) yield return $"'{label.Text}' has a broken word.";
        if (shown.Size < label.Style.Size * LeastShare) yield return $"'{label.Text}' has {shown.Size / label.Style.Size:0%} of its size.";
        else if (shown.Size < Math.Min(LeastSize, label.Style.Size)) yield return $"'{label.Text}' has a size of {shown.Size}.";
        if (HoldersOf(label).FirstOrDefault(holder => !Holds(holder, label)) is { } left) yield return $"'{label.Text}' leaves its {left.GetType().Name} '{left.Name}'.";
        if (label.Term is { } term && label.Text == term && term.Contains('/')) yield return $"'{label.Term}' has no text.";
    }

    /// <summary>Surfaces that the text stands on, up to a view that may cut them. What is pinned may stand on an edge.</summary>
    static IEnumerable<Node> HoldersOf(Label label)
    {
        bool stands = false, isPinned = false;
        for (var node = label.Parent; node is not (null or Badge) && !(stands && isPinned); node = node.Parent)
        {
            bool cuts = node is Scroller or RoundedView, isSurface = node is Panel { Surface.Top.Alpha: > 0 } or Button { Surface.Top.Alpha: > 0 };
            if (isSurface || cuts && !stands) yield return node;
            if (cuts) yield break;
            stands |= isSurface;
            isPinned = node.Pin != null;
        }
    }

    static bool Holds(Node holder, Label label)
    {
        var text = SKRect.Inflate(label.TextBox, 0, -label.Fitted.Size * (label.Style.LineHeight - Capital) / 2);
        for (Node node = label; node != holder; node = node.Parent!) text = node.Transform.MapRect(text);
        var room = SKRect.Inflate(holder.Bounds, Spill, Spill);
        return text.Left >= room.Left && text.Right <= room.Right && (holder is Scroller or RoundedView || text.Top >= room.Top && text.Bottom <= room.Bottom);
    }

    /// <summary>Everything paints itself, but only a corner is kept.</summary>
    static void Draw(Node shown)
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        shown.Render(surface.Canvas);
    }
}
