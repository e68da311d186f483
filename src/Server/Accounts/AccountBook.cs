using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;
using Tarnwick.Protocol;
using Tarnwick.Server.Chat;
using Tarnwick.Server.Requests;
using Tarnwick.Server.Storage;

namespace Tarnwick.Server.Accounts;

/// <summary>All accounts. A player has one in each region.</summary>
/// <param name="isForOnePlayer">Whoever is unknown is her, on a device that has forgotten who she was.</param>
public sealed class AccountBook(Database database, ChatRelay chat, bool isForOnePlayer)
{
    const string Columns = "no, region, uid, nickname, saveVer";

    public Account? Find(int region, string uid) =>
        database.First($"SELECT {Columns} FROM accounts WHERE region = $1 AND uid = $2", Read, region, uid);

    /// <summary>The account of this number, if the key is the one that its last sign-in was given.</summary>
    public Account? WithKey(long no, string loginKey) => loginKey.Length == 0 ? null
        : database.First($"SELECT {Columns} FROM accounts WHERE no = $1 AND loginKey = $2", Read, no, Hash(loginKey));

    public Account? WithKey(string loginKey) => loginKey.Length == 0 ? null
        : database.First($"SELECT {Columns} FROM accounts WHERE loginKey = $1", Read, Hash(loginKey));

    /// <summary>The account that this player used last, in whatever region.</summary>
    public Account? Latest(string uid) =>
        database.First($"SELECT {Columns} FROM accounts WHERE uid = $1 OR $2 ORDER BY uid = $1 DESC, heard DESC", Read, uid, isForOnePlayer);

    /// <summary>Her accounts go over to the id that her device has now.</summary>
    public void Recognise(string uid)
    {
        if (Latest(uid) is { } hers && hers.Uid != uid) database.Do("UPDATE accounts SET uid = $2 WHERE uid = $1", hers.Uid, uid);
    }

    public Account Create(int region, string uid, long now)
    {
        database.Do(
            "INSERT INTO accounts (region, uid, nickname, saveVer, heard) VALUES ($1, $2, $3, 0, $4)",
            region, uid, Nickname.Unchosen + Guid.NewGuid(), now);
        long no = database.Number("SELECT last_insert_rowid()");
        database.Do("UPDATE accounts SET nickname = $2 WHERE no = $1", no, Nickname.Unchosen + no);
        return Find(region, uid)!;
    }

    public bool Has(long no) => database.Number("SELECT COUNT(*) FROM accounts WHERE no = $1", no) > 0;

    /// <summary>Gives a new login key; older ones stop working. Only its hash is kept.</summary>
    public string SignIn(Account account)
    {
        string key = RandomNumberGenerator.GetHexString(32, true);
        database.Do("UPDATE accounts SET loginKey = $2 WHERE no = $1", account.No, Hash(key));
        database.Afterwards(() => chat.ShutOut(account.No));
        return key;
    }

    public void Rename(Account account, string nickname)
    {
        bool taken = database.Number(
            "SELECT COUNT(*) FROM accounts WHERE region = $1 AND nickname = $2 AND no <> $3",
            account.Region, nickname, account.No) > 0;
        if (taken) throw new Refusal(NicknameRules.Taken);
        database.Do("UPDATE accounts SET nickname = $2 WHERE no = $1", account.No, nickname);
        database.Afterwards(() => chat.Rename(account.No, nickname));
    }

    public void Delete(Account account)
    {
        database.Do("DELETE FROM accounts WHERE no = $1", account.No);
        database.Afterwards(() => chat.ShutOut(account.No));
    }

    static Account Read(SqliteDataReader row) =>
        new(row.GetInt32(0), row.GetInt32(1), row.GetString(2), row.GetString(3), row.GetInt64(4));

    static byte[] Hash(string key) => SHA256.HashData(Encoding.UTF8.GetBytes(key));
}
