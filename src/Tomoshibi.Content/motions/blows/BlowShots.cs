using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// Blows that count are seen from nearby: critical ones, counters, and those that somebody falls by. A shot begins with the motion, and
/// ends a moment after the blow.
/// </summary>
static class BlowShots
{
    // Frames for which one looks at whoever was struck, and until what flies is on its way.
    const int Aftermath = 13, Departure = 3;

    // At the target the camera waits for what flies, as long as that takes.
    const float Closing = 0.8f;

    // For the attacker on the left; the enemy's are mirrored.
    static readonly (Vector3 Eye, Vector3 Aim, float View)
        s_both = (new(2.7f, 0.85f, 0.3f), new(0, 0.45f, 0.5f), 42),
        s_answer = (new(1.9f, 1, 2.5f), new(-0.1f, 0.45f, 0.3f), 42),
        s_archer = (new(2.4f, 0.85f, 0.9f), new(0, 0.5f, 0.2f), 38),
        s_target = (new(-1.9f, 0.95f, 2.4f), new(0, 0.45f, 0), 42);

    /// <param name="height">How much taller than people the attacker is.</param>
    public static void AddTo(UnitSkillMotionTemplate attack, int[] blows, bool isCritical, bool isCounter, float height = 1)
    {
        var isThrown = attack.attackFrame.Any(frame => frame.bullet is not null);
        var departure = isThrown ? (blows[^1] + Departure) / FramesPerSecond : 0;
        var views = isThrown
            ? new[] { View(departure, s_archer, height), View(Closing, s_target, 1) }
            : [View(MathF.Min((blows[^1] + Aftermath) / FramesPerSecond, attack.skill!.Length), isCounter ? s_answer : s_both, height)];
        attack.cameraFunction = Templates.Build(Film).Get<BlowShot>();
        if (isCritical) Frame(attack, isThrown);

        Node Film()
        {
            var node = Shots.Path("Blow", views);
            node.Components.Add(new BlowShot
            {
                m_CameraPath = node.Get<PathCamera>()!, m_OnlyFinishing = !isCritical && !isCounter, m_SecondsAtAttacker = departure, m_DestroyAtLast = !isThrown,
                m_PositionReset = true, m_KillPositionReset = true, m_PositionSmoothTime = 0, m_RotateSmoothTime = 0,
            });
            return node;
        }

        static (float, Vector3, Vector3, float) View(float seconds, (Vector3 Eye, Vector3 Aim, float View) shot, float height) =>
            (seconds, shot.Eye * height, shot.Aim * height, shot.View);
    }

    /// <summary>
    /// What leads up to a critical blow, and away from it: one looks over the shoulder of whoever runs up or aims, and again at what they
    /// have done. Such a shot lasts as long as its attacker is busy, so it always has the enemies in it.
    /// </summary>
    static void Frame(UnitSkillMotionTemplate attack, bool isThrown)
    {
        if (isThrown)
        {
            attack.poseCameraFunction = Cut(new CFBehindCamera { m_Scale = 0.62f });
            return;
        }

        attack.dashCameraFunction = Cut(new CFBehindCamera { m_Scale = 0.62f });
        var blow = attack.cameraFunction!;
        attack.cameraFunction = Templates.Build(() =>
        {
            var (first, second) = (blow.Node.Copy(), Cut(new CFBehindCamera { m_Scale = 1.1f }).Node);
            return new("Critical")
            {
                Components = { new CFPairCamera { m_Camera1 = first.Get<CameraFunction>(), m_Camera2 = second.Get<CameraFunction>() } },
                Children = { first, second },
            };
        }).Get<CFPairCamera>();
    }

    /// <summary>The camera is there at once, and back at once: on its way it would pass through heads.</summary>
    static CameraFunction Cut(CameraShot shot) => Templates.Build(() =>
    {
        (shot.m_PositionReset, shot.m_KillPositionReset, shot.m_PositionSmoothTime, shot.m_RotateSmoothTime) = (true, true, 0, 0);
        return new(shot.GetType().Name) { Components = { shot } };
    }).Get<CameraFunction>()!;
}
