using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Tomoshibi;

/// <summary>Paths with '/' between their parts, whose letter case does not matter, and checksums over files.</summary>
public static class FileTool
{
    const int PieceSize = 4096;

    public static string PathTerminate(string? path) => path is not null && path.EndsWith('/') ? path : path + "/";

    /// <summary>Whether the path lies below the base.</summary>
    public static bool CheckSubdirectory(string? basepath, string? path)
    {
        (basepath, path) = (PathTerminate(basepath), PathTerminate(path));
        return basepath.Length < path.Length && path.StartsWith(basepath, StringComparison.OrdinalIgnoreCase);
    }

    public static bool CheckExtension(string ext, string path) =>
        ext.Length < path.Length && path.EndsWith(ext, StringComparison.OrdinalIgnoreCase);

    public static string RemoveParentDirectory(string basepath, string path) => path[basepath.Length..];

    /// <summary>Splits after the first '/'; false when there is none.</summary>
    public static bool SplitPath(string path, out string dir, out string subdir) =>
        SplitAfter(path, path.IndexOf('/'), out dir, out subdir);

    /// <summary>Splits after the last '/'; false when there is none.</summary>
    public static bool SplitFilename(string path, out string dir, out string filename) =>
        SplitAfter(path, path.LastIndexOf('/'), out dir, out filename);

    /// <summary>Cuts at the last dot anywhere in the path.</summary>
    public static string RemoveExtension(string path)
    {
        var dot = path.LastIndexOf('.');
        return dot < 0 ? path : path[..dot];
    }

    public static void TransformMD5(MD5 md5, byte[] data) => md5.TransformBlock(data, 0, data.Length, null, 0);

    public static void TransformMD5(MD5 md5, int data)
    {
        var bytes = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(bytes, data);
        TransformMD5(md5, bytes);
    }

    /// <summary>A missing file adds nothing.</summary>
    public static void TransformMD5File(MD5 md5, string path)
    {
        if (!File.Exists(path)) return;

        using var file = File.OpenRead(path);
        var piece = new byte[PieceSize];
        int length;
        while ((length = file.Read(piece)) > 0) md5.TransformBlock(piece, 0, length, null, 0);
    }

    /// <summary>Afterwards the hash is ready.</summary>
    public static void TransformFinalMD5(MD5 md5) => md5.TransformFinalBlock([], 0, 0);

    public static string BytesToHexString(byte[] bytes) => Convert.ToHexString(bytes);

    static bool SplitAfter(string path, int slash, out string head, out string tail)
    {
        (head, tail) = (path[..(slash + 1)], path[(slash + 1)..]);
        return slash >= 0;
    }
}
