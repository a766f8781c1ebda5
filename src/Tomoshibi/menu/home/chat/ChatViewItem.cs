/*
 * Shows one row of the chat list. Each row holds two mirrored sides, built once; CallUpdate looks
 * up the message for its index in the shared MenuGameData, switches to the side it belongs to and
 * fills that one. ChatViewList refreshes the rows after the messages have come and drops them on
 * closing, so a row has to cope with missing data.
 */
namespace Tomoshibi;

/// <summary>One message: the player's own stand at the right, all others at the left.</summary>
public sealed class ChatViewItem : ScrollItem
{
    const int Stamp = 2;
    const float Width = 850;
    const float Height = 118;

    /// <summary>On for the player's own.</summary>
    public SwitchUI _CommentPos = null!;

    public Side _My = null!;
    public Side _Other = null!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Missing data and an index past the end both give null: with 3 messages, index 3 hides
        // the row.
        var chat = MenuGameData.Instance?.ChatListData?.logs?.ElementAtOrDefault(index);
        Node.Active = chat is not null;
        if (chat is null) return;

        if (chat.type == Stamp) Log.Info("このチャットはスタンプです");
        // On shows _My, off shows _Other, as Build wires them. Only the visible side is filled;
        // the hidden one may keep an older message.
        _CommentPos.SetSwitchOn(chat.my_flg);
        (chat.my_flg ? _My : _Other).Show(chat);
    }

    public static UINode Build()
    {
        var (my, other) = (Side.Build(isMine: true), Side.Build(isMine: false));
        var row = new ChatViewItem { _My = my, _Other = other };
        row._CommentPos = new UINode("Sides").Add(new SwitchUI { _OnTarget = my.Node, _OffTarget = other.Node }).Filling().With(my, other);
        return new UINode("Message") { Size = new(Width, Height), Components = { row }, Children = { row._CommentPos } };
    }

    /// <summary>Who says what, when.</summary>
    public sealed class Side : IconBase
    {
        const float Face = 84;

        public Text _Comment = null!;
        public Text _Name = null!;
        public Text _Inputat = null!;

        public static Side Build(bool isMine)
        {
            var edge = isMine ? Point.TopRight : Point.TopLeft;
            // Turns distances from the edge into offsets: 108 becomes -108 at the right edge, so
            // both sides share the same numbers.
            var inward = isMine ? -1 : 1;
            var icon = IconTemplate.Icon(Face).At(edge, inward * 6, -8);
            // Measured from the edge, the name takes 108 to 468 and the time 548 to 768, both
            // above the bubble, which takes 100 to 780.
            var side = new Side
            {
                _Icon = icon,
                _Name = Theme.Label("", Theme.SmallText, Theme.FaintInk, isMine ? Alignment.Right : Alignment.Left).Sized(360, 24).At(edge, inward * 108, -4),
                _Inputat = Theme.Label("", Theme.SmallText, Theme.FaintInk, isMine ? Alignment.Left : Alignment.Right).Sized(220, 24).At(edge, inward * 548, -4),
                // The longest message has two lines.
                _Comment = Theme.Label("", Theme.ButtonText, alignment: Alignment.Left).Filling(18, 6, 18, 8),
            };
            // Tags that players write must not take effect.
            side._Name.Literal = side._Comment.Literal = true;
            // Begins 10 past the face, which ends at 90, and ends 112 down in a row of 118.
            var bubble = Theme.Frame("PanelRow").Sized(680, 84).At(edge, inward * 100, -28).With(side._Comment);
            if (isMine) bubble.Color = Theme.WarmPaper;
            return new UINode(isMine ? "Mine" : "Other").Add(side).Filling().With(icon, side._Name, side._Inputat, bubble);
        }

        /// <summary>
        /// Missing fields become empty texts, which also clears what the row showed before.
        /// </summary>
        public void Show(Chat chat)
        {
            (_Name.Value, _Comment.Value, _Inputat.Value) = (chat.name ?? "", chat.text ?? "", chat.created_at ?? "");
            IconManager.LoadIcon(_Icon, UnitManager.GetIconResourceName(chat.style_id), OnLoadIcon);
        }

        /// <summary>
        /// Called by IconManager with the result of the load that Show asked for; the data can be
        /// null.
        /// </summary>
        public override void OnLoadIcon(IconDataRef? icondata)
        {
            _Icon.IconDataRef = icondata;
            _Icon.overrideRarityIndex = _Icon.overrideFrameIndex = _Icon.overrideClassIndex = -1;
        }
    }
}
