namespace Tomoshibi;

// The operations of a unit's body that are still being built.
public partial class UnitControllerBridge
{
    /// <summary>Where the unit is for the rules of battle. On the flat floor of a skill's place it is drawn at another height.</summary>
    public Vector3 virtualPosition
    {
        get => Node.Position;
        set => Node.Position = value;
    }

    /// <summary>Lies on the ground until it is told to get up.</summary>
    public bool EnterSkillKnockdown { get; set; }

    public void SetPosition(Vector3 pos, Quaternion rot) => throw new NotImplementedException();

    /// <summary>Walks there. The routine ends a moment after the arrival.</summary>
    /// <returns>Null for a dead unit.</returns>
    public Routine? SetDestination(Vector3 pos, Quaternion rot) => throw new NotImplementedException();

    public void ToIdle() => throw new NotImplementedException();

    /// <summary>Goes back to its idle motion.</summary>
    /// <param name="reset">Also ends a reaction to a hit.</param>
    public virtual void UpdateIdleMotion(bool reset) => throw new NotImplementedException();

    /// <summary>Ends a reaction to a hit, then fades to the clip.</summary>
    public void XCrossFade(Clip? clip, float fade) => throw new NotImplementedException();

    public void XPlayQueued(Clip? clip) => throw new NotImplementedException();

    public void PlayFlinch() => throw new NotImplementedException();

    public void PlayKnockback() => throw new NotImplementedException();

    public void PlayKnockback2() => throw new NotImplementedException();

    public void PlayKnockdown() => throw new NotImplementedException();

    public void PlaySkillKnockdown() => throw new NotImplementedException();

    public void PlayKnockbackStop() => throw new NotImplementedException();

    public Routine SkillPickOneselfUp() => throw new NotImplementedException();

    public void UseLightProbe(bool f, float level, float gain) => throw new NotImplementedException();

    public void SetShadowCastingMode(bool f) => throw new NotImplementedException();
}
