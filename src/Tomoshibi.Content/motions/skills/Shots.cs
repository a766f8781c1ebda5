using Tomoshibi.Engine;
using static Tomoshibi.SkillMovingCameraAsset;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The views that skills are filmed in. Every eye stands on the near side of the line between the two parties; for the enemy's skills
/// all are mirrored. While a shot lasts, the camera comes a little closer. The lower quarter of the picture belongs to the controls.
/// </summary>
static class Shots
{
    // "wide" is the battle's own view, and needs no shot.
    public const string Wide = "wide";

    /// <summary>Goes on from the view before, and closes in on whoever acts.</summary>
    public const string Follow = "follow";

    const float Closer = 0.96f;

    static readonly Dictionary<string, (PARENTTYPE Frame, Vector3 Eye, Vector3 Aim, float View)> s_shots = new()
    {
        ["face"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(0.6f, 0.8f, 2.1f), new(0.12f, 0.6f, 0), 38),
        ["lord"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(1.1f, 0.7f, 3.3f), new(0, 0.85f, 0), 42), // all of somebody tall
        ["boss"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(1.3f, 0.8f, 4.2f), new(0, 0.85f, 0), 42), // all of somebody broad
        ["low"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(0.8f, 0.7f, 2.4f), new(0.1f, 0.15f, 0), 38), // somebody small
        ["side"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(2.9f, 0.9f, 0.4f), new(0, 0.5f, 0.35f), 40), // how somebody aims
        ["jaws"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(3.45f, 1.4f, 3), new(-0.45f, 0.75f, 0.7f), 42), // its face, and whom it strikes
        ["temple"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(1.2f, 0.5f, 12), new(0.2f, 2.4f, 0), 54), // somebody as large as a temple, over the heads of the others
        ["after"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(1, 1.5f, -2.6f), new(0, 0.1f, 1.8f), 42), // where somebody goes
        ["past"] = (PARENTTYPE.LOOKUP_MAIN_TARGET, new(0.95f, 1.3f, -2.5f), new(-0.1f, 0.25f, 4), 38),
        ["pair"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(3.2f, 1, -0.3f), new(0, 0.7f, 0.5f), 46),
        ["above"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(3, 2.8f, -1.7f), new(0, 0, 1.5f), 37), // both, and the ground behind the target
        // Somebody at the front line who looks back at their own party, seen from the enemy's side.
        ["gate"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(-1.1f, 1.5f, -5), new(0, 0.7f, 0.6f), 42),
        ["mark"] = (PARENTTYPE.TRACE_MAIN_TARGET, new(-1.8f, 1, 2.6f), new(0, 0.6f, 0), 42),
        ["prey"] = (PARENTTYPE.TRACE_MAIN_TARGET, new(-3.1f, 1, 0.9f), new(0, 0.45f, 0.8f), 42), // the target, and what leaps at it
        // From afar, as the battle's own view: nobody stands before another.
        ["theirs"] = (PARENTTYPE.FIELD, new(0, 3.7f, -14), new(3.9f, 0.35f, 0.5f), 17.5f),
        ["ours"] = (PARENTTYPE.FIELD, new(0, 3.7f, -14), new(-3.7f, 0.35f, 0.5f), 17.5f),
        ["heaven"] = (PARENTTYPE.FIELD, new(-0.5f, 1.1f, -13), new(-3.8f, 1.4f, 0.5f), 26),
        ["sky"] = (PARENTTYPE.FIELD, new(0.5f, 1.1f, -13), new(4, 1.4f, 0.5f), 26),
    };

    public static bool Knows(string name) => name is Wide or Follow || s_shots.ContainsKey(name);

    /// <summary>Whom a shot from nearby isn't about: they would look out from behind somebody, or stand in the way. Null from afar, where all are seen.</summary>
    public static TLUnitFadeOut.SelectType? Bystanders(string name) => name switch
    {
        Wide or Follow => null,
        _ when s_shots[name].Frame == PARENTTYPE.FIELD => null,
        "face" or "lord" or "boss" or "low" or "side" or "after" => TLUnitFadeOut.SelectType.NoneFocusUnit,
        _ => TLUnitFadeOut.SelectType.NoneFocusAndTargetUnits,
    };

    public static SkillFocusCameraAsset Close() => new()
    {
        focusCamera = Templates.Build(static () => new(Follow)
        {
            Components = { new CFFocusCamera { m_Distance = 4, m_TargetFOV = 36, m_TargetOffset = new(0, 0.3f, 0.9f), m_SlideSmoothTime = 0.08f, m_ZoomSmoothTime = 0.12f, m_KillPositionReset = true } },
        }).Get<CFFocusCamera>(),
    };

    public static SkillPathCameraAsset Film(string name, double seconds)
    {
        var (frame, eye, aim, view) = s_shots[name];
        return new() { parentType = frame, fitsTarget = name is "pair" or "above" or "past" or "mark" or "prey" or "theirs" or "ours", pathCamera = Templates.Build(Film).Get<CFPathCamera>() };

        Node Film()
        {
            var path = Path(name, ((float)seconds, eye, aim, view));
            path.Components.Add(new CFPathCamera { m_CameraPath = path.Get<PathCamera>()! });
            return path;
        }
    }

    /// <summary>Views one after the other. In each the camera comes closer.</summary>
    public static Node Path(string name, params (float Seconds, Vector3 Eye, Vector3 Aim, float View)[] views)
    {
        var node = new Node(name);
        node.Components.Add(new PathCamera
        {
            m_Nodes = Array.ConvertAll(views, view => new PathCamera.Section
            {
                m_Duration = view.Seconds,
                m_Anchor = [Mark(view.Eye, new PathCameraAnchor()), Mark(Vector3.Lerp(view.Aim, view.Eye, Closer), new PathCameraAnchor())],
                m_Focus = [Mark(view.Aim, new PathCameraFocus { m_FOV = view.View })],
            }),
        });
        return node;

        T Mark<T>(Vector3 place, T marker) where T : Component
        {
            node.Children.Add(new Node("Mark") { LocalPosition = place, Components = { marker } });
            return marker;
        }
    }
}
