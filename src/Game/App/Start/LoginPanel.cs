/*
 * Offers four ways to sign in, each a button wired to ZtAuth. The constructor builds them all
 * once; whenever the panel is shown, OfferedLogins decides which of them are active.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The ways to sign in that the server offers.</summary>
public sealed class LoginPanel : Column
{
    readonly Button[] _buttons;

    public LoginPanel()
    {
        Name = "login";
        Width = 460;
        Gap = Style.Gap;
        var auth = ZtAuth.Ins;
        // in the order of the server's switches
        _buttons =
        [
            Way("Title/Google", Style.Sky, auth.Button_Login_Google),
            Way("Title/Apple", Style.Violet, auth.Button_Login_Apple),
            Way("Title/GameService", Style.Mint, auth.Button_Login_GPGS),
            Way("Title/Guest", Style.Honey, auth.Button_Login_Anony).Named("guest"),
        ];
        foreach (var button in _buttons) Add(button);
    }

    protected override void OnShown()
    {
        // Button i obeys switch i, so both lists must keep the same order: with only switches 0
        // and 3 on, the first and the last button show.
        for (int i = 0; i < _buttons.Length; i++) _buttons[i].Active = ZtAuth.Ins.OfferedLogins[i];
    }

    static Button Way(string term, SKColor color, Action chosen) => Buttons.Make(term, color, chosen, style: Style.HeadingLight).Sized(460, 76);
}
