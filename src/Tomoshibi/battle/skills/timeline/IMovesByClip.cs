namespace Tomoshibi;

/// <summary>Something in an effect template that shows itself as it is at a time.</summary>
interface IMovesByClip
{
    void MoveTo(float time);
}
