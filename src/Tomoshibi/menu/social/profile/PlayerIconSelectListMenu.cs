/*
 * Lists the player's own icons and saves the chosen one. OnStarted fills the fixed cells from the
 * user's list and puts the cursor on the current icon, a tap moves it through Choose, and only
 * OnButtonDecision sends the choice. When the server has answered, the header and the profile that
 * opened the menu show the new icon.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Lets the player choose among the icons that they own.</summary>
public sealed class PlayerIconSelectListMenu : DialogBase
{
    const string PrefabName = "PrefabPlayerIconSelect";
    const int Columns = 6;
    const int Rows = 3;

    public PlayerIcon[] _Icons = [];
    public Node[] _Cursors = [];
    public Node _ListEmpty = null!;

    /// <summary>
    /// Parallel to _Icons: the cursor's index picks the id to send.
    /// </summary>
    int[] _owned = [];
    PlayerIcon? _profile;

    public int CursorIndex { get; private set; }

    /// <param name="profile">Shows the new choice, too.</param>
    public static void Open(PlayerIcon? profile)
    {
        if (Open<PlayerIconSelectListMenu>(PrefabName, PrefabController.DirType.Common) is { } menu) menu._profile = profile;
    }

    public void Choose(int index)
    {
        CursorIndex = index;
        // Goes through all cursors, so exactly one is left on for a valid index.
        for (var i = 0; i < _Cursors.Length; i++) _Cursors[i].Active = i == index;
    }

    public void OnButtonDecision()
    {
        // With no icons the cursor is at 0 and the length is 0 too, so the button just closes the
        // menu.
        if (CursorIndex >= _owned.Length)
        {
            OnButton_Close();
            return;
        }

        // Kept in a local, so the answer shows the icon that was sent even if the cursor has moved
        // since.
        var chosen = _owned[CursorIndex];
        InputLock.Lock(MenuNetworkManager.Post_UserChangeIcon(chosen, _ =>
        {
            Node.FindComponent<MainHeaderParamView>()?.PlayerIcon.LoadPlayerIcon(chosen, isFriend: false);
            // The profile dialog may be closed by now, or the menu opened without one.
            _profile.OrNull()?.LoadPlayerIcon(chosen, isFriend: false);
            if (this.Alive()) OnButton_Close();
        }));
    }

    protected override void OnStarted()
    {
        _owned = Player.GetUser()?.usericon_list ?? [];
        _ListEmpty.Active = _owned.Length == 0;
        for (var i = 0; i < _Icons.Length; i++)
        {
            // The icon's parent is the cell's tap area; hiding that hides picture and cursor
            // together.
            var cell = _Icons[i].Node.Parent!;
            cell.Active = i < _owned.Length;
            if (cell.Active) _Icons[i].LoadPlayerIcon(_owned[i], isFriend: false);
        }

        // IndexOf gives -1 if the current icon isn't in the list; Max turns that into the first
        // cell.
        Choose(Math.Max(Array.IndexOf(_owned, Player.GetUser()?.selected_usericon ?? 0), 0));
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        const float Size = 104, Pitch = 122;
        var menu = new PlayerIconSelectListMenu();
        var cells = Enumerable.Range(0, Columns * Rows).Select(_ => PlayerIconSelectListItem.Build(menu, Size)).ToArray();
        menu._Icons = [.. cells.Select(static cell => cell._PlayerIcon)];
        menu._Cursors = [.. cells.Select(static cell => cell._Cursor)];
        var empty = Theme.Label("アイコンを持っていません", color: Theme.FaintInk).Filling();
        menu._ListEmpty = empty.Node;
        var grid = new UINode("Icons").Add(new CanvasGroup()).Sized(Columns * Pitch, Rows * Pitch).At(Point.Top, 0, -62);
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i]._Index = i;
            // Centres each icon in its pitch with (122 - 104) / 2 = 9 to spare on each side. Index
            // 7 is column 1, row 1: x is 122 + 9 = 131, y is -122.
            grid.With(cells[i].At(Point.TopLeft, i % Columns * Pitch + (Pitch - Size) / 2, -(i / Columns) * Pitch));
        }

        DialogTemplate.Title(out var plate).Value = "アイコンをえらぶ";
        return DialogTemplate.Popup(PrefabName, menu, DialogTemplate.Paper(820, 550, plate, empty, grid,
            Theme.Button("やめる", menu.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 28).OnBackKey(),
            Theme.Button("決める", menu.OnButtonDecision).At(Point.Bottom, 130, 28)));
    }
}
