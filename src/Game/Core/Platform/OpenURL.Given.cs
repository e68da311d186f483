using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public static partial class OpenURL
{
    static readonly Dictionary<string, string> FixedPages = GameTable.Open("web-pages.csv").Rows
        .ToDictionary(static row => row.Text("name"), static row => row.Text("address"));

    static ZtGameSetting Setting => ZtGameSetting.Ins;

    public static void CafeURL() => Open(Linked("URL_COMMUNITY", "KOR", "JPN", "TWN"));
    public static void PersonalURL() => Open(Linked("URL_PERSONAL_INFORMATION_PROCESSING_POLICY", "KOR", "JPN"));
    public static void TermsAndConditionsURL() => Open(Linked("URL_TERMS_AND_CONDITIONS", "KOR", "JPN"));
    public static void PolicyURL() => Open(Linked("URL_GAME_SERVICE_INO", "KOR"));

    public static void EventURL() => Open(Setting.s_url_event_hot);
    public static void CouponURL() => Open(Setting.s_url_event_setting);
    public static void ChatURL() => Open(Setting.s_url_event_chat);
    public static void ChatReviewURL() => Open(Setting.s_url_event_page);

    public static void DeleteURL() => Open(FixedPages["URL_DELETE_PAGE"]);
    public static void AbilityURL() => Open(FixedPages[InLanguage("URL_ABILITY_GUIDE", "KOR")]);
    public static void GuideURL() => Open(FixedPages["URL_GUIDE_BOARD"]);

    static string Linked(string family, params string[] languages) => ServerLinks.Ins[InLanguage(family, languages)];

    /// <param name="languages">Those with a page of their own; all others share one.</param>
    static string InLanguage(string family, params string[] languages)
    {
        string language = TD.GetLanguageType().PackageName switch
        {
            "Korean" => "KOR",
            "Japanese" => "JPN",
            "Chinese-TC" => "TWN",
            _ => "",
        };
        return $"{family}_{(languages.Contains(language) ? language : "GLO")}";
    }
}
