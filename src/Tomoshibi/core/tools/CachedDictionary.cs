namespace Tomoshibi;

/// <summary>Keeps the entries used last, up to a capacity, which is 1 at first.</summary>
public sealed class CachedDictionary<TKey, TValue> where TKey : notnull
{
    readonly Dictionary<TKey, DoubleLinkedList<(TKey Key, TValue Value)>> m_Dic = [];

    // The head's next node is the entry used last, its previous one the next to go.
    readonly DoubleLinkedList<(TKey Key, TValue Value)> m_LRU = new();
    int m_Capacity = 1;

    public void SetCapacity(int newCapacity)
    {
        while (m_Dic.Count > Math.Max(0, newCapacity)) Evict();
        m_Capacity = newCapacity;
    }

    /// <summary>A found entry counts as used.</summary>
    public bool TryGetValue(TKey key, out TValue? value)
    {
        if (!m_Dic.TryGetValue(key, out var node))
        {
            value = default;
            return false;
        }

        Touch(node);
        value = node.value.Value;
        return true;
    }

    /// <summary>Adds or replaces an entry. Without any capacity nothing is kept.</summary>
    public void Add(TKey key, TValue value)
    {
        if (m_Dic.TryGetValue(key, out var node))
        {
            Touch(node);
            node.value.Value = value;
            return;
        }

        if (m_Capacity < 1) return;

        node = m_Dic.Count < m_Capacity ? new() : Evict();
        node.value = (key, value);
        m_Dic.Add(key, node);
        m_LRU.LinkNext(node);
    }

    void Touch(DoubleLinkedList<(TKey Key, TValue Value)> node)
    {
        node.Unlink();
        m_LRU.LinkNext(node);
    }

    DoubleLinkedList<(TKey Key, TValue Value)> Evict()
    {
        var oldest = m_LRU.prev;
        m_Dic.Remove(oldest.value.Key);
        oldest.Unlink();
        return oldest;
    }
}
