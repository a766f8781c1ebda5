using System.Globalization;

namespace Tomoshibi.Server;

/// <summary>Times as the client reads them: local, to the second.</summary>
static class Stamps
{
    public const string Unset = "0000-00-00 00:00:00";

    const string Format = "yyyy-MM-dd HH:mm:ss";

    public static string ToStamp(this DateTime time) => time.ToString(Format, CultureInfo.InvariantCulture);

    public static DateTime Parse(string stamp) => DateTime.ParseExact(stamp, Format, CultureInfo.InvariantCulture);

    /// <summary>The time lies in a period of the master data, where an empty end is open.</summary>
    public static bool IsWithin(this DateTime time, string start, string end)
    {
        var now = time.ToStamp();
        return (start == "" || string.CompareOrdinal(start, now) <= 0)
            && (end is "" or Unset || string.CompareOrdinal(now, end) <= 0);
    }
}
