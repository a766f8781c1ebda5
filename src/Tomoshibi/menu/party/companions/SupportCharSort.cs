/*
 * Gives a sorted copy of the companions and leaves the array alone; any type but ID keeps the
 * order given.
 */
namespace Tomoshibi;

/// <summary>What companions can be sorted by.</summary>
public static class SupportCharSort
{
    public enum Type { ID, Max }

    public static List<SupportChar> Sort(SupportChar[] list, Type type, GameSort.OrderType order)
    {
        if (type != Type.ID) return [.. list];

        // Equal ids go by creation time, and a time that can't be read counts as the earliest.
        var keys = list.OrderBy(static character => character.mst_id).ThenBy(static character => TimeManager.TryRead(character.created_at, out var time) ? time : default);
        return order == GameSort.OrderType.ASC ? [.. keys] : [.. keys.Reverse()];
    }
}
