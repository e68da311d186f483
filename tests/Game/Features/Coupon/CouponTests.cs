using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Mail;

namespace Tarnwick.Game.Features.Coupon;

public sealed class CouponTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly ServerInMemory _server = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_code_from_the_menu_becomes_mail()
    {
        Begin(quest: 127);
        _game.Click(_game.Find<Button>("CouponPoup"));
        _game.Run(.4);
        _game.Type("HELLOTARNWICK");
        int before = Mailbox.Ins.Letters.Count();
        _game.Press(Key.Enter);
        _game.Run(.5);
        Assert.Equal(TD.COUPON_REWARD, Assert.Single(RunningGame.Current.Get<MessageBoxes>().Open).Message);
        Assert.Equal(before + 1, Mailbox.Ins.Letters.Count());
    }

    [Fact]
    public void Before_its_quest_the_tile_says_when_and_without_coupons_there_is_none()
    {
        Begin(quest: 126);
        _game.Click(_game.Find<Button>("CouponPoup"));
        Assert.Contains("127", UI_Controller.Ins.LastToast);
        Assert.False(PopupManager.instance.IsOpen(GameScenePopupIndex.CouponPoup));

        ZtGameSetting.Ins.i_coupon_on_android = 0;
        GameManager.instance.CouponOnOffIos();
        PopupManager.instance.HidePopupAll();
        PopupManager.instance.Popup(GameScenePopupIndex.MenuPopup);
        Assert.False(PopupManager.instance.Find(GameScenePopupIndex.MenuPopup).Find<Button>("CouponPoup").Active);
    }

    void Begin(int quest)
    {
        _server.Serve(_game, "guest");
        Player.questGuideNumber.Value = quest;
        // no news about pets in between
        Player.petGrade.Value = Player.petEquip.Value = 0;
        _game.Game.Load(new MainScene());
        _game.Run(.5);
        _game.Heartbeat();
        _game.Open(GameScenePopupIndex.MenuPopup);
    }
}
