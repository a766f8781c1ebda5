namespace Tomoshibi;

/// <summary>Standing and walking on the map.</summary>
public partial class UnitControllerBridge
{
    readonly PathWalk _walk = new();
    bool bRequestMove;
    Vector3 m_moveGoal;
    Quaternion m_rotGoal = Quaternion.Identity;
    Routine? m_moveCoroutine;

    // How much higher the unit is than it is drawn: a skill can put a flat floor under all feet.
    float offsetPositionY;

    /// <summary>Where the unit is for the rules of battle.</summary>
    public Vector3 virtualPosition
    {
        get => Node.Position + new Vector3(0, offsetPositionY, 0);
        set => DrawAt(value);
    }

    static float? FlatBaseY => Battlefield.instance is { enableFlatBase: true } battle ? battle.flatBaseY : null;

    /// <summary>Puts the unit on the ground next to a point.</summary>
    public void SetPosition(Vector3 pos, Quaternion rot)
    {
        virtualPosition = Ground(pos);
        Node.LocalRotation = rot;
        (m_moveGoal, m_rotGoal) = (pos, rot);
    }

    /// <summary>Walks to a point and turns there as asked. A new goal changes the way.</summary>
    /// <returns>The walk, which ends a moment after the arrival; null for a dead unit.</returns>
    public Routine? SetDestination(Vector3 pos, Quaternion rot)
    {
        if (state == State.Dead) return null;

        (bRequestMove, m_moveGoal, m_rotGoal) = (true, pos, rot);
        state = State.Walk;
        if (Battlefield.instance?.GetMap() is { } map)
            (_walk.MaxSpeed, _walk.Acceleration) = (map.RunningMaxSpeed, map.RunningAcceleration);
        _walk.NearLength = Math.Min(Vector3.Distance(pos, virtualPosition) / 3, 2.1f);
        if (m_moveCoroutine is null or { IsDone: true }) m_moveCoroutine = StartRoutine(_SetDestination());
        return m_moveCoroutine;
    }

    public void ToIdle()
    {
        if (state == State.Dead) return;

        state = State.Idle;
        UpdateIdleMotion(true);
    }

    /// <summary>Goes back to the idle motion.</summary>
    /// <param name="reset">Also ends a reaction to a hit.</param>
    public virtual void UpdateIdleMotion(bool reset)
    {
        var idle = motionSet?.normal?.idle;
        if (!idle.Alive()) return;

        if (reset) XCrossFade(idle, 0.2f);
        else CrossFade(idle, 0.2f);
    }

    static Vector3 Ground(Vector3 pos) => Battlefield.instance?.GetMapClosestPoint(pos) ?? pos;

    /// <summary>Draws the unit on the flat floor when there is one, and where it is when there is none any more.</summary>
    void FollowFlatBase()
    {
        if (offsetPositionY != 0 || FlatBaseY is not null) DrawAt(virtualPosition);
    }

    void DrawAt(Vector3 place)
    {
        var flatBaseY = FlatBaseY;
        offsetPositionY = flatBaseY is null ? 0 : place.Y - flatBaseY.Value;
        Node.Position = place with { Y = flatBaseY ?? place.Y };
    }

    IEnumerator _SetDestination()
    {
        do
        {
            _walk.Stop();
            while (!Walk()) yield return null;
            ToIdle();

            // The walk ends only when the unit has stood for a moment. A new goal cuts that short.
            var end = Time.Now + 0.2;
            while (Time.Now < end && !bRequestMove) yield return null;
            for (var i = 0; i < 2 && !bRequestMove; i++) yield return null;
        }
        while (bRequestMove);
    }

    /// <summary>One frame of the walk.</summary>
    /// <returns>Whether the unit has arrived.</returns>
    bool Walk()
    {
        if (bRequestMove)
        {
            bRequestMove = false;
            _walk.Path.Clear();
            Battlefield.instance?.GetMapPath(virtualPosition, m_moveGoal, _walk.Path);
            _walk.Begin();
        }

        var (position, rotation) = (virtualPosition, Node.LocalRotation);
        var hasArrived = _walk.Step(ref position, ref rotation, m_rotGoal, GameTime.deltaTime);
        (virtualPosition, Node.LocalRotation) = (position, rotation);
        if (hasArrived) return true;

        XCrossFade(motionSet?.normal?.run, 0.2f);
        return false;
    }
}
