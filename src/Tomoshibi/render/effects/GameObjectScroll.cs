namespace Tomoshibi;

/// <summary>Moves scenery past at a steady speed.</summary>
public sealed class GameObjectScroll : Component
{
    public Node? m_Target;

    /// <summary>In a second.</summary>
    public Vector3 m_Speed;

    protected override void OnFrame()
    {
        if (m_Target.Alive()) m_Target.LocalPosition += m_Speed * GameTime.deltaTime;
    }
}
