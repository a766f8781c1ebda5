namespace Tomoshibi;

/// <summary>The first step of a reveal: the thing's light bursts, and against it one sees a shape.</summary>
public sealed class SummonsResultSceneStep1 : Component
{
    const float End = 0.95f;

    /// <summary>Plays the step.</summary>
    public Animator _MainCamera = null!;

    /// <summary>The light that rose over the town.</summary>
    public SummonsEffectElement _Roll = null!;

    public SummonsEffectElement _Effect = null!;

    /// <summary>Whoever comes, against the light.</summary>
    public UnitShapeIcon _Shape = null!;

    Routine? _routine;

    /// <summary>The person's own picture. The card that follows shows it, and has it at once.</summary>
    IconDataRef? _picture;

    public bool IsStepEnd => _MainCamera.NormalisedTime >= End;

    public void StartEffect(SummonsReward reward)
    {
        // Before the node is shown: the lights still have the colour of the last reward, whose sound would be heard again.
        _Roll.Node.Active = _Effect.Node.Active = false;
        Node.Active = true;
        _Roll.SetFixEffect(reward.roll_rarity);
        _Effect.SetFixEffect(reward.effect_rarity);
        _Shape.Release();
        if (SummonsResultReward.GetPerson(reward) is > 0 and var person)
        {
            _Shape.LoadIcon(person);
            IconManager.LoadIcon(ResourceNames.UnitUpperBody(UnitManager.GetSeriesID(person)), KeepPicture);
        }

        _routine = StartRoutine(Play());
    }

    public void Stop()
    {
        StopRoutine(_routine);
        IconManager.DelegateUnlink(KeepPicture);
        _picture?.Dispose();
        _picture = null;
        Node.Active = false;
    }

    void KeepPicture(IconDataRef? picture) => _picture = picture;

    IEnumerator Play()
    {
        _Roll.StartEffect();
        _Effect.Node.Active = true;
        yield return Wait.Seconds(0.01f);
        _Effect.StartEffect();
    }
}
