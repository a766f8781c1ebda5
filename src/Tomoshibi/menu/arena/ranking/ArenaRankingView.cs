/*
 * Draws one player's line in the arena ranking and opens a profile when it is tapped.
 * ArenaRankingListItem hands over the player through SetItemData, which keeps the entry for OnTap.
 * A tap on the player's own line also registers ShowChanges, which puts a new name or icon into
 * the entry and draws the line again. Lines are filled again for other players, so SetItemData has
 * to set every part each time.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>A player of the ranking: place, name, points and grade.</summary>
public sealed class ArenaRankingView : Component
{
    public const float Width = 454;
    public const float Height = 92;

    /// <summary>In the place of a number for the first three.</summary>
    public ArenaMedal _Medal = null!;

    /// <summary>The number of every other place.</summary>
    public Text _RankIcon_Others = null!;
    public Text _NameText = null!;
    public Text _PointText = null!;
    public ArenaIcon _ArenaIcon = null!;
    public PlayerIcon _PlayerIcon = null!;

    /// <summary>Warmer for the player's own line.</summary>
    public Graphic _Paper = null!;

    ArenaRankingData _entry = new();

    public void OnTap()
    {
        // The week is asked before the player, so last week even the own line brings only the
        // message.
        if (ArenaRankingDialog.Instance is { IsLastWeek: true }) NotificationMessage.Open("先週のランキングは、闘技場ユーザの表示ができません");
        else if (_entry.user_id != Player.GetUser()?.id) PlayerProfileDialog.Visit(_entry.user_id, isArena: true);
        else
        {
            MyProfileDialog.Open();
            // Follows Open, because the callback goes to the dialog that Registered yields;
            // without one, the line is not redrawn.
            MyProfileDialog.Registered?.SetCallBack(ShowChanges);
        }
    }

    public void SetItemData(ArenaRankingData entry)
    {
        _entry = entry;
        // Medal and number exclude each other. A rank above 0 and below ArenaMedal.Others gets its
        // medal and an empty text; any other gets icon 0 and its number, so Others itself is
        // already written out.
        var hasMedal = entry.rank is > 0 and < ArenaMedal.Others;
        _Medal.SetIcon(hasMedal ? entry.rank : 0);
        _RankIcon_Others.Value = hasMedal ? "" : $"{entry.rank}位";
        _NameText.Value = entry.name ?? "";
        // The invariant culture gives 12345 as "12,345pt" whatever the device's language.
        _PointText.Value = entry.arena_point.ToString("N0", CultureInfo.InvariantCulture) + "pt";
        _ArenaIcon.SetIcon(entry.arena_point);
        _PlayerIcon.LoadPlayerIcon(entry.icon_id, isFriend: false);
        // White is set explicitly, or a line that once showed the player would stay warm for the
        // next one.
        _Paper.Color = entry.user_id == Player.GetUser()?.id ? Theme.WarmPaper : Color.White;
    }

    // On their own card, players can change their name and icon.
    void ShowChanges()
    {
        var user = Player.GetUser()!;
        (_entry.name, _entry.icon_id) = (user.name, user.selected_usericon);
        // Place and points stay as the ranking gave them; only the two changed fields differ.
        SetItemData(_entry);
    }

    public static ArenaRankingView Build()
    {
        // Built ahead of the view because it is used twice: by PlayerIcon and as a child of the
        // paper.
        var icon = IconTemplate.Icon(68).At(Point.Left, 92);
        var paper = Theme.Frame("PanelRow");
        var view = new ArenaRankingView
        {
            _Medal = ArenaMedal.Build(68).At(Point.Left, 16),
            _RankIcon_Others = Theme.Label("", Theme.LargeText).Sized(84, 40).At(Point.Left, 8),
            _NameText = Theme.Label("", alignment: Alignment.Left).Sized(200, 32).At(Point.Left, 172, 16),
            _PointText = Theme.Label("", color: Theme.FaintInk, alignment: Alignment.Left).Sized(200, 32).At(Point.Left, 172, -16),
            _ArenaIcon = ArenaIcon.Build(68).At(Point.Right, -12),
            _PlayerIcon = icon.Node.Add(new PlayerIcon { _Icon = icon }),
            _Paper = paper,
        };
        (view._RankIcon_Others.Bold, view._NameText.Bold, view._NameText.Literal, view._NameText.BestFit) = (true, true, true, true);
        paper.Filling().With(view._Medal, view._RankIcon_Others, icon, view._NameText, view._PointText, view._ArenaIcon);
        return Theme.TapArea(view.OnTap, paper.UINode).Sized(Width, Height).With(paper).Node.Add(view);
    }
}
