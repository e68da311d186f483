namespace Tarnwick.Tests;

/// <summary>What every screen must keep: no word cut, no term without a text, no picture that nobody paints.</summary>
static class Screens
{
    /// <summary>With PICTURES set to a folder, the screen is kept there.</summary>
    public static void Check(HeadlessGame game, Node shown, string name, int width, int height)
    {
        game.Scene.View.Fit(width, height);
        game.Step();
        game.Scene.Settle();
        if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.SavePicture(Path.Combine(folder, name + ".png"), width, height);
        else Draw(shown);
        foreach (var label in shown.Everything().OfType<Label>().Where(static label => label.IsLive && label.Text != ""))
        {
            Assert.False(label.IsCut, $"{name}: '{label.Text}' is cut.");
            Assert.False(label.Term is { } term && label.Text == term && term.Contains('/'), $"{name}: '{label.Term}' has no text.");
        }
        foreach (var sprite in shown.Everything().OfType<Sprite>().Where(static sprite => sprite.IsLive && sprite.Picture != ""))
            Assert.True(game.Scene.Pictures.Find(sprite.Picture) != null, $"{name}: nobody paints '{sprite.Picture}'.");
    }

    /// <summary>Everything paints itself, but only a corner is kept.</summary>
    static void Draw(Node shown)
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64));
        shown.Render(surface.Canvas);
    }
}
