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
        _connection.Open();
        Do("PRAGMA journal_mode = WAL");
        Do("PRAGMA synchronous = FULL");
        Do("PRAGMA foreign_keys = ON");
        foreach (string statement in Schema.Statements) Do(statement);
    }

    /// <summary>Runs one request's work alone; if it throws, nothing of it stays.</summary>
    public T Together<T>(Func<T> work)
    {
        lock (_one)
        {
            Do("BEGIN IMMEDIATE");
            try
            {
                var result = work();
                Do("COMMIT");
                return result;
            }
            catch
            {
                Do("ROLLBACK");
                throw;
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
