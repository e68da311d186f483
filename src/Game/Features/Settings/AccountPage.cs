/*
 * Sets two sheets side by side: who the player is, and what can be done for her progress and
 * account. The constructor lays out the rows once, while Show fills the texts and decides whether
 * renaming and coupons are offered, so those are only as fresh as its last call. The nickname goes
 * its own way: it is followed from OnWake on. The buttons hand their work to other classes and
 * keep no state here.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Coupon;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>Who plays and where, what keeps her progress safe, and the ways to help and out of the account.</summary>
sealed class AccountPage : Row
{
    readonly Label _nickname = Value("nickname"), _player = Value("player"), _device = Value("device"), _server = Value("server"), _version = Value("version");
    /// <summary>
    /// This button and the coupon's are fields because Show turns them on and off; the others are
    /// made in place.
    /// </summary>
    readonly Button _rename = SettingRow.Open("Settings/Change", static () => PopupManager.instance.Popup(GameScenePopupIndex.NickNameSetPopup)).Named("rename");
    readonly Button _coupon = Link(Icon.Coupon, "Menu/Coupon", CouponPopup.ShowPopup);

    public AccountPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        Add(SettingRow.Sheet(
            SettingRow.Heading("Settings/You"),
            new SettingRow(Icon.Profile, Style.Honey, "Settings/Nickname", _nickname, _rename),
            new SettingRow(Icon.Heart, Style.Honey, "Settings/Player", _player, Copies(static () => SignedIn.Ins.PlayerCode)),
            new SettingRow(Icon.Key, Style.Honey, "Settings/Device", _device, Copies(static () => SignedIn.Ins.UID)),
            new SettingRow(Icon.Globe, Style.Sky, "Clock/Server", _server),
            new SettingRow(Icon.Info, Style.Sky, "Settings/Version", _version)));
        // The coupon button, made with the fields, is placed here through Links before Show has
        // decided on it.
        Add(SettingRow.Sheet(
            SettingRow.Heading("Settings/Progress"),
            new SettingRow(Icon.Check, Style.Mint, "Settings/Save", SettingRow.About("Settings/SaveAbout"), SettingRow.Open("Settings/SaveNow", SettingPopup.CloudSaveJust, Style.Honey)),
            new SettingRow(Icon.Link, Style.Mint, "Settings/Link", SettingRow.About("Settings/LinkAbout"), SettingRow.Open("Settings/LinkNow", ZtAuth.Ins.Button_Guest_Link_With_Google)),
            new SettingRow(Icon.Mail, Style.Mint, "Settings/News", SettingRow.About("Settings/NewsAbout"), SettingRow.Open("Settings/Refresh", SettingPopup.GameMainCheckAll)),
            SettingRow.Heading("Settings/Links"), Links(),
            SettingRow.Heading("Settings/Leave"), Ways()));
    }

    public void Show()
    {
        _player.Text = SignedIn.Ins.PlayerCode;
        _device.Text = SignedIn.Ins.UID;
        _server.Text = SignedIn.Ins.ServerName;
        // Two versions go into one line: 1.2 and 34 would read "cv1.2  pv34".
        _version.Text = $"cv{OS_Support.GetGameVersion()}  pv{OS_Support.PackageVersion}";
        // Only the button goes while the quest gate is shut; the row with the nickname stays.
        _rename.Active = QuestGate.IsOpen("Nickname");
        _coupon.Active = GameManager.instance.enterCoupon.Shown;
    }

    protected override void OnWake()
    {
        var nickname = DB_PlayerGameData.Ins.nickname;
        // A nickname that isn't set yet is null and is shown as empty text.
        this.Follows([nickname], () => _nickname.Text = nickname.Value ?? "");
    }

    static Label Value(string name) => new(Style.SoftText) { Name = name, Plain = true };

    /// <summary>
    /// Takes a function, not a text, so the code is read at the press; the rows are built in the
    /// constructor, and a text taken then could be out of date.
    /// </summary>
    static Button Copies(Func<string> text) => SettingRow.Open("Settings/Copy", () => Pasteboard.Copy(text()));

    /// <summary>
    /// The term serves as the node's name too, so changing a term also changes the name by which
    /// the button is known.
    /// </summary>
    static Button Link(Icon icon, string term, Action open) => Buttons.Make(term, Style.Sky, open, icon).Named(term);

    /// <summary>
    /// Not static like Ways, since it places the _coupon of this very page.
    /// </summary>
    Grid Links() => new()
    {
        Columns = 2,
        Gap = Style.RowGap,
        CellHeight = 64,
        Content =
        [
            Link(Icon.Scroll, "Settings/Terms", static () => PopupManager.instance.Popup(GameScenePopupIndex.TermsOptionPopup)),
            Link(Icon.Community, "Settings/Community", ZtServerAction.Ins.Goto_CAFE_Page),
            Link(Icon.Mail, "Settings/Support", ZtServerAction.Ins.GoTo_SendMail),
            _coupon,
        ],
    };

    /// <summary>
    /// Both buttons grow by 1 and so share the width evenly.
    /// </summary>
    static Row Ways() => new()
    {
        Gap = Style.RowGap,
        Content =
        [
            Buttons.Make("Settings/LogOut", Style.Violet, SettingPopup.LogOut, Icon.Exit, grow: 1).Named("log out"),
            Buttons.Make("Settings/Delete", Style.Coral, SettingPopup.ClickDeleteAccount, Icon.Trash, grow: 1).Named("delete"),
        ],
    };
}
