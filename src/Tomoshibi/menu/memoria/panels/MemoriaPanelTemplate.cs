using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the pages that have all steps of a fusion: two cards at the left, the panels beside them.</summary>
static class MemoriaPanelTemplate
{
    // Only testers see these pages: the bar of their tool lies above.
    const float Top = 84;
    const float CardHeight = 298;
    const float PanelsAt = 416;
    const int Columns = 6;

    /// <param name="materials">The places of the cards that go into it.</param>
    /// <param name="below">What is said below them, from the upper left corner of the panel.</param>
    public static Node Page(MemoriaFusionView view, string verb, string empty, MemoriaMaterialFrameView materials, params ReadOnlySpan<Component> below)
    {
        var menu = view._MenuPanel;
        var before = MemoriaViewTemplate.Small(CardHeight).At(Point.TopLeft, 24, -Top);
        var after = MemoriaViewTemplate.Small(CardHeight).At(Point.TopLeft, 24, -Top - CardHeight - 16);
        (menu.MemoriaBefore, menu.MemoriaAfter, menu.MaterialView) = (before, after, materials);
        var arrow = Theme.Picture("IconDown", Theme.Flame).Sized(44, 44).At(Point.TopLeft, 202, -Top - CardHeight + 14);
        var picker = view._SelectMaterialPanel;
        var panels = new UINode("Panels").Add(new CanvasGroup()).Filling(left: PanelsAt).With(
            MemoriaListTemplate.Panel(view._SelectBasePanel, Columns, empty, hasMaterials: false),
            Menu(view, verb, below),
            MemoriaListTemplate.Panel(picker, Columns, "素材がありません", hasMaterials: true,
                MemoriaListTemplate.PutBack(picker.OnButton_SelectCancel),
                Theme.GoButton("決定", picker.OnButton_Decision).Sized(232, 72).At(Point.BottomRight, -24, 24)),
            Theme.RoundButton("Back", view.OnBackMenu).Sized(60, 60).At(Point.BottomLeft, 28, 30));
        return PageTemplate.Page(view, "PlaceLibrary", before, after, arrow, panels);
    }

    static Component Menu(MemoriaFusionView view, string verb, ReadOnlySpan<Component> below)
    {
        var menu = view._MenuPanel;
        menu._Reason = Theme.Caption("", Theme.SmallText, Theme.Missing).Sized(260, 28).At(Point.BottomRight, -10, 128);
        menu._FusionButton = GrowthTemplate.Go(verb, view.OnButton_Fusion, out menu.NecessaryElec).At(Point.BottomRight, -24, 24);
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Caption("素材", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(80, 30).At(Point.TopLeft, 20, -12), menu.MaterialView.At(Point.Top, 0, -52));
        return new UINode(menu.GetType().Name).Add(menu).Filling(left: 24, top: Top).With(
            [
                Theme.TapArea(view.OnButton_MaterialSelect, glass.UINode).Sized(816, 372).At(Point.TopLeft).With(glass), .. below,
                Theme.GoButton("えらび直す", view.OnButton_BaseSelect, look: ButtonLook.Night).Sized(200, 72).At(Point.BottomRight, -272, 24),
                menu._Reason, menu._FusionButton,
            ]);
    }
}
