namespace Tomoshibi;

/// <summary>Rows that have only so many places.</summary>
static class FixedRow
{
    /// <summary>Shows a thing in each place; those that are left over hide.</summary>
    public static void ShowEach<TPlace, T>(this TPlace[] places, IReadOnlyList<T> things, Action<TPlace, T> show) where TPlace : Component
    {
        for (var i = 0; i < places.Length; i++)
        {
            places[i].Node.Active = i < things.Count;
            if (i < things.Count) show(places[i], things[i]);
        }
    }
}
