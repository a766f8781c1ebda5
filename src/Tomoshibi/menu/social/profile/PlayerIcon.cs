/*
 * Shows a player's icon, on request with a friend label: LoadPlayerIcon asks for the picture, and
 * OnLoadIcon puts it in when it arrives.
 */
namespace Tomoshibi;

/// <summary>The icon that a player has chosen.</summary>
public sealed class PlayerIcon : IconBase
{
    public Node? _FriendLabel;

    public void LoadPlayerIcon(int icon_id, bool isFriend)
    {
        if (_FriendLabel.Alive()) _FriendLabel.Active = isFriend;
        // An id below 1 releases the icon. One without a master row requests nothing and leaves
        // the picture as it is.
        if (icon_id < 1) Release();
        else if (MstUserIcon.instance.Search(icon_id) is { } row) IconManager.LoadIcon(_Icon, ResourceNames.PlayerIcon(row.id), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        // A load that brings nothing keeps the present picture.
        if (icondata is not null) _Icon.IconDataRef = icondata;
    }

    /// <summary>With the label that friends have.</summary>
    public static PlayerIcon Build(float size)
    {
        var (icon, friend) = (IconTemplate.Icon(size), Theme.Tag("フレンド", Theme.Brass, 92).At(Point.Bottom, 0, -12));
        friend.Node.Active = false;
        return icon.With(friend).Node.Add(new PlayerIcon { _Icon = icon, _FriendLabel = friend.Node });
    }
}
