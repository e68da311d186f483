using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Coupon;

/// <summary>The player writes a code; what it is worth comes by mail.</summary>
public sealed class CouponPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    const int Longest = 40;

    /// <summary>The one code that is good for everybody.</summary>
    const string Welcome = "HELLOTARNWICK";

    readonly InputField inputField = new(Looks.Input, Longest) { Name = "code", Height = 60, Hint = Welcome };

    /// <summary>The way in from everywhere.</summary>
    public static void ShowPopup()
    {
        var settings = ZtGameSetting.Ins;
        if (DB_PlayerGameData.Ins.questGuideNumber.Value < settings.i_coupon_unlock_quest)
            UI_Controller.Ins.ShowToast(TextTable.Fill(TD.Text("New/Dungeon_Unlock_Quest"), settings.i_coupon_unlock_quest));
        else if (settings.i_coupon_setting > 0) PopupManager.instance.Popup(GameScenePopupIndex.CouponPoup);
    }

    public override void PopupStart()
    {
        base.PopupStart();
        inputField.Text = "";
        Scene.Input.SetFocus(inputField);
    }

    /// <summary>The window stays, so that a mistyped code can be mended.</summary>
    public void SetCoupon() => ZtServerAction.Ins.event_coupon_get_reward_doing(inputField.Text);

    protected override Node Build()
    {
        inputField.Entered += _ => SetCoupon();
        return new WindowFrame("Menu/Coupon", new Column
        {
            Gap = Style.Gap,
            Along = Align.Center,
            Content =
            [
                new Row
                {
                    Gap = Style.Margin,
                    Items = Align.Center,
                    Content = [new IconView(Icon.Coupon, 72), new Label(Style.BodyText) { Term = "Coupon/About", Wraps = true, Grow = 1 }],
                },
                inputField,
                new Node { Grow = 1 },
                new Row { Along = Align.Center, Content = [QuestionFrame.Answer("Coupon/Use", SetCoupon, isMain: true)] },
            ],
        }, Leave);
    }
}
