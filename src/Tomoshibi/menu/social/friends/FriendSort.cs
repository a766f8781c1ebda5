namespace Tomoshibi;

/// <summary>What the units of friends can be sorted by.</summary>
public static class FriendSort
{
    public enum Type { Login, Max }

    static readonly string[] s_typeTexts = ["ログイン順"];

    public static string ToTypeText(int sort_id) => s_typeTexts.ElementAtOrDefault(sort_id) ?? "";

    public static List<Unit> Sort(Unit[] list, Type type, GameSort.OrderType order) =>
        type == Type.Login ? UnitSort.Sort(list, UnitSort.Type.New, order) : [.. list];

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", s_typeTexts, (int)type, owner, methodEnterCB);
}
