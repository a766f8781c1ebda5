namespace Tomoshibi;

/// <summary>The pictures that cut into a battle, by number.</summary>
public sealed class CutinList : Component
{
    public Node[] m_CutinPrefabs = [];
}
