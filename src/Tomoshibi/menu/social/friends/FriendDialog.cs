/*
 * Gives dialogs about another player their common upper part: picture, name, level, last login and
 * comment. A derived dialog calls Build with its plate, question and buttons, and ShowPlayer to
 * fill in the player. Build must come first, since it makes the fields that ShowPlayer writes to.
 */
namespace Tomoshibi;

/// <summary>A question about another player, under what there is to know of them.</summary>
public abstract class FriendDialog : DialogBase
{
    public PlayerIcon _PlayerIcon = null!;
    public Text _PlayerName = null!;
    public Text _PlayerLevel = null!;
    public Text _LastLoginTime = null!;
    public Text _Comment = null!;

    protected void ShowPlayer(int iconId, string? name, int level, string? lastLogin, string? comment, bool isFriend)
    {
        // An id of 0 or less loads nothing and leaves the picture as Build made it. A missing name
        // or comment becomes empty text.
        if (iconId > 0) _PlayerIcon.LoadPlayerIcon(iconId, isFriend);
        (_PlayerName.Value, _PlayerLevel.Value, _Comment.Value) = (name ?? "", $"{level}", comment ?? "");
        _LastLoginTime.Value = GameCalculation.GetLastLogin(lastLogin);
    }

    /// <param name="no">Closes the dialog, as the back key does.</param>
    protected Node Build(string name, Component plate, Text question, string no, Component yes)
    {
        _PlayerIcon = PlayerIcon.Build(110);
        _PlayerName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(360, 40).At(Point.TopLeft, 190, -74);
        _PlayerLevel = Theme.Label("", alignment: Alignment.Left).Sized(60, 30).At(Point.TopLeft, 230, -116);
        _LastLoginTime = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(220, 30).At(Point.TopRight, -44, -116);
        _Comment = Theme.Label("", Theme.SmallText, alignment: Alignment.Left).Sized(406, 56).At(Point.TopLeft, 190, -148);
        // These two show strings as they were handed in, while level and login time are put
        // together in ShowPlayer.
        _PlayerName.Literal = _Comment.Literal = true;
        return DialogTemplate.Popup(name, this, DialogTemplate.Paper(
            640, 400, plate, _PlayerIcon.At(Point.TopLeft, 48, -78), _PlayerName,
            Theme.Label("Lv.", alignment: Alignment.Left).Sized(40, 30).At(Point.TopLeft, 190, -116), _PlayerLevel, _LastLoginTime, _Comment,
            question.Sized(600, 40).At(Point.Bottom, 0, 112),
            Theme.Button(no, OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 36).OnBackKey(), yes.At(Point.Bottom, 130, 36)));
    }
}
