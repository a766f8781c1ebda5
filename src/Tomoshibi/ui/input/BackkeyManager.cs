namespace Tomoshibi;

/// <summary>Decides which control a press of the back key reaches.</summary>
public sealed class BackkeyManager : Component
{
    /// <summary>The lowest priority that works during the home tutorial.</summary>
    public const float DialogMinPriority = 80;

    const float LowestPriority = -9999;

    /// <summary>Seconds after a press in which further ones do nothing.</summary>
    const double intervalTime = 0.5;

    static BackkeyManager? _Instance;

    readonly List<BackKeyButton> _ButtonList = [];
    double pushedTime;

    public static BackkeyManager? Instance => _Instance.OrNull();

    public void AddButton(BackKeyButton btn) => _ButtonList.Add(btn);

    protected override void OnCreated()
    {
        pushedTime = Time.RealNow;
        Util.RegisterSingleton(this, ref _Instance);
    }

    // Late: by now every BackKeyButton has told of the key.
    protected override void OnLateFrame()
    {
        if (_ButtonList.Count == 0) return;

        if (Time.RealNow >= pushedTime + intervalTime)
        {
            pushedTime = Time.RealNow;
            Highest()?.ClickEvent();
        }

        _ButtonList.Clear();
    }

    // Of equals the last one: what came onto the screen later lies on top, and tells of the key later.
    BackKeyButton? Highest()
    {
        BackKeyButton? highest = null;
        foreach (var button in _ButtonList)
            if (button.Alive() && button.Priority > LowestPriority && !(button.Priority < highest?.Priority)) highest = button;
        return highest;
    }
}
