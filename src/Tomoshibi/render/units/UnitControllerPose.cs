namespace Tomoshibi;

/// <summary>A figure in the menus: it shows its motions with their effects, blinks, and throws a round shadow.</summary>
public sealed partial class UnitControllerPose : UnitControllerBase
{
    Node? rootTransform;
    Node? m_Shadow;
    Material[] m_ShadowMaterials = [];
    Node? m_CurrentSkillDome;

    /// <summary>Builds the figure, as <see cref="UnitControllerBase.InstantiateModel"/> does, and gives it its motions.</summary>
    public void Initialize(
        Node _model, Node? _rightWeapon, Node? _leftWeapon, EquipMeshRoot[]? _accessories, string[]? _accessoryBones,
        Node[]? _clothes, bool reverse, float sizeScale, UnitDatabase.Unit _unit, Node? _goShadow)
    {
        InstantiateModel(_model, _rightWeapon, _leftWeapon, _accessories, _accessoryBones, _clothes, reverse, sizeScale);
        rootTransform = Util.FindInChildren(model!, "root") ?? Node;
        BaseInitialize(_unit);
        Node.LocalScale = new Vector3(sizeScale);
        m_Shadow = _goShadow;
        if (m_Shadow?.GetInChildren<Renderer>(includeInactive: true) is { } shadow) m_ShadowMaterials = MaterialsOf([shadow]);
        state = State.Idle;
    }

    /// <summary>Ends the timeline's hold on the figure.</summary>
    public override void LeaveTimeline(TimelineBaseUnitLineUp tbulu) => NonePlayingCrossFade(motionSet?.normal?.idle, 0.2f, null);

    public override void SetDirectMotionsBegin(SkillAnimationMixerBehaviour.AnimationData[] ad, int inputCount)
    {
        base.SetDirectMotionsBegin(ad, inputCount);
        // Between two frames of the timeline the figure keeps this pose.
        anim?.Stop();
        UpdateFace();
    }

    public override void SetSkillDome(Node PosTrans, Node? template, bool flatBase)
    {
        if (m_CurrentSkillDome.Alive())
        {
            m_CurrentSkillDome.Destroy();
            m_CurrentSkillDome = null;
            CameraController.instance?.ShowMapField();
        }

        if (template is null) return;

        m_CurrentSkillDome = Util.RootEffectInstantiate(template, PosTrans, m_Reverse);
        CameraController.instance?.HideMapField();
    }

    protected override void OnFrame()
    {
        UpdateShadow();
        UpdateLook(m_VisibleOverride * m_SheerOverride * m_AlphaOverride);
        UpdateBlinking();
    }

    protected override void OnLateFrame()
    {
        BlendRelaxedIdle();
        TurnHeadToCamera();
    }

    // It stays on the ground, and gets smaller and fainter when the figure leaves it.
    void UpdateShadow()
    {
        if (!m_Shadow.Alive() || !rootTransform.Alive()) return;

        var place = Node.ToLocal(rootTransform.Position);
        var strength = place.Y > 0.5f ? 1 / (place.Y + 0.5f) : 1;
        m_Shadow.LocalPosition = new Vector3(place.X, 0, place.Z);
        m_Shadow.LocalScale = new Vector3(strength);
        foreach (var material in m_ShadowMaterials) material.SetColor("_TintColor", new Color(0.5f, 0.5f, 0.5f, 0.25f * strength));
    }
}
