using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>One draw: a range of triangles with the way they look and where they stand.</summary>
public struct DrawItem
{
    public Geometry Geometry;

    /// <summary>The first index and the number of indices, over all sub-meshes in turn.</summary>
    public int Start, Count;

    public Material Material;

    /// <summary>Takes the geometry into the world.</summary>
    public Matrix4x4 World;

    /// <summary>What counts as its place when things are sorted by distance; the geometry's origin unless set.</summary>
    public Vector3? Center;

    /// <summary>How far it reaches from there.</summary>
    public float Radius;

    /// <summary>Light painted beforehand, and the item's place in it: scale (x, y) and offset (z, w).</summary>
    public Texture? Lightmap;

    public Vector4 LightmapPlace;

    public bool ReceivesShadows;

    /// <summary>Seen as in a mirror, so that front faces wind the other way.</summary>
    public bool IsMirrored;

    /// <summary>Replaces the material's main texture.</summary>
    public Texture? Texture;

    public Texture? AlphaTexture;

    /// <summary>Cuts what lies outside, in the geometry's own space.</summary>
    public Rect? Clip;

    /// <summary>Among see-through things, the higher order lies on top, whatever the distance.</summary>
    public int Order;
}

/// <summary>
/// What a camera draws, in drawing order: solid things by queue, near ones first; then see-through things by order and
/// queue, far ones first. Equals keep the order in which they were added.
/// </summary>
public sealed class DrawList
{
    readonly List<DrawItem> _items = [];
    readonly List<Key> _keys = [];

    public int Count => _items.Count;

    /// <summary>The item that is drawn at a place in the order, after <see cref="Sort"/>.</summary>
    public ref readonly DrawItem this[int place] => ref CollectionsMarshal.AsSpan(_items)[_keys[place].Index];

    public void Clear()
    {
        _items.Clear();
        _keys.Clear();
    }

    public void Add(in DrawItem item) => _items.Add(item);

    /// <summary>Drops what has a shader without that tag.</summary>
    internal void KeepOnly(string tag)
    {
        var kept = 0;
        for (var i = 0; i < _items.Count; i++)
            if (_items[i].Material.Shader.Tag == tag) _items[kept++] = _items[i];
        _items.RemoveRange(kept, _items.Count - kept);
    }

    /// <summary>Brings the items in drawing order for a camera that looks from a point along a direction.</summary>
    public void Sort(Vector3 eye, Vector3 forward)
    {
        _keys.Clear();
        var items = CollectionsMarshal.AsSpan(_items);
        for (var i = 0; i < items.Length; i++)
        {
            ref readonly var item = ref items[i];
            var queue = item.Material.RenderQueue;
            var distance = Vector3.Dot((item.Center ?? item.World.Translation) - eye, forward);
            _keys.Add(queue < Material.FirstSeeThroughQueue
                ? new Key(int.MinValue, queue, distance, i)
                : new Key(item.Order, queue, -distance, i));
        }

        CollectionsMarshal.AsSpan(_keys).Sort();
    }

    readonly record struct Key(int Order, int Queue, float Distance, int Index) : IComparable<Key>
    {
        public int CompareTo(Key other)
        {
            if (Order != other.Order) return Order.CompareTo(other.Order);
            if (Queue != other.Queue) return Queue.CompareTo(other.Queue);
            return Distance != other.Distance ? Distance.CompareTo(other.Distance) : Index.CompareTo(other.Index);
        }
    }
}
