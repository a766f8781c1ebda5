/*
 * Shows the people in a carousel, one screen wide each, with round buttons to the previous and
 * next person. Build joins the buttons to the carousel's SnapScroll; OnStarted then gives the list
 * its count and listens for the selected person, which decides the buttons that are visible.
 */
namespace Tomoshibi;

/// <summary>Introduces the people of the company, one after the other.</summary>
public sealed class CharacterIntroductionView : SubPageContent
{
    const float Width = 1280;

    public ScrollListManager _ScrollParent = null!;

    // Gone where there is nobody further on.
    public Node _Previous = null!;
    public Node _Next = null!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) => SoundManager.PlayBGM((int)BGM.HOME);

    protected override void OnStarted()
    {
        _ScrollParent._LimitedController.RefreshAll(CharacterIntroductionItem.People.Count);
        _ScrollParent._InfiniteScroll.Node.Get<SnapScroll>()!.onSelected = ShowWays;
        // Sets the buttons for the first person directly, without waiting for a selection to be
        // reported.
        ShowWays(0);
    }

    /// <summary>
    /// With five people, person 0 has no previous button and person 4 no next one. With one person
    /// or none, both are gone.
    /// </summary>
    void ShowWays(int person) => (_Previous.Active, _Next.Active) = (person > 0, person < CharacterIntroductionItem.People.Count - 1);

    [Template(MenuPage.Folder + nameof(MenuPage.CharacterIntroduction))]
    static Node Build()
    {
        // The item and the carousel need the same width, or a snap would not land on one person.
        var page = new CharacterIntroductionView { _ScrollParent = ListTemplate.Carousel(CharacterIntroductionItem.Build(Width), Width, 640).At(Point.Bottom) };
        var snap = page._ScrollParent._InfiniteScroll.Node.Get<SnapScroll>()!;
        var (previous, next) = (
            Theme.RoundButton("Previous", snap.OnSelectButtonLeft).At(Point.Left, 24),
            Theme.RoundButton("Next", snap.OnSelectButtonRight).At(Point.Right, -24));
        (page._Previous, page._Next) = (previous.Node, next.Node);
        return PageTemplate.Page(page, "PlaceCamp", page._ScrollParent, previous, next);
    }
}
