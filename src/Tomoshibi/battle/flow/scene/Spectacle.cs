namespace Tomoshibi;

/// <summary>What is only looked at, before a battle and after it. A tap that isn't meant for a button ends it.</summary>
static class Spectacle
{
    public static IEnumerator Watch(CameraFunction? shot) => Watch(() => !shot.Alive() || shot.TimeEnd());

    public static IEnumerator Watch(float seconds)
    {
        var end = Time.Now + seconds;
        return Watch(() => Time.Now >= end);
    }

    public static IEnumerator Watch(Func<bool> isOver)
    {
        // Not in this frame: its tap may be the one that has just ended the spectacle before.
        do yield return null;
        while (!isOver() && !HasTapped());
    }

    static bool HasTapped()
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase == PointerPhase.Began && !EventSystemController.UIObjectHit(touch.Position.X, touch.Position.Y)) return true;

        return false;
    }
}
