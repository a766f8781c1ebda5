namespace Tomoshibi;

/// <summary>Decides which control a press of the back key reaches.</summary>
public sealed class BackkeyManager : Component
{
    /// <summary>The lowest priority that works during the home tutorial.</summary>
    public const float DialogMinPriority = 80;

    const float LowestPriority = -9999;

    static readonly TimeSpan intervalTime = TimeSpan.FromMilliseconds(500);

    static BackkeyManager? _Instance;

    readonly List<BackKeyButton> _ButtonList = [];
    DateTime pushedTime;

    public static BackkeyManager? Instance => _Instance.OrNull();

    public void AddButton(BackKeyButton btn) => _ButtonList.Add(btn);

    protected override void OnCreated()
    {
        pushedTime = Time.LocalNow;
        if (Instance is not null)
        {
            Node.Destroy();
            return;
        }

        _Instance = this;
        Node.Persistent = true;
    }

    protected override void OnFrame()
    {
        if (_ButtonList.Count == 0) return;

        if (Time.LocalNow >= pushedTime + intervalTime)
        {
            pushedTime = Time.LocalNow;
            Highest()?.ClickEvent();
        }

        _ButtonList.Clear();
    }

    BackKeyButton? Highest()
    {
        BackKeyButton? highest = null;
        foreach (var button in _ButtonList)
            if (button.Alive() && button.Priority > (highest?.Priority ?? LowestPriority)) highest = button;
        return highest;
    }
}
