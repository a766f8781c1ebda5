namespace Tomoshibi;

/// <summary>Moves a page in and out. Its host calls it, and drives the movements with its own frames.</summary>
public abstract class WindowControl : Component
{
    /// <summary>Asked while the page still comes in and another one is wanted.</summary>
    /// <returns>Whether it has to arrive before it may leave again.</returns>
    public abstract bool isNeedToPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker);

    public abstract void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker);

    /// <returns>Whether the page has arrived.</returns>
    public abstract bool PageIn(float dt, WinMoniker thisMoniker, bool skipTransition);

    public abstract void EndPageIn(WinMoniker thisMoniker);

    public abstract void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker);

    /// <returns>Whether the page has gone.</returns>
    public abstract bool PageOut(float dt, WinMoniker thisMoniker, bool skipTransition);

    public abstract void EndPageOut(WinMoniker thisMoniker);

    public abstract void OnRefresh();

    public virtual void OnBackMenu()
    {
    }

    public virtual void OnLeave(Action leave) => leave();

    public virtual void SendPageMessage(string message, WinMoniker thisMoniker)
    {
    }
}
