/*
 * Checks the search by id in a master table: hits, gaps, ids past the end, an empty table,
 * allocations and parallel use. Creating a table also makes it MstTag.instance, so each new table
 * replaces the one before.
 */
namespace Tomoshibi.Tests;

public class MasterTableTests
{
    [Fact]
    public void SearchFindsRowsByIdWithoutAllocating()
    {
        var table = new MstTag { list = [.. new[] { 1, 5, 9 }.Select(id => new MstTag.Param { id = id })] };
        Assert.Same(table, MstTag.instance);
        Assert.Same(table.list[1], table.Search(5));
        Assert.Null(table.Search(4));
        Assert.Null(table.Search(10));

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1000; i++) table.Search(i);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>As when the content is made: several threads ask for different rows at once.</summary>
    [Fact]
    public void ThreadsDoNotFindEachOthersRows()
    {
        var table = new MstTag { list = [.. Enumerable.Range(0, 64).Select(static id => new MstTag.Param { id = id })] };
        // Each worker is shifted by one id, so neighbouring rows are asked for at once. A search
        // key kept in shared state would return another worker's row or null.
        Parallel.For(0, 8, thread =>
        {
            for (int i = 0; i < 200_000; i++) Assert.Equal((i + thread) % 64, table.Search((i + thread) % 64)?.id);
        });
    }

    [Fact]
    public void ANewTableIsEmpty() => Assert.Null(new MstTag().Search(1));
}
