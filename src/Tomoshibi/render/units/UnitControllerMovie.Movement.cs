namespace Tomoshibi;

// Standing and walking on the film's map.
public sealed partial class UnitControllerMovie
{
    /// <summary>Metres a second; whoever goes no faster has no need to run.</summary>
    const float Stroll = 1;

    readonly PathWalk _walk = new();
    bool bRequestMove;
    Vector3 m_moveGoal;
    Quaternion m_rotGoal = Quaternion.Identity;
    Routine? m_moveCoroutine;

    /// <summary>Metres a second.</summary>
    public float m_MaxSpeed
    {
        get => _walk.MaxSpeed;
        set => _walk.MaxSpeed = value;
    }

    /// <summary>Puts the actor on the ground next to a point.</summary>
    public void SetPosition(Vector3 pos, Quaternion rot) =>
        (Node.Position, Node.LocalRotation) = (MovieController.instance?.GetMapClosestPoint(pos) ?? pos, rot);

    /// <summary>Walks to a point and turns there as asked. A new goal changes the way.</summary>
    /// <returns>The walk.</returns>
    public Routine SetDestination(Vector3 pos, Quaternion rot)
    {
        (bRequestMove, m_moveGoal, m_rotGoal) = (true, pos, rot);
        if (m_moveCoroutine is null or { IsDone: true }) m_moveCoroutine = StartRoutine(_SetDestination());
        return m_moveCoroutine;
    }

    /// <summary>Goes back to the idle motion.</summary>
    public void ToIdle() => Keep(motionSet?.normal?.idle);

    IEnumerator _SetDestination()
    {
        _walk.Stop();
        while (!Walk() || bRequestMove) yield return null;
        ToIdle();
    }

    /// <summary>One frame of the walk.</summary>
    /// <returns>Whether the actor has arrived.</returns>
    bool Walk()
    {
        if (bRequestMove)
        {
            bRequestMove = false;
            _walk.Path.Clear();
            MovieController.instance?.GetMapPath(Node.Position, m_moveGoal, _walk.Path);
            _walk.Begin();
        }

        var (position, rotation) = (Node.Position, Node.LocalRotation);
        var hasArrived = _walk.Step(ref position, ref rotation, m_rotGoal, GameTime.deltaTime);
        (Node.Position, Node.LocalRotation) = (position, rotation);
        if (!hasArrived) Keep(_walk.Speed > Stroll ? motionSet?.normal?.run : motionSet?.normal?.walk);
        return hasArrived;
    }

    /// <summary>Goes on with a motion, or begins it, in place of a stock motion.</summary>
    void Keep(Clip? clip)
    {
        if (!clip.Alive()) return;

        m_MotionCoroutine?.Stop();
        CrossFade(clip, 0.2f);
    }
}
