namespace Tomoshibi;

/// <summary>The board that hangs from the header with the name of the page, and the way back on it.</summary>
static class SignTemplate
{
    static readonly Vector2 s_belowHeader = new(100, -74);

    // Without a header the board hangs from the edge of the screen.
    static readonly Vector2 s_belowEdge = new(36, -12);

    const float Height = 48;
    const float TextLeft = 60;
    const float TextRight = 24;
    const float TipsWidth = 38;

    public static Component Build(MenuPage page, Action back)
    {
        var caption = page.Title.Caption;
        var place = page.HasHeader ? s_belowHeader : s_belowEdge;
        var hasTips = page.Tip != TipsType.None;
        var width = TextLeft + caption.Length * Theme.LargeText + TextRight + (hasTips ? TipsWidth : 0);
        var name = Theme.Caption(caption, Theme.LargeText, alignment: Alignment.Left).Filling(TextLeft, 4, 0, 0);
        name.Bold = true;
        var wayBack = Theme.RoundButton("Back", back).Sized(52, 52).At(Point.Left, -2);
        var board = Theme.Frame("Signboard").Sized(width, Height).At(Point.TopLeft, place.X, place.Y).With(Cord(40), Cord(width - 24), name, wayBack);
        // The tutorial hides the way back, except where somebody is chosen for the party.
        if (page.Parent != MenuPage.FormationParty) board.Node.Add(new DisactiveOnTutorial { _DisactiveObj = wayBack.Node });
        if (hasTips) board.With(TipsButton.Build(page.Tip).Sized(44, 44).At(Point.Right, -2));
        // It has just been let down, and still swings a little.
        board.Node.Add(new TweenRotation { From = new(0, 0, -2), Duration = 0.5f, Ease = Ease.OutElastic, PlaysWhenShown = true });
        return board;
    }

    static Component Cord(float x) =>
        new UINode("Cord").Add(new Image { Color = Theme.Brass, RaycastTarget = false }).Sized(2, 14).At(Point.TopLeft, x, 12);
}
