using Tarnwick.Game.Core;
using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.App;

/// <summary>The language and the region that the player chose. Until then the device's language counts.</summary>
public static partial class TD
{
    const string LanguageKey = "GAME_LANGUAGE", RegionKey = "GAME_LOCAL";
    const int Korea = 1, Global = 7, World = 8;

    /// <summary>The languages that the game speaks.</summary>
    public static IReadOnlyList<GameLanguage> Languages { get; } = GameTable.Open("languages.csv").Read(GameLanguage.Read);

    public static GameLanguage GetLanguageType()
    {
        int saved = DB_Pref.Store.Get(LanguageKey, -1);
        return Languages.FirstOrDefault(language => language.Value == saved) ?? Languages[0];
    }

    /// <summary>Speaks another language from now on, and at every later start.</summary>
    /// <param name="languageType">The value of one of <see cref="Languages"/>.</param>
    /// <param name="unused">Callers hand it in; it changes nothing.</param>
    public static void ResetLanguage(int languageType, int unused = 0)
    {
        if (DB_Pref.Store.Get(LanguageKey, -1) != languageType) ChangeLanguage(languageType);
    }

    public static void ChangeLanguage(int languageType)
    {
        DB_Pref.Store.Set(LanguageKey, languageType);
        DB_Pref.Store.Save();
        RunningGame.Current.Get<Scene>().Terms.Language = GetLanguageType().Texts;
        GlobalEventModule.EmitEvent(DataChanged.OnLanguageChanged);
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
