using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>What every request begins with: who asks, from where, with which build.</summary>
public sealed partial class ZtServerAction
{
    const string GameVersionKey = "BEFORE_GAME_VERSION_FOR_SETTING_VERION";

    JsonFields MakeSendingJsonClass(string action, string group = "")
    {
        var json = new JsonFields();
        json.Set("sr", She.iServerRegion.ToString());
        json.Set("sv", She.iServerNo.ToString());
        json.Set("cv", OS_Support.GetGameVersion());
        json.Set("cvc", OS_Support.bundleVersion);
        if (She.bLogined && She.LK.Length > 0 && She.UN != -1)
        {
            json.Set("userNo", She.UN.ToString());
            json.Set("lk", She.LK);
        }
        json.Set("uidGS", She.UID_GS);
        json.Set("uid", She.UID);
        json.Set("gsv", SettingVersion().ToString());
        json.Set("os", OS_Support.Platform);
        json.Set("lt", TD.GetLanguageType().Name);
        json.Set("cl", TD.GetLanguageType().PackageName);
        json.Set("clc", TD.GetLanguageType().Code);
        AddAction(json, action, group);
        json.Set("sum", Random.Shared.Next(9).ToString());
        return json;
    }

    /// <summary>For what is asked before anybody has signed in.</summary>
    JsonFields MakeSendingJsonClass_WithoutAccountData(string action, string group = "")
    {
        She.UID = OS_Support.DeviceId;
        var json = new JsonFields();
        json.Set("cv", OS_Support.GetGameVersion());
        json.Set("uid", She.UID);
        json.Set("gsv", "1020003000");
        json.Set("os", OS_Support.Platform);
        json.Set("lt", TD.GetLanguageType().Name);
        AddAction(json, action, group);
        json.Set("beforeServerKey", "-1");
        json.Set("sum", Random.Shared.Next(9).ToString());
        return json;
    }

    static void AddAction(JsonFields json, string action, string group)
    {
        json.Set("action", action);
        if (group.Length > 0) json.Set("extra", group);
    }

    /// <summary>A new version of the game asks for all settings again, and so does a sign-in after damage that may have taken some.</summary>
    static int SettingVersion()
    {
        var store = DB_Pref.Store;
        string version = OS_Support.GetGameVersion();
        if (store.HasGaps && !She.bLogined || store.Get(GameVersionKey, "1.1.1") != version) store.Set(TD.SettingVersionKey, 0);
        store.Set(GameVersionKey, version);
        return store.Get(TD.SettingVersionKey, 0);
    }
}
