namespace Tomoshibi;

/// <summary>Places in a row, counted from 1. Whoever comes after the last one starts again at the first.</summary>
public sealed class StageLine : Component
{
    public Node[] m_Line = [];

    public Node GetPos(int posX) => m_Line[((posX - 1) % m_Line.Length + m_Line.Length) % m_Line.Length];
}
