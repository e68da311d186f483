/*
 * Brings an opened data file to the tables that the server expects, whether the file is new,
 * current or older. Prepare runs the statements in Tables twice: first in an empty in-memory
 * database, which then serves as the pattern, and at the end in the file. Between the two,
 * AddColumns compares each table of the file with the pattern and adds what is lacking, so a
 * column is declared in one place only.
 */
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tarnwick.Server.Storage;

/// <summary>
/// The tables of the data file. A column that an older file lacks is added when that is opened, so a new one that can't be
/// null needs a default.
/// </summary>
static class Schema
{
    /// <summary>
    /// WAL mode stays with the file, but synchronous and foreign_keys hold for this connection
    /// alone. Without foreign_keys the ON DELETE CASCADE clauses do nothing.
    /// </summary>
    const string Connecting = "PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON";

    /// <summary>
    /// The order matters: a table stands before its indexes and before those that refer to it, and
    /// Sql.Tables hands the names back in this order. IF NOT EXISTS lets the whole list run at each
    /// opening. Purchases and reports have no REFERENCES, so their rows outlive the account.
    /// </summary>
    static readonly string[] Tables =
    [
        """
        CREATE TABLE IF NOT EXISTS accounts (
            no INTEGER PRIMARY KEY AUTOINCREMENT,
            region INTEGER NOT NULL,
            uid TEXT NOT NULL,
            nickname TEXT NOT NULL COLLATE NOCASE,
            loginKey BLOB,
            saveVer INTEGER NOT NULL,
            heard INTEGER NOT NULL,
            beat INTEGER NOT NULL DEFAULT 0,
            hero INTEGER NOT NULL DEFAULT -1,
            level INTEGER NOT NULL DEFAULT 1,
            UNIQUE (region, uid),
            UNIQUE (region, nickname))
        """,
        """
        CREATE TABLE IF NOT EXISTS saves (
            account INTEGER PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
            fields TEXT NOT NULL)
        """,
        """
        CREATE TABLE IF NOT EXISTS scores (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
            region INTEGER NOT NULL,
            key TEXT NOT NULL,
            score REAL NOT NULL,
            text TEXT NOT NULL,
            since INTEGER NOT NULL,
            PRIMARY KEY (account, key)) WITHOUT ROWID
        """,
        "CREATE INDEX IF NOT EXISTS best ON scores (region, key, score DESC, since, account)",
        """
        CREATE TABLE IF NOT EXISTS mails (
            no INTEGER PRIMARY KEY AUTOINCREMENT,
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
            type INTEGER NOT NULL,
            amount INTEGER NOT NULL,
            message TEXT NOT NULL,
            state INTEGER NOT NULL DEFAULT 0)
        """,
        "CREATE INDEX IF NOT EXISTS mailbox ON mails (account, state)",
        """
        CREATE TABLE IF NOT EXISTS coupons (
            account INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
            code TEXT NOT NULL,
            PRIMARY KEY (account, code)) WITHOUT ROWID
        """,
        """
        CREATE TABLE IF NOT EXISTS purchases (
            no INTEGER PRIMARY KEY AUTOINCREMENT,
            account INTEGER NOT NULL,
            sku TEXT NOT NULL,
            asked INTEGER NOT NULL,
            receipt TEXT UNIQUE,
            ordered TEXT)
        """,
        """
        CREATE TABLE IF NOT EXISTS reports (
            no INTEGER PRIMARY KEY AUTOINCREMENT,
            account INTEGER NOT NULL,
            opponent INTEGER NOT NULL,
            nickname TEXT NOT NULL,
            message TEXT NOT NULL,
            at INTEGER NOT NULL)
        """,
        "CREATE TABLE IF NOT EXISTS state (name TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT ROWID",
    ];

    /// <summary>
    /// Needs an open connection with no transaction under way, as SQLite can't switch to WAL or
    /// change foreign_keys inside one.
    /// </summary>
    public static void Prepare(SqliteConnection file)
    {
        file.Run(Connecting);
        // This database lasts only as long as its connection is open.
        using var present = new SqliteConnection("Data Source=:memory:");
        present.Open();
        foreach (string statement in Tables) present.Run(statement);
        // Columns come before the statements, since an index on a column that the file still lacks
        // would fail.
        foreach (string table in present.Tables()) AddColumns(file, table, present.Columns(table));
        foreach (string statement in Tables) file.Run(statement);
    }

    /// <summary>Where names are missing while strange ones stand there, they were damaged rather than never written.</summary>
    static void AddColumns(SqliteConnection file, string table, IReadOnlyList<TableColumn> wanted)
    {
        string[] held = [.. file.Columns(table).Select(static column => column.Name)];
        TableColumn[] missing = [.. wanted.Where(column => !held.Contains(column.Name))];
        // A table that the file doesn't have yet reports no columns; Prepare creates it
        // afterwards.
        if (held.Length == 0 || missing.Length == 0) return;
        if (held.Except(wanted.Select(static column => column.Name)).Any()) throw new SqliteException($"The columns of {table} have lost their names.", SQLITE_CORRUPT);
        // The definition carries name, type, NOT NULL and default, for example "beat INTEGER NOT
        // NULL DEFAULT 0".
        foreach (var column in missing) file.Run($"ALTER TABLE {table} ADD COLUMN {column.Definition}");
    }
}
