using System.Globalization;

namespace Tomoshibi.Server;

/// <summary>The tunable numbers that the client reads too.</summary>
static class Constants
{
    public static int Int(int id) => int.Parse(MstConstant.instance.Search(id)!.value, CultureInfo.InvariantCulture);
}
