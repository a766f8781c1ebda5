namespace Tomoshibi;

/// <summary>Stands at an enemy's place: feels the tap that chooses it, and carries the mark while it is chosen.</summary>
public sealed class UnitSelect : Component
{
    UnitController? m_Unit;
    Node? m_Cursor;

    public void Init(UnitController unit) => m_Unit = unit;

    public UnitController? GetUnit() => m_Unit.OrNull();

    public void SetCursor(Node template)
    {
        DelCursor();
        m_Cursor = template.Copy();
        (m_Cursor.Position, m_Cursor.LocalRotation) = (Node.Position, Node.Rotation);
    }

    public void DelCursor()
    {
        m_Cursor.Destroy();
        m_Cursor = null;
    }

    protected override void OnFrame()
    {
        if (m_Cursor.Alive()) m_Cursor.Active = GetUnit() is { isDead: false } unit && unit.SheerOverride() > 0;
    }
}
