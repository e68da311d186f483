/*
 * Tests changing the nickname against an in-memory server, once through the windows and once by
 * calling NickNameSet directly. The first path types a name, presses Enter and confirms in a
 * second popup, then compares name, diamonds and spending counter.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using Window = Tarnwick.Game.Core.GameScenePopupIndex;

namespace Tarnwick.Game.Features.Settings;

public sealed class NicknameTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    public NicknameTests()
    {
        _server.Serve(_game, "guest");
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Theory]
    [InlineData("@4711", 0, "Irina", "Irina", 0)]
    [InlineData("Hanae", 10000, "Irina", "Irina", 0)]
    [InlineData("Hanae", 9999, "Irina", "Hanae", 9999)]
    [InlineData("Hanae", 20000, "no blanks", "Hanae", 20000)]
    [InlineData("@4711", 0, "Zoë", "Zoë", 0)]
    [InlineData("@4711", 0, "Jérôme", "Jérôme", 0)]
    [InlineData("@4711", 0, "サクラー", "サクラー", 0)]
    [InlineData("@4711", 0, "李小龍", "李小龍", 0)]
    [InlineData("@4711", 0, "𠮷野", "𠮷野", 0)]
    [InlineData("@4711", 0, "한별이", "한별이", 0)]
    public void A_later_name_costs_diamonds_once_it_is_accepted(string before, int diamonds, string wished, string after, int left)
    {
        Player.nickname.Value = before;
        Player.diamond.Value = diamonds;
        _game.Open(Window.NickNameSetPopup);
        _game.Type(wished);
        _game.Press(Key.Enter);
        _game.Run(.4);
        var question = PopupManager.instance.Find(Window.NickNameTwoWayPopup);
        Screens.Check(_game, question, $"Name-{diamonds}", 1280, 720);
        question.Find<Button>("main").Click();
        _game.Run(.1);
        Assert.Equal((after, left), (Player.nickname.Value, Player.diamond.Value));
        Assert.Equal(diamonds - left, Player.accountAllSpendDiamond.Value);
        // The entry window stays open after a refusal, which shows here as an unchanged name.
        Assert.Equal(after == before, PopupManager.instance.IsOpen(Window.NickNameSetPopup));
    }

    [Fact]
    public void A_free_name_stays_free_after_a_paid_one_was_refused()
    {
        Player.nickname.Value = "Hanae";
        Player.diamond.Value = 20000;
        // This refused attempt was a paid one; if its price were remembered, the free change below
        // would leave 10000 diamonds instead of 20000.
        NickNameSet.Ins.ChangeNickName("no blanks");
        Player.nickname.Value = "@4711";
        NickNameSet.Ins.ChangeNickName("Irina");
        _game.Run(.1);
        Assert.Equal(("Irina", 20000), (Player.nickname.Value, Player.diamond.Value));
    }
}
