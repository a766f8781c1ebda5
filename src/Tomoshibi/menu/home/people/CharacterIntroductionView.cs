namespace Tomoshibi;

/// <summary>Introduces the people of the company, one after the other.</summary>
public sealed class CharacterIntroductionView : SubPageContent
{
    const float Width = 1280;

    public ScrollListManager _ScrollParent = null!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    protected override void OnStarted() => _ScrollParent._LimitedController.RefreshAll(CharacterIntroductionItem.People.Count);

    [Template(MenuPage.Folder + nameof(MenuPage.CharacterIntroduction))]
    static Node Build()
    {
        var page = new CharacterIntroductionView { _ScrollParent = ListTemplate.Carousel(CharacterIntroductionItem.Build(Width), Width, 640).At(Point.Bottom) };
        var snap = page._ScrollParent._InfiniteScroll.Node.Get<SnapScroll>()!;
        return PageTemplate.Page(page, "PlaceCamp",
            page._ScrollParent,
            Theme.RoundButton("Previous", snap.OnSelectButtonLeft).At(Point.Left, 24),
            Theme.RoundButton("Next", snap.OnSelectButtonRight).At(Point.Right, -24));
    }
}
