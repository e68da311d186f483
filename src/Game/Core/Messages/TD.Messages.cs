/*
 * Gives the game's system messages as properties whose names double as their keys. A getter calls
 * Message, the compiler hands over the property's name, and Text looks up "TD/" plus that name in
 * the Terms of the running game's Scene. Text then puts the support address where the term has its
 * placeholder. Because the lookup runs at each read, a string that a caller has kept doesn't
 * follow a later change of language; the property has to be read again.
 */
using System.Runtime.CompilerServices;

namespace Tarnwick.Game.Core;

/// <summary>The system's own messages.</summary>
public static partial class TD
{
    /// <summary>
    /// Replaces the exact marker {supportMail} in a term; a text without it stays as it is. Being a
    /// public constant, its value is compiled into other assemblies that use it, and they must be
    /// rebuilt when it changes.
    /// </summary>
    public const string SupportMail = "support@tarnwick.example";

    /// <summary>
    /// Reading this asks for "TD/POPUP_OK". Adding a message therefore takes a property and a term
    /// of the same name, and renaming one without the other breaks the link.
    /// </summary>
    public static string POPUP_OK => Message();
    public static string POPUP_CANCEL => Message();
    public static string OK => Message();
    public static string SERVER => Message();
    public static string TITLE_ERROR => Message();
    public static string TITLE_ACCOUNT => Message();
    public static string CAPTION => Message();
    public static string APP_NAME => Message();
    public static string RETRY => Message();
    public static string GO_CAFE => Message();
    public static string GO_UPDATE => Message();
    public static string MESSAGE_SERVER_FIRST_SETTING_NOT_INITIATED => Message();
    public static string MESSAGE_SERVER_CONNECT_FAIL_NETWORK_NOT_GOOD => Message();
    public static string MESSAGE_INTERNET_CONNECTION_ERROR => Message();
    public static string MESSAGE_SERVER_TOO_MANY_CONNECTION => Message();
    public static string MESSAGE_SERVER_DB_CONNECTION_FAIL => Message();
    public static string MESSAGE_SERVER_CONNECTION_FAIL => Message();
    public static string MESSAGE_NETWORK_501_GATEWAY_TIMEOUT => Message();
    public static string MESSAGE_HOST_ERROR => Message();
    public static string MESSAGE_INTERNAL_SERVER_ERROR => Message();
    public static string MESSAGE_NETWORK_UNKNOWN_ERROR => Message();
    public static string SERVER_MAINTAINANCE => Message();
    /// <summary>
    /// A term of its own beside SERVER_MAINTAINANCE: no time is filled in here, since the support
    /// address is the only thing that Text replaces.
    /// </summary>
    public static string SERVER_MAINTAINANCE_REST_OF_TIME => Message();
    public static string NETWORK_ERROR => Message();
    public static string DUEL_NETWORK_DEFEAT => Message();
    public static string NEED_RESTART_FOR_NEW_DB_DATA => Message();
    public static string UPDATE_NEEDED => Message();
    public static string UPDATE_GOTO_MARKET => Message();
    public static string FUNCTION_DEVELOPING => Message();
    public static string SUSPENDED_ACCOUNT => Message();
    public static string SUSPENSION_ENDS_ON => Message();
    public static string GPGS_LOGIN_FAILED => Message();
    public static string ANONY_LOGIN => Message();
    public static string NICKNAME_ALREADY_TAKEN => Message();
    public static string DELETE_ACCOUNT1 => Message();
    public static string DELETE_ACCOUNT2 => Message();
    public static string DELETE_ACCOUNT3 => Message();
    public static string SHOP => Message();
    public static string BUY_MASSAGE => Message();
    public static string GAME_EXIT => Message();
    public static string IAP_TITLE => Message();
    /// <summary>
    /// The mixed case goes into the key unchanged, as "TD/IAP_ERROR_DuplicateTransaction", so the
    /// name shouldn't be brought into line with its neighbours on its own.
    /// </summary>
    public static string IAP_ERROR_DuplicateTransaction => Message();
    public static string IAP_ERROR_ExistingPurchasePending => Message();
    public static string IAP_ERROR_PaymentDeclined => Message();
    public static string IAP_ERROR_ProductUnavailable => Message();
    public static string IAP_ERROR_SignatureInvalid => Message();
    public static string IAP_ERROR_Unknown => Message();
    public static string MAIL_PROCESSING_BEFORE => Message();
    public static string MAIL_RECOVERY => Message();
    public static string MAIL_RECOVERY_NONE => Message();
    public static string POST_EVENT => Message();
    public static string COUPON_REWARD => Message();
    public static string COUPON_ALREADY_REWARD => Message();
    public static string COUPON_END_REWARD => Message();
    public static string COUPON_WRONG_REWARD => Message();
    public static string WRONG_ERROR => Message();
    public static string REPORT_END_1 => Message();
    public static string REPORT_END_2 => Message();
    public static string ALARM => Message();
    public static string ALARM_DO_YOU_WANT_TO_AGREE => Message();
    public static string SIR_MAAM_FRONT => Message();
    public static string SIR_MAAM_BACK => Message();
    public static string AD_POPUP_1 => Message();
    public static string AD_POPUP_2 => Message();

    /// <summary>The text of any term, with the support's address where it names it.</summary>
    public static string Text(string term) =>
        RunningGame.Current.Get<Scene>().Terms[term].Replace("{supportMail}", SupportMail);

    /// <summary>
    /// The parameter must be left out: the compiler then fills in the name of the member that makes
    /// the call, which for a getter is the property's name. A helper placed between a property and
    /// this method would send its own name instead, and all the properties using it would ask for
    /// the same term.
    /// </summary>
    static string Message([CallerMemberName] string field = "") => Text($"TD/{field}");
}
