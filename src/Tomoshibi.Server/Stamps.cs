using System.Globalization;

namespace Tomoshibi.Server;

/// <summary>Times as the client reads them: local, to the second.</summary>
static class Stamps
{
    public const string Unset = "0000-00-00 00:00:00";

    const string Format = "yyyy-MM-dd HH:mm:ss";

    public static string ToStamp(this DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);

    public static DateTime Parse(string stamp) => DateTime.ParseExact(stamp, Format, CultureInfo.InvariantCulture);
}

/// <summary>The game's day, which begins at four in the morning.</summary>
static class GameDay
{
    public const int FirstHour = 4;

    public static string Of(DateTime time) => time.AddHours(-FirstHour).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
