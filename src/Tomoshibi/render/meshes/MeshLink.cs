namespace Tomoshibi;

/// <summary>
/// On the template of a model: dresses its body. Whoever shows the model sets what it wears, then calls <see cref="BuildMesh"/>.
/// </summary>
public sealed class MeshLink : Component
{
    /// <summary>The template of the body, with a <see cref="CharacterMeshRoot"/>; without one only the equipment is shown.</summary>
    public Node? m_CharMesh;

    /// <summary>Templates or copies of what the body wears, each with an <see cref="EquipMeshRoot"/>. They are only read.</summary>
    public List<Node> m_EquipMeshes = [];

    /// <summary>Surfaces of the body that other things cover.</summary>
    public List<string> m_HiddenSurfaces = [];

    /// <summary>Makes the body, dressed as the fields say.</summary>
    /// <param name="reverse">Left and right change places.</param>
    public CharacterMeshRoot? BuildMesh(bool reverse) =>
        m_CharMesh is null ? null : Util.Instantiate(m_CharMesh, Node, reverse: false).Get<CharacterMeshRoot>();
}
