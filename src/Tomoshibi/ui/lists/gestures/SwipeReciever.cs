namespace Tomoshibi;

/// <summary>Hears of the swipes that a <see cref="SimpleSwipe"/> sees.</summary>
public class SwipeReciever : Component
{
    [Handler]
    public virtual void LeftSwipe()
    {
    }

    [Handler]
    public virtual void RightSwipe()
    {
    }

    [Handler]
    public virtual void UpSwipe()
    {
    }

    [Handler]
    public virtual void DownSwipe()
    {
    }
}
