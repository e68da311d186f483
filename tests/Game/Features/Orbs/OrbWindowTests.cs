using Tarnwick.Game.Features.Orbs;
using Tarnwick.Game.UI;
using Tarnwick.Tests.Game.UI;

namespace Tarnwick.Tests.Game.Features;

public sealed class OrbWindowTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Looks()
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            (Player.orbStone.Value, Player.orbDust.Value, Player.orbSlot[0].Value, Player.orbSlot[1].Value, Player.orbSlot[2].Value) = (3, 23, 7, 6, 4);
            OrbMaking.Ins.Begin();
            PopupManager.instance.Popup(GameScenePopupIndex.OrbRerollPopup);
            _game.Run(.5);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!, $"choose-{language}", 1920, 1080);
            OrbMaking.Ins.Choose(OrbSlot.All[2]);
            (Player.orbUpA.Value, Player.orbUpB.Value, Player.orbUpCnt.Value) = (3, 2, 4);
            _game.Run(1);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!, $"try-{language}", 1920, 1080);
            OrbMaking.Ins.Double();
            (Player.orbUpA.Value, Player.orbUpB.Value, Player.orbUpCnt.Value) = (5, 4, 2);
            _game.Run(1);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!, $"double-{language}", 1920, 1080);
            (Player.orbUpA.Value, Player.orbUpB.Value, Player.orbUpCnt.Value, Player.orbDust.Value) = (1, 2, 0, 20);
            _game.Run(1);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!, $"last-{language}", 1920, 1080);
            OrbMaking.Ins.Dismantle();
            PopupManager.instance.HidePopup(GameScenePopupIndex.OrbRerollPopup);
            _game.Run(1);
        }
    }
}
