namespace Tomoshibi;

/// <summary>Beside a <see cref="SwipeGesture"/>: passes swipes on as calls by the name of their direction.</summary>
public sealed class SimpleSwipe : Component
{
    /// <summary>The object's own components hear of them unless set.</summary>
    public Node? swipeReceiver;

    [Handler]
    public void OnSwipe(SwipeGesture swipe)
    {
        if (swipe.Direction != SwipeDirection.Diagonal) (swipeReceiver.OrNull() ?? Node).Call($"{swipe.Direction}Swipe", required: true);
    }
}
