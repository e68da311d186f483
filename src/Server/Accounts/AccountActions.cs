using System.Text.Json.Nodes;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Saves;
using Tarnwick.Server.Settings;

namespace Tarnwick.Server.Accounts;

/// <summary>Signing in, changing the name, and leaving for good.</summary>
sealed class AccountActions(AccountBook accounts, SaveBook saves, ServedSettings settings, NewcomerGifts gifts)
{
    public const int ServerNo = 1;

    const int NoAccount = 1, SignedIn = 0;

    /// <summary>There is no identity provider that this server could ask about a token.</summary>
    public JsonArray ExchangeToken(Call call) => throw new Refusal(Refusal.NotOffered);

    public JsonArray StartCheck(Call call)
    {
        string uid = call.Text("uidGS");
        if (uid is "" or "null") throw new Refusal(Refusal.NoUserId);

        int region = (int)call.Number("sr");
        var data = Reply.Data();
        settings.AddTo(data, call);
        // her device sends no name as long as it knows nobody
        bool isNewcomer = call.Text("newNickname").Length == 0;
        if (isNewcomer) accounts.Recognise(uid);
        var account = accounts.Find(region, uid);
        if (account is null && isNewcomer) data["accountStatus"] = NoAccount;
        else AddAccount(data, account ?? Welcome(region, uid, call), call);
        return [data];
    }

    public JsonArray ChangeNickname(Call call)
    {
        string name = call.Text("newNickname");
        NicknameRules.Check(name);
        accounts.Rename(call.Account, name);
        return Reply.Yes(("newNickname", name));
    }

    public JsonArray Delete(Call call)
    {
        accounts.Delete(call.Account);
        return Reply.Yes();
    }

    Account Welcome(int region, string uid, Call call)
    {
        var account = accounts.Create(region, uid, call.Seconds);
        gifts.Give(account, call);
        return Named(account, call.Text("newNickname"));
    }

    /// <summary>A device that has outlived its account brings a name along; others name none that could be hers.</summary>
    Account Named(Account account, string name)
    {
        try
        {
            NicknameRules.Check(name);
            accounts.Rename(account, name);
            return account with { Nickname = name };
        }
        catch (Refusal)
        {
            return account;
        }
    }

    void AddAccount(JsonObject data, Account account, Call call)
    {
        bool behind = call.Number("saveVer") < account.SaveVer;
        var saved = behind ? saves.Everything(account) : [];
        saved["nickname"] = account.Nickname;
        if (behind) saved["saveVer"] = account.SaveVer;

        data["accountStatus"] = SignedIn;
        data["userNo"] = account.No;
        data["lk"] = accounts.SignIn(account);
        data["gameData"] = saved;
        data["isLoadFromServer"] = behind ? 1 : 0;
        data["saveVer"] = account.SaveVer;
        data["serverNo"] = ServerNo;
    }
}
