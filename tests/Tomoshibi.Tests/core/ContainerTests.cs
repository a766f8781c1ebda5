/*
 * Exercises three small containers through their public members: a dictionary with limited
 * capacity, nodes that link into a ring, and a path walked by waypoint. The tests share no state;
 * within a test the order of calls matters, since lookups and additions change what the dictionary
 * drops next.
 */
namespace Tomoshibi.Tests;

public class ContainerTests
{
    [Fact]
    public void ACachedDictionaryDropsWhatWasUsedLongestAgo()
    {
        var cache = new CachedDictionary<string, int>();
        cache.Add("a", 1);
        cache.Add("b", 2);
        Assert.False(cache.TryGetValue("a", out _)); // one entry until told otherwise

        cache.SetCapacity(2);
        cache.Add("a", 1);
        // This lookup counts as a use, so "a" is now the older entry and goes when "c" arrives.
        Assert.True(cache.TryGetValue("b", out _));
        Assert.False(cache.TryGetValue("x", out _));
        cache.Add("c", 3);
        Assert.False(cache.TryGetValue("a", out _));

        cache.Add("b", 20); // replaced and used last
        cache.SetCapacity(1);
        Assert.True(cache.TryGetValue("b", out var value));
        Assert.Equal(20, value);
        Assert.False(cache.TryGetValue("c", out _));

        // With room for nothing, an addition is accepted without an error but not kept.
        cache.SetCapacity(0);
        cache.Add("d", 4);
        Assert.False(cache.TryGetValue("d", out _));
    }

    [Fact]
    public void RingNodesLinkAndUnlink()
    {
        var (head, a, b) = (new DoubleLinkedList<string>(), new DoubleLinkedList<string>(), new DoubleLinkedList<string>());
        // The ring now runs head, a, b and back to head, which both directions confirm.
        head.LinkNext(a);
        head.LinkPrev(b);
        Assert.Equal([a, b, head], [head.next, a.next, b.next]);
        Assert.Equal([b, head, a], [head.prev, a.prev, b.prev]);

        a.Unlink();
        b.Unlink();
        Assert.True(head.isIsolated && a.isIsolated);
    }

    [Fact]
    public void WaypointsAreWalkedToTheEnd()
    {
        var path = new PositionNode<string>();
        path.Set(["start", "way", "end"]);

        // TargetPos looks at the coming waypoint without moving, and Next returns that same one
        // while advancing. NodeIndex is 1, not 2, once "end" has been returned.
        Assert.Equal("way", path.TargetPos);
        Assert.Equal("way", path.Next());
        Assert.Equal("end", path.TargetPos);
        Assert.Equal("end", path.Next());
        Assert.Equal(1, path.NodeIndex);
    }
}
