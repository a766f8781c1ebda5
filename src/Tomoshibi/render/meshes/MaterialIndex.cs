namespace Tomoshibi;

/// <summary>Which surfaces of a mesh a material is for.</summary>
public sealed class MaterialIndex
{
    public Material? material;
    public Material? submaterial;
    public List<MaterialIndexSubmeshInfo> submesh = [];
}

/// <summary>A surface, and where it lies in the mesh that it was packed into.</summary>
/// <param name="index">Its number.</param>
/// <param name="mask">The blue of its vertices: 1 for those of a material's second mesh.</param>
public sealed class MaterialIndexSubmeshInfo(int index, float mask)
{
    public int index = index;
    public int startindex;
    public int indexcount;
    public float mask = mask;
}
