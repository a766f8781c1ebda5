namespace Tomoshibi;

/// <summary>
/// What a menu page does. A page only says what happens at these moments; it never moves itself. It is new with each visit.
/// </summary>
public abstract class SubPageContent : Component
{
    /// <summary>The page begins to come in: fill it now, it is seen from this frame on.</summary>
    public virtual void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
    }

    /// <summary>The page stands still.</summary>
    public virtual void EndPageIn(WinMoniker thisMoniker)
    {
    }

    public virtual void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker)
    {
    }

    /// <summary>The page is out of sight, and about to be destroyed.</summary>
    public virtual void EndPageOut(WinMoniker thisMoniker)
    {
    }

    /// <summary>The player's state has changed.</summary>
    public virtual void OnRefresh()
    {
    }

    /// <summary>The back button, and the back key: to the page above, if the page doesn't say otherwise.</summary>
    public virtual void OnBackMenu() => MainMenuController.Instance?.ChangeMenu_Parent();

    /// <summary>The player wants to go elsewhere, by the shelf or a link. A page with something unsaved asks first.</summary>
    public virtual void OnLeave(Action leave) => leave();

    /// <summary>Something that the navigation tells a page by name.</summary>
    public virtual void SendPageMessage(string message, WinMoniker thisMoniker)
    {
    }
}
