namespace Tomoshibi;

/// <summary>A row of a list.</summary>
public class ScrollItem : Component
{
    /// <summary>The index of what the row shows, as far as the row keeps it.</summary>
    public int m_Index;

    /// <summary>Shows what belongs to the index. Rows hide themselves for indices outside of their data.</summary>
    public virtual void CallUpdate(int index)
    {
    }
}
