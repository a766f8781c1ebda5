namespace Tomoshibi;

/// <summary>What the dictionary can be sorted by.</summary>
public static class DictionarySort
{
    public enum Type { ID, Grade, Max }

    static readonly string[] s_typeTexts = ["ID順", "グレード順"];

    public static string ToTypeText(Type type) => s_typeTexts.ElementAtOrDefault((int)type) ?? "";

    /// <summary>Among equals the rarest come first, whatever the direction.</summary>
    public static List<DictionaryEntry> Sort(IEnumerable<DictionaryEntry> entries, Type type, GameSort.OrderType order)
    {
        if (type is not (Type.ID or Type.Grade)) return [.. entries];

        var sign = order == GameSort.OrderType.ASC ? 1 : -1;
        return
        [
            .. entries
                .OrderBy(entry => sign * (type == Type.ID ? entry.DictionaryId : entry.Grade))
                .ThenByDescending(static entry => entry.Rarity)
                .ThenBy(entry => sign * entry.Kind)
                .ThenBy(entry => sign * entry.MstId),
        ];
    }

    /// <summary>Has the player choose.</summary>
    /// <param name="methodEnterCB">The owner's handler that gets the new type.</param>
    public static void OpenSetting(Type type, Node owner, string methodEnterCB) =>
        GeneralPurposeList.Open("並べ替え", s_typeTexts, (int)type, owner, methodEnterCB);
}
