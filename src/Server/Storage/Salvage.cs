using Microsoft.Data.Sqlite;

namespace Tarnwick.Server.Storage;

/// <summary>Copies what can be read of one database into an empty one that has its tables.</summary>
static class Salvage
{
    public static void Copy(SqliteConnection from, SqliteConnection to)
    {
        ReadWithoutEnd(from);
        using var transaction = to.BeginTransaction();
        foreach (string table in Names(to, "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite%' ORDER BY rowid"))
        {
            // from the other end it reaches what lies behind a broken page
            string[] columns = Names(to, $"SELECT name FROM pragma_table_info('{table}')");
            if (!CopyTable(from, to, table, columns, "ASC")) CopyTable(from, to, table, columns, "DESC");
        }
        transaction.Commit();
    }

    /// <summary>Lets it read a file that has lost its end.</summary>
    static void ReadWithoutEnd(SqliteConnection file)
    {
        using var command = file.CreateCommand();
        command.CommandText = "PRAGMA writable_schema = ON";
        command.ExecuteNonQuery();
    }

    /// <returns>False when it broke off.</returns>
    static bool CopyTable(SqliteConnection from, SqliteConnection to, string table, string[] columns, string order)
    {
        using var put = to.CreateCommand();
        string names = string.Join(", ", columns), values = string.Join(", ", columns.Select(static column => "$" + column));
        put.CommandText = $"INSERT OR IGNORE INTO {table} ({names}) VALUES ({values})";
        foreach (string column in columns) put.Parameters.Add(new SqliteParameter($"${column}", null));
        try
        {
            using var read = from.CreateCommand();
            // each key begins with the first column, and a name may be what is damaged
            read.CommandText = $"SELECT * FROM {table} ORDER BY 1 {order}";
            using var row = read.ExecuteReader();
            while (row.Read())
            {
                for (int i = 0; i < columns.Length; i++) put.Parameters[i].Value = i < row.FieldCount ? row.GetValue(i) : DBNull.Value;
                TryPut(put);
            }
            return true;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>What belonged to a lost account is left out.</summary>
    static void TryPut(SqliteCommand put)
    {
        try
        {
            put.ExecuteNonQuery();
        }
        catch (SqliteException)
        {
        }
    }

    static string[] Names(SqliteConnection database, string sql)
    {
        using var command = database.CreateCommand();
        command.CommandText = sql;
        using var row = command.ExecuteReader();
        var names = new List<string>();
        while (row.Read()) names.Add(row.GetString(0));
        return [.. names];
    }
}
