using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>The tab of one of an event's sheets. It has a lock while the sheet isn't open.</summary>
public sealed class EventPanelTabListItem : Component
{
    const float Margin = 8;

    // So little height that only long names take a second line.
    const float Below = 7, Above = 5;

    public Text[] _TabNames = [];
    public SwitchToggle _Switch = null!;
    public Node _Attention = null!;
    public Node _Lock = null!;

    public bool IsEnable => !_Lock.Active;

    public void SetItem(string name, bool enabled, bool on, bool attention)
    {
        foreach (var text in _TabNames) text.Value = name;
        (_Switch.Node.Active, _Lock.Active) = (enabled, !enabled);
        _Switch.SetToggle(enabled && on);
        _Attention.Active = enabled && attention;
    }

    public static EventPanelTabListItem Build(Action pressed)
    {
        var look = TabTemplate.OnPlace("", 0, pressed, group: null);
        foreach (var name in NamesIn(look)) name.Filling(Margin, Below, Margin, Above);
        var locked = TabTemplate.Locked("");
        foreach (var name in NamesIn(locked)) name.Filling(30, Below, Margin, Above);
        var area = TabTemplate.Area(look).With(locked);
        var tab = new EventPanelTabListItem { _TabNames = NamesIn(area), _Switch = look, _Attention = TabTemplate.Attention(look), _Lock = locked.Node };
        foreach (var name in tab._TabNames) name.BestFit = true;
        return area.Node.Add(tab);

        static Text[] NamesIn(Component part) => [.. part.Node.GetAllInChildren<Text>(includeInactive: true)];
    }
}
