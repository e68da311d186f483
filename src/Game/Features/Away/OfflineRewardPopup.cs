using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Away;

/// <summary>
/// What the party has won while the player was away. However the window is closed, it pays what it shows. Given what a mail
/// has paid already, it only shows that.
/// </summary>
public sealed class OfflineRewardPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const float SecondsOfCounting = .8f;

    static readonly TimeAwayPay Nothing = new(0, 0, 0, HasEssence: true);

    readonly Node _camp = new() { Fills = true };
    readonly Row _goods = new() { Height = 172, Gap = 10, Items = Align.Stretch };
    readonly Label _time = new(Style.DisplayLight) { Name = "time", Plain = true };
    TimeAwayPay? _unpaid;
    float _counted;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public override void PopupStart()
    {
        base.PopupStart();
        var paid = myArgs as TimeAwayPay;
        _unpaid = paid is null ? TimeAwayPay.Kept : null;
        Show(paid ?? _unpaid ?? Nothing);
    }

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        if (_unpaid is not { } pay) return;
        _unpaid = null;
        pay.Settle();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.TimeAwayPaid, false);
        SoundManager.instance.Play("Sounds/SFX/BuySound1");
    }

    public override string TakesBy => "main";

    protected override Node Build()
    {
        this.Follows([Player.offlineTime], TakeInMore);
        var claim = Buttons.Make("Kit/Claim", Style.Honey, Leave, style: Style.TitleLight).Named("main").Sized(300, 66);
        var words = new Column { X = 24, Y = 14, Width = 400, Content = [_time, Words.Term("Away/FoughtOn", Style.BodyLight)] };
        var content = new Column
        {
            Gap = Style.Gap,
            Content = [new Node { Grow = 1, Content = [_camp, words] }, _goods, new Row { Height = 66, Along = Align.Center, Content = [claim] }],
        };
        return new Node
        {
            Content =
            [
                new Rays { Pin = new(.5f, .5f), Width = 1920, Height = 1920, Alpha = .4f },
                new Node { Fills = true, Content = [new WindowFrame("Away/Title", content, Leave)] },
            ],
        };
    }

    protected override void OnFrame()
    {
        if (_counted < 1) Count(_counted + Scene.Clock.RealDelta / SecondsOfCounting);
    }

    /// <summary>She was away again while the window was open.</summary>
    void TakeInMore()
    {
        if (_unpaid is null || _unpaid.Seconds >= Player.offlineTime.Value) return;
        _unpaid = _unpaid with { Seconds = Player.offlineTime.Value };
        Show(_unpaid);
    }

    void Show(TimeAwayPay pay)
    {
        _time.Text = $"{pay.Seconds / 3600:00}:{pay.Seconds / 60 % 60:00}:{pay.Seconds % 60:00}";
        _camp.DestroyKids();
        _camp.Add(new Camp(pay.Stage) { Fills = true });
        _goods.DestroyKids();
        foreach (var won in pay.Rewards) _goods.Add(new WonTile(won) { Grow = 1 });
        Count(0);
    }

    void Count(float share)
    {
        _counted = Math.Min(1, share);
        foreach (var tile in _goods.Kids.OfType<WonTile>()) tile.Count(_counted);
    }
}
