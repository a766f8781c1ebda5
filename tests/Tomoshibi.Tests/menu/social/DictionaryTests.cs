/*
 * Checks the order of dictionary entries and the states they get from what the player has met.
 * Both tests use the same static entries: Mark writes the states into them, while the sorting test
 * reads just the ids of the result.
 */
namespace Tomoshibi.Tests;

public class DictionaryTests
{
    // id, series, kind, dictionary id, grade, rarity
    static readonly DictionaryEntry[] s_entries =
    [
        new(11, 1, 2, 1, 1, 2), new(12, 1, 2, 1, 2, 3), new(21, 2, 1, 2, 1, 2), new(31, 3, 3, 3, 1, 2), new(32, 3, 3, 3, 1, 2),
    ];

    /// <summary>
    /// 11 and 12 share dictionary id 1, and 12 is rarer, 3 against 2, so it stands before 11
    /// whichever way ids are sorted. 31 and 32 are equally rare and swap places with the direction.
    /// Max leaves the entries as listed.
    /// </summary>
    [Theory]
    [InlineData(DictionarySort.Type.ID, GameSort.OrderType.ASC, "12 11 21 31 32")]
    [InlineData(DictionarySort.Type.ID, GameSort.OrderType.DESC, "32 31 21 12 11")]
    [InlineData(DictionarySort.Type.Grade, GameSort.OrderType.ASC, "21 11 31 32 12")]
    [InlineData(DictionarySort.Type.Grade, GameSort.OrderType.DESC, "12 32 31 11 21")]
    [InlineData(DictionarySort.Type.Max, GameSort.OrderType.DESC, "11 12 21 31 32")]
    public void TheRarestComeFirstAmongEqualsInBothDirections(DictionarySort.Type type, GameSort.OrderType order, string expected) =>
        Assert.Equal(expected, string.Join(" ", DictionarySort.Sort(s_entries, type, order).Select(static entry => entry.MstId)));

    [Fact]
    public void AllFormsOfASeriesAreKnownTogether()
    {
        CollectionData[] met = [new() { mst_id = 32, category = 0 }, new() { mst_id = 12, category = 2 }, new() { mst_id = 21, category = 1 }];

        // Dividing by 10 turns 12 into series 1, so its category 2 makes 11 Possessed too.
        // Category 1 makes 21 Seen, and category 0 leaves 31 and 32 Undiscovered.
        DictionaryMenu.Mark(s_entries, met, static id => id / 10);

        Assert.Equal(
            [DictionaryState.Possessed, DictionaryState.Possessed, DictionaryState.Seen, DictionaryState.Undiscovered, DictionaryState.Undiscovered],
            s_entries.Select(static entry => entry.State));
    }
}
