using Microsoft.Data.Sqlite;

namespace Tomoshibi.Server;

/// <summary>An account: its player, and the key that its sessions are hidden with.</summary>
sealed record Account(long Id, string Aid, string Skey);

/// <summary>
/// A login. It remembers its last call and the answer: a client that missed the answer sends the call again, and must
/// not draw or buy twice.
/// </summary>
sealed record Session(string Token, long? Account, byte[] Key)
{
    public SessionStatus Status { get; init; }
    public int Counter { get; init; }
    public string LastCall { get; init; } = "";
    public string LastAnswer { get; init; } = "";
}

/// <summary>Something paid for in the store, and the account that it went to.</summary>
sealed record Purchase(string Signature, string Product, string Data, long? Account);

enum SessionStatus
{
    Open,
    Expired,
    /// <summary>The account logged in again elsewhere.</summary>
    Replaced,
}

/// <summary>Accounts, players and sessions in one SQLite file. Whoever uses it holds <see cref="Turn"/>.</summary>
sealed class Store : IDisposable
{
    const string Tables = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = NORMAL;
        CREATE TABLE IF NOT EXISTS accounts (
            id INTEGER PRIMARY KEY AUTOINCREMENT,
            aid TEXT NOT NULL UNIQUE,
            skey TEXT NOT NULL,
            uid TEXT NOT NULL UNIQUE,
            transfer_code TEXT UNIQUE,
            transfer_hash TEXT,
            player TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS sessions (
            token TEXT PRIMARY KEY,
            account INTEGER,
            key BLOB NOT NULL,
            status INTEGER NOT NULL,
            counter INTEGER NOT NULL,
            last_call TEXT NOT NULL,
            last_answer TEXT NOT NULL);
        CREATE INDEX IF NOT EXISTS sessions_by_account ON sessions (account);
        CREATE TABLE IF NOT EXISTS purchases (
            signature TEXT PRIMARY KEY,
            product TEXT NOT NULL,
            data TEXT NOT NULL,
            account INTEGER);
        """;

    /// <summary>Whoever can read the players' keys can play as anybody.</summary>
    public const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    readonly SqliteConnection _connection;

    public Lock Turn { get; } = new();

    public Store(string path)
    {
        _connection = Connect(path);
        _connection.Open();
        Execute(Tables);
    }

    /// <summary>A connection that lets go of the file when it closes.</summary>
    public static SqliteConnection Connect(string path)
    {
        // SQLite makes the journals like the file itself. On Windows a folder's own rules hold.
        if (!OperatingSystem.IsWindows() && !File.Exists(path))
            new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = OwnerOnly }).Dispose();
        return new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
    }

    public void Dispose() => _connection.Dispose();

    /// <summary>Writes all that is here into a new file, also while the store is in use.</summary>
    public void CopyTo(string path)
    {
        using var copy = Connect(path);
        copy.Open();
        _connection.BackupDatabase(copy);
    }

    /// <summary>Remembers for each player that all since that time is lost.</summary>
    public void MarkRestored(DateTime time) =>
        Execute("UPDATE accounts SET player = json_set(player, '$.restored_from', $time)", ("$time", time.ToStamp()));

    /// <summary>Takes in everybody from another file, under numbers that are free here. Whoever is here already stays as they are.</summary>
    public void TakeIn(string path)
    {
        Execute("ATTACH $path AS other", ("$path", path));
        Execute("""
            BEGIN IMMEDIATE;
            CREATE TEMP TABLE taken AS SELECT coalesce(max(id), 0) AS numbers FROM accounts;
            INSERT OR IGNORE INTO accounts
                SELECT id + numbers, aid, skey, uid, transfer_code, transfer_hash, json_set(player, '$.user.id', id + numbers)
                FROM other.accounts, taken;
            INSERT OR IGNORE INTO purchases SELECT signature, product, data, account + numbers FROM other.purchases, taken;
            DROP TABLE taken;
            COMMIT;
            """);
        Execute("DETACH other");
    }

    /// <summary>Keeps all changes made inside, or none when it throws.</summary>
    public T Together<T>(Func<T> changes)
    {
        using var transaction = _connection.BeginTransaction();
        var result = changes();
        transaction.Commit();
        return result;
    }

    public Account? FindAccount(string aid) => FindAccount("aid", aid);

    /// <summary>The account that a sign-up or transfer with this id opened: the client repeats it when the answer was lost.</summary>
    public Account? FindAccountByUid(string uid) => FindAccount("uid", uid);

    /// <summary>Everybody's accounts but that one.</summary>
    public List<long> FindOthers(long account) =>
        ReadAll("SELECT id FROM accounts WHERE id <> $id", static row => row.GetInt64(0), ("$id", account));

    public Account AddAccount(string aid, string skey, string uid, Func<long, PlayerState> makePlayer)
    {
        Execute("INSERT INTO accounts (aid, skey, uid, player) VALUES ($aid, $skey, $uid, '')",
            ("$aid", aid), ("$skey", skey), ("$uid", uid));
        var account = FindAccount(aid)!;
        SavePlayer(account.Id, makePlayer(account.Id));
        return account;
    }

    public string LoadPlayer(long account) =>
        Read("SELECT player FROM accounts WHERE id = $id", row => row.GetString(0), ("$id", account))!;

    public void SavePlayer(long account, PlayerState player) =>
        Execute("UPDATE accounts SET player = $player WHERE id = $id", ("$player", ServerJson.Write(player)), ("$id", account));

    public string? FindTransferCode(long account) =>
        Read("SELECT transfer_code FROM accounts WHERE id = $id AND transfer_code IS NOT NULL", row => row.GetString(0), ("$id", account));

    public void SetTransfer(long account, string code, string? hash) =>
        Execute("UPDATE accounts SET transfer_code = $code, transfer_hash = $hash WHERE id = $id",
            ("$code", code), ("$hash", hash), ("$id", account));

    /// <summary>The account that waits under a transfer code, with the hash of its password.</summary>
    public (Account Account, string Hash)? FindTransfer(string code) =>
        Read<(Account, string)?>(
            "SELECT id, aid, skey, transfer_hash FROM accounts WHERE transfer_code = $code AND transfer_hash IS NOT NULL",
            row => (AccountOf(row), row.GetString(3)), ("$code", code));

    /// <summary>
    /// Hands the account to another device: the old one's sessions are over, and it finds the account no more. The answer
    /// may get lost, so the code works until <see cref="EndTransfer"/>.
    /// </summary>
    public void Transfer(long account, string aid, string skey, string uid)
    {
        Execute("UPDATE accounts SET aid = $aid, skey = $skey, uid = $uid WHERE id = $id",
            ("$aid", aid), ("$skey", skey), ("$uid", uid), ("$id", account));
        ReplaceSessions(account);
    }

    public void EndTransfer(long account) =>
        Execute("UPDATE accounts SET transfer_code = NULL, transfer_hash = NULL WHERE id = $id", ("$id", account));

    public Session? FindSession(string token) =>
        Read("SELECT token, account, key, status, counter, last_call, last_answer FROM sessions WHERE token = $token", row =>
            new Session(row.GetString(0), row.IsDBNull(1) ? null : row.GetInt64(1), row.GetFieldValue<byte[]>(2))
            {
                Status = (SessionStatus)row.GetInt32(3),
                Counter = row.GetInt32(4),
                LastCall = row.GetString(5),
                LastAnswer = row.GetString(6),
            }, ("$token", token));

    /// <summary>Opens a session; those that the account had before are over.</summary>
    public void AddSession(Session session)
    {
        ReplaceSessions(session.Account);
        Execute("INSERT INTO sessions VALUES ($token, $account, $key, 0, $counter, '', '')",
            ("$token", session.Token), ("$account", session.Account), ("$key", session.Key), ("$counter", session.Counter));
    }

    public void SaveSession(Session session) => Execute(
        "UPDATE sessions SET counter = $counter, last_call = $call, last_answer = $answer WHERE token = $token",
        ("$counter", session.Counter), ("$call", session.LastCall), ("$answer", session.LastAnswer), ("$token", session.Token));

    public void ExpireSessions() =>
        Execute("UPDATE sessions SET status = $expired WHERE status = 0", ("$expired", (int)SessionStatus.Expired));

    public void AddPurchase(Purchase purchase) => Execute(
        "INSERT INTO purchases VALUES ($signature, $product, $data, $account)",
        ("$signature", purchase.Signature),
        ("$product", purchase.Product),
        ("$data", purchase.Data),
        ("$account", purchase.Account));

    public Purchase? FindPurchase(string signature) =>
        Read("SELECT signature, product, data, account FROM purchases WHERE signature = $signature", PurchaseOf, ("$signature", signature));

    public List<Purchase> FindPurchases(string payload) => ReadAll(
        "SELECT signature, product, data, account FROM purchases WHERE json_extract(data, '$.developerPayload') = $payload ORDER BY rowid",
        PurchaseOf, ("$payload", payload));

    public void RedeemPurchase(Purchase purchase, long account) => Execute(
        "UPDATE purchases SET account = $account WHERE signature = $signature",
        ("$account", account), ("$signature", purchase.Signature));

    /// <summary>Forgets a purchase that somebody got the goods of.</summary>
    public void EndPurchase(string signature) =>
        Execute("DELETE FROM purchases WHERE signature = $signature AND account IS NOT NULL", ("$signature", signature));

    void ReplaceSessions(long? account) =>
        Execute("UPDATE sessions SET status = $replaced, last_answer = '' WHERE account = $account AND status <> $replaced",
            ("$replaced", (int)SessionStatus.Replaced), ("$account", account));

    Account? FindAccount(string column, string value) =>
        Read($"SELECT id, aid, skey FROM accounts WHERE {column} = $value", AccountOf, ("$value", value));

    static Purchase PurchaseOf(SqliteDataReader row) =>
        new(row.GetString(0), row.GetString(1), row.GetString(2), row.IsDBNull(3) ? null : row.GetInt64(3));

    static Account AccountOf(SqliteDataReader row) => new(row.GetInt64(0), row.GetString(1), row.GetString(2));

    void Execute(string sql, params (string Name, object? Value)[] values)
    {
        using var command = CommandOf(sql, values);
        command.ExecuteNonQuery();
    }

    T? Read<T>(string sql, Func<SqliteDataReader, T> read, params (string Name, object? Value)[] values)
    {
        using var command = CommandOf(sql, values);
        using var reader = command.ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    List<T> ReadAll<T>(string sql, Func<SqliteDataReader, T> read, params (string Name, object? Value)[] values)
    {
        using var command = CommandOf(sql, values);
        using var reader = command.ExecuteReader();
        List<T> rows = [];
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    SqliteCommand CommandOf(string sql, (string Name, object? Value)[] values)
    {
        var command = _connection.CreateCommand();
        command.CommandText = sql;
        foreach (var (name, value) in values) command.Parameters.AddWithValue(name, value ?? DBNull.Value);
        return command;
    }
}
