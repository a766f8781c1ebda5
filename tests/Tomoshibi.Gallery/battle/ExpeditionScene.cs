/*
 * Shows one expedition map at a time in a texture on the page, with buttons for the others. A
 * button stores its index and loads the scene anew, and `Build` reads the index again; arriving at
 * the destination reloads it too, so the walk repeats. `ExpeditionGuest` sits on the stage's node
 * and brings the walker.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;

namespace Tomoshibi.Gallery;

/// <summary>Every landscape of the expeditions, seen through the page's window, with somebody on the way.</summary>
static class ExpeditionScene
{
    const string Name = "Expeditions";

    /// <summary>
    /// Static, because it has to outlast the reload. It counts in the list without repeated names,
    /// which the buttons are made from as well.
    /// </summary>
    static int s_choice;

    [Scene(Name)]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var maps = MstExpedition.instance.list.DistinctBy(ExpeditionWindow.NameOf).ToArray();
        var picture = new RenderTexture(1224, 621);
        var stage = ExpeditionUnitController.Build(picture);
        stage.OnDestinationArrival = static () => Scenes.Load(Name);
        stage.SetMap(ExpeditionMaps.Build(maps[s_choice]));
        stage.Node.Add(new ExpeditionGuest { Controller = stage });
        return
        [
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            stage.Node,
            .. Kit.Scene("", [Kit.Box("Window", 28, 48, 1224, 621, new RawImage { Texture = picture }), .. maps.Select((map, index) => Choice(map.name, index))]),
        ];
    }

    static UINode Choice(string name, int index)
    {
        var button = Kit.Button(name, 20 + index * 250, 676, 240, 36);
        button.Get<Button>()!.Clicked.Add(() =>
        {
            s_choice = index;
            Scenes.Load(Name);
        });
        return button;
    }
}

/// <summary>Brings the first of the company onto the way.</summary>
sealed class ExpeditionGuest : Component
{
    public ExpeditionUnitController Controller = null!;

    /// <summary>
    /// The walk starts through `onComplete`, since there must be a unit before it can move.
    /// </summary>
    protected override void OnStarted()
    {
        // Tests open the scene without any content: then nobody comes.
        if (AssetBundleController.ExistAsset("unitdbt"))
            Controller.Manager.CreateOnlyUnit(
                AvatarChangeMenuView.GetUnitModelData(new Unit { mst_id = MstUnit.instance.list[0].id }), UnitMotionType.Idle, autoIdle: false, onComplete: Controller.MoveStart);
    }
}
