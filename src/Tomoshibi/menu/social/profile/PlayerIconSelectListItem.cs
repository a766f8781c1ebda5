/*
 * Makes one cell of the icon menu: a tap area that passes its _Index to the menu's Choose, which
 * in turn shows or hides the cell's _Cursor.
 */
namespace Tomoshibi;

/// <summary>An icon to choose.</summary>
public sealed class PlayerIconSelectListItem : Component
{
    public PlayerIconSelectListMenu _Menu = null!;
    public PlayerIcon _PlayerIcon = null!;
    public Node _Cursor = null!;
    /// <summary>
    /// Set by the menu's Build; equals the place in the list of owned icons.
    /// </summary>
    public int _Index;

    public void OnButtonIcon() => _Menu.Choose(_Index);

    public static PlayerIconSelectListItem Build(PlayerIconSelectListMenu menu, float size)
    {
        var icon = IconTemplate.Icon(size).Filling();
        // The tap area takes the input, not the picture or the frame.
        icon.RaycastTarget = false;
        var cursor = Theme.Frame("Selection").Filling(-8, -8, -8, -8);
        cursor.RaycastTarget = false;
        var item = new PlayerIconSelectListItem { _Menu = menu, _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }), _Cursor = cursor.Node };
        return Theme.TapArea(item.OnButtonIcon, icon.UINode).Sized(size, size).With(cursor, icon).Node.Add(item);
    }
}
