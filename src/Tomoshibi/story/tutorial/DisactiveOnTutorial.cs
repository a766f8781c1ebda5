namespace Tomoshibi;

/// <summary>Hides what would only confuse a player in their first steps, or lead them away.</summary>
public sealed class DisactiveOnTutorial : Component
{
    /// <summary>Another node than this one, which watches for the end.</summary>
    public Node _DisactiveObj = null!;

    static bool IsTutorial => Player.GetUser() is { is_tutorial_end: 0 };

    protected override void OnStarted()
    {
        Enabled = IsTutorial;
        if (IsTutorial) _DisactiveObj.Active = false;
    }

    // No routine: that would end with the page, and what it had hidden would never come back.
    protected override void OnFrame()
    {
        if (IsTutorial) return;

        _DisactiveObj.Active = true;
        Enabled = false;
    }
}
