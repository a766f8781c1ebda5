namespace Tomoshibi.Engine;

/// <summary>Shows a mesh where its node stands.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh;

    /// <summary>Turns with whoever looks at it, so that x is right, y up and z away from the eye: for what has no side.</summary>
    public bool FacesCamera;

    internal override void Draw(DrawList list, Camera? camera)
    {
        if (!Mesh.Alive()) return;

        var world = FacesCamera && camera is not null ? Facing(camera) : Node.WorldMatrix;
        var place = new Placement(world, world, Mesh.Bounds);
        if (camera?.Sees(place.Center, place.Radius) == false) return;

        var mesh = ShapeFor(camera, Mesh, place);
        Add(list, mesh, mesh, place);
    }

    Matrix4x4 Facing(Camera camera) =>
        Matrix4x4.CreateScale(Node.WorldScale) * Matrix4x4.CreateFromQuaternion(camera.Node.Rotation) * Matrix4x4.CreateTranslation(Node.Position);
}
