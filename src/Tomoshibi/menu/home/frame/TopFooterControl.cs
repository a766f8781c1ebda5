/*
 * Drives two nodes from the one offset of the base class: the strip's Y is the offset itself, and
 * the side menu's X is worked out from it. Each of the four begin and end steps runs the base
 * first, for the strip and its content, and then tells the side menu's content of the same moment.
 */
namespace Tomoshibi;

/// <summary>Shows a strip that rises at the bottom of the screen, and a side menu that slides in with it.</summary>
public sealed class TopFooterControl() : SlidingControl(new(30, 32, 80), new(100, 32))
{
    const float Depth = 320;

    public Node m_Root = null!;
    public Node m_Footer = null!;
    public Node? m_SideMenu;
    public SubPageContent? m_SideMenuContent;

    protected override float Away => -Depth;

    protected override float Offset
    {
        get => m_Root.LocalPosition.Y;
        set
        {
            m_Root.LocalPosition = m_Root.LocalPosition with { Y = value };
            // Goes the other way at twice the pace: with the strip at -320 the menu stands at X =
            // 640, and both reach 0 together.
            if (m_SideMenu.Alive()) m_SideMenu.LocalPosition = m_SideMenu.LocalPosition with { X = -2 * value };
        }
    }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        base.BeginPageIn(thisMoniker, prevMoniker);
        // Guarded apart from the base's own call, so a throw in one content doesn't keep the other
        // from its turn.
        Util.Guard(() => m_SideMenuContent?.BeginPageIn(thisMoniker, prevMoniker));
    }

    public override void EndPageIn(WinMoniker thisMoniker)
    {
        base.EndPageIn(thisMoniker);
        Util.Guard(() => m_SideMenuContent?.EndPageIn(thisMoniker));
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker)
    {
        base.BeginPageOut(thisMoniker, nextMoniker);
        Util.Guard(() => m_SideMenuContent?.BeginPageOut(thisMoniker, nextMoniker));
    }

    public override void EndPageOut(WinMoniker thisMoniker)
    {
        base.EndPageOut(thisMoniker);
        Util.Guard(() => m_SideMenuContent?.EndPageOut(thisMoniker));
    }

    protected override void Show(bool isOn)
    {
        m_Footer.Active = isOn;
        if (m_SideMenu.Alive()) m_SideMenu.Active = isOn;
    }
}
