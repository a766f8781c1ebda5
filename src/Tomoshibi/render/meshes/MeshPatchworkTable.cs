namespace Tomoshibi;

/// <summary>The surfaces of a body by name. A triangle that no entry covers is never shown.</summary>
public sealed class MeshPatchworkTable : Component
{
    public List<MeshPatchworkInfo> m_Patchworks = [];
}

/// <summary>Some triangles of one sub-mesh, and the surface that they belong to.</summary>
[Saved]
public sealed class MeshPatchworkInfo
{
    public string materialname = "";
    public int submesh;
    public int startindex;
    public int indexcount;
}
