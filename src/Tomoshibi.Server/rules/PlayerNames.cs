/*
 * Reads the name from a call, trims it, and refuses it if empty, over ten UTF-16 units or holding
 * control characters.
 */
namespace Tomoshibi.Server;

/// <summary>What a player may be called.</summary>
static class PlayerNames
{
    const int Longest = 10;

    public static string Read(Call call)
    {
        var name = call.Text("name", 200).Trim();
        Call.Require(name.Length is > 0 and <= Longest && !name.Any(char.IsControl), "この名前は使えません。", RefusalCode.BadName);
        return name;
    }
}
