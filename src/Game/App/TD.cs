using Tarnwick.Game.Core;
using Tarnwick.Game.Data;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.App;

/// <summary>The language and the region that the player chose. A device without a choice speaks English.</summary>
public static partial class TD
{
    const string LanguageKey = "GAME_LANGUAGE", RegionKey = "GAME_LOCAL";
    const int Korea = 1, Global = 7, World = 8;

    static readonly GameLanguage[] Languages = GameTable.Open("languages.csv").Read(GameLanguage.Read);

    public static GameLanguage GetLanguageType()
    {
        int saved = DB_Pref.Store.Get(LanguageKey, -1);
        return Languages.FirstOrDefault(language => language.Value == saved) ?? Languages[0];
    }

    /// <summary>Settles language and region once the server has told which regions are open.</summary>
    public static void Init()
    {
        var language = GetLanguageType();
        RunningGame.Current.Get<Scene>().Terms.Language = language.Texts;
        DB_Pref.Store.Set(LanguageKey, language.Value);

        int saved = DB_Pref.Store.Get(RegionKey, -1);
        int region = Region(saved is >= Korea and <= Global ? saved : language.HomeRegion);
        if (region != saved) DB_Pref.Store.Set("GAME_SETTING_VERSION", 0);
        ZtServerAction.Ins.iServerRegion = region;
        DB_Pref.Store.Set(RegionKey, region);
    }

    /// <summary>The wished region if it is open, else the one that the server names, else the first open one.</summary>
    static int Region(int wished)
    {
        var setting = ZtGameSetting.Ins;
        int[] world =
        [
            setting.i_world_korea, setting.i_world_us, setting.i_world_japan, setting.i_world_taiwan,
            setting.i_world_asia, setting.i_world_europe, setting.i_world_global,
        ];
        int[] open =
        [
            setting.i_open_korea, setting.i_open_us, setting.i_open_japan, setting.i_open_taiwan,
            setting.i_open_asia, setting.i_open_europe, setting.i_open_global,
        ];
        if (world[wished - 1] != 0) return world[wished - 1] == 1 ? World : ZtServerAction.Ins.iServerRegion;
        if (open[wished - 1] == 1) return wished;
        return setting.i_first_server > 0 ? setting.i_first_server : Math.Max(Korea, Array.LastIndexOf(open, 1) + 1);
    }
}
