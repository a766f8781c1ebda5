/*
 * Builds the nodes of the evolution page and ties them to the fields of UnitEvolutionMenuView. The
 * view is created first, because each helper below stores the parts it makes in it. Texts begin
 * empty and get their content when the view's UpdateAll runs, so a part left unassigned here would
 * fail there.
 */
namespace Tomoshibi;

/// <summary>The layout of the evolution page: the unit at the left, what it would become and what that takes at the right.</summary>
static class UnitEvolutionTemplate
{
    const float Width = 712;
    const int MostItems = 5;

    [Template(MenuPage.Folder + nameof(MenuPage.UnitEvolution))]
    static Node Build()
    {
        var page = new UnitEvolutionMenuView { _Values = EvolutionValues.WithStars(390).At(Point.TopRight, -28, -20) };
        var figure = GrowthTemplate.Figure(out page._Figure);
        // Name and values share this width: the name ends at 14 + 256 = 270, and the values begin
        // at 712 - 28 - 390 = 294.
        var panel = Theme.Frame("Glass").Sized(Width, 246).At(Point.TopRight, -24, -138).With(Name(page), page._Values);
        return PageTemplate.Page(page, "PlaceKiln", figure, panel, Items(page), Price(page));
    }

    static Component Name(UnitEvolutionMenuView page)
    {
        var icon = IconTemplate.Icon(112).At(Point.Top, 0, -22);
        page._UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon });
        page._UnitRuby = Theme.Caption("", Theme.SmallText, Theme.Gold).Sized(250, 24).At(Point.Top, 0, -146);
        page._UnitName = Theme.Caption("", Theme.LargeText).Sized(250, 40).At(Point.Top, 0, -172);
        page._UnitName.Bold = page._UnitName.BestFit = true;
        return new UINode("Name").Add(new CanvasGroup()).Sized(256, 246).At(Point.TopLeft, 14).With(icon, page._UnitRuby, page._UnitName);
    }

    static Component Items(UnitEvolutionMenuView page)
    {
        // Makes the full number of places once. GrowthMaterial.ShowAll later hides those that the
        // evolution has no material for.
        page._Items = [.. Enumerable.Range(0, MostItems).Select(static _ => GrowthMaterial.Build(92))];
        var max = Theme.Caption("もう、いちばん高い姿です", Theme.LargeText, Theme.Moonlight).Filling();
        page._AlreadyMax = max.Node;
        // Five places of 92 with four gaps of 28 take 572, which fits into the row's 672.
        var row = new UINode("Items").Add(new HorizontalLayout { Spacing = 28, ChildAlignment = Alignment.Center }).Sized(Width - 40, 122).At(Point.Center).With(page._Items);
        // The caption fills the same frame as the row. They do not collide, since the view shows
        // it when there is no evolution, and then the list of materials is empty.
        return Theme.Frame("Glass").Sized(Width, 150).At(Point.TopRight, -24, -400).With(row, max);
    }

    static Component Price(UnitEvolutionMenuView page)
    {
        page._HaveElec_Number = Theme.Caption("", Theme.NormalText, alignment: Alignment.Right);
        var go = GrowthTemplate.Go("進化", page.OnButtonConfirmation, out page._UseElec_Number);
        page._ButtonEvolution = go;
        return new UINode("Price").Add(new CanvasGroup()).Sized(Width, 96).At(Point.BottomRight, -24, 32).With(
            Theme.Frame("Glass").Sized(Width - 248, 56).At(Point.Left).With(
                GrowthTemplate.Line("所持する雲嶺ポイント", page._HaveElec_Number, Width - 296).At(Point.Center)),
            go.At(Point.Right));
    }
}
