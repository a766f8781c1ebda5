using System.Text;

namespace Tomoshibi;

/// <summary>Whole text files in UTF-8, with a line in the log for each.</summary>
public static class TextFileUtility
{
    /// <param name="bom">Whether the byte-order mark comes first.</param>
    public static void SaveTextFile(string path, string data_str, bool bom)
    {
        try
        {
            File.WriteAllText(path, data_str, new UTF8Encoding(bom));
            Log.Info($"出力完了。 {path}({new FileInfo(path).Length})");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error(exception.Message);
        }
    }

    /// <summary>An empty text when the file cannot be read.</summary>
    public static string LoadTextFile(string path)
    {
        try
        {
            var bytes = File.ReadAllBytes(path);
            Log.Info($"読み込み完了。 {path}({bytes.Length})");
            return Encoding.UTF8.GetString(bytes);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error(exception.Message);
            return "";
        }
    }
}
