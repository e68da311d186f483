using System.Text.Json.Nodes;
using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Settings;

/// <summary>What a client needs before anybody signs in.</summary>
sealed class FirstSetting(AccountBook accounts)
{
    const int Global = 7;

    static readonly (string Name, int Value)[] Switches =
    [
        ("i_agree_alram", 0), ("i_firebase_analytics_log_on", 1), ("i_language_select", 1), ("i_region_select", 1),
        ("i_open_korea", 0), ("i_open_us", 0), ("i_open_japan", 0), ("i_open_taiwan", 0), ("i_open_asia", 0),
        ("i_open_europe", 0), ("i_open_global", 1), ("i_first_server", Global),
        ("i_appsflyer_can", 0), ("i_appsflyer_log", 1), ("i_appsflyer_eng", 1), ("i_appsflyer_kor", 1),
        ("i_appsflyer_jpn", 1), ("i_appsflyer_ger", 1), ("i_appsflyer_fra", 1), ("i_appsflyer_spa", 1),
        ("i_appsflyer_chn", 1), ("i_appsflyer_twn", 1), ("i_appsflyer_ita", 1), ("i_cloud_save_all", 1),
    ];

    readonly string[][] _links = [.. ServerTable.Rows("server-links.csv")];

    public JsonArray Answer(Call call)
    {
        var data = Reply.Data();
        foreach (string[] link in _links) data[link[0]] = link[1];
        data["baseNickSet"] = Nickname.Unchosen;
        foreach (var (name, value) in Switches) data[name] = value;
        data["loginTypeAND"] = "0001";
        data["epoTime"] = call.Seconds;
        if (accounts.Latest(call.Text("uidGS")) is { } account) data["lastRegion"] = account.Region;
        return [data];
    }
}
