namespace Tomoshibi;

/// <summary>One of the lights that rise over the town, one for each drawn thing.</summary>
public sealed class SummonsRollElement : Component
{
    const float RiseTime = 0.2f;

    /// <summary>The light.</summary>
    public SummonsEffectElement _Element = null!;

    /// <summary>What it trails behind it.</summary>
    public SummonsEffectElement _Effect = null!;

    /// <summary>The line that leads to the light from the town, where all of them rise.</summary>
    public UINode _Path = null!;

    public Vector2 _Town;

    /// <summary>The colour of the light, from 1 on.</summary>
    public int RollRarity => (int)_Element.ResultEffectRarity + 1;

    public void SetRandomEffect(EffectProbType type, int rarity)
    {
        _Element.SetRandomEffect(type, rarity);
        _Effect.SetRandomEffect(EffectProbType.High, rarity);
    }

    public void StartEffect()
    {
        Node.Active = true;
        var way = UINode.AnchoredPosition - _Town;
        _Path.AnchoredPosition = -way;
        _Path.LocalEulerAngles = new(0, 0, -float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));
        _Path.SizeDelta = _Path.SizeDelta with { Y = way.Length() };
        StartRoutine(Rise());
    }

    IEnumerator Rise()
    {
        _Effect.StartEffect();
        yield return Wait.Seconds(RiseTime);
        _Element.StartEffect();
    }
}
