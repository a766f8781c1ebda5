/*
 * Sets up the menu stage with event system, unit factory, background camera and a director that
 * keeps it busy. On start the director clears the stand, raises the rarity, has UnitModelManager
 * create a figure and schedules the same step again.
 */
namespace Tomoshibi.Gallery;

/// <summary>A figure on the stage of the menus: it can be turned, brought nearer and tapped.</summary>
static class ModelStageScene
{
    [Scene("Model stage")]
    static IEnumerable<Node> Build() =>
    [
        new Node("Events") { Components = { new EventSystem() } },
        new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
        new Node("Background") { Components = { new Camera { LayerMask = 0, Background = Page.Dusk, Depth = -1 } } },
        ModelStageTemplate.Build(new Rect(0, 0, 1, 1)),
        new Node("Director") { Components = { new ModelStageDirector() } },
    ];
}

sealed class ModelStageDirector : Component
{
    int _rarity;

    protected override void OnStarted() => Show();

    [Handler]
    void Show()
    {
        var stand = Node.FindComponent<UnitModelStand>()!;
        // The stand is found anew and emptied each time, so figures do not pile up.
        stand.Clear();
        // Goes from 1 to 6 and then back to 1; the field starts at 0, so the first figure has
        // rarity 1.
        stand.SetRarity(_rarity = _rarity % 6 + 1);
        var unit = new MstUnit.Param { modelId = 100100, size = 100 };
        UnitModelManager.Instance!.CreateOnlyUnit(new() { nUnit = unit }, UnitMotionType.IdleRelax, autoIdle: true);
        CallLater(nameof(Show), 3);
    }
}
