/*
 * Puts together the enhancement form of MemoriaFusionView, which moves between the three panels
 * given here: the choice of the card, the menu and the material picker.
 */
namespace Tomoshibi;

/// <summary>Enhancing a card, all on one page. It begins with the result, where no card is chosen yet.</summary>
public sealed class MemoriaEnhanceView : MemoriaFusionView
{
    public const string Template = MenuPage.Folder + nameof(MemoriaEnhanceView);

    /// <summary>
    /// With Main at the bottom of the page stack, going back from either list returns to it instead
    /// of leaving the view.
    /// </summary>
    protected override MemoriaFusionViewType FirstView => MemoriaFusionViewType.Main;

    [Template(Template)]
    static Node Build()
    {
        // Made ahead of the page because the menu panel and the layout must hold the same text.
        var gain = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(300, 44).At(Point.TopLeft, 172, -396);
        gain.Bold = true;
        return MemoriaPanelTemplate.Page(
            new MemoriaEnhanceView
            {
                _SelectBasePanel = new MemoriaEnhanceBaseSelect(),
                _MenuPanel = new MemoriaEnhanceMenuView { GainExp = gain },
                _SelectMaterialPanel = new() { _Mode = MemoriaFusionMode.Enhancement },
            },
            "強化", MemoriaEnhanceBaseSelect.Empty, MemoriaMaterialFrameView.Build(MemoriaEnhanceMenuView.MaxMaterials, 140, 12, rows: 2),
            Theme.Caption("獲得経験値", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(140, 44).At(Point.TopLeft, 24, -396), gain);
    }
}
