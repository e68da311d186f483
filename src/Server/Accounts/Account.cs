namespace Tarnwick.Server.Accounts;

public sealed record Account(int No, int Region, string Uid, string Nickname, long SaveVer);
