namespace Tomoshibi.Engine;

/// <summary>A corner of a graphic's mesh, in the graphic's own space.</summary>
public struct UIVertex()
{
    public Vector3 Position;
    public Color32 Color = Engine.Color.White;

    /// <summary>Where the corner lies in the main texture.</summary>
    public Vector2 Uv0;

    /// <summary>Where the corner lies in the alpha texture of the graphic.</summary>
    public Vector2 Uv1;
}
