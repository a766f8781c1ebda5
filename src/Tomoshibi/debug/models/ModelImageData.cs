namespace Tomoshibi;

/// <summary>Puts one or two pieces of equipment on a mannequin, and frames them in a square in the middle of the screen.</summary>
public sealed class ModelImageData : Component
{
    /// <summary>The template of the body that wears them; null: they are shown by themselves.</summary>
    public Node? m_Mannequin;

    public Node? m_Target;
    public Node? m_Target2;

    /// <summary>Where a stiff piece hangs, unless on its own bone.</summary>
    public string m_TargetBone = "";

    public Camera m_PreviewCamera = null!;
    public Node m_Rotate = null!;
    public Node m_Pivot = null!;

    public float m_CameraDepth = 2.5f;
    public Vector3 m_TargetCenter;
    public Vector3 m_TargetRotate; // degrees

    public string GetSingleMeshBoneName(EquipMeshRoot piece) => m_TargetBone.Length > 0 ? m_TargetBone : piece.m_SingleMeshTargetBone;

    /// <summary>The largest square in the middle of a screen, in pixels.</summary>
    public static Rect SquareOf(int width, int height)
    {
        var side = Math.Min(width, height);
        return new((width - side) / 2, (height - side) / 2, side, side);
    }

    protected override void OnStarted()
    {
        if (m_Target is null) return;

        var model = Dress(m_Target);
        Util.ChangeLayerChildren(model, LayerSettings.UnitTrigger);
        model.SetParent(m_Pivot);
        (model.LocalPosition, model.LocalRotation, model.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    protected override void OnFrame()
    {
        m_PreviewCamera.PixelRect = SquareOf(Screen.Width, Screen.Height);
        m_PreviewCamera.Node.LocalPosition = new(0, 0, m_CameraDepth);
        m_Pivot.LocalPosition = m_TargetCenter;
        m_Rotate.LocalEulerAngles = m_TargetRotate;
    }

    Node Dress(Node target)
    {
        // Weapons are shown without a body.
        if (target.Get<EquipMeshRoot>() is not { } first) return target.Copy();

        var body = m_Mannequin?.Copy() ?? new Node("model");
        UnitFactory.Dress(body, [first, m_Target2?.Get<EquipMeshRoot>()], GetSingleMeshBoneName);
        return body;
    }
}
