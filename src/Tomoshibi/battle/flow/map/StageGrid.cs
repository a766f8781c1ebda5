namespace Tomoshibi;

/// <summary>Where the units of one side stand: rows 1 to 5 with columns from 1 on.</summary>
public sealed class StageGrid : Component
{
    /// <summary>Shown once everybody has come to their place.</summary>
    public Node? m_Guide;

    public Node[] m_Line1 = [];
    public Node[] m_Line2 = [];
    public Node[] m_Line3 = [];
    public Node[] m_Line4 = [];
    public Node[] m_Line5 = [];

    /// <summary>The marker of a cell; null for a place that the grid does not have.</summary>
    public Node? GetPos(int posX, int posZ) => posZ switch
    {
        1 => m_Line1.ElementAtOrDefault(posX - 1),
        2 => m_Line2.ElementAtOrDefault(posX - 1),
        3 => m_Line3.ElementAtOrDefault(posX - 1),
        4 => m_Line4.ElementAtOrDefault(posX - 1),
        5 => m_Line5.ElementAtOrDefault(posX - 1),
        _ => null,
    };
}
