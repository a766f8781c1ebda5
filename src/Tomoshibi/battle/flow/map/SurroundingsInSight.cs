namespace Tomoshibi;

/// <summary>
/// Each wave has a field with surroundings of its own. Only those of the field before the camera are drawn: the others would cost time,
/// and stand in its background.
/// </summary>
public sealed class SurroundingsInSight : Component
{
    public Node[] m_Fields = [];

    protected override void OnStarted() => Choose();

    protected override void OnLateFrame() => Choose();

    void Choose()
    {
        if (Camera.Main is not { } camera || m_Fields.Length == 0) return;

        var nearest = m_Fields[0];
        foreach (var field in m_Fields)
            if (Distance(field, camera) < Distance(nearest, camera)) nearest = field;
        foreach (var field in m_Fields)
            field.Active = field == nearest;
    }

    static float Distance(Node field, Camera camera) => MathF.Abs(field.Position.X - camera.Node.Position.X);
}
