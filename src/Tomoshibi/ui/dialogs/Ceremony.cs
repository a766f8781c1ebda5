namespace Tomoshibi;

/// <summary>
/// Stands on what deserves the player's whole attention: battles, stories, somebody's evolution. Other news waits until
/// nothing of the kind is on the screen.
/// </summary>
public sealed class Ceremony : Component
{
    // Between two ceremonies, such as a story and its battle, there can be a moment without one.
    const float Pause = 0.3f;

    static readonly List<Ceremony> s_shown = [];

    // News over the menu's cover would be gone before the player sees anything.
    static bool IsOn => s_shown.Count > 0 || ScreenMask.instance is { Node.Active: true };

    /// <summary>For scenes that are a ceremony from beginning to end.</summary>
    public static Node CreateNode() => new(nameof(Ceremony)) { Components = { new Ceremony() } };

    public static IEnumerator WaitForEnd()
    {
        while (IsOn)
        {
            yield return Wait.Until(static () => !IsOn);
            yield return Wait.RealSeconds(Pause);
        }
    }

    /// <summary>Tells the news in whatever scene the player is by then.</summary>
    public static void WhenOver(Action news) => new Node("News") { Persistent = true }.Add(new Messenger(news));

    protected override void OnShown() => s_shown.Add(this);

    protected override void OnHidden() => s_shown.Remove(this);

    sealed class Messenger(Action news) : Component
    {
        protected override void OnStarted() => StartRoutine(Tell());

        IEnumerator Tell()
        {
            // A request under way may lead to the next ceremony.
            do
            {
                yield return Wait.Until(static () => !InputLock.IsLock);
                yield return WaitForEnd();
            }
            while (InputLock.IsLock);

            Node.Destroy();
            news();
        }
    }
}
