using System.Security.Cryptography;

namespace Tomoshibi;

/// <summary>
/// The player's account on this machine, and the roads from it to a session with the master data in place and the
/// player loaded.
/// </summary>
public static class LoginController
{
    const JsonRpcPacket.RetryType Retry = JsonRpcPacket.RetryType.Default;

    /// <summary>The server's answer to a login with an account that it doesn't have.</summary>
    const int UnknownAccount = 20001;

    /// <summary>The account of the company whose marks this device holds.</summary>
    const string MarkedKey = "KEY_MARKED_COMPANY";

    /// <summary>Only this much of the archive's key is used.</summary>
    const int MasterKeyLength = 16;

    /// <summary>The account id; empty without an account. Each server has its own.</summary>
    public static string authid => accounts[0].Id;

    public static string saltkey => accounts[0].Key;

    public static bool isSignuped => authid != "";

    /// <summary>The last login failed since the server has no such account.</summary>
    public static bool isAccountUnknown { get; private set; }

    /// <summary>What the server had to tell the player at a login, until they have read it; mostly nothing.</summary>
    public static string notice { get; set; } = "";

    /// <summary>The name chosen for a new account, until it is signed up.</summary>
    public static string startName { get; set; } = "";

    /// <summary>Take the master data as an archive, not inline.</summary>
    public static bool messagepack { get; set; }

    /// <summary>The developer chose to go to the test tools instead of the game.</summary>
    public static bool debugStart { get; set; }

    static string savePrefix => ServerAddress.ServerID;

    /// <summary>Names the players' folder under this server; the usual folder has the server's name alone.</summary>
    static string folderName => LocalServer.HasOtherPlayers ? $"{savePrefix}:{Path.GetRelativePath(Files.Persistent, LocalServer.Players)}" : savePrefix;

    // The account is saved under these names, the surest first. A copied folder has the same certificate, but may have got an account of
    // its own. Where the certificate is lost, the folder's name leads to the account; where the folder was moved, the certificate does.
    // The certificate comes last: in moved folders, earlier versions saved a second company under it.
    static string[] saveNames => [$"{folderName}:{Web.TrustedCertificate}", folderName, $"{savePrefix}::{Web.TrustedCertificate}"];

    /// <summary>The accounts saved under the <see cref="saveNames"/>. Login tries them in turn: after folders were swapped, only the server knows its own.</summary>
    static (string Id, string Key)[] accounts =>
        [.. saveNames.Select(AccountOf).Where(static account => account.Id != "").Distinct().DefaultIfEmpty(("", ""))];

    /// <summary>Accounts that the server didn't know when a new one took their names. Their players may come back, as from a backup.</summary>
    static IEnumerable<(string Id, string Key)> missedAccounts =>
        Enumerable.Range(0, int.MaxValue).Select(static number => AccountOf(NameOfMissed(number))).TakeWhile(static account => account.Id != "");

    static JsonRpc Client => JsonRpc.instance!;

    /// <summary>Makes an account, unless a second window of the game has made one meanwhile: that is the player's then.</summary>
    public static void Signup(string name, Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        if (HasAnotherAccount(authid))
        {
            onSuccess?.Invoke();
            return;
        }

        var known = authid;
        Client.AuthSignup(name, JsonRpc.NewGuid(),
            response => TakeAccount(response, response.aid, response.skey, known, onSuccess, onError, onAnother: onSuccess), onError, Retry);
    }

    /// <summary>Takes over an account from another device.</summary>
    public static void AuthTransfer(string code, string pass, Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        var known = authid;
        Client.AuthTransfer(JsonRpc.NewGuid(), code, pass,
            response => TakeAccount(response, response.aid, response.skey, known, onSuccess, onError,
                // The code stays valid. Entered again, it comes with a warning that this new company would be lost.
                onAnother: () => onError("この端末で、別の旅団がはじまりました。\n引き継ぐときは、もう一度お試しください。")), onError, Retry);
    }

    public static void Login(Action? onSuccess, JsonRpc.OnErrorCallback onError) =>
        Login([.. accounts.Union(missedAccounts)], authid, onSuccess, onError);

    static void Login((string Id, string Key)[] candidates, string known, Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        JsonRpcPacket? login = null;
        isAccountUnknown = false;
        var (aid, skey) = candidates[0];
        login = Client.AuthLogin(aid, null, response =>
        {
            TallyCall.LogLogin("normal", response.res == Response.SUCCESS);
            if (response.res != Response.SUCCESS)
            {
                isAccountUnknown = response.res == UnknownAccount;
                if (isAccountUnknown && candidates.Length > 1) Login(candidates[1..], known, onSuccess, onError);
                else onError(response.errmsg);
                return;
            }

            notice = response.errmsg ?? notice;
            // Saved again at each login: then both copies of the file hold the account, and a damaged one is replaced. Another account
            // under folderName stays: an earlier version may have saved it nowhere else.
            if (!HasAnotherAccount(known)) Keep(aid, skey, saveNames.Where(static name => name != folderName || AccountOf(folderName).Id == ""));
            InitLoginErrorHandler(login!, aid, skey, response.session_token);
            ClaimMarks(aid);
            LoginUpdate(aid, skey, response);
            DownloadMst(() => GetUserData(onSuccess, code => onError($"error: {code}")), onError);
        }, onError, Retry);
    }

    /// <summary>Logs in and tells whether the server still waits for the end of the battle with that hash.</summary>
    public static void Continue(string saveHash, Action onContinueSuccess, Action onNoSuccess, JsonRpc.OnErrorCallback onError) =>
        Login(() =>
        {
            var goesOn = saveHash != "" && Player.GetUser()?.save_hash == saveHash;
            (goesOn ? onContinueSuccess : onNoSuccess)();
        }, onError);

    /// <summary>Opens a session without an account, which is enough for the master data.</summary>
    public static void Nologin(Action? onSuccess, JsonRpc.OnErrorCallback onError) =>
        Client.AuthNologin(JsonRpc.NewGuid(), response =>
        {
            if (response.res != Response.SUCCESS)
            {
                onError(response.errmsg);
                return;
            }

            SetSession(response.aid, response.skey, response.logged_in_at, response.last_activity);
            DownloadMst(onSuccess, onError);
        }, onError, Retry);

    /// <summary>Puts a login answer into force: requests are encrypted under the new session from here on.</summary>
    public static void LoginUpdate(string authid, string saltkey, JsonRpc.AuthLoginRes response)
    {
        SetSession(authid, saltkey, response.logged_in_at, response.last_activity);
        Player.isFirstLogin = response.first_login;
        UserManager.SetInfomationId(response.info_id);
    }

    /// <summary>Lets the error handlers log in again by themselves when this session runs out.</summary>
    public static void InitLoginErrorHandler(JsonRpcPacket login, string authid, string saltkey, string? sessionToken)
    {
        foreach (var handler in Client.AllHandler().OfType<AutoReconnection>()) handler.Init(login, authid, saltkey, sessionToken);
    }

    /// <summary>Puts the server's master tables in place.</summary>
    public static void DownloadMst(Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        if (messagepack) Client.MasterStartup(response => DownloadArchive(response, onSuccess, onError), onError, Retry);
        else Client.MasterDownload(response => Install(response, onSuccess, onError), onError, Retry);
    }

    /// <summary>Loads the player, one call after the other.</summary>
    public static void GetUserData(Action? onSuccess, JsonRpc.OnErrorCode onError) =>
        Player.User(_ => Player.FriendFriend_list(friends => Player.TeamInfo(_ =>
        {
            HomeTutorialController.InitUser();
            StageSelectView.InitUser();
            onSuccess?.Invoke();
            TelemetryCall.UserProfile("LEVEL", $"{Player.GetUser()?.level}");
            TelemetryCall.UserProfile("FRIENDS_COUNT", $"{friends.list?.Length ?? 0}");
        }, onError), onError), onError);

    /// <summary>Wipes everything the game remembers on this machine, accounts included. The servers keep theirs.</summary>
    public static void DeleteUUID()
    {
        LPlayerPrefs.DeleteAll();
        PPlayerPrefs.DeleteAll();
        SPlayerPrefs.DeleteAll();
        LPlayerPrefs.Save();
        PPlayerPrefs.Save();
        SPlayerPrefs.Save();
    }

    static (string Id, string Key) AccountOf(string name) =>
        (SPlayerPrefs.GetString($"authid:{name}", ""), SPlayerPrefs.GetString($"saltkey:{name}", ""));

    /// <summary>
    /// Reads the saved accounts anew: this window, or a second one of the game, may have got another since, which must not be overwritten unasked.
    /// </summary>
    /// <param name="known">The account that was here when the request was sent.</param>
    static bool HasAnotherAccount(string known)
    {
        SPlayerPrefs.Load();
        return isSignuped && authid != known;
    }

    static void TakeAccount(
        Response response, string? aid, string? skey, string known, Action? onSuccess, JsonRpc.OnErrorCallback onError, Action? onAnother)
    {
        TallyCall.LogSignUp("normal", response.res == Response.SUCCESS);
        if (response.res != Response.SUCCESS)
        {
            onError(response.errmsg);
            return;
        }

        if (HasAnotherAccount(known))
        {
            onAnother?.Invoke();
            return;
        }

        if (isAccountUnknown) RememberMissed();
        // Earlier versions didn't note whose marks these are: the next login would take them for the new company's.
        if (isSignuped) ClaimMarks(authid);
        if (!Keep(aid, skey, saveNames))
        {
            // The account was saved nowhere: after the game is closed, nobody could open it any more.
            SPlayerPrefs.Unload();
            onError("この端末に旅団を記録できませんでした。\n空き容量をたしかめて、もう一度お試しください。");
            return;
        }

        isAccountUnknown = false;
        (Client.AuthID, Client.SaltKey) = (authid, saltkey);
        onSuccess?.Invoke();
    }

    /// <summary>
    /// What this device remembers of a company, such as finished sheets and features seen opening, isn't true of another one: one that was
    /// begun or taken over since, or that plays among other players.
    /// </summary>
    static void ClaimMarks(string company)
    {
        if (PPlayerPrefs.GetString(MarkedKey, company) != company)
        {
            NewItemInfoManager.Forget();
            PPlayerPrefs.DeleteAll();
        }

        // Files that couldn't be deleted still name the other company. The next login tries again.
        if (PPlayerPrefs.HasKey(MarkedKey)) return;

        PPlayerPrefs.SetString(MarkedKey, company);
        PPlayerPrefs.Save();
    }

    static string NameOfMissed(int number) => $"missed {number}:{savePrefix}";

    static void RememberMissed()
    {
        foreach (var (aid, skey) in accounts.Except(missedAccounts).ToArray()) Keep(aid, skey, [NameOfMissed(missedAccounts.Count())]);
    }

    /// <summary>Saves both together: neither copy of the file may ever hold half an account.</summary>
    static bool Keep(string? aid, string? skey, IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            SPlayerPrefs.SetString($"saltkey:{name}", skey);
            SPlayerPrefs.SetString($"authid:{name}", aid);
        }

        return SPlayerPrefs.Save();
    }

    static void SetSession(string? authid, string? saltkey, string? loggedInAt, int lastActivity)
    {
        (Client.AuthID, Client.SaltKey, Client.LoggedInAt) = (authid ?? "", saltkey ?? "", loggedInAt ?? "");
        Client.LastActivity = lastActivity;
    }

    static void DownloadArchive(JsonRpc.MasterStartupRes response, Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        if (response.res != Response.SUCCESS)
        {
            onError(response.errmsg);
            return;
        }

        if (MasterKeyOf(response) is not { } key)
        {
            onError("The key of the master data is unusable.");
            return;
        }

        var address = $"{response.data_dl_url}?d={Convert.ToHexStringLower(MD5.HashData(key))}";
        Client.DownloadSignleFile(address,
            www => MasterDecoder.Decode(www.Data, key, tables => Install(tables, onSuccess, onError), onError), onError);
    }

    static byte[]? MasterKeyOf(JsonRpc.MasterStartupRes response)
    {
        var key = new byte[response.data_dl_key?.Length ?? 0];
        return Convert.TryFromBase64String(response.data_dl_key ?? "", key, out var length) && length >= MasterKeyLength
            ? key[..MasterKeyLength]
            : null;
    }

    static void Install(JsonRpc.MasterDownloadRes tables, Action? onSuccess, JsonRpc.OnErrorCallback onError)
    {
        if (tables.res != Response.SUCCESS)
        {
            onError(tables.errmsg);
            return;
        }

        MasterDecoder.SetupMaster(tables);
        onSuccess?.Invoke();
    }
}
