/*
 * Lets the player leaf through the companions by arrows, dots or swipes and decide on one.
 * BeginPageIn finds the page of the selected companion and makes the dots; after that, each change
 * of page goes through Turn, which sets m_NowPage, slides the picture in and calls RefreshData.
 * RefreshData writes the shown companion into the shared request as well as to the page.
 * OnButtonDecision reports it through the request's OnDecideSupportchar, and then returns to the
 * party page that the request names.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Which companion goes with the party: one at a time, with what they can do.</summary>
public sealed class SupportCharSelectListMenu : SubPageContent
{
    const float SlideWay = 360;

    // As wide as a finger needs.
    const float DotPitch = 40;

    public SupportCharIcon m_SupportCharIcon = null!;
    public SupportCharEasyView m_SupportCharEasyView = null!;

    /// <summary>Leads to the others, where there are any.</summary>
    public Node _Arrow = null!;

    public TweenPosition _Slide = null!;

    /// <summary>Hidden; each companion gets a copy.</summary>
    public SwitchUI _ToggleOriginal = null!;

    public SimpleSoundPlayer _Voice = null!;

    /// <summary>
    /// In the same order as Companions, so that an index means the same companion in both.
    /// </summary>
    readonly List<SwitchUI> _PageToggles = [];
    int m_NowPage;

    static MenuSupportcharSelectData Request => MenuGameData.Instance!.SupportcharSelectData;

    static List<SupportChar> Companions => Request.SupportcharList;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // FindIndex gives -1 when nobody is selected or the selected one isn't in the list; Max
        // turns that into the first page.
        m_NowPage = Math.Max(0, Companions.FindIndex(static character => character.id == Request.SelectedSupportchar?.id));
        _Arrow.Active = Companions.Count > 1;
        _ToggleOriginal.Node.Active = false;
        for (var page = 0; page < Companions.Count; page++)
        {
            // The loop has one variable for all rounds, so a handler that caught page itself would
            // see its final value. The copy named shown keeps each dot's own number.
            var (dot, shown) = (_ToggleOriginal.Node.Copy(_ToggleOriginal.Node.Parent), page);
            // The original was just switched off, and its copy has to be switched on to be seen.
            dot.Active = true;
            dot.Get<Button>()!.Clicked.Add(() => OnButtonPageSelect(shown));
            _PageToggles.Add(dot.Get<SwitchUI>()!);
        }

        RefreshData();
    }

    public override void OnBackMenu()
    {
        if (Request.SupportcharSelectRootType == MenuSupportcharSelectData.RootType.ArenaFormationParty) MainMenuController.Instance?.ChangeMenu_ArenaFormationParty();
        else MainMenuController.Instance?.ChangeMenu_FormationParty();
    }

    public override void OnLeave(Action leave) => MenuGameData.Instance!.FormationData.Leave(leave);

    public void OnButton_Left() => Turn(-1, m_NowPage - 1);

    public void OnButton_Right() => Turn(1, m_NowPage + 1);

    /// <summary>A dot below the picture was pressed.</summary>
    public void OnButtonPageSelect(int page)
    {
        // The way is only the sign of the distance: from page 1 to page 4 the picture slides once,
        // with way 1. A press on the current dot does nothing, so the voice isn't played again.
        if (page != m_NowPage) Turn(Math.Sign(page - m_NowPage), page);
    }

    [Handler]
    public void OnSwipe(SwipeGesture swipe)
    {
        if (Companions.Count < 2) return;

        if (swipe.Direction == SwipeDirection.Right) OnButton_Right();
        else if (swipe.Direction == SwipeDirection.Left) OnButton_Left();
    }

    public void OnButton_VoiceList() => SupportCharVoiceListDialog.Open(m_SupportCharIcon.SupportChar);

    public void OnButtonDecision()
    {
        // The owner hears of the choice before the page changes. Going back without this button
        // skips the call.
        Request.OnDecideSupportchar?.Invoke(m_SupportCharIcon.SupportChar);
        OnBackMenu();
    }

    void Turn(int way, int page)
    {
        if (Companions.Count == 0) return;

        // Wraps around at both ends. With 4 companions, page -1 becomes (-1 + 4) % 4 = 3 and page
        // 4 becomes 8 % 4 = 0. The count is added because % keeps the sign of a negative number;
        // an empty list has to be turned away above, or this would divide by zero.
        m_NowPage = (page + Companions.Count) % Companions.Count;
        // Only the start moves; the end stays the resting place. With To.X at 0, way 1 starts the
        // picture at -360 and way -1 at 360.
        _Slide.From = _Slide.To with { X = _Slide.To.X - way * SlideWay };
        // Puts the picture at the new start before it runs, so that a turn during an earlier slide
        // begins afresh.
        _Slide.JumpToStart();
        _Slide.PlayForward();
        RefreshData();
        // Spoken on turning only; opening the page goes straight to RefreshData and stays silent.
        SupportCharVoiceManager.PlayVoiceRandom(_Voice, Companions[m_NowPage].mst_id);
    }

    void RefreshData()
    {
        if (Companions.ElementAtOrDefault(m_NowPage) is not { } character) return;

        // Leafing alone already changes the selection in the shared request, before anything is
        // decided. BeginPageIn reads it to open on the same companion again.
        Request.SelectedSupportchar = character;
        m_SupportCharIcon.LoadSupportCharIcon(character);
        m_SupportCharEasyView.SetParams(character);
        for (var page = 0; page < _PageToggles.Count; page++) _PageToggles[page].SetSwitchOn(page == m_NowPage);
    }

    [Template(MenuPage.Folder + nameof(MenuPage.FormationSupportCharacterSelect))]
    static Node Build()
    {
        // The tween below repeats this place, 0 and 6, as its end. Change both together, or the
        // first turn leaves the picture somewhere else.
        var picture = IconTemplate.Picture(348, 464).At(Point.Center, 0, 6);
        var page = new SupportCharSelectListMenu
        {
            m_SupportCharIcon = picture.Node.Add(new SupportCharIcon { _Icon = picture, _IsFullSize = true }),
            m_SupportCharEasyView = SupportCharEasyView.Build().At(Point.TopRight, -24, -138),
            _Voice = new() { _IsOnDisableStop = true },
            _Slide = picture.Node.Add(new TweenPosition { From = new(0, 6, 0), To = new(0, 6, 0), Duration = 0.25f, Ease = Ease.OutCubic }),
        };
        var stage = new UINode("Companion").Add(new ButtonInvisibleCollider()).Sized(640, 540).At(Point.Left, 24, -20).With(
            Theme.Picture("Glow", Theme.Flame.WithAlpha(0.3f)).Sized(560, 560), picture);

        var arrows = new UINode("Arrows").Add(new CanvasGroup()).Sized(600, 64).At(Point.Center).With(
            Theme.RoundButton("Previous", page.OnButton_Left).At(Point.Left), Theme.RoundButton("Next", page.OnButton_Right).At(Point.Right));
        page._Arrow = arrows.Node;
        var (on, off) = (Theme.Picture("PageDot", Theme.Cream).Sized(14, 14), Theme.Picture("PageDot", Theme.Moonlight.WithAlpha(0.45f)));
        page._ToggleOriginal = new UINode("Dot").Add(new ButtonInvisibleCollider()).Sized(DotPitch, DotPitch).With(on, off)
            .Node.Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node });
        // The button sits on the same node as the SwitchUI, because BeginPageIn looks for both on
        // each copy.
        page._ToggleOriginal.Node.Add(new Button { Transition = SelectableTransition.None });
        var dots = new UINode("Dots").Add(new HorizontalLayout { ChildAlignment = Alignment.Center }).Sized(600, DotPitch).At(Point.Bottom, 0, 14).With(page._ToggleOriginal);
        var built = PageTemplate.Page(page, "PlaceCamp", stage.With(arrows, dots), page.m_SupportCharEasyView,
            Theme.GoButton("ボイス", page.OnButton_VoiceList, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -272, 24),
            Theme.GoButton("決定", page.OnButtonDecision).Sized(232, 72).At(Point.BottomRight, -24, 24));
        built.Components.Add(new SwipeGesture());
        built.Components.Add(page._Voice);
        return built;
    }
}
