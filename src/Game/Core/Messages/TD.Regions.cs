namespace Tarnwick.Game.Core;

/// <summary>Which of the open server regions a player belongs to.</summary>
public static partial class TD
{
    /// <summary>Which settings of the server are held; 0 has the next reply bring them whole.</summary>
    public const string SettingVersionKey = "GAME_SETTING_VERSION";

    const string RegionKey = "GAME_LOCAL";
    const int Korea = 1, Global = 7, World = 8;

    /// <summary>The region that this device remembers, -1 where it remembers none.</summary>
    public static int SavedRegion => DB_Pref.Store.Get(RegionKey, SavedOwner.Find()?.Region ?? -1);

    /// <param name="last">Where the server last saw this player; it counts where the device has forgotten.</param>
    static void ChooseRegion(GameLanguage language, bool isFirstRun, int last)
    {
        int saved = SavedRegion is > 0 and var known ? known : last;
        int region = saved switch
        {
            World => World,
            >= Korea and <= Global => Region(saved),
            _ => isFirstRun ? Region(language.HomeRegion) : Region(language.HomeRegion, language.SecondRegion),
        };
        Enter(region, saved);
    }

    /// <summary>The player has chosen another region.</summary>
    public static void EnterRegion(int region) => Enter(region, DB_Pref.Store.Get(RegionKey, -1));

    /// <summary>Each region has settings of its own.</summary>
    static void Enter(int region, int before)
    {
        if (region != before) DB_Pref.Store.Set(SettingVersionKey, 0);
        SignedIn.Ins.iServerRegion = region;
        DB_Pref.Store.Set(RegionKey, region);
    }

    /// <summary>The first wish that is open, else the one that the server names, else the last open one.</summary>
    static int Region(params ReadOnlySpan<int> wishes)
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
        int home = world[wishes[0] - 1];
        if (home != 0) return home == 1 ? World : SignedIn.Ins.iServerRegion;
        foreach (int wish in wishes)
            if (open[wish - 1] == 1) return wish;
        return setting.i_first_server > 0 ? setting.i_first_server : Math.Max(Korea, Array.LastIndexOf(open, 1) + 1);
    }
}
