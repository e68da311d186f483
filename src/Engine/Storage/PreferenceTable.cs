using System.Globalization;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Tarnwick.Engine;

/// <summary>
/// The one table of a preference file. SQLite notices a broken page but not a changed digit, so each row carries a
/// seal that only its own key and value fit.
/// </summary>
sealed class PreferenceTable : IDisposable
{
    /// <summary>Files of version 0 have no seals yet.</summary>
    const int Version = 1;

    readonly SqliteConnection _connection;
    int _version;

    PreferenceTable(string source, SqliteOpenMode mode)
    {
        _connection = new(new SqliteConnectionStringBuilder { DataSource = source, Mode = mode, Pooling = false, DefaultTimeout = 1 }.ToString());
        _connection.Open();
    }

    /// <summary>Locks the file for this game, and makes it where there is none.</summary>
    public static PreferenceTable Open(string path) => Prepared(new(path, SqliteOpenMode.ReadWriteCreate), static table =>
    {
        table.Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
        // what was deleted must not be found again in a damaged file
        table.Run("PRAGMA secure_delete = ON");
        table.ReadVersion();
        if (table._version == 0) table.AddSeals();
    });

    /// <summary>Changes nothing in the file, nor beside it. What only the journal holds is left out.</summary>
    public static PreferenceTable OpenToRead(string path) => Prepared(new(new Uri(Path.GetFullPath(path)).AbsoluteUri + "?immutable=1", SqliteOpenMode.ReadOnly), static table =>
    {
        // lets it read a file that has lost its end
        table.Run("PRAGMA writable_schema = ON");
        table.ReadVersion();
    });

    public bool Exists
    {
        get
        {
            using var command = Command("SELECT COUNT(*) FROM sqlite_schema WHERE name = 'preference'");
            return command.ExecuteScalar() is > 0L;
        }
    }

    /// <summary>Reads what can be read; false when that isn't everything.</summary>
    public bool ReadInto(Dictionary<string, StoredValue> values)
    {
        bool whole = IsSound() & Read("ASC", values);
        // from the other end it reaches what lies behind a broken page
        return whole || Read("DESC", values) && false;
    }

    /// <summary>All or nothing; a null deletes.</summary>
    public void Put(IEnumerable<KeyValuePair<string, StoredValue?>> changes)
    {
        using var transaction = _connection.BeginTransaction();
        PutEach(changes);
        transaction.Commit();
    }

    public void WriteJournalBack() => Run("PRAGMA wal_checkpoint(TRUNCATE)");

    public void Dispose() => _connection.Dispose();

    static PreferenceTable Prepared(PreferenceTable table, Action<PreferenceTable> prepare)
    {
        try
        {
            prepare(table);
            return table;
        }
        catch
        {
            table.Dispose();
            throw;
        }
    }

    void AddSeals()
    {
        using var transaction = _connection.BeginTransaction();
        Run("CREATE TABLE IF NOT EXISTS preference (key TEXT PRIMARY KEY, kind INTEGER NOT NULL, value NOT NULL) WITHOUT ROWID");
        var unsealed = new Dictionary<string, StoredValue>();
        if (!ReadInto(unsealed)) return;
        Run("ALTER TABLE preference ADD COLUMN seal INTEGER");
        PutEach(unsealed.Select(static pair => KeyValuePair.Create(pair.Key, (StoredValue?)pair.Value)));
        Run($"PRAGMA user_version = {Version}");
        transaction.Commit();
        _version = Version;
    }

    void PutEach(IEnumerable<KeyValuePair<string, StoredValue?>> changes)
    {
        using var put = Command(
            "INSERT OR REPLACE INTO preference (key, kind, value, seal) VALUES ($key, $kind, $value, $seal)",
            "$key", "$kind", "$value", "$seal");
        using var delete = Command("DELETE FROM preference WHERE key = $key", "$key");
        foreach (var (key, value) in changes)
        {
            var command = value == null ? delete : put;
            command.Parameters[0].Value = key;
            if (value is { } kept)
            {
                object cell = Cell(kept);
                put.Parameters[1].Value = (int)kept.Kind;
                put.Parameters[2].Value = cell;
                put.Parameters[3].Value = Seal(key, kept.Kind, cell);
            }
            command.ExecuteNonQuery();
        }
    }

    bool IsSound()
    {
        try
        {
            using var check = Command("PRAGMA quick_check(1)");
            return check.ExecuteScalar() is "ok";
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    bool Read(string order, Dictionary<string, StoredValue> values)
    {
        bool whole = true;
        try
        {
            using var command = Command($"SELECT key, kind, value, {(_version == 0 ? "NULL" : "seal")} FROM preference ORDER BY key {order}");
            using var row = command.ExecuteReader();
            while (row.Read())
                if (Value(row) is { } value) values[row.GetString(0)] = value;
                else whole = false;
            return whole;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    StoredValue? Value(SqliteDataReader row)
    {
        try
        {
            var value = Value((StoredKind)row.GetInt32(1), row);
            return _version == 0 || row.GetInt64(3) == Seal(row.GetString(0), value.Kind, Cell(value)) ? value : default(StoredValue?);
        }
        catch (Exception unreadable) when (unreadable is InvalidOperationException or InvalidCastException or FormatException or OverflowException)
        {
            return null;
        }
    }

    static object Cell(StoredValue value) => value.Kind switch
    {
        StoredKind.Bool or StoredKind.Int or StoredKind.Long => value.AsLong,
        StoredKind.Float or StoredKind.Double => BitConverter.DoubleToInt64Bits(value.AsDouble),
        StoredKind.Decimal => value.AsDecimal.ToString(CultureInfo.InvariantCulture),
        _ => AsSqliteKeepsIt(value.AsText),
    };

    static StoredValue Value(StoredKind kind, SqliteDataReader row) => kind switch
    {
        StoredKind.Bool => row.GetInt64(2) != 0,
        StoredKind.Int => row.GetInt32(2),
        StoredKind.Long => row.GetInt64(2),
        StoredKind.Float => (float)BitConverter.Int64BitsToDouble(row.GetInt64(2)),
        StoredKind.Double => BitConverter.Int64BitsToDouble(row.GetInt64(2)),
        StoredKind.Decimal => decimal.Parse(row.GetString(2), CultureInfo.InvariantCulture),
        _ => row.GetString(2),
    };

    /// <summary>Half a character is replaced and a text ends at its first 0; the seal must fit what comes back.</summary>
    static string AsSqliteKeepsIt(string text) => Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(text)).Split('\0')[0];

    static long Seal(string key, StoredKind kind, object cell)
    {
        ulong seal = 14695981039346656037;
        foreach (char c in string.Create(CultureInfo.InvariantCulture, $"{key}\n{(int)kind}\n{cell}")) seal = (seal ^ c) * 1099511628211;
        return (long)seal;
    }

    void ReadVersion()
    {
        using var command = Command("PRAGMA user_version");
        _version = Convert.ToInt32(command.ExecuteScalar(), CultureInfo.InvariantCulture);
    }

    void Run(string sql)
    {
        using var command = Command(sql);
        command.ExecuteNonQuery();
    }

    SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = _connection.CreateCommand();
        command.CommandText = sql;
        foreach (string name in parameters) command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }
}
