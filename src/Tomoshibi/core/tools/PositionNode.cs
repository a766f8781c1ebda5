namespace Tomoshibi;

/// <summary>Walks along waypoints: towards <see cref="TargetPos"/>, then on with <see cref="Next"/>.</summary>
public sealed class PositionNode<T>
{
    T[] _Positions = [];

    /// <summary>Index of the waypoint last reached.</summary>
    public int NodeIndex { get; private set; }

    public T StartPos => _Positions[0];

    public T EndPos => _Positions[^1];

    public T TargetPos => _Positions[NodeIndex + 1];

    /// <summary>At least a start and an end.</summary>
    public void Set(T[] positions)
    {
        _Positions = positions;
        NodeIndex = 0;
    }

    /// <summary>The waypoint just reached; the end means that the walk is over.</summary>
    public T Next()
    {
        if (NodeIndex + 1 >= _Positions.Length - 1) return EndPos;
        return _Positions[++NodeIndex];
    }
}
