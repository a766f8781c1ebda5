namespace Tomoshibi;

/// <summary>
/// The top of a piece of equipment that a body wears: skinned and joined with the body, or a rigid thing that hangs on a bone.
/// </summary>
public sealed class EquipMeshRoot : Component
{
    /// <summary>Its bones are named like those of the body.</summary>
    public SkinnedMeshRenderer? m_SkinnedMeshRenderer;

    /// <summary>Skin that the piece brings along, with the same bones; it becomes a part of the body.</summary>
    public Mesh? m_BodyMesh;

    /// <summary>Set for a rigid thing.</summary>
    public Node? m_SingleMesh;

    /// <summary>Empty: the usual bone of its kind.</summary>
    public string m_SingleMeshTargetBone = "";

    /// <summary>Painted onto the body's skin, where its mask says so.</summary>
    public Texture? m_InnerTexture;

    public Texture? m_InnerTextureMask;

    public Vector2 m_InnerTextureScale = Vector2.One;

    public Vector2 m_InnerTextureOffset;

    /// <summary>The body's surfaces that the piece covers.</summary>
    public string[] m_HiddenSurfaces = [];
}
