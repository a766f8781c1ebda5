namespace Tomoshibi;

/// <summary>What the cards of all players have in common: icon, number, level, arena, and the units they lend or fight with.</summary>
public sealed class ProfileCard : Component
{
    const int Units = 6;
    const float Width = 820;
    const float Half = 400;
    const float BesideIcon = 132;
    const float Figures = 96;

    public PlayerIcon _PlayerIcon = null!;
    public Text _UserIDNumber = null!;
    public Text _UserRank = null!;
    public Text _ExpNext = null!;
    public TweenGauge _ExpGauge = null!;
    public Text _ArenaResult = null!;
    public Text _TotalWinCount = null!;
    public SwitchUI _ButtonSupport = null!;
    public SwitchUI _ButtonArena = null!;
    public ProfileUnit[] _Units = [];
    public Node _Empty = null!;

    Unit?[]? _support;
    Unit?[] _arena = [];

    /// <param name="wins">The number of wins as text.</param>
    public void Show(User user, UserArena? arena, string wins, bool isFriend)
    {
        (_UserIDNumber.Value, _UserRank.Value) = ($"{user.id}", $"{user.level}");
        _ExpNext.Value = $"あと {UserManager.GetLevelAndNextExp(user.exp).NextExp}";
        _ExpGauge.SetGauge(MainHeaderParamView.ShareOfLevel(user));
        _ArenaResult.Value = MstArenaRankList.instance.Search(arena?.max_arena_user_rank ?? 0)?.rank ?? "-";
        _TotalWinCount.Value = wins;
        _PlayerIcon.LoadPlayerIcon(user.selected_usericon, isFriend);
    }

    /// <param name="support">Null until the server has told.</param>
    /// <param name="isArena">The tab to open; null stays with the one that is open.</param>
    public void ShowUnits(Unit?[]? support, Unit?[] arena, bool? isArena = null)
    {
        (_support, _arena) = (support, arena);
        if (isArena ?? _ButtonArena.IsON) OnTabArenaUnit();
        else OnTabSupportUnit();
    }

    public void OnTabSupportUnit() => Show(_support, isArena: false);

    public void OnTabArenaUnit() => Show(_arena, isArena: true);

    public void Button_IdCopy()
    {
        Device.Clipboard = _UserIDNumber.Value;
        NotificationMessage.Open("IDをコピーしました");
    }

    /// <summary>Six places, each with the unit that is lent for its class.</summary>
    public static Unit?[] UnitsOf(TeamSupportUnitSlot[]? slots) =>
        [.. Enumerable.Range(1, Units).Select(seq => Array.Find(slots ?? [], slot => slot.seq == seq)?.unit)];

    void Show(Unit?[]? units, bool isArena)
    {
        _ButtonSupport.SetSwitchOn(!isArena);
        _ButtonArena.SetSwitchOn(isArena);
        _Empty.Active = units is not null && !Array.Exists(units, static unit => unit is not null);
        for (var i = 0; i < _Units.Length; i++)
        {
            _Units[i].Node.Active = !_Empty.Active && i < units?.Length;
            _Units[i].Show(units?.ElementAtOrDefault(i));
        }
    }

    /// <summary>The card's lower part: figures at the left, units at the right.</summary>
    public static ProfileCard Build()
    {
        var gauge = Theme.Gauge(GaugeLook.Experience, Half - BesideIcon, 14, out var bar);
        var card = new ProfileCard
        {
            _PlayerIcon = PlayerIcon.Build(112),
            _UserIDNumber = Theme.Label("", alignment: Alignment.Left).Sized(150, 30).At(Point.TopLeft, Figures, -86),
            _UserRank = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(80, 36).At(Point.TopLeft, BesideIcon + 36, -10),
            _ExpNext = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(130, 28).At(Point.TopLeft, Half - 130, -16),
            _ExpGauge = gauge.Node.Add(new TweenGauge { _GaugeImage = bar }),
            _ArenaResult = Theme.Label("", alignment: Alignment.Left).Sized(120, 30).At(Point.TopLeft, Figures, -24),
            _TotalWinCount = Theme.Label("", alignment: Alignment.Right).Sized(120, 30).At(Point.TopRight, -20, -24),
            _Units = [.. Enumerable.Range(0, Units).Select(static _ => ProfileUnit.Build(104))],
        };
        card._UserRank.Bold = true;
        card._ButtonSupport = TabTemplate.OnPaper("貸し出す仲間", 170, card.OnTabSupportUnit);
        card._ButtonArena = TabTemplate.OnPaper("闘技場の部隊", 170, card.OnTabArenaUnit);
        var units = Theme.Frame("PanelInset").Sized(380, 246).At(Point.TopRight, 0, -52);
        var empty = Theme.Label("まだ誰もいません", Theme.SmallText, Theme.FaintInk).Filling();
        card._Empty = empty.Node;
        units.With(empty);
        for (var i = 0; i < Units; i++) units.With(card._Units[i].At(Point.TopLeft, 18 + i % 3 * 118, -14 - i / 3 * 114));
        var figures = Theme.Frame("PanelRow").Sized(Half, 140).At(Point.TopLeft, 0, -158).With(
            Theme.Label("闘技場", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(70, 28).At(Point.TopLeft, 20, -25), card._ArenaResult, card._TotalWinCount,
            Theme.Label("ID", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(70, 28).At(Point.TopLeft, 20, -87), card._UserIDNumber,
            Theme.Button("コピー", card.Button_IdCopy, ButtonLook.Paper).Sized(96, 40).At(Point.TopRight, -16, -81));
        return new UINode("Card").Add(card).Sized(Width, 300).With(
            card._PlayerIcon.At(Point.TopLeft),
            Theme.Label("Lv.", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(34, 30).At(Point.TopLeft, BesideIcon, -14), card._UserRank, card._ExpNext,
            gauge.At(Point.TopLeft, BesideIcon, -52), figures,
            TabTemplate.Row([card._ButtonSupport, card._ButtonArena], 180).At(Point.TopRight, -20), units).Node.Get<ProfileCard>()!;
    }
}
