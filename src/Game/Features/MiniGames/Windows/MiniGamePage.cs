using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The game of these two weeks at its own place, and the ways to play it, to its missions, shop and calendar.</summary>
sealed class MiniGamePage : Node
{
    MiniGame? _shown;

    public MiniGamePage()
    {
        Fills = true;
        this.Follows([MiniGame.Turned], Write);
    }

    void Write()
    {
        if (_shown == MiniGame.Running) return;
        _shown = MiniGame.Running;
        DestroyKids();
        Add(PlaceOf(_shown));
        Add(new MiniGameSlip(_shown) { Pin = new(.5f, 1, 60, -150) });
        Add(new GoodsPill(_shown.Coins) { Width = 170 }.Pinned(1, 0, -Style.Margin, Style.Margin));
    }

    static MiniGameWorld PlaceOf(MiniGame game)
    {
        var world = PopupManager.instance.Find<MiniGamePopup>(game.Window).MakeWorld();
        world.Begin();
        // it is only looked at here
        world.TakesClicks = false;
        return world;
    }
}
