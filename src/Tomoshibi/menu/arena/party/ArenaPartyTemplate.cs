/*
 * Builds the node tree of the arena party page and ties its parts to the view. The view comes
 * first with its cards, then Flames fills in its two buttons while the arguments of
 * PageTemplate.Page are evaluated.
 */
namespace Tomoshibi;

/// <summary>The layout of the arena party's page: four cards, the first at the right, where the enemy comes from.</summary>
static class ArenaPartyTemplate
{
    const float Pitch = 208;

    [Template(MenuPage.Folder + nameof(MenuPage.ArenaFormationParty))]
    static Node Build()
    {
        // A card stands at (2.5 - position) * 208: the first at 312, the fourth at -312, so the
        // four are centred.
        var page = new ArenaFormationPartyView
        {
            _Voice = new SimpleSoundPlayer(),
            _FormationUnit = [.. Enumerable.Range(1, ArenaFormationPartyView.Members).Select(static position =>
                FormationCardTemplate.Build(position).At(Point.Center, ((ArenaFormationPartyView.Members + 1) / 2f - position) * Pitch))],
        };
        var row = new UINode("Cards").Add(new CanvasGroup()).Sized(ArenaFormationPartyView.Members * Pitch, FormationCardTemplate.Height).At(Point.Center, 0, 24);
        var built = PageTemplate.Page(page, "PlaceArena", row.With(page._FormationUnit), PartyTemplate.Power(page), Flames(page));
        built.Children.Add(new Node("Voice") { Components = { page._Voice } });
        return built;
    }

    /// <summary>
    /// Both buttons fill the same 280 by 96 place, which works because the setter of IsEdited keeps
    /// only one of them active.
    /// </summary>
    static Component Flames(ArenaFormationPartyView page)
    {
        var cost = Theme.Caption("闘気 1", Theme.SmallText, Theme.Cream).Sized(120, 28);
        var (start, save) = (
            Theme.GoButton("対戦", page.OnButtonArenaStart, cost).Sized(280, 96),
            Theme.GoButton("保存", page.OnButtonSave).Sized(280, 96));
        (page._Button_StartArena, page._SaveButton) = (start.Node, save.Node);
        return new UINode("Flames").Add(new CanvasGroup()).Sized(280, 96).At(Point.BottomRight, -24, 24).With(start, save);
    }
}
