using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>A corner as canvases keep it and as their shaders get it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct CanvasVertex
{
    public Vector3 Position;
    public Color32 Color;
    public Vector2 Uv0;
    public Vector2 Uv1;
}
