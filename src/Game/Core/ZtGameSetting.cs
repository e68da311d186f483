using System.Globalization;
using System.Text.Json;

namespace Tarnwick.Game.Core;

/// <summary>
/// What the game server tunes. A set that it sends is kept on the device for every account; a load brings it into
/// the fields, which all other code reads.
/// </summary>
public sealed partial class ZtGameSetting
{
    const float ShortestCollectionInterval = 10;

    public static ZtGameSetting Ins => RunningGame.Current.Get<ZtGameSetting>();

    /// <summary>Tells the main scene whether its hot-time mark shows.</summary>
    public event Action<bool>? HotTimeSettled;

    /// <summary>Milestones and purchases are told to the attribution.</summary>
    public bool TellsAttribution => i_appsflyer_can == 1 && i_appsflyer_log == 1 && TellsOf(TD.SpokenLanguage) == 1;

    public bool IsHotTime => f_hottime_gold > 0 || f_hottime_exp > 0 || f_hottime_item > 0;

    /// <summary>Keeps a set by key; the beginning of a key tells its type. What doesn't read as that type is left out.</summary>
    public void SaveGameSettingAtClient(JsonElement set)
    {
        var store = DB_Pref.Store;
        foreach (var setting in set.EnumerateObject())
            if (Read(setting.Name, setting.Value) is { } value) store.Set(setting.Name, value);
    }

    public void InitGameSettingAtClient()
    {
        SettingsLoader.Load(this, DB_Pref.Store);
        f_gc_cooltime = Math.Max(f_gc_cooltime, ShortestCollectionInterval);
    }

    public void InitGameSettingForVisible() => HotTimeSettled?.Invoke(IsHotTime);

    int TellsOf(GameLanguage language) => language.Name switch
    {
        "KOR" => i_appsflyer_kor,
        "JPN" => i_appsflyer_jpn,
        "CHN" => i_appsflyer_chn,
        "TWN" => i_appsflyer_twn,
        "SPA" => i_appsflyer_spa,
        "GER" => i_appsflyer_ger,
        "ITA" => i_appsflyer_ita,
        "FRA" => i_appsflyer_fra,
        _ => i_appsflyer_eng,
    };

    static StoredValue? Read(string key, JsonElement value)
    {
        string text = value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
        return key[..(key.IndexOf('_') + 1)] switch
        {
            "s_" => text,
            "i_" => Number<int>(text) is { } number ? number : null,
            "l_" => Number<long>(text) is { } number ? number : null,
            "f_" => Number<float>(text) is { } number ? number : null,
            "dc_" => Number<decimal>(text) is { } number ? number : null,
            _ => null,
        };
    }

    static T? Number<T>(string text) where T : struct, IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
}
