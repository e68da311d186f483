using System.Globalization;
using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>The language that the player chose. Until then the device's language counts.</summary>
public static partial class TD
{
    const string LanguageKey = "GAME_LANGUAGE";

    static readonly GameLanguage[] Known = GameTable.Open("languages.csv").Read(GameLanguage.Read);

    /// <summary>The languages that the game speaks.</summary>
    public static IReadOnlyList<GameLanguage> Languages { get; } = [.. Known.DistinctBy(static language => language.Texts)];

    /// <summary>The one whose texts show, which for many devices is English.</summary>
    public static GameLanguage SpokenLanguage
    {
        get
        {
            string texts = GetLanguageType().Texts;
            return Languages.First(language => language.Texts == texts);
        }
    }

    static int SavedLanguage => DB_Pref.Store.Get(LanguageKey, -1);

    public static GameLanguage GetLanguageType()
    {
        int saved = SavedLanguage;
        return saved == -1 ? OfDevice(GameOptions.Current.DeviceLanguage) : Known.FirstOrDefault(language => language.Value == saved) ?? Known[0];
    }

    /// <summary>Settles language and region once the server has told which regions are open.</summary>
    /// <param name="lastRegion">Where it last saw this player, if it was asked; else 0.</param>
    public static void Init(int lastRegion = 0)
    {
        bool isFirstRun = SavedLanguage == -1;
        // the server hears once what a device speaks, and from then on what its player reads
        var language = isFirstRun ? GetLanguageType() : SpokenLanguage;
        ResetLanguage(language.Value);
        ChooseRegion(language, isFirstRun, lastRegion);
    }

    /// <summary>Speaks another language from now on, and at every later start.</summary>
    /// <param name="languageType">The value of one of <see cref="Languages"/>.</param>
    /// <param name="unused">Callers hand it in; it changes nothing.</param>
    public static void ResetLanguage(int languageType, int unused = 0)
    {
        if (SavedLanguage != languageType) ChangeLanguage(languageType);
    }

    public static void ChangeLanguage(int languageType)
    {
        DB_Pref.Store.Set(LanguageKey, languageType);
        DB_Pref.Store.Save();
        ShowLanguage();
        GlobalEventModule.EmitEvent(DataChanged.OnLanguageChanged);
    }

    /// <summary>Brings the texts of the chosen language to the screen.</summary>
    public static void ShowLanguage() => RunningGame.Current.Get<Scene>().Terms.Language = GetLanguageType().Texts;

    /// <summary>How the language of these texts writes numbers.</summary>
    public static NumberFormatInfo MarksOf(string texts) => (Known.FirstOrDefault(language => language.Texts == texts) ?? Known[0]).Marks;

    static GameLanguage OfDevice(string? name) =>
        Known.FirstOrDefault(language => language.Device.Contains(name))
        ?? Known.FirstOrDefault(language => language.Device.Contains(name?.Split('-')[0]))
        ?? Known[0];
}
