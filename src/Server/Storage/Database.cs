using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tarnwick.Server.Storage;

/// <summary>The server's data. A request's changes are written together or not at all, before it is answered.</summary>
public sealed class Database(ServerOptions options) : IDisposable
{
    readonly DataFile _file = new(options);
    readonly Dictionary<string, SqliteCommand> _commands = [];
    readonly Lock _one = new();
    readonly List<Action> _afterwards = [];

    /// <summary>Runs one request's work alone; if it throws, nothing of it stays.</summary>
    /// <param name="mustStay">Without it, work whose changes a full disk refuses is done in memory.</param>
    public T Together<T>(Func<T> work, bool mustStay = true)
    {
        lock (_one)
        {
            if (mustStay) _file.TryToReturn();
            try
            {
                return Try(work, mustStay);
            }
            catch (SqliteException error) when (_file.Overcomes(error, mustStay))
            {
                return Try(work, mustStay);
            }
            catch (SqliteException refused) when (!_file.IsDamage(refused))
            {
                throw new NotKeptException(refused.Message);
            }
        }
    }

    /// <summary>Values stand for $1, $2 and so on; the number of changed rows comes back.</summary>
    public int Do(string sql, params ReadOnlySpan<object?> values) => Command(sql, values).ExecuteNonQuery();

    public List<T> All<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        using var reader = Command(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    public T? First<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values)
    {
        using var reader = Command(sql, values).ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    /// <summary>What is no number, perhaps since damage has changed it, counts as 0.</summary>
    public long Number(string sql, params ReadOnlySpan<object?> values) => Command(sql, values).ExecuteScalar() switch
    {
        long number => number,
        double number => (long)number,
        _ => 0,
    };

    /// <summary>A number that the server itself keeps; 0 until it has been set.</summary>
    public long State(string name) => Number("SELECT value FROM state WHERE name = $1", name);

    public void SetState(string name, long value) => Do("INSERT OR REPLACE INTO state VALUES ($1, $2)", name, value);

    /// <summary>For what others may only learn once the present request's changes are written.</summary>
    public void Afterwards(Action deed) => _afterwards.Add(deed);

    public void Dispose()
    {
        lock (_one)
        {
            ForgetCommands();
            _file.Dispose();
        }
    }

    T Try<T>(Func<T> work, bool mustStay)
    {
        var result = WriteOnFullDisk(work, mustStay);
        foreach (var deed in _afterwards) deed();
        return result;
    }

    /// <summary>The journal may hold the very room that is missing.</summary>
    T WriteOnFullDisk<T>(Func<T> work, bool mustStay)
    {
        try
        {
            return Write(work, mustStay);
        }
        catch (SqliteException full) when (full.SqliteErrorCode == SQLITE_FULL)
        {
            Do("PRAGMA wal_checkpoint(TRUNCATE)");
            return Write(work, mustStay);
        }
    }

    T Write<T>(Func<T> work, bool mustStay)
    {
        _afterwards.Clear();
        Do("BEGIN IMMEDIATE");
        try
        {
            long changes = Changes();
            var result = work();
            if (mustStay && !_file.IsKept && Changes() > changes) throw new NotKeptException("The data are in memory only.");
            Do("COMMIT");
            return result;
        }
        catch
        {
            RollBack();
            throw;
        }
    }

    long Changes() => Number("SELECT total_changes()");

    void RollBack()
    {
        try
        {
            Do("ROLLBACK");
        }
        catch (SqliteException)
        {
            // some failures have rolled back already
        }
    }

    SqliteCommand Command(string sql, ReadOnlySpan<object?> values)
    {
        if (_commands.Values.FirstOrDefault()?.Connection != _file.Connection) ForgetCommands();
        if (!_commands.TryGetValue(sql, out var command))
        {
            command = _file.Connection.CreateCommand();
            command.CommandText = sql;
            for (int i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter($"${i}", null));
            _commands[sql] = command;
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }

    void ForgetCommands()
    {
        foreach (var command in _commands.Values) command.Dispose();
        _commands.Clear();
    }
}
