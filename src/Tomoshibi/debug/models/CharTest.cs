/*
 * Circles a camera round a point and, if HasBody is set, shows a body there with clothes that can
 * be taken off. Drags and pinches change the angles and the distance, and PlaceCamera works out
 * the position from them. Dress loads the clothes and the body one after another and keeps them as
 * templates; Load then builds a new body from these, and does so again when a check box changes.
 * MakeCamera and Pad are public and take any CharTest, so other scenes can use the camera part
 * alone.
 */
namespace Tomoshibi;

/// <summary>Looks at a body from all sides, with and without its clothes.</summary>
public sealed class CharTest : Component
{
    public const string SceneName = "test_chartest1";

    /// <summary>
    /// Short of 90, where the camera would look straight down and its upward direction would be
    /// undefined.
    /// </summary>
    const float HighestAngle = 80;
    const float Nearest = 1.5f;
    const float Farthest = 10;

    /// <summary>Off where the camera circles something else.</summary>
    public bool HasBody;

    // The templates of the body and its clothes.
    public Node? m_Mode;
    /// <summary>
    /// Null until loaded, and for good if the table has no such row; the body is then dressed
    /// without it.
    /// </summary>
    public Node? m_Upper;
    public Node? m_Lower;

    /// <summary>Lies under the body.</summary>
    public Node? m_Shadow;

    /// <summary>
    /// Must sit on a node before the start, as PlaceCamera moves that node; MakeCamera puts it
    /// there.
    /// </summary>
    public MainScreenCamera m_Camera = null!;

    /// <summary>The point that the camera circles.</summary>
    public Vector3 cameraAt = new(0, 0.7f, 0);

    /// <summary>
    /// The camera's distance from cameraAt. Pinching keeps it between Nearest and Farthest.
    /// </summary>
    public float length = 2.5f;

    // Degrees.
    public float rotX;
    /// <summary>
    /// Not limited, so the camera can go round as often as one likes.
    /// </summary>
    public float rotY;

    public bool bTops = true;
    public bool bBottoms = true;

    /// <summary>
    /// The body on show, a copy of m_Mode. Changes of clothing replace it as a whole.
    /// </summary>
    Node? m_Go;

    [Handler]
    public void OnDrag(DragGesture drag)
    {
        // A drag of 100 tilts by 25 degrees and turns by 50.
        rotX = Math.Clamp(rotX + drag.Delta.Y * 0.25f, -HighestAngle, HighestAngle);
        rotY += drag.Delta.X * 0.5f;
        PlaceCamera();
    }

    [Handler]
    public void OnPinch(PinchGesture pinch)
    {
        // A positive pinch brings the camera nearer: 100 takes it from 2.5 to 1.5, which is the
        // limit.
        length = Math.Clamp(length - pinch.Delta * 0.01f, Nearest, Farthest);
        PlaceCamera();
    }

    public void OnTopsChange(bool isWorn)
    {
        // Set before Load, which reads it. A change during loading isn't lost: Load finds no body
        // yet, and Dress calls it again at the end.
        bTops = isWorn;
        Load();
    }

    public void OnBottomsChange(bool isWorn)
    {
        bBottoms = isWorn;
        Load();
    }

    /// <summary>Dresses a new body.</summary>
    public void Load()
    {
        m_Go.Destroy();
        m_Go = m_Mode?.Copy();
        if (m_Go is null) return;

        // A child of the body, so it goes together with it at the next Load.
        if (m_Shadow is not null) Util.Instantiate(m_Shadow, m_Go, reverse: false);
        m_Go.LocalEulerAngles = new(0, 180, 0);
        if (m_Go.GetInChildren<MeshLink>() is not { } body) return;

        // Clothes that are taken off or were not found are null here, and OfType drops them.
        body.m_EquipMeshes = [.. new[] { bTops ? m_Upper : null, bBottoms ? m_Lower : null }.OfType<Node>()];
        body.Node.Add(new MeshLinkTest());
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        PlaceCamera();
        if (HasBody) StartRoutine(Dress());
    }

    /// <summary>
    /// The order matters: the body's name is read from the upper piece, so that has to be there
    /// first. Without it or without a name, m_Mode stays null and Load shows nothing.
    /// </summary>
    IEnumerator Dress()
    {
        yield return Bring(AvatarType.Upper, piece => m_Upper = piece);
        yield return Bring(AvatarType.Downer, piece => m_Lower = piece);
        if (m_Upper?.Get<ModelImageSetup>() is { m_MannequinName: { Length: > 0 } name }) yield return Bring(name, body => m_Mode = body);
        Load();
    }

    /// <summary>
    /// Takes the first row of the kind. Without one it returns null, and the piece stays unset.
    /// </summary>
    static Routine? Bring(AvatarType kind, Action<Node?> take) =>
        MstAvatar.instance.list.Find(row => row.avatarType == kind) is { } row ? Bring(ResourceNames.AvatarModel(row.avatarId), take) : null;

    /// <summary>
    /// The bundle's name is in lower case, while the asset inside keeps its spelling.
    /// </summary>
    static Routine Bring(string name, Action<Node?> take) => AssetBundleController.LoadAsset(name.ToLowerInvariant(), name, take);

    void PlaceCamera()
    {
        var camera = m_Camera.Node;
        // The offset along z is turned by both angles. With rotX 0, rotY 180 and length 2.5 the
        // camera stands at (0, 0.7, -2.5), on the side that the body faces after its own turn by
        // 180.
        camera.Position = cameraAt + Vector3.Transform(new(0, 0, length), Maths.FromEuler(new(rotX, rotY, 0)));
        camera.LookAt(cameraAt);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        // Both clothes flags start as true, which matches the check boxes that Wear ticks.
        var test = new CharTest { HasBody = true, rotY = 180, m_Shadow = UnitTemplates.RoundShadow(), m_Camera = new() };
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            MakeCamera(test),
            .. SceneFrame.Around(new CanvasGroup(), Pad(test), ToolTemplate.WayBack(), Wear("上着", test.OnTopsChange, -90), Wear("下衣", test.OnBottomsChange, -150)),
        ];
    }

    public static Node MakeCamera(CharTest test) => new("Camera")
    {
        Components = { new Camera { LayerMask = ~LayerSettings.UI_Mask, Background = ToolTemplate.Backdrop, FieldOfView = 40 }, test.m_Camera },
    };

    /// <summary>The whole screen, to turn the body by.</summary>
    public static Component Pad(CharTest test) =>
        new UINode("Pad") { Components = { test, new DragGesture(), new PinchGesture() } }.Add(new Image { Color = Color.Clear }).Filling();

    static Component Wear(string name, Action<bool> changed, float y)
    {
        var box = Theme.CheckBox(name, 190);
        // Ticked before the handler is bound, so setting up the box doesn't cause a Load.
        box.IsOn = true;
        box.Changed.Bind(changed);
        return Theme.Frame("PanelRow").Sized(210, 54).At(Point.TopLeft, 16, y).With(box.At(Point.Left, 12));
    }
}
