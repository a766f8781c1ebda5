namespace Tomoshibi;

/// <summary>Beside a <see cref="MeshLink"/>: dresses the body as soon as it comes up.</summary>
public sealed class MeshLinkTest : Component
{
    protected override void OnCreated() => Node.Get<MeshLink>()?.BuildMesh(reverse: false);
}
