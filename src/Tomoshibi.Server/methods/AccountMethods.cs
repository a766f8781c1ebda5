/*
 * Opens accounts and sessions and moves an account from one device to another. A device is known
 * by its uid, an account by its aid and skey; signup and transfer hand these two out, and login
 * exchanges the aid for a session token. For a transfer the player first gets a code, then sets a
 * password for it, and the new device sends both. Player data is loaded from the store, changed
 * and saved again within the call.
 */
using System.Security.Cryptography;
using System.Text;

namespace Tomoshibi.Server;

/// <summary>The calls that open an account or a session.</summary>
static class AccountMethods
{
    /// <summary>
    /// The count is not stored beside the hash, so changing it makes the transfer passwords already
    /// set stop matching.
    /// </summary>
    const int HashRounds = 100_000;

    [Method("auth/signup")]
    static Response SignUp(Call call)
    {
        var name = PlayerNames.Read(call);
        var uid = call.Id("uid");
        // A uid that already has an account gets that one back, so a repeated signup makes no
        // second player.
        var account = call.Server.Store.FindAccountByUid(uid)
            ?? call.Server.Store.AddAccount(NewSecret(), NewSecret(), uid, id => NewPlayer.Make(id, name, call.Now));
        call.Server.CopyPlayersSoon();
        return new JsonRpc.AuthSignupRes { aid = account.Aid, skey = account.Skey };
    }

    [Method("auth/login")]
    static Response LogIn(Call call)
    {
        var store = call.Server.Store;
        var account = store.FindAccount(call.Text("aid", 64))
            ?? throw new RefusalException(RefusalCode.UnknownAccount, "この端末の旅団は見つかりませんでした。\nほかの端末へ引き継いだときは、そちらで遊べます。");

        var loggedInAt = call.Now.ToStamp();
        var player = ServerJson.ReadStored<PlayerState>(store.LoadPlayer(account.Id));
        player.user.logged_in_at = loggedInAt;
        // A client that renews its session has missed an answer, and the changes in it.
        player.is_client_behind = call.Text("session_token", 64) != "";
        // A match counts as missed only when the session is renewed while an arena code is set.
        player.is_match_missed = player.is_client_behind && player.arena_code > 0;
        if (player.quest is { } quest) quest.is_missed = player.is_client_behind;
        // A running game still shows what was lost with the damaged file. Refused, it goes back to the title, where the next login tells the player.
        Call.Require(!player.is_client_behind || player.restored_from is null, "旅の記録が壊れていたため、控えに戻しました。");
        // Kept for the answer's message, then cleared and saved, so that the restore is told at
        // one login only.
        var restoredFrom = player.restored_from;
        player.restored_from = null;
        LateRewards.Give(player, call.Now);
        Tutorial.GoOn(player);
        store.SavePlayer(account.Id, player);

        var session = call.OpenSession(account.Id, account.Aid, account.Skey, loggedInAt);
        return new JsonRpc.AuthLoginRes
        {
            name = player.user.name,
            cuid = account.Id,
            info_id = account.Id,
            session_token = session.Token,
            logged_in_at = loggedInAt,
            first_login = player.login_bonus_day != player.day || GameDay.Begins(player, call.Now),
            errmsg = restoredFrom is null ? null : $"旅の記録が壊れていたため、\n{Stamps.Parse(restoredFrom):M月d日H時m分}の控えに戻しました。",
        };
    }

    /// <summary>A session without an account, good for the master data only.</summary>
    [Method("auth/nologin")]
    static Response LogInWithoutAccount(Call call)
    {
        call.Id("uid");
        var answer = new JsonRpc.AuthNologinRes { aid = NewSecret(), skey = NewSecret(), logged_in_at = call.Now.ToStamp() };
        // No account id is tied to this session, and the new aid and skey are not written to the
        // store.
        call.OpenSession(null, answer.aid, answer.skey, answer.logged_in_at);
        return answer;
    }

    /// <summary>Moves an account to the calling device. The old device can't open it any more, nor end the new one's session.</summary>
    [Method("auth/transfer")]
    static Response TakeOver(Call call)
    {
        var store = call.Server.Store;
        var uid = call.Id("uid");
        // A repeated call from a device that already has an account ends here, before the code is
        // read. After a successful move whose answer was lost, it gets the same keys again.
        if (store.FindAccountByUid(uid) is { } moved) return AnswerOf(moved, call);

        // Codes are made of capitals and digits, so stray spaces and small letters from typing are
        // evened out.
        var found = store.FindTransfer(call.Text("code", 32).Trim().ToUpperInvariant());
        // An unknown code and a wrong password get the same refusal.
        if (found is not var (account, hash) || !IsPassword(call.Text("pass", 64), hash))
            throw new RefusalException(RefusalCode.WrongTransferCode, "引き継ぎコードまたはパスワードが違います。");

        // The fresh aid and skey replace the old ones, which is what shuts the old device out.
        store.Transfer(account.Id, NewSecret(), NewSecret(), uid);
        var player = ServerJson.ReadStored<PlayerState>(store.LoadPlayer(account.Id));
        player.is_moving = true;
        // Only the old device could have gone on with it.
        if (player.quest is { } quest) quest.has_begun = false;
        store.SavePlayer(account.Id, player);
        call.Server.CopyPlayersSoon();
        // Looked up again because the account found above still carries the old aid and skey.
        return AnswerOf(store.FindAccountByUid(uid)!, call);
    }

    [Method("user/get_transfer_code")]
    static Response GetTransferCode(Call call)
    {
        var store = call.Server.Store;
        var code = store.FindTransferCode(call.Account);
        // Made on the first request and stored without a password; later requests show the same
        // code.
        if (code is null) store.SetTransfer(call.Account, code = NewCode(), null);
        return new JsonRpc.UserGet_transfer_codeRes { transfer = new() { code = code, state = store.FindTransfer(code) is null ? 0 : 1 } };
    }

    [Method("user/set_transfer_pass")]
    static Response SetTransferPassword(Call call)
    {
        var code = call.Text("code", 32);
        // The code must be the one already stored for this account, so it has to be fetched before
        // a password can be set.
        Call.Require(code != "" && code == call.Server.Store.FindTransferCode(call.Account), "引き継ぎコードが違います。",
            RefusalCode.WrongTransferCode);

        var password = call.Text("pass", 64);
        Call.Require(password.Length >= MstConstant.Int(MstConstantType.TAKEOVER_PASS_LENGTH_MIN), "パスワードが短すぎます。");
        // A new salt is drawn each time, so the same password gives another hash.
        call.Server.Store.SetTransfer(call.Account, code, HashOf(password, RandomNumberGenerator.GetBytes(16)));
        return new JsonRpc.UserSet_transfer_passRes { transfer = new() { code = code, state = 1 } };
    }

    static JsonRpc.AuthTransferRes AnswerOf(Account account, Call call) =>
        new() { aid = account.Aid, skey = account.Skey, logged_in_at = call.Now.ToStamp() };

    static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    // Without the signs that are easily mistaken when the code is copied by hand.
    static string NewCode() =>
        RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZ23456789", MstConstant.Int(MstConstantType.TAKEOVER_CODE_LENGTH));

    /// <summary>
    /// The salt is stored in front of its hash, as 32 hex digits, a colon and 64 hex digits, so
    /// that IsPassword can read it back.
    /// </summary>
    static string HashOf(string password, byte[] salt)
    {
        var hash = Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), salt, HashRounds, HashAlgorithmName.SHA256, 32);
        return $"{Convert.ToHexString(salt)}:{Convert.ToHexString(hash)}";
    }

    /// <summary>
    /// Hashes the given password with the salt before the colon and compares the whole texts. Both
    /// must come from HashOf, since the comparison is sensitive to the case of the hex digits.
    /// </summary>
    static bool IsPassword(string password, string hash) => CryptographicOperations.FixedTimeEquals(
        Encoding.ASCII.GetBytes(HashOf(password, Convert.FromHexString(hash[..hash.IndexOf(':')]))), Encoding.ASCII.GetBytes(hash));
}
