using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// Texts of <see cref="MstMessage"/> with a number, a name and a highlight colour: "#{Count}", "#{Name}" and
/// "#{Color}…#{EndColor}".
/// </summary>
public static class MstMessageManager
{
    /// <summary>Given as the number, it leaves "#{Count}" in the text.</summary>
    public const int NoValue = int.MinValue;

    public enum LanguageType { Japanese, English, Chainese }

    public static MstMessage.Param? GetMstMessageParam(int mst_id)
    {
        var row = MstMessage.instance?.Search(mst_id);
        if (row is null) Log.Error($"MstMessageに指定Idがありませんでした :{mst_id}");
        return row;
    }

    /// <summary>A copy of the row with the filled text; the table's own rows never change.</summary>
    public static MstMessage.Param? GetMstMessageParam(int mst_id, int newValue, string? newString, string? newHexColor) =>
        Copy(mst_id, message => GetFormattedMessage(message, Number(newValue), newString, newHexColor));

    /// <summary>Like the other, but each placeholder takes the next value of its kind.</summary>
    public static MstMessage.Param? GetMstMessageParam(
        int mst_id, int[]? newValues, string[]? newStrings, string[]? newHexColors) =>
        Copy(mst_id, message => GetFormattedMessage(message, newValues, newStrings, newHexColors));

    public static string GetMessage(
        int mst_id, int newValue = NoValue, string? newString = null, string? newHexColor = null) =>
        GetMstMessageParam(mst_id) is { } row
            ? GetFormattedMessage(row.message, Number(newValue), newString, newHexColor)
            : "";

    public static string GetLocalizedMessage(MstMessage.Param param) => param.message;

    public static MstMessage.Param GetCopiedMstMessageParam(MstMessage.Param param) => new()
    {
        id = param.id,
        errCode = param.errCode,
        msgName = param.msgName,
        title = param.title,
        message = param.message,
    };

    /// <summary>Fills all placeholders of a kind with the same value; null leaves them in the text.</summary>
    public static string GetFormattedMessage(string message, string? newValue, string? newString, string? newHexColor)
    {
        if (newValue is not null) message = message.Replace("#{Count}", newValue);
        if (newString is not null) message = message.Replace("#{Name}", newString);
        if (newHexColor is not null)
        {
            message = message
                .Replace("#{COLOR}", OpeningTag(newHexColor)).Replace("#{ENDCOLOR}", ClosingTag)
                .Replace("#{Color}", OpeningTag(newHexColor)).Replace("#{EndColor}", ClosingTag);
        }
        return message.Replace("\\n", "\n");
    }

    /// <summary>Fills the placeholders of a kind one after the other; null leaves them in the text.</summary>
    public static string GetFormattedMessage(string message, int[]? newValues, string[]? newStrings, string[]? newHexColors)
    {
        if (newValues is not null) message = ReplaceFormat(message, "#{Count}", Array.ConvertAll(newValues, Format));
        if (newStrings is not null) message = ReplaceFormat(message, "#{Name}", newStrings);
        if (newHexColors is not null)
        {
            var tags = Array.ConvertAll(newHexColors, OpeningTag);
            message = ReplaceFormat(message, "#{COLOR}", tags).Replace("#{ENDCOLOR}", ClosingTag);
            message = ReplaceFormat(message, "#{Color}", tags).Replace("#{EndColor}", ClosingTag);
        }
        return message.Replace("\\n", "\n");
    }

    /// <summary>Puts the values in the separator's places; with another number of places the text stays.</summary>
    public static string ReplaceFormat(string message, string separator, string[] newStrings)
    {
        var pieces = message.Split(separator);
        if (pieces.Length != newStrings.Length + 1)
        {
            Log.Info($"変換対象の区切り文字がありませんでした message:{message}");
            return message;
        }
        return string.Concat(pieces.Zip([.. newStrings, ""], string.Concat));
    }

    const string ClosingTag = "</b></color>";

    static string OpeningTag(string hexColor) => $"<color={hexColor}><b>";

    static string? Number(int value) => value == NoValue ? null : Format(value);

    static string Format(int value) => value.ToString("N0", CultureInfo.InvariantCulture);

    static MstMessage.Param? Copy(int mst_id, Func<string, string> format)
    {
        if (GetMstMessageParam(mst_id) is not { } row) return null;

        var copy = GetCopiedMstMessageParam(row);
        copy.message = format(copy.message);
        return copy;
    }
}
