using Microsoft.Data.Sqlite;

namespace Tarnwick.Server.Storage;

/// <summary>Statements without values, and what a database tells about its own tables.</summary>
static class Sql
{
    public static void Run(this SqliteConnection database, string sql)
    {
        using var command = database.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    /// <summary>Those that others refer to come first.</summary>
    public static IReadOnlyList<string> Tables(this SqliteConnection database) =>
        database.Read("SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite%' ORDER BY rowid", static row => row.GetString(0));

    public static IReadOnlyList<TableColumn> Columns(this SqliteConnection database, string table) => database.Read(
        $"SELECT name, name || ' ' || type || iif(\"notnull\", ' NOT NULL', '') || ifnull(' DEFAULT ' || dflt_value, '') FROM pragma_table_info('{table}')",
        static row => new TableColumn(row.GetString(0), row.GetString(1)));

    static List<T> Read<T>(this SqliteConnection database, string sql, Func<SqliteDataReader, T> read)
    {
        using var command = database.CreateCommand();
        command.CommandText = sql;
        using var row = command.ExecuteReader();
        var rows = new List<T>();
        while (row.Read()) rows.Add(read(row));
        return rows;
    }
}

/// <param name="Definition">As it stands in the statement that makes it.</param>
sealed record TableColumn(string Name, string Definition);
