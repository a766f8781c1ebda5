using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout that enhancing and evolving share: the card before and after, and below them what goes into it.</summary>
static class MemoriaFusionTemplate
{
    const float StripHeight = 104;

    /// <param name="places">How many cards can go into it at once.</param>
    /// <param name="middle">What stands between the two cards, above the arrow.</param>
    public static Node Page(MemoriaFusionMenuView page, string verb, int places, params ReadOnlySpan<Component> middle)
    {
        page.MemoriaBefore = MemoriaViewTemplate.OnPlace();
        page.MemoriaAfter = MemoriaViewTemplate.OnPlace().At(Point.Center, 356, 20);
        var before = Theme.TapArea(page.OnButton_BaseMemoriaDetail, page.MemoriaBefore.UINode)
            .Sized(MemoriaViewTemplate.Width, MemoriaViewTemplate.Height).At(Point.Center, -356, 20).With(page.MemoriaBefore.At(Point.Center));
        var arrow = Theme.Picture("IconNext", Theme.Flame).Sized(72, 72).At(Point.Center, 0, 20);
        var other = Theme.Button("えらび直す", page.OnButton_BaseSelect, ButtonLook.Night).Sized(176, 52).At(Point.Center, 0, -130);

        page._Reason = Theme.Caption("", Theme.SmallText, Theme.Missing).Sized(260, 28).At(Point.BottomRight, -10, 128);
        page._FusionButton = GrowthTemplate.Go(verb, page.OnButton_Fusion, out page.NecessaryElec).At(Point.BottomRight, -24, 24);
        return PageTemplate.Page(page, "PlaceLibrary", [before, page.MemoriaAfter, arrow, other, .. middle, Strip(page, places), page._Reason, page._FusionButton]);
    }

    static Component Strip(MemoriaFusionMenuView page, int places)
    {
        page.MaterialView = MemoriaMaterialFrameView.Build(places, 72, 6).At(Point.Right, -16);
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Caption("素材", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(60, 30).At(Point.Left, 18), page.MaterialView);
        return Theme.TapArea(page.OnButton_MaterialSelect, glass.UINode).Sized(places * 78 + 26 + 70, StripHeight).At(Point.BottomLeft, 112, 20).With(glass);
    }
}
