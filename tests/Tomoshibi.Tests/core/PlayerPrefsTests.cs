/*
 * Tests the encrypted preference store and its key file against restarts, damage, blocked writes
 * and interrupted saves. SPlayerPrefs keeps its values in static state; TestFolders.Restart drops
 * them, so that the next access reads the disk again. A save writes a draft, moves the previous
 * file to the "old" copy and puts the new one in its place, and a load turns to the old copy if
 * the main file is refused. Most tests save one or two accounts, disturb the files, and ask
 * AccountAfterRestart which account is left.
 */
using System.Security.Cryptography;

namespace Tomoshibi.Tests;

public sealed class PlayerPrefsTests : IDisposable
{
    readonly TestFolders _folders = new();

    static string MainFile => SPlayerPrefs.savePath;

    static string OldFile => SPlayerPrefs.savePath + "old";

    static string KeyFile => Path.Combine(SaveFileUtility.GetSavePath(), "secrets.json");

    public void Dispose() => _folders.Dispose();

    /// <summary>
    /// Each call is one full save, so two calls leave the first account in the old copy and the
    /// second in the main file. NaN is included because it must survive as well.
    /// </summary>
    static void SaveAccount(string id)
    {
        SPlayerPrefs.SetString("authid:1", id);
        SPlayerPrefs.SetInt("count", id.Length);
        SPlayerPrefs.SetFloat("rate", float.NaN);
        SPlayerPrefs.Save();
    }

    /// <summary>
    /// "none" is the default handed to GetString, so it means that no account could be loaded.
    /// </summary>
    static string AccountAfterRestart()
    {
        TestFolders.Restart();
        return SPlayerPrefs.GetString("authid:1", "none");
    }

    [Fact]
    public void ValuesSurviveARestartAndAnswerOnlyToTheirOwnType()
    {
        SaveAccount("灯");
        TestFolders.Restart();

        Assert.Equal("灯", SPlayerPrefs.GetString("authid:1", ""));
        Assert.Equal(1, SPlayerPrefs.GetInt("count", 0));
        Assert.Equal(float.NaN, SPlayerPrefs.GetFloat("rate", 0));
        // A key holds one value of one type. Asking for another type gives the default, and
        // setting an int replaces the string.
        Assert.Equal(7, SPlayerPrefs.GetInt("authid:1", 7));
        SPlayerPrefs.SetInt("authid:1", 5);
        Assert.Equal("none", SPlayerPrefs.GetString("authid:1", "none"));
    }

    /// <summary>
    /// Four varying bytes, two markers and a count of four bytes each make 16. Key and IV stay the
    /// same between saves, so those leading bytes are what makes equal stores differ.
    /// </summary>
    [Fact]
    public void AnEmptyStoreFillsOneCipherBlockAndEqualStoresDifferInTheFile()
    {
        SPlayerPrefs.Save();
        var first = File.ReadAllBytes(MainFile);
        SPlayerPrefs.Save();

        Assert.Equal(16, first.Length);
        Assert.NotEqual(first, File.ReadAllBytes(MainFile));
    }

    [Fact]
    public void TheFileHasTheFormatThatOtherBuildsRead()
    {
        SPlayerPrefs.SetString("鍵", new string('a', 200));
        SPlayerPrefs.Save();

        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(SecretSettings.Current.StoreKey);
        var plain = aes.DecryptCbc(
            File.ReadAllBytes(MainFile), Convert.FromBase64String(SecretSettings.Current.StoreIv), PaddingMode.None);

        // The text holds a marker, the number of entries, the key as a length of 3 with its UTF-8
        // bytes, and the value. Its length 200 is written in groups of seven bits, low group
        // first: 72 with the continuation bit is C8, then 01. The marker closes the contents.
        var expected = "78563412" + "01000000" + "03E98DB5" + "02000000" + "C801"
            + string.Concat(Enumerable.Repeat("61", 200)) + "78563412";
        // Skips eight hex digits, the four leading bytes that change with each save. The contents
        // take 222 bytes, so 226 are used, and the 14 up to the block boundary at 240 must be
        // zero.
        Assert.Equal(expected, Convert.ToHexString(plain)[8..(8 + expected.Length)]);
        Assert.All(plain[(4 + expected.Length / 2)..], pad => Assert.Equal(0, pad));
    }

    [Fact]
    public void ABrokenFileGivesWayToTheOldCopyAndNeverBecomesIt()
    {
        SaveAccount("first");
        SaveAccount("second");
        // 64 bytes are whole cipher blocks and can be decrypted, so the contents have to be
        // refused. The 3 bytes further down are not even one block.
        File.WriteAllBytes(MainFile, new byte[64]);

        Assert.Equal("first", AccountAfterRestart());
        // This save finds a broken main file and must not move it over the old copy, which is why
        // "first" can still be recovered after the next damage.
        SaveAccount("third");
        File.WriteAllBytes(MainFile, new byte[3]);
        Assert.Equal("first", AccountAfterRestart());
    }

    /// <summary>
    /// Rebuilds by hand what a killed save leaves behind. With no move the main file still holds
    /// "second"; after one move the old copy holds it; with the main file gone, the old copy holds
    /// "first". The step text merely labels a failure.
    /// </summary>
    [Theory]
    [InlineData("tmp written", 0)]
    [InlineData("previous file moved to the old copy", 1)]
    [InlineData("broken file deleted", 2)]
    public void ASaveThatWasKilledLeavesAGoodFile(string step, int moves)
    {
        SaveAccount("first");
        SaveAccount("second");
        // Drafts cut off after 20 bytes must neither be loaded nor hinder the next save.
        foreach (var draft in new[] { "tmp", "tmpnew" }) File.WriteAllBytes(MainFile + draft, File.ReadAllBytes(MainFile)[..20]);
        if (moves == 1) File.Move(MainFile, OldFile, overwrite: true);
        if (moves == 2) File.Delete(MainFile);

        Assert.True(AccountAfterRestart() == (moves == 2 ? "first" : "second"), step);
        SaveAccount("third");
        Assert.Equal("third", AccountAfterRestart());
    }

    [Theory]
    [InlineData("tmp")]
    [InlineData("old")]
    public void ASaveThatCannotBeWrittenChangesNothing(string blocked)
    {
        SaveAccount("first");
        // A directory in the place of the draft or of the old copy makes that step of the save
        // fail. Save then returns false, and the main file keeps the first account.
        Directory.CreateDirectory(MainFile + blocked);

        SaveAccount("second");

        Assert.False(SPlayerPrefs.Save());
        Assert.Equal("first", AccountAfterRestart());
    }

    /// <summary>
    /// A file that is locked is not a damaged one. While it is held, reads give defaults and the
    /// save must not replace it. Once released, the next access loads it without a restart, and the
    /// value set in between is gone.
    /// </summary>
    [Fact]
    public void AFileThatCannotBeOpenedIsTriedAgainAtTheNextAccess()
    {
        SaveAccount("first");
        using (new FileStream(MainFile, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.Equal("none", AccountAfterRestart());
            SaveAccount("lost");
        }

        Assert.Equal("first", SPlayerPrefs.GetString("authid:1", "none"));
    }

    [Fact]
    public void DeletingAllLeavesAnEmptyStore()
    {
        SaveAccount("first");
        SaveAccount("second");

        SPlayerPrefs.DeleteAll();
        SPlayerPrefs.Save();

        Assert.False(SPlayerPrefs.HasKey("authid:1"));
        // The pattern also matches the old copy and drafts, so deleted values must not live on in
        // any of them.
        Assert.Equal([MainFile], Directory.GetFiles(Path.GetDirectoryName(MainFile)!, "save.bin*"));
    }

    [Fact]
    public void DamagedFilesAreRefusedAndCostNothingThatWasSaved()
    {
        SaveAccount("first");
        SaveAccount("second");
        var random = new Random(1);
        var good = File.ReadAllBytes(MainFile);
        var refused = 0;

        for (var i = 0; i < 1000; i++)
        {
            File.WriteAllBytes(MainFile, Mutations.Of(good, random));
            // Asks the loader directly whether this damage is noticed. If so, the restart must
            // give the old copy's account; a file that still loads is not compared, as its
            // contents may have changed.
            var isRefused = PlayerPrefsBase.DoSLoad(MainFile, out _) == LOADSTATE.DATAERROR;
            var account = AccountAfterRestart();
            if (isRefused) Assert.Equal("first", account);
            refused += isRefused ? 1 : 0;
        }
        // Some mutations can pass unnoticed, so a lower bound is set: more than 700 of 1000 must
        // be refused.
        Assert.True(refused > 700, $"{refused}");
    }

    [Fact]
    public void DamagedContentsUnderAnIntactCipherAreRefusedWithoutLargeAllocations()
    {
        SaveAccount("first");
        var random = new Random(2);
        using var aes = Aes.Create();
        aes.Key = Convert.FromBase64String(SecretSettings.Current.StoreKey);
        var iv = Convert.FromBase64String(SecretSettings.Current.StoreIv);
        // Damaging the plain bytes and encrypting them again with the right key brings the damage
        // straight to the parser, where a changed count or length could ask for a huge buffer.
        var plain = aes.DecryptCbc(File.ReadAllBytes(MainFile), iv, PaddingMode.None);
        var allocated = GC.GetAllocatedBytesForCurrentThread();

        for (var i = 0; i < 1000; i++)
        {
            File.WriteAllBytes(MainFile, aes.EncryptCbc(Mutations.Of(plain, random), iv, PaddingMode.Zeros));
            PlayerPrefsBase.DoSLoad(MainFile, out var vals);
            // SaveAccount stores three values, so an accepted file may never yield more.
            Assert.True(vals is null || vals.Count <= 3);
        }
        // Allows 50,000 bytes per round on average, including the test's own buffers. Reserving
        // memory by a damaged length would exceed it.
        Assert.True(GC.GetAllocatedBytesForCurrentThread() - allocated < 1000 * 50_000L);
    }

    [Fact]
    public void WholeValuesAreKeptAsJsonAmongTheSettings()
    {
        Assert.False(Util.IsExistPlayerPrefsObject<bool>("hidden"));
        Util.SetPlayerPrefsObject("hidden", true);
        // An empty object is valid JSON but not a bool, so reading it gives false instead of an
        // exception.
        PPlayerPrefs.SetString("broken", "{}");
        TestFolders.Restart();

        Assert.True(Util.GetPlayerPrefsObject<bool>("hidden"));
        Assert.False(Util.GetPlayerPrefsObject<bool>("broken"));
    }

    [Fact]
    public void TheKeysAreMadeOnceForTheOwnerAlone()
    {
        SaveAccount("first");
        // Unix file modes do not exist on Windows, so the check is left out there.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(KeyFile));
    }

    [Fact]
    public void OfTwoWindowsThatStartAtOnceOneMakesTheKeys()
    {
        Directory.CreateDirectory(SaveFileUtility.GetSavePath());
        // Holding the "turn" file plays the other window that is making the keys. This one must
        // then neither make keys nor save, so "lost" is not found later. The folder has to exist
        // first, since opening a file does not create it.
        using (new FileStream(KeyFile + "turn", FileMode.Create, FileAccess.ReadWrite, FileShare.None)) SaveAccount("lost");
        Assert.False(File.Exists(KeyFile));
        Assert.Equal("none", AccountAfterRestart());
    }

    /// <summary>
    /// Each start must repair the damaged copy from the good one. The first round restores the main
    /// key file, the second relies on it while the old copy is damaged, and the third relies on the
    /// old copy repaired in the second. Without the repair, the later rounds would lose the
    /// account.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0")]
    [InlineData("{}")]
    [InlineData("{\"StoreKey\":\"AAAA\"}")]
    [InlineData("{\"StoreKey\":\"AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=\"}")]
    public void EitherCopyOfTheKeysOutlivesTheOther(string damage)
    {
        SaveAccount("first");

        File.WriteAllText(KeyFile, damage);
        Assert.Equal("first", AccountAfterRestart());
        File.WriteAllText(KeyFile + "old", damage);
        Assert.Equal("first", AccountAfterRestart());
        File.WriteAllText(KeyFile, damage);
        Assert.Equal("first", AccountAfterRestart());
    }

    [Fact]
    public void KeysThatCannotBeWrittenAgainStillOpenTheFiles()
    {
        SaveAccount("first");
        File.Delete(KeyFile);
        // A directory in place of the key file prevents it from being restored; the keys from the
        // old copy must still be used.
        Directory.CreateDirectory(KeyFile);

        Assert.Equal("first", AccountAfterRestart());
    }
}
