namespace Tarnwick.Server.Requests;

/// <summary>Ends a request with an error code that the client turns into a message, or into the game's end.</summary>
public sealed class Refusal(string code, string detail = "") : Exception
{
    public const string WrongData = "serveraction_wrong_data_1";
    public const string NotSignedIn = "account_login_check_validation_error_3";
    public const string SignedInElsewhere = "account_login_check_validation_duplicate_access";
    public const string NotKept = "server_data_not_kept";
    public const string NoUserId = "ostrelle_register_null_id_error";
    public const string NotOffered = "ostrelle_champs_developing";

    public string Code => code;
    public string Text => $"{code}:{detail}";
    public override string Message => Text;
}
