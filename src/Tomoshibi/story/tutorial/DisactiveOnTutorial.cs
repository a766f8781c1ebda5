namespace Tomoshibi;

/// <summary>Hides what would only confuse a player in their first steps.</summary>
public sealed class DisactiveOnTutorial : Component
{
    public Node _DisactiveObj = null!;

    protected override void OnStarted()
    {
        if (Player.GetUser() is { is_tutorial_end: 0 }) StartRoutine(HideUntilTheEnd());
    }

    IEnumerator HideUntilTheEnd()
    {
        _DisactiveObj.Active = false;
        while (Player.GetUser() is { is_tutorial_end: 0 }) yield return null;
        _DisactiveObj.Active = true;
    }
}
