using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The game of these two weeks at its own place, and the ways to play it, to its missions, shop and calendar.</summary>
sealed class MiniGamePage : Node
{
    MiniGame? _shown;

    public MiniGamePage() => Fills = true;

    protected override void OnShown()
    {
        if (_shown == MiniGame.Running) return;
        _shown = MiniGame.Running;
        DestroyKids();
        Add(PlaceOf(_shown));
        Add(new MiniGameSlip(_shown) { Pin = new(.5f, .5f, 60, 40) });
        Add(new GoodsPill(_shown.Coins) { Width = 170 }.Pinned(1, 0, -Style.Margin, Style.Margin));
    }

    static Node PlaceOf(MiniGame game)
    {
        if (PopupManager.instance.Find(game.Window) is not MiniGamePopup window) return Preview(game);
        var world = window.MakeWorld();
        world.Begin();
        return world;
    }

    /// <summary>Its place is still being built; she is there already.</summary>
    static PlaceView Preview(MiniGame game)
    {
        var view = new PlaceView(22) { Land = game.Land };
        view.Add(new LivingFigure($"{game.Host}_idle", 1.12f) { CastsShadow = true, Pin = new(0, 1, 240, -70) });
        return view;
    }
}
