namespace Tomoshibi;

/// <summary>Mirrors a skinned mesh when its node comes up: each bone moves what was its partner's.</summary>
public sealed class ReverseMesh : Component
{
    public SkinnedMeshRenderer? m_SkinnedMeshRenderer;

    protected override void OnCreated()
    {
        if (m_SkinnedMeshRenderer is not { Mesh: { } mesh } renderer) return;

        var partners = MeshTool.PartnersOf(renderer.Bones);
        var mirrored = MeshTool.InverseCopyMesh(mesh);
        for (var i = 0; i < mirrored.BindPoses.Length; i++)
            mirrored.BindPoses[i] = Matrix4x4.CreateScale(-1, 1, 1) * mesh.BindPoses[partners[i]];
        renderer.Mesh = mirrored;
        renderer.Bones = [.. partners.Select(partner => renderer.Bones[partner])];
    }
}
