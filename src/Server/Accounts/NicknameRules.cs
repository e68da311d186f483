using Tarnwick.Protocol;
using Tarnwick.Server.Requests;

namespace Tarnwick.Server.Accounts;

/// <summary>The server has the last word on names, so it checks again what the client checked.</summary>
static class NicknameRules
{
    public const string Taken = "account_nickname_change_duplicated";
    public const string TooShort = "account_register_nickname_length_min_error";
    public const string TooLong = "account_register_nickname_length_error";
    public const string Wrong = "account_register_nickname_wrong_error";

    const int Shortest = 1, Longest = 8;

    public static void Check(string name)
    {
        int length = Nickname.Length(name);
        if (length < Shortest) throw new Refusal(TooShort);
        if (length > Longest) throw new Refusal(TooLong);
        if (Nickname.ContainsSpecialCharacter(name)) throw new Refusal(Wrong);
    }
}
