namespace Tomoshibi;

/// <summary>Takes taps over its rectangle and draws nothing.</summary>
public sealed class ButtonInvisibleCollider : Graphic
{
    public override void FillMesh(MeshBuilder mesh) => mesh.Clear();
}
