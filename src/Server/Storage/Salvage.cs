using Microsoft.Data.Sqlite;

namespace Tarnwick.Server.Storage;

/// <summary>Copies what can be read of one database into an empty one that has its tables.</summary>
static class Salvage
{
    public static void Copy(SqliteConnection from, SqliteConnection to)
    {
        // lets it read a file that has lost its end
        from.Run("PRAGMA writable_schema = ON");
        using var transaction = to.BeginTransaction();
        foreach (string table in to.Tables())
        {
            // from the other end it reaches what lies behind a broken page
            string[] columns = [.. to.Columns(table).Select(static column => column.Name)];
            if (!CopyTable(from, to, table, columns, "ASC")) CopyTable(from, to, table, columns, "DESC");
        }
        transaction.Commit();
    }

    /// <returns>False when it broke off.</returns>
    static bool CopyTable(SqliteConnection from, SqliteConnection to, string table, string[] columns, string order)
    {
        try
        {
            using var read = from.CreateCommand();
            // each key begins with the first column, and a name may be what is damaged
            read.CommandText = $"SELECT * FROM {table} ORDER BY 1 {order}";
            using var row = read.ExecuteReader();
            var places = Places(columns, [.. Enumerable.Range(0, row.FieldCount).Select(row.GetName)]);
            using var put = PutInto(to, table, places.Keys);
            while (row.Read())
            {
                foreach (var (column, place) in places) put.Parameters["$" + column].Value = row.GetValue(place);
                TryPut(put);
            }
            return true;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>Where the file has each column: at its name or, where that is damaged, at one that nobody knows.</summary>
    static Dictionary<string, int> Places(string[] columns, string[] names)
    {
        string[] lost = [.. columns.Except(names)], strange = [.. names.Except(columns)];
        var places = columns.Intersect(names).ToDictionary(static column => column, column => Array.IndexOf(names, column));
        if (lost.Length == strange.Length)
            foreach (var (column, name) in lost.Zip(strange)) places[column] = Array.IndexOf(names, name);
        return places;
    }

    static SqliteCommand PutInto(SqliteConnection to, string table, ICollection<string> columns)
    {
        var put = to.CreateCommand();
        put.CommandText = $"INSERT OR IGNORE INTO {table} ({string.Join(", ", columns)}) VALUES ({string.Join(", ", columns.Select(static column => "$" + column))})";
        foreach (string column in columns) put.Parameters.Add(new SqliteParameter("$" + column, null));
        return put;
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
}
