namespace Tarnwick.Server.Storage;

/// <summary>What a fresh connection runs first.</summary>
static class Schema
{
    public static readonly string[] Statements =
    [
        "PRAGMA journal_mode = WAL",
        "PRAGMA synchronous = FULL",
        "PRAGMA foreign_keys = ON",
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
            receipt TEXT UNIQUE)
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
}
