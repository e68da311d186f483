using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>The player's nickname, and reports of rude chat lines.</summary>
public sealed partial class ZtServerAction
{
    const int KoreanRegion = 1;

    bool _isRenaming;

    /// <summary>Raised when the server has accepted a new nickname.</summary>
    public event Action? NicknameChanged;

    public static bool ContainsSpecialCharacter(string str) => Nickname.ContainsSpecialCharacter(str);

    /// <summary>Sends only a name that stands a chance, one at a time; the server has the last word.</summary>
    /// <param name="isPaid">It costs diamonds once it is accepted.</param>
    public void account_nickname_change_doing(string newNickname, bool isPaid = false)
    {
        if (!She.bLogined || _isRenaming) return;
        if (Objection(newNickname) is { } objection)
        {
            UI_PopUp.MakePopUp_OK(TD.TITLE_ACCOUNT, objection, false);
            return;
        }
        var json = MakeSendingJsonClass("account_nickname_change", "account");
        json.Set("newNickname", newNickname);
        _isRenaming = true;
        Send_Http_Post(json, reply =>
        {
            _isRenaming = false;
            account_nickname_change(reply, isPaid);
        });
    }

    string? Objection(string name)
    {
        int length = Nickname.Length(name);
        var terms = Scene.Terms;
        if (length < Setting.i_nickname_min) return terms.Format("New/Profile_Popup_Mintext", Setting.i_nickname_min);
        if (length > Setting.i_nickname_max) return terms.Format("New/Profile_Popup_Maxtext", Setting.i_nickname_max);
        if (name == DB_PlayerGameData.Ins.nickname.Value) return terms["New/Profile_Popup_SameName"];
        if (BadWords.Ins.Contains(name)) return terms["New/Profile_Popup_BadWord"];
        if (She.iServerRegion == KoreanRegion && Nickname.HasIdeographs(name)) return terms["New/Profile_Popup_BadWord"];
        return ContainsSpecialCharacter(name) ? terms["New/Profile_Popup_Notext"] : null;
    }

    void account_nickname_change(HttpReply reply, bool isPaid) => TakeReply(reply, json =>
    {
        She.NICKNAME_IN_GAME = json.Last().Text("newNickname");
        DB_PlayerGameData.Ins.nickname.Value = She.NICKNAME_IN_GAME;
        UI_PopUp.MakePopUp_OK(TD.APP_NAME, TextTable.Fill(TD.Text("New/Profile_Popup_Done"), She.NICKNAME_IN_GAME), false);
        if (isPaid) NickNameSet.Ins.RealChangeNameToPay();
        NicknameChanged?.Invoke();
    });

    /// <param name="done">Hears whether the server has taken the report.</param>
    public void chat_report_doing(int userNoOpp, string nicknameOpp, string chatMsg, Action<bool>? done = null)
    {
        if (!She.bLogined)
        {
            done?.Invoke(false);
            return;
        }
        string nickname = DB_Pref.GetPrefString("nickname");
        var json = MakeSendingJsonClass("chat_report", "chat");
        json.Set("nickname", nickname);
        json.Set("userNoOpp", userNoOpp);
        json.Set("nicknameOpp", nicknameOpp);
        json.Set("chatMsg", chatMsg);
        Send_Http_Post(json, reply =>
        {
            bool isTaken = chat_report(reply, nickname, nicknameOpp);
            done?.Invoke(isTaken);
        });
    }

    bool chat_report(HttpReply reply, string nickname, string opponent) => Refined.Accepted == TakeReply(reply, _ => UI_PopUp.MakePopUp_OK(
        TD.APP_NAME, $"[ {Green(nickname)}]{TD.REPORT_END_1} [ {Green(opponent)}]\n{TD.REPORT_END_2}", false));

    static string Green(string name) => $"<color=#55ff55>{name} </color>";
}
