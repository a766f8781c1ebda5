using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// Blows that count are seen from nearby: critical ones, counters, and those that somebody falls by. A shot begins with the motion, and
/// ends a moment after the blow.
/// </summary>
static class BlowShots
{
    // Frames that a shot goes on after the last blow, and after a bullet has been fired.
    const int Aftermath = 13, Departure = 3;

    // Seconds in which a shot closes in. At the target it then waits for the bullet.
    const float Closing = 0.8f;

    // For the attacker on the left; the enemy's are mirrored.
    static readonly (Vector3 Eye, Vector3 Aim, float View)
        s_both = (new(2.7f, 0.85f, 0.3f), new(0, 0.45f, 0.5f), 42),
        s_answer = (new(1.9f, 1, 2.5f), new(-0.1f, 0.45f, 0.3f), 42),
        s_shoulder = (new(0.95f, 1.8f, -2.9f), new(0, 0.75f, 3), 56),
        s_archer = (new(2.4f, 0.85f, 0.9f), new(0, 0.5f, 0.2f), 38),
        s_target = (new(-1.9f, 0.95f, 2.4f), new(0, 0.45f, 0), 42);

    /// <param name="height">How much taller than people the attacker is.</param>
    public static void AddTo(UnitSkillMotionTemplate attack, int[] blows, bool isCritical, bool isCounter, float height = 1)
    {
        var isThrown = attack.attackFrame.Any(frame => frame.bullet is not null);
        attack.cameraFunction = Templates.Build(() => isThrown ? ThereAndOn() : Film(BlowShot.Seen.Both, Until(Aftermath), isCounter ? s_answer : s_both)).Get<CameraFunction>();
        if (!isCritical) return;

        // What leads up to a critical blow: one looks over the shoulder of whoever runs up or aims.
        var approach = Templates.Build(() => Film(BlowShot.Seen.Opponent, Closing, s_shoulder)).Get<CameraFunction>();
        if (isThrown) attack.poseCameraFunction = approach;
        else attack.dashCameraFunction = approach;

        float Until(int frames) => MathF.Min((blows[^1] + frames) / FramesPerSecond, attack.skill!.Length);

        Node ThereAndOn()
        {
            var (archer, target) = (Film(BlowShot.Seen.Attacker, Until(Departure), s_archer), Film(BlowShot.Seen.Target, Closing, s_target));
            return new("Thrown")
            {
                Components = { new CFPairCamera { m_Camera1 = archer.Get<CameraFunction>(), m_Camera2 = target.Get<CameraFunction>() } },
                Children = { archer, target },
            };
        }

        Node Film(BlowShot.Seen seen, float seconds, (Vector3 Eye, Vector3 Aim, float View) shot)
        {
            var size = seen == BlowShot.Seen.Target ? 1 : height;
            var node = Shots.Path("Blow", (seconds, shot.Eye * size, shot.Aim * size, shot.View));
            node.Components.Add(Cut(new BlowShot
            {
                m_CameraPath = node.Get<PathCamera>()!, m_Seen = seen, m_OnlyFinishing = !isCritical && !isCounter,
                m_DestroyAtLast = seen != BlowShot.Seen.Target, m_UntilHome = isCritical && seen != BlowShot.Seen.Attacker,
            }));
            return node;
        }
    }

    /// <summary>The camera is there at once, and back at once: on its way it would pass through heads.</summary>
    static CameraShot Cut(CameraShot shot)
    {
        (shot.m_PositionReset, shot.m_KillPositionReset, shot.m_PositionSmoothTime, shot.m_RotateSmoothTime) = (true, true, 0, 0);
        return shot;
    }
}
