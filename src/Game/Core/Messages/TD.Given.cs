/*
 * Turns a price tier into the text to show for it, and gives further system messages as
 * properties. A price depends on the language that GetLanguageType reports: CURRENCY_CODE reduces
 * its name to a number, and GetPriceString uses that to pick a column of the tier's row. The
 * messages go through Message, which makes the term's key from the property's own name. Nothing is
 * cached here, so prices and messages are worked out at each read.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public static partial class TD
{
    /// <summary>What the store's price tiers cost, in the currency of the player's language.</summary>
    static readonly Dictionary<int, CsvRow> Tiers = GameTable.Open("price-tiers.csv").Rows.ToDictionary(static row => row.Int("tier"));

    /// <summary>0 dollars, 1 won, 2 yen.</summary>
    public static int CURRENCY_CODE => GetLanguageType().Name switch { "KOR" => 1, "JPN" => 2, _ => 0 };

    /// <summary>
    /// With the language named "JPN", CURRENCY_CODE is 2 and the tier's "yen" text comes back as
    /// the table holds it, with no conversion or formatting.
    /// </summary>
    public static string GetPriceString(int tier)
    {
        // Tier 0 is answered before the table is asked, so it needs no row there.
        if (tier == 0) return FREE;
        // An unknown tier gives the four-letter word, not a null reference, so a caller's null
        // check won't notice it.
        if (!Tiers.TryGetValue(tier, out var row)) return "null";
        // Only the dollar price can be overridden on the device: the row names the setting to look
        // up, and its own "dollars" text is the fallback.
        return CURRENCY_CODE switch
        {
            1 => row.Text("won"),
            2 => row.Text("yen"),
            _ => DB_Pref.Store.Get(row.Text("setting"), row.Text("dollars")),
        };
    }

    public static string POPUP_MID => Message();
    public static string CANCEL => Message();
    public static string SOLUTION => Message();
    /// <summary>
    /// The spelling is part of the key, here "TD/SERVER_CONNECTION_FAILD_AND_TRY_AGAIN_1", so
    /// correcting it means renaming the term too.
    /// </summary>
    public static string SERVER_CONNECTION_FAILD_AND_TRY_AGAIN_1 => Message();
    public static string SERVER_CONNECTION_FAILD_AND_TRY_AGAIN_2 => Message();
    public static string SERVER_CONNECTION_FAILD_AND_TRY_AGAIN_3 => Message();
    public static string MESSAGE_SERVER_PROCESS_ERROR => Message();
    public static string SERVER_DOING_BEFORE_ACTION_WAIT_PLEASE => Message();
    public static string ERROR_VALIDATION_ERROR => Message();
    public static string ERROR_VALIDATION_ERROR_GOTO_STORE_ANDROID => Message();
    public static string ERROR_VALIDATION_ERROR_GOTO_STORE_IOS => Message();
    public static string ERROR_VALIDATION_ERROR_GOTO_STORE => Message();
    public static string CLOSE_MULTIPLE_LOG_INS => Message();
    public static string CLOSE_NO_LOG_IN_INFORMATION => Message();
    public static string NICKNAME => Message();
    public static string LOCAL_SAVE_DATA_OUTDATED => Message();
    public static string GAME_A_QUANTUM_DATA_ISSUE => Message();
    public static string GAME_B_QUANTUM_DATA_ISSUE => Message();
    public static string GAME_DATA_RESET_ERROR => Message();
    public static string GAME_PROGRAM_VERSION_ERROR => Message();
    public static string EMPTY_VALUE_ERROR => Message();
    public static string PROCESSING_JUNK_ACCOUNT_INFORMATION => Message();
    public static string ACCOUNT_IS_ALREADY_LINKED => Message();
    public static string FREE => Message();
    public static string IAP_NEED_INIT => Message();
    public static string ALARM_NEED_APP_SETTING => Message();
    /// <summary>
    /// The five numbered texts are separate terms, and choosing among them is left to the caller.
    /// </summary>
    public static string NOTIFICATION_DAILY_CHECK_1 => Message();
    public static string NOTIFICATION_DAILY_CHECK_2 => Message();
    public static string NOTIFICATION_DAILY_CHECK_3 => Message();
    public static string NOTIFICATION_DAILY_CHECK_4 => Message();
    public static string NOTIFICATION_DAILY_CHECK_5 => Message();
    public static string NOTIFICATION_NON_PLAY_REWARD_1 => Message();
    public static string NOTIFICATION_NON_PLAY_REWARD_2 => Message();
    public static string NOTIFICATION_NON_PLAY_REWARD_3 => Message();
    public static string NOTIFICATION_NON_PLAY_REWARD_4 => Message();
}
