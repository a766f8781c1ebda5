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

    const float Closer = 0.96f;

    static readonly Dictionary<string, (PARENTTYPE Frame, Vector3 Eye, Vector3 Aim, float View)> s_shots = new()
    {
        ["face"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(0.6f, 0.8f, 2.1f), new(0.12f, 0.6f, 0), 38),
        ["lord"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(1.1f, 0.7f, 3.3f), new(0, 0.85f, 0), 42), // all of somebody tall
        ["low"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(0.8f, 0.7f, 2.4f), new(0.1f, 0.15f, 0), 38), // somebody small
        ["past"] = (PARENTTYPE.LOOKUP_MAIN_TARGET, new(0.95f, 1.3f, -2.5f), new(-0.1f, 0.25f, 4), 38),
        ["pair"] = (PARENTTYPE.TRACE_PLAYER_UNIT, new(3.2f, 1, -0.3f), new(0, 0.7f, 0.5f), 46),
        ["mark"] = (PARENTTYPE.TRACE_MAIN_TARGET, new(-1.8f, 1, 2.6f), new(0, 0.6f, 0), 42),
        // From afar, as the battle's own view: nobody stands before another.
        ["theirs"] = (PARENTTYPE.FIELD, new(0, 3.9f, -14), new(3.9f, 0.05f, 0.5f), 17),
        ["ours"] = (PARENTTYPE.FIELD, new(0, 3.9f, -14), new(-3.7f, 0.05f, 0.5f), 17),
        ["heaven"] = (PARENTTYPE.FIELD, new(-0.5f, 1.1f, -13), new(-3.8f, 1.4f, 0.5f), 26),
        ["sky"] = (PARENTTYPE.FIELD, new(0.5f, 1.1f, -13), new(4, 1.4f, 0.5f), 26),
    };

    public static bool Knows(string name) => name == Wide || s_shots.ContainsKey(name);

    public static SkillPathCameraAsset Film(string name, double seconds)
    {
        var (frame, eye, aim, view) = s_shots[name];
        return new() { parentType = frame, pathCamera = Templates.Build(() => Path(name, (float)seconds, eye, aim, view)).Get<CFPathCamera>() };
    }

    static Node Path(string name, float seconds, Vector3 eye, Vector3 aim, float view)
    {
        var node = new Node(name);
        var path = new PathCamera
        {
            m_Nodes =
            [
                new()
                {
                    m_Duration = seconds,
                    m_Anchor = [Mark(eye, new PathCameraAnchor()), Mark(Vector3.Lerp(aim, eye, Closer), new PathCameraAnchor())],
                    m_Focus = [Mark(aim, new PathCameraFocus { m_FOV = view })],
                },
            ],
        };
        node.Components.Add(path);
        node.Components.Add(new CFPathCamera { m_CameraPath = path });
        return node;

        T Mark<T>(Vector3 place, T marker) where T : Component
        {
            node.Children.Add(new Node("Mark") { LocalPosition = place, Components = { marker } });
            return marker;
        }
    }
}
