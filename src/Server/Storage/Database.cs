using Microsoft.Data.Sqlite;

namespace Tarnwick.Server.Storage;

/// <summary>The server's one file. A request's changes are written together or not at all, before it is answered.</summary>
public sealed class Database : IDisposable
{
    readonly SqliteConnection _connection;
    readonly Dictionary<string, SqliteCommand> _commands = [];
    readonly Lock _one = new();

    /// <param name="path">The file, or null for one in memory.</param>
    public Database(string? path)
    {
        _connection = new(new SqliteConnectionStringBuilder { DataSource = path ?? ":memory:", Pooling = false }.ToString());
        try
        {
            _connection.Open();
            foreach (string statement in Schema.Statements) Do(statement);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Keeps a file that can't be read, with its journal, under another name.</summary>
    public static void SetAside(string path)
    {
        int number = 1;
        while (File.Exists($"{path}.damaged-{number}")) number++;
        foreach (string part in (string[])["", "-wal", "-shm"])
            if (File.Exists(path + part)) File.Move(path + part, $"{path}.damaged-{number}{part}");
    }

    /// <summary>Runs one request's work alone; if it throws, nothing of it stays.</summary>
    /// <param name="mustStay">Without it, work whose changes a full disk refuses is answered all the same.</param>
    public T Together<T>(Func<T> work, bool mustStay = true)
    {
        lock (_one)
        {
            Do("BEGIN IMMEDIATE");
            var result = Try(work);
            try
            {
                Do("COMMIT");
            }
            catch (SqliteException)
            {
                RollBack();
                if (mustStay) throw;
            }
            return result;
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

    public long Number(string sql, params ReadOnlySpan<object?> values) =>
        Command(sql, values).ExecuteScalar() is { } value and not DBNull ? Convert.ToInt64(value) : 0;

    public void Dispose()
    {
        lock (_one)
        {
            foreach (var command in _commands.Values) command.Dispose();
            _connection.Dispose();
        }
    }

    T Try<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch
        {
            RollBack();
            throw;
        }
    }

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
        if (!_commands.TryGetValue(sql, out var command))
        {
            command = _connection.CreateCommand();
            command.CommandText = sql;
            for (int i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter($"${i}", null));
            _commands[sql] = command;
        }
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }
}
