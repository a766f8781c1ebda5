namespace Tomoshibi;

/// <summary>A chosen piece: it goes when its light has left for the unit.</summary>
public sealed class UnitEnhanceEffectItem : Component
{
    public float _Delay;
    public float _BaseDelay = 0.2f;

    /// <summary>Hidden in place of this component's node, whose routines would stop.</summary>
    public Node _Piece = null!;

    public void DoEffect() => StartRoutine(Effect(_Delay));

    public void ResetEffect() => _Piece.Active = true;

    IEnumerator Effect(float delay)
    {
        yield return Wait.Seconds(delay + _BaseDelay);
        _Piece.Active = false;
    }
}
