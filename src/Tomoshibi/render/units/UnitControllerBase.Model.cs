namespace Tomoshibi;

/// <summary>The figure's model, put together from the body and what it wears and holds.</summary>
public abstract partial class UnitControllerBase
{
    Renderer[] m_Renderers = [];
    Material[] m_Materials = [];
    Material[] m_BodyMaterials = [];
    Material[] m_WeaponMaterials = [];
    Node? waterCollider;

    /// <summary>Left and right have changed places.</summary>
    private protected bool m_Reverse;

    /// <param name="_clothes">Skinned pieces, which become one with the body.</param>
    /// <param name="_accessories">Rigid pieces.</param>
    /// <param name="_accessoryBones">For each of them the bone that it hangs on, unless it names one itself.</param>
    /// <param name="reverse">Left and right change places, as on the enemy's side.</param>
    /// <returns>The root of the dressed body; null when the model can't be dressed.</returns>
    public CharacterMeshRoot? InstantiateModel(
        Node _model, Node? _rightWeapon, Node? _leftWeapon, EquipMeshRoot[]? _accessories, string[]? _accessoryBones,
        Node[]? _clothes, bool reverse, float sizeScale)
    {
        m_Reverse = reverse;
        var place = modelRoot ?? Node;
        var body = Util.Instantiate(_model, place, reverse: false);
        var root = Dress(body, _clothes ?? [], _accessories ?? [], reverse, sizeScale);
        HangOn(body, _accessories ?? [], _accessoryBones ?? []);

        boneRoot = Bone(body, "root") ?? place;
        boneTarget = Bone(body, "head") ?? Bone(body, "body") ?? boneRoot;
        Arm(body, _rightWeapon, _leftWeapon);
        faceType = Bone(body, "face_type");
        cameraRoot1 = Bone(body, "Camera01");
        cameraRoot2 = Bone(body, "Camera02");
        model = body;

        CollectRenderers();
        RoundForCloseUps();
        Util.ChangeLayerChildren(Node, Node.Layer);
        if (unitParam.waterCollider.Alive())
            waterCollider = Util.Instantiate(unitParam.waterCollider, Bone(body, "root") ?? Node, reverse: false);
        BlinkLater();
        return root;
    }

    /// <summary>Materials for this figure alone, which it may change.</summary>
    private protected static Material[] MaterialsOf(IEnumerable<Renderer> renderers) =>
        [.. renderers.SelectMany(static renderer => renderer.OwnMaterials()).OfType<Material>()];

    void CollectRenderers()
    {
        m_Renderers = [.. Node.GetAllInChildren<Renderer>(includeInactive: true)];
        foreach (var renderer in m_Renderers) renderer.ReceivesShadows = false;
        var ofWeapons = m_Renderers.Where(renderer => IsOn(renderer, leftWeapon) || IsOn(renderer, rightWeapon)).ToList();
        m_Materials = MaterialsOf(m_Renderers);
        m_WeaponMaterials = MaterialsOf(ofWeapons);
        m_BodyMaterials = MaterialsOf(m_Renderers.Except(ofWeapons));

        static bool IsOn(Renderer renderer, Node? weapon) => weapon is not null && renderer.Node.IsBelow(weapon);
    }

    /// <summary>Here, while all else is built: in the middle of a fight, it would stop the picture for a moment.</summary>
    void RoundForCloseUps()
    {
        foreach (var renderer in m_Renderers)
        {
            var mesh = renderer is SkinnedMeshRenderer body ? body.Mesh : (renderer as MeshRenderer)?.Mesh;
            if (mesh.Alive()) mesh.FromNear ??= MeshTool.RoundCopyMesh(mesh);
        }
    }

    static Node? Bone(Node body, string name) => Util.FindInChildren(body, name);

    // Models that are drawn for both sides have bones of their own for what hangs on them.
    static Node? ItemBone(Node body, string name) => Bone(body, name + "_M") ?? Bone(body, name);

    CharacterMeshRoot? Dress(Node body, Node[] clothes, EquipMeshRoot[] accessories, bool reverse, float sizeScale)
    {
        if (body.GetInChildren<MeshLink>(includeInactive: true) is not { } link) return null;

        link.m_EquipMeshes = [.. clothes];
        link.m_HiddenSurfaces =
            [.. accessories.Where(static piece => piece.m_SingleMesh.Alive()).SelectMany(static piece => piece.m_HiddenSurfaces)];
        var root = link.BuildMesh(reverse);
        if (root is { m_SkinnedMeshRenderer: not { Mesh: not null } }) throw new InvalidDataException($"{body} has no mesh.");

        var size = link.MeshBounds.Max - link.MeshBounds.Min;
        modelSize = Math.Max(size.Y, size.Z) * sizeScale;
        return root;
    }

    static void HangOn(Node body, EquipMeshRoot[] accessories, string[] bones)
    {
        for (var i = 0; i < accessories.Length; i++)
        {
            var piece = accessories[i];
            var name = piece.m_SingleMeshTargetBone.Length > 0 ? piece.m_SingleMeshTargetBone : bones[i];
            if (!piece.m_SingleMesh.Alive() || ItemBone(body, name) is not { } bone) continue;

            var copy = Util.Instantiate(piece.m_SingleMesh, bone, reverse: false);
            (copy.LocalPosition, copy.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        }
    }

    void Arm(Node body, Node? right, Node? left)
    {
        boneWeapon = ItemBone(body, m_Reverse ? "R_item" : "L_item");
        rightWeapon = leftWeapon = null;
        if (right is not null)
        {
            boneWeapon = ItemBone(body, "R_item");
            if (boneWeapon is not null) rightWeapon = Util.Instantiate(right, boneWeapon, reverse: false);
        }

        if (left is null) return;

        boneWeapon = ItemBone(body, "L_item");
        if (boneWeapon is null) return;

        leftWeapon = Util.Instantiate(left, boneWeapon, reverse: false);
        // The second of a pair is the first one's mirror image.
        if (right is not null) leftWeapon.LocalScale *= new Vector3(1, -1, 1);
    }
}
