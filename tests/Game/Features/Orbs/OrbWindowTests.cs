using Tarnwick.Game.Features.Orbs;
using Tarnwick.Game.UI;
using Tarnwick.Tests.Game.UI;

namespace Tarnwick.Tests.Game.Features;

public sealed class OrbWindowTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
    HeadlessGame _game;

    public OrbWindowTests() => _game = Start();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static OrbMaking Making => OrbMaking.Ins;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void An_orb_left_half_made_is_finished_after_a_restart_and_a_worse_one_is_not_placed()
    {
        (Player.orbStone.Value, Player.orbSlot[0].Value) = (1, 1);
        Making.Begin();
        Open();
        Press("slot 1");
        Agree();
        Press("try sun");
        Press("main");
        Assert.Equal((1, 9, 1), (Making.Quality, Making.TriesLeft, Player.orbSlot[0].Value));

        _game.Dispose();
        _game = Start();
        Open();
        Press("try moon");
        Press("main");
        Agree();
        Assert.Equal((2, false, false), (Player.orbSlot[0].Value, Making.IsUnderWay, PopupManager.instance.IsOpen(GameScenePopupIndex.OrbRerollPopup)));
    }

    [Fact]
    public void Every_state_fits()
    {
        (Player.orbStone.Value, Player.orbDust.Value) = (1_000_000, 1_000_000);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            (Player.orbSlot[0].Value, Player.orbSlot[1].Value, Player.orbSlot[2].Value) = (10, 6, 4);
            Making.Begin();
            Open();
            Look("choose", language);
            Making.Choose(OrbSlot.All[2]);
            foreach (var (name, sun, moon, tries) in new[] { ("better", 3, 2, 4), ("worse", 1, 2, 0), ("perfect", 5, 5, 1) })
            {
                (Player.orbUpA.Value, Player.orbUpB.Value, Player.orbUpCnt.Value) = (sun, moon, tries);
                Look(name, language);
            }
            Making.Place();
            PopupManager.instance.HidePopup(GameScenePopupIndex.OrbRerollPopup);
            _game.Run(.5);
        }
    }

    void Open()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.OrbRerollPopup);
        _game.Run(.5);
    }

    void Look(string state, string language)
    {
        _game.Run(.6);
        Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!, $"orb-{state}-{language}", 1280, 720);
    }

    void Press(string name)
    {
        _game.Click(PopupManager.instance.Find(GameScenePopupIndex.OrbRerollPopup)!.Everything().OfType<Button>().First(button => button.IsLive && button.Name == name));
        _game.Run(.4);
    }

    void Agree()
    {
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        boxes.Press(boxes.Open[^1], boxes.Open[^1].Buttons[0]);
        _game.Run(.4);
    }

    HeadlessGame Start()
    {
        var game = new HeadlessGame(new() { DataFolder = _folder, PlaysByItself = true });
        game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        return game;
    }
}
