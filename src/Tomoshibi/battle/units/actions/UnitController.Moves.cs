namespace Tomoshibi;

// How units come to the field, leave it, and celebrate.
public abstract partial class UnitController
{
    // The length of an entrance or exit, in seconds.
    const float WalkTime = 0.5f;
    const float FadeOutTime = 0.2f;

    // Just enough to be drawn.
    const float LeastVisible = 1.1f / 255;

    /// <summary>Runs from the side's escape point to the unit's place on the grid.</summary>
    public IEnumerator _EntryUnit()
    {
        var place = Place;
        var (position, rotation) = (MapClosestPoint(place.Position), place.Rotation);
        var (start, startRotation) = EscapePoint;
        (cachedTransform.Position, cachedTransform.Rotation) = (start, startRotation);
        yield return Run(motionSet?.normal?.enter, unitParam.entryPos, position, rotation);
        SetPosition(position, rotation);
        FadeingEffectCoroutine = null;
    }

    /// <summary>Runs to the side's escape point.</summary>
    public IEnumerator _EscapeUnit()
    {
        var (position, rotation) = EscapePoint;
        yield return Run(motionSet?.normal?.withdraw, unitParam.escapePos, position, rotation);
        FadeingEffectCoroutine = null;
    }

    /// <summary>A dead unit that vanishes where it lies: it fades away.</summary>
    public IEnumerator _DeadUnit1()
    {
        for (var t = 0f; t < 1; t += GameTime.deltaTime / FadeOutTime)
        {
            VisibleOverride(Math.Max(1 - t, LeastVisible));
            yield return null;
        }
    }

    /// <summary>Puts a unit that has faded away aside, at the escape point.</summary>
    public IEnumerator _DeadUnit2()
    {
        (cachedTransform.Position, cachedTransform.Rotation) = EscapePoint;
        ToIdle();
        FadeingEffectCoroutine = null;
        yield return null;
    }

    public void PlayCelebration()
    {
        state = State.Victory;
        if (motionSet?.etc is not { } motions || !motions.celebration.Alive()) return;

        anim?.Stop();
        StopAnimCoroutine();
        m_animCoroutine = StartRoutine(_PlayCelebration(motions));
    }

    IEnumerator _PlayCelebration(UnitEtcMotionTemplate motions)
    {
        var (clip, loop) = motions.specialCelebration.Alive()
            ? (motions.specialCelebration, motions.specialCelebrationLoop)
            : (motions.celebration!, motions.celebrationLoop);
        FireEffect(InOrder(motions.celebrationEffect), virtualPosition);
        CrossFade(clip, 0.2f);
        yield return Wait.Seconds(clip.Length);
        PlayQueued(loop);
        m_animCoroutine = null;
    }

    IEnumerator Run(Clip? clip, Curve course, Vector3 goal, Quaternion goalRotation)
    {
        XCrossFade(clip, 0.2f);
        var (start, startRotation) = (cachedTransform.Position, cachedTransform.Rotation);
        for (var t = 0f; t < 1;)
        {
            t += GameTime.deltaTime / WalkTime;
            var way = Math.Clamp(course.Evaluate(t), 0, 1);
            cachedTransform.Position = Vector3.Lerp(start, goal, way);
            cachedTransform.Rotation = Quaternion.Slerp(startRotation, goalRotation, way);
            yield return null;
        }

        ToIdle();
    }

    /// <summary>The marker of the unit's cell; where it stands when the map has none.</summary>
    (Vector3 Position, Quaternion Rotation) Place
    {
        get
        {
            var grid = entryUnit.isPlayerSide ? CurrentWaveSetup?.m_PlayerPosition : CurrentWaveSetup?.m_EnemyPosition;
            return PoseOf(grid?.GetPos(entryUnit.posX, entryUnit.posZ));
        }
    }

    (Vector3, Quaternion) EscapePoint =>
        PoseOf((entryUnit.isPlayerSide ? CurrentWaveSetup?.m_PlayerEscapePoint : CurrentWaveSetup?.m_EnemyEscapePoint)?.Node);

    (Vector3, Quaternion) PoseOf(Node? marker) =>
        marker is null ? (virtualPosition, cachedTransform.Rotation) : (marker.Position, marker.Rotation);
}
