namespace Tomoshibi.Engine;

/// <summary>Shows a mesh where its node stands.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh;

    private protected override void Draw(DrawList list, Camera camera)
    {
        if (Mesh.Alive()) Draw(list, Mesh, Node.WorldMatrix);
    }
}
