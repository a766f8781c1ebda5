/*
 * Carries out single cues on the actors and the camera. Start hands FuncTapWait and FuncStopWatch
 * back to the film, which waits for them, while the other routines run beside it and may overlap.
 * Find turns a cue's target and id into an actor. Ease and EaseInOut shape the progress that Run
 * counts from 0 to 1, and the callbacks turn it into place, rotation or size.
 */
using static Tomoshibi.MovieEvent;

namespace Tomoshibi;

// What the cues do to the actors and the camera. One without its actor or path does nothing.
public sealed partial class MovieController
{
    /// <summary>Shorter motions are over at once.</summary>
    const float Shortest = 0.01f;

    /// <summary>
    /// The cast goes by number, so the two enums have to agree in their values.
    /// </summary>
    UnitControllerMovie? Find(UnitTarget target, int id) => Find((VisibleTarget)target, id);

    /// <summary>
    /// The id is the place in the list. One out of range gives null, as does a place whose actor is
    /// not there.
    /// </summary>
    internal UnitControllerMovie? Find(VisibleTarget target, int id) => (target switch
    {
        VisibleTarget.Player => m_PlayerUnits,
        VisibleTarget.NPC => m_NPCUnits,
        _ => m_EnemyUnits,
    }).ElementAtOrDefault(id);

    IEnumerator FuncTapWait()
    {
        // An earlier tap must not count, for instance the one that completed the text before.
        m_Tap = false;
        while (!m_Tap && !m_Skip) yield return null;
    }

    /// <summary>
    /// The time counts from the watch's last reset, not from this cue: with the watch at 3 and a
    /// duration of 5 the film waits 2 seconds.
    /// </summary>
    IEnumerator FuncStopWatch(MovieEvent cue)
    {
        while (m_StopWatch < cue.duration && !m_Skip) yield return null;
        // Any other value lets the watch run on, so the next such cue measures from the same
        // start.
        if (cue.value == 0) m_StopWatch = 0;
    }

    static IEnumerator FuncCameraPath(MovieEvent cue)
    {
        if (cue.motionPath?.Get<PathCamera>() is not { } path || CameraController.instance is not { } camera) yield break;

        path.SetCurve();
        if (path.SumCameraPath(0, out var view)) camera.ResetCameraPos(view);
        for (var t = 0f; t < cue.duration; t += Time.UnscaledDelta)
        {
            if (path.SumCameraPath(t, out view)) camera.SetCameraPos(view);
            yield return null;
        }
    }

    IEnumerator FuncCharMove(MovieEvent cue)
    {
        if (Find(cue.visibleTarget, cue.id) is not { } actor || cue.motionPath is not { } end) yield break;

        var (place, rotation) = (actor.Node.Position, actor.Node.Rotation);
        yield return Ease(cue, static () => Time.UnscaledDelta, t =>
        {
            // Both marks are read anew in each frame, so marks that move are followed. Without a
            // first mark the way begins where the actor stood when the cue started.
            var (from, facing) = cue.motionPathBegin is { } begin ? (begin.Position, begin.Rotation) : (place, rotation);
            Put(actor, cue, Vector3.Lerp(from, end.Position, t), Quaternion.Slerp(facing, end.Rotation, t));
        });
    }

    IEnumerator FuncCharPath(MovieEvent cue)
    {
        if (Find(cue.visibleTarget, cue.id) is not { } actor || cue.motionPath?.Get<PathUnit>() is not { } path) yield break;

        path.SetCurve();
        for (var t = 0f; t < cue.duration; t += Time.UnscaledDelta)
        {
            if (path.SumPath(t, out var anchor, out var up, out var forward, reverse: false))
                Put(actor, cue, anchor, Maths.LookRotation(forward, up, actor.Node.Rotation));
            yield return null;
        }
    }

    /// <summary>On the ground, unless the cue lets the actor float.</summary>
    void Put(UnitControllerMovie actor, MovieEvent cue, Vector3 place, Quaternion rotation) =>
        (actor.Node.Position, actor.Node.Rotation) = (cue.value == 0 ? GetMapClosestPoint(place) : place, rotation);

    /// <summary>Brings the camera nearer to an actor, looking the same way.</summary>
    IEnumerator FuncForcus(MovieEvent cue)
    {
        if (Find(cue.unitTarget, cue.id) is not { } actor || CameraController.instance is not { } camera) yield break;

        var view = camera.GetCameraPos();
        var direction = Vector3.Normalize(view.Direction);
        yield return EaseInOut(cue.duration, t =>
        {
            // One unit above the actor's position, and the cue's value back along the view. With
            // the actor at the origin, direction (0, 0, 1) and value 4, the goal is (0, 1, -4).
            var goal = actor.Node.Position + Vector3.UnitY - direction * cue.value;
            var anchor = Vector3.Lerp(view.Anchor, goal, t);
            camera.SetCameraPos(view with { Anchor = anchor, Focus = anchor + direction });
        });
    }

    IEnumerator FuncTurn(MovieEvent cue)
    {
        if (Find(cue.unitTarget, cue.id) is not { } actor) yield break;

        // The value is the final heading about the Y axis, not an amount added to the present one.
        var (start, end) = (actor.Node.Rotation, Maths.FromEuler(new(0, cue.value, 0)));
        var isSeen = cue.duration > Shortest;
        if (isSeen) actor.PlayStockMotion(StockMotion.Jump, 0.3f);
        yield return EaseInOut(cue.duration, t => actor.Node.Rotation = Quaternion.Slerp(start, end, t));
        if (isSeen) actor.PlayStockMotion(StockMotion.Idle, 0.3f);
    }

    IEnumerator FuncModelScale(MovieEvent cue)
    {
        if (Find(cue.unitTarget, cue.id) is not { } actor) yield break;

        var start = actor.Node.LocalScale;
        yield return Ease(cue, static () => TimeProxy.deltaTime, t => actor.Node.LocalScale = Vector3.Lerp(start, cue.vector, t));
    }

    void FuncPlayAnimClip(MovieEvent cue)
    {
        if (Find(cue.unitTarget, cue.id) is { } actor && cue.animClipCache?.Data?.clip is Clip clip)
        {
            // The clip has to be known to the actor before it can fade in. The cue's duration is
            // the length of that fade.
            actor.AddClip(clip);
            actor.CrossFade(clip, cue.duration);
        }
    }

    /// <summary>
    /// Halfway through, SlowDown has covered 0.75 of the way and SpeedUp 0.25.
    /// </summary>
    static IEnumerator Ease(MovieEvent cue, Func<float> frame, Action<float> show) => Run(cue.duration, frame, t => show(cue.speedcurve switch
    {
        SpeedCurve.SlowDown => 2 * t - t * t,
        SpeedCurve.SpeedUp => t * t,
        _ => t,
    }));

    /// <summary>
    /// Slow at both ends: s runs from -1 to 1, so t = 0.25 gives s = -0.5 and shows 0.125, and t =
    /// 0.75 shows 0.875.
    /// </summary>
    static IEnumerator EaseInOut(float duration, Action<float> show) => Run(duration, static () => TimeProxy.deltaTime, t =>
    {
        var s = 2 * t - 1;
        show((2 * s - MathF.Abs(s) * s) / 2 + 0.5f);
    });

    /// <summary>
    /// Ends with exactly 1, whatever the frame times were. A duration up to Shortest goes there at
    /// once, without waiting a frame.
    /// </summary>
    static IEnumerator Run(float duration, Func<float> frame, Action<float> show)
    {
        if (duration > Shortest)
            for (var t = frame(); t < duration; t += frame())
            {
                show(t / duration);
                yield return null;
            }

        show(1);
    }
}
