using System.Security.Cryptography;

namespace Tomoshibi.Server;

/// <summary>The game's rules: as the archive that clients download, and as tables for the server's own use.</summary>
sealed class MasterData
{
    const int KeyLength = 16;

    public MasterData(string contentFolder)
    {
        Archive = File.ReadAllBytes(Path.Combine(contentFolder, "master.zip"));
        Key = File.ReadAllBytes(Path.Combine(contentFolder, "master.key"));
        MasterDecoder.SetupMaster(ReadTables());
    }

    public byte[] Archive { get; }

    public byte[] Key { get; }

    /// <summary>All tables in one answer. Each call gets its own, since it adds the caller's state to it.</summary>
    public JsonRpc.MasterDownloadRes ReadTables() => MasterArchive.ReadAll(Archive, Key[..KeyLength]);

    /// <summary>The archive goes only to clients that can name the digest of its key.</summary>
    public bool AnswersTo(string digest) => digest == Convert.ToHexStringLower(MD5.HashData(Key.AsSpan(0, KeyLength)));
}
