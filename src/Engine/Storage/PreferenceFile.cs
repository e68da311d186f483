using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tarnwick.Engine;

/// <summary>The SQLite file behind a preference store. A kill at any moment leaves the last whole transaction.</summary>
sealed class PreferenceFile(string path) : IDisposable
{
    const int Busy = 5, Corrupt = 11, NotADatabase = 26;

    SqliteConnection? _connection;
    bool _openElsewhere;

    public static bool IsRefusal(Exception cause) => cause is SqliteException or IOException or UnauthorizedAccessException;

    public List<KeyValuePair<string, StoredValue>> Open(out StorageProblem? problem)
    {
        problem = null;
        try
        {
            return OpenForWriting();
        }
        catch (SqliteException broken) when (broken.SqliteErrorCode is Corrupt or NotADatabase)
        {
            problem = StorageProblem.Damaged;
            return SetAside() ? OpenAnew(ref problem) : [];
        }
        catch (Exception refused) when (IsRefusal(refused))
        {
            _openElsewhere = refused is SqliteException { SqliteErrorCode: Busy };
            problem = _openElsewhere ? StorageProblem.OpenElsewhere : StorageProblem.NotSaved;
            return ReadWithoutWriting();
        }
    }

    /// <summary>All or nothing. Two games never write one file, or the progress of both would be mixed.</summary>
    public void Write(Dictionary<string, StoredValue?> changes)
    {
        if (_openElsewhere) throw new IOException("Another game holds the file.");
        if (_connection == null) OpenForWriting();
        using var transaction = _connection!.BeginTransaction();
        using var put = Command("INSERT OR REPLACE INTO preference VALUES ($key, $kind, $value)", "$key", "$kind", "$value");
        using var delete = Command("DELETE FROM preference WHERE key = $key", "$key");
        foreach (var (key, value) in changes)
        {
            var command = value == null ? delete : put;
            command.Parameters[0].Value = key;
            if (value is { } kept)
            {
                put.Parameters[1].Value = (int)kept.Kind;
                put.Parameters[2].Value = Cell(kept);
            }
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    public void Dispose()
    {
        _connection?.Dispose();
        _connection = null;
    }

    List<KeyValuePair<string, StoredValue>> OpenForWriting()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        Connect(path, SqliteOpenMode.ReadWriteCreate);
        try
        {
            Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL");
            Run("CREATE TABLE IF NOT EXISTS preference (key TEXT PRIMARY KEY, kind INTEGER NOT NULL, value NOT NULL) WITHOUT ROWID");
            return ReadAll();
        }
        catch (SqliteException)
        {
            Dispose();
            throw;
        }
    }

    List<KeyValuePair<string, StoredValue>> OpenAnew(ref StorageProblem? problem)
    {
        try
        {
            return OpenForWriting();
        }
        catch (Exception refused) when (IsRefusal(refused))
        {
            problem = StorageProblem.NotSaved;
            return [];
        }
    }

    /// <summary>A player on a read-only disk still finds what she had.</summary>
    List<KeyValuePair<string, StoredValue>> ReadWithoutWriting()
    {
        try
        {
            Connect(new Uri(Path.GetFullPath(path)).AbsoluteUri + "?immutable=1", SqliteOpenMode.ReadOnly);
            return ReadAll();
        }
        catch (SqliteException)
        {
            return [];
        }
        finally
        {
            Dispose();
        }
    }

    void Connect(string source, SqliteOpenMode mode)
    {
        var settings = new SqliteConnectionStringBuilder { DataSource = source, Mode = mode, Pooling = false, DefaultTimeout = 1 };
        _connection = new(settings.ToString());
        _connection.Open();
    }

    List<KeyValuePair<string, StoredValue>> ReadAll()
    {
        var all = new List<KeyValuePair<string, StoredValue>>();
        using var command = Command("SELECT key, kind, value FROM preference");
        using var row = command.ExecuteReader();
        while (row.Read()) all.Add(new(row.GetString(0), Value((StoredKind)row.GetInt32(1), row)));
        return all;
    }

    static object Cell(StoredValue value) => value.Kind switch
    {
        StoredKind.Bool or StoredKind.Int or StoredKind.Long => value.AsLong,
        StoredKind.Float or StoredKind.Double => BitConverter.DoubleToInt64Bits(value.AsDouble),
        StoredKind.Decimal => value.AsDecimal.ToString(CultureInfo.InvariantCulture),
        _ => value.AsText,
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

    void Run(string sql)
    {
        using var command = Command(sql);
        command.ExecuteNonQuery();
    }

    SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = _connection!.CreateCommand();
        command.CommandText = sql;
        foreach (string name in parameters) command.Parameters.Add(new SqliteParameter { ParameterName = name });
        return command;
    }

    /// <summary>Keeps the unreadable file, with its journal, for whoever may mend it.</summary>
    bool SetAside()
    {
        int number = 1;
        while (File.Exists($"{path}.damaged-{number}")) number++;
        try
        {
            foreach (string part in (string[])["", "-wal", "-shm"])
                if (File.Exists(path + part)) File.Move(path + part, $"{path}.damaged-{number}{part}");
            return true;
        }
        catch (Exception refused) when (IsRefusal(refused))
        {
            return false;
        }
    }
}
