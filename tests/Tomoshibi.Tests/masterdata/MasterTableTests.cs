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

    [Fact]
    public void ANewTableIsEmpty() => Assert.Null(new MstTag().Search(1));
}
