namespace Tomoshibi;

/// <summary>
/// A node of a ring. There is no list object: one node without a value heads the ring, and each record that takes part
/// owns its node.
/// </summary>
public sealed class DoubleLinkedList<T>
{
    public T? value;
    public DoubleLinkedList<T> prev;
    public DoubleLinkedList<T> next;

    public DoubleLinkedList() => prev = next = this;

    public bool isIsolated => next == this;

    /// <summary>Puts a node that is in no ring just after this one.</summary>
    public void LinkNext(DoubleLinkedList<T> node)
    {
        (node.prev, node.next) = (this, next);
        next.prev = node;
        next = node;
    }

    /// <summary>Puts a node that is in no ring just before this one.</summary>
    public void LinkPrev(DoubleLinkedList<T> node) => prev.LinkNext(node);

    public void Unlink()
    {
        (prev.next, next.prev) = (next, prev);
        prev = next = this;
    }

    /// <summary>Lets go of everything. The node is unusable until it is linked anew.</summary>
    public void Crash()
    {
        value = default;
        prev = next = null!;
    }
}
