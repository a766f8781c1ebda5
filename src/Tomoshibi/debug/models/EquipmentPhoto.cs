using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Frames any one or two pieces of equipment as for a picture.</summary>
public sealed class EquipmentPhoto : Component
{
    public const string SceneName = "test_modelimage";

    // The first is the piece's own. The last doesn't exist: whatever hangs there stands on the ground.
    static readonly string[] s_bones = ["", "head_item", "L_item", "R_item", "nowhere"];

    public DropdownSA m_First = null!;
    public DropdownSA m_Second = null!;
    public DropdownSA m_Bone = null!;
    public Camera m_Camera = null!;

    /// <summary>Turns with the piece, and holds the node that moves with it.</summary>
    public Node m_Rotate = null!;

    (string Name, string Model, bool IsForHead)[] _pieces = [];
    Node? _picture;
    Routine? _work;

    public void OnFirstChanged(int index)
    {
        // Things for the head don't say where they hang.
        m_Bone.Value = _pieces[index].IsForHead ? 1 : 0;
        Take();
    }

    /// <summary>Takes the picture anew.</summary>
    public void Take(int _ = 0)
    {
        StopRoutine(_work);
        _work = StartRoutine(Work());
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        _pieces =
        [
            .. MstAvatar.instance.list.Where(static row => row.avatarType <= AvatarType.Buckler)
                .Select(static row => (row.name, ResourceNames.PieceModel(row.avatarType, row.avatarId), row.avatarType is AvatarType.Head or AvatarType.Accessory)),
            .. MstWeapon.instance.list.Select(static row => (row.name, ResourceNames.WeaponModel(row.modelId), false)),
        ];
        m_First.Options = [.. _pieces.Select(static piece => new DropdownOption { Text = piece.Name })];
        m_Second.Options = [new() { Text = "なし" }, .. m_First.Options];
        m_Bone.Options = [.. s_bones.Select(static bone => new DropdownOption { Text = bone.Length > 0 ? bone : "部品の骨" })];
        Take();
    }

    IEnumerator Work()
    {
        Node? first = null, second = null, mannequin = null;
        yield return Bring(_pieces[m_First.Value].Model, piece => first = piece);
        if (m_Second.Value > 0) yield return Bring(_pieces[m_Second.Value - 1].Model, piece => second = piece);
        // Clothes ask for a mannequin, and for the distance that it needs.
        var framing = new[] { first, second }.Select(static piece => piece?.Get<ModelImageSetup>()).OfType<ModelImageSetup>().MaxBy(static setup => setup.m_MannequinName.Length);
        if (framing is { m_MannequinName.Length: > 0 }) yield return Bring(framing.m_MannequinName, body => mannequin = body);

        _picture.Destroy();
        var pivot = new Node("Pivot");
        _picture = new Node("Picture") { Children = { pivot } };
        _picture.SetParent(m_Rotate);
        _picture.Add(new ModelImageData
        {
            m_Mannequin = mannequin, m_Target = first, m_Target2 = second, m_TargetBone = s_bones[m_Bone.Value],
            m_PreviewCamera = m_Camera, m_Rotate = m_Rotate, m_Pivot = pivot,
            m_CameraDepth = framing?.m_CameraDepth ?? 2.5f,
            m_TargetCenter = framing?.m_TargetCenter ?? Vector3.Zero,
            m_TargetRotate = framing?.m_TargetRotate ?? Vector3.Zero,
        });
    }

    static Routine Bring(string name, Action<Node?> take) => AssetBundleController.LoadAsset(name.ToLowerInvariant(), name, take);

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var tool = new EquipmentPhoto
        {
            m_First = DropdownTemplate.Build(250), m_Second = DropdownTemplate.Build(250), m_Bone = DropdownTemplate.Build(250),
            m_Rotate = new Node("Rotate"),
            m_Camera = new Camera { LayerMask = LayerSettings.UnitTrigger_Mask, Background = ToolTemplate.Backdrop, FieldOfView = 30 },
        };
        tool.m_First.Changed.Bind(tool.OnFirstChanged);
        tool.m_Second.Changed.Bind(tool.Take);
        tool.m_Bone.Changed.Bind(tool.Take);
        // The camera stands on the View's Z axis, m_CameraDepth away, and looks back at the piece.
        var camera = new Node("Camera") { LocalEulerAngles = new(0, 180, 0), Components = { tool.m_Camera } };
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Background") { Components = { new Camera { LayerMask = 0, Background = Theme.Night, Depth = -1 } } },
            new Node("View") { LocalEulerAngles = new(0, 180, 0), Children = { camera } },
            tool.m_Rotate,
            .. SceneFrame.Around(tool, ToolTemplate.WayBack(),
                // Drop-downs open over those that come later in the tree.
                Choice("骨", tool.m_Bone, 2), Choice("2つめ", tool.m_Second, 1), Choice("1つめ", tool.m_First, 0)),
        ];
    }

    static Component Choice(string name, DropdownSA list, int row) => new UINode(name).Add(new CanvasGroup()).Sized(250, 84).At(Point.TopLeft, 16, -90 - row * 96).With(
        Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(250, 26).At(Point.TopLeft), list.At(Point.Bottom));
}
