/*
 * Tests the path and checksum helpers of FileTool with plain strings and one temporary file; the
 * cases are independent of each other.
 */
using System.Security.Cryptography;

namespace Tomoshibi.Tests;

public class FileToolTests
{
    /// <summary>
    /// Case is ignored, the base itself does not lie below itself, and "database" fails because a
    /// slash must follow the base name.
    /// </summary>
    [Theory]
    [InlineData("Data", "data/x", true)]
    [InlineData("Data", "data", false)]
    [InlineData("Data", "database/x", false)]
    public void ASubdirectoryLiesBelowItsBase(string basepath, string path, bool lies) =>
        Assert.Equal(lies, FileTool.CheckSubdirectory(basepath, path));

    /// <summary>
    /// The slash stays with the directory part. Without one, the result is false, the directory
    /// empty and the whole text the rest.
    /// </summary>
    [Fact]
    public void PathsSplitAtTheirFirstOrLastSlash()
    {
        Assert.True(FileTool.SplitPath("a/b/c", out var dir, out var rest));
        Assert.Equal(("a/", "b/c"), (dir, rest));
        Assert.True(FileTool.SplitFilename("a/b/c", out dir, out rest));
        Assert.Equal(("a/b/", "c"), (dir, rest));
        Assert.False(FileTool.SplitPath("abc", out dir, out rest));
        Assert.Equal(("", "abc"), (dir, rest));
    }

    [Fact]
    public void AChecksumRunsOverDataNumbersAndFiles()
    {
        var path = Path.GetTempFileName();
        File.WriteAllBytes(path, new byte[5000]);
        using var md5 = MD5.Create();

        FileTool.TransformMD5(md5, [1, 2]);
        // The number enters the hash with its highest byte first, as 3, 4, 5, 6.
        FileTool.TransformMD5(md5, 0x03040506);
        FileTool.TransformMD5File(md5, path);
        // A missing file adds nothing and must not throw.
        FileTool.TransformMD5File(md5, path + ".missing");
        FileTool.TransformFinalMD5(md5);

        File.Delete(path);
        Assert.Equal(MD5.HashData([1, 2, 3, 4, 5, 6, .. new byte[5000]]), md5.Hash);
    }
}
