namespace Tomoshibi;

/// <summary>The evolution of a card, all on one page. It begins with the choice of the card.</summary>
public sealed class MemoriaEvolveView : MemoriaFusionView
{
    public const string Template = MenuPage.Folder + nameof(MemoriaEvolveView);

    protected override MemoriaFusionViewType FirstView => MemoriaFusionViewType.SelectBase;

    [Template(Template)]
    static Node Build() => MemoriaPanelTemplate.Page(
        new MemoriaEvolveView
        {
            _SelectBasePanel = new MemoriaEvolveSelectBaseView(),
            _MenuPanel = new MemoriaEvolveMenuView(),
            _SelectMaterialPanel = new() { _Mode = MemoriaFusionMode.Evolution },
        },
        "進化", MemoriaEvolveSelectBaseView.Empty, MemoriaMaterialFrameView.Build(1, 292));
}
