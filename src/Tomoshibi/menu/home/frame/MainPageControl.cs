namespace Tomoshibi;

/// <summary>Shows a page of the main area: built anew for each visit, it slides in from the right.</summary>
public sealed class MainPageControl() : SlidingControl(new(300, 32, 320), new(300, 32))
{
    public Node m_Pivot = null!;

    /// <summary>Path of the page's template; null for a page without content.</summary>
    public string? _PagePrefab;

    /// <summary>The page itself clears the screen's mask, when it has something to show.</summary>
    public bool _ManualFadeIn;

    public float _MoveDistance = 640;

    Node? _Instance;

    protected override float Away => _MoveDistance;

    protected override float Offset
    {
        get => m_Pivot.LocalPosition.X;
        set => m_Pivot.LocalPosition = m_Pivot.LocalPosition with { X = value };
    }

    // A page that is still coming in has to arrive before it leaves: only EndPageIn clears the mask over the screen.
    public override bool isNeedToPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => true;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        if (_PagePrefab is not null)
        {
            _Instance = Templates.Instantiate(_PagePrefab, m_Pivot);
            m_Content = _Instance?.Get<SubPageContent>();
        }

        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void EndPageIn(WinMoniker thisMoniker)
    {
        base.EndPageIn(thisMoniker);
        if (!_ManualFadeIn) ScreenMask.instance?.FadeIn(null);
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker)
    {
        ScreenMask.instance?.FadeOutBehindPages();
        base.BeginPageOut(thisMoniker, nextMoniker);
    }

    public override void EndPageOut(WinMoniker thisMoniker)
    {
        base.EndPageOut(thisMoniker);
        if (_PagePrefab is null) return;

        _Instance.Destroy();
        (_Instance, m_Content) = (null, null);
    }

    public override void OnBackMenu() => m_Content?.OnBackMenu();

    public override void OnLeave(Action leave)
    {
        if (m_Content is null) leave();
        else m_Content.OnLeave(leave);
    }

    public override void SendPageMessage(string message, WinMoniker thisMoniker) => m_Content?.SendPageMessage(message, thisMoniker);

    protected override void Show(bool isOn) => m_Pivot.Active = isOn;
}
