using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The stage of the menus: everybody in turn, to be turned, brought nearer and tapped.</summary>
static class ModelStageScene
{
    [Scene("Model stage")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Background") { Components = { new Camera { LayerMask = 0, Background = Theme.Night, Depth = -1 } } },
            ModelStageTemplate.Build(new Rect(0, 0, 1, 1)),
            new Node("Director") { Components = { new ModelStageDirector() } },
        ];
    }
}

sealed class ModelStageDirector : Component
{
    static readonly UnitMotionType[] s_motions =
        [UnitMotionType.IdleRelax, UnitMotionType.Celebration, UnitMotionType.Attack, UnitMotionType.Run];

    int _next;

    protected override void OnStarted()
    {
        // Tests open the scene without any content: then nobody comes.
        if (AssetBundleController.ExistAsset("unitdbt")) ShowNext();
        else Node.FindComponent<UnitModelStand>()!.SetRarity(5);
    }

    [Handler]
    void ShowNext()
    {
        var people = MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId).ToList();
        var person = people[_next % people.Count];
        var stand = Node.FindComponent<UnitModelStand>()!;
        stand.Clear();
        stand.SetRarity(person.rarity);
        var model = AvatarChangeMenuView.GetUnitModelData(UnitManager.MakeDummyUnit(person.id)!);
        UnitModelManager.Instance!.CreateOnlyUnit(model, s_motions[_next++ % s_motions.Length], autoIdle: true);
        CallLater(nameof(ShowNext), 4);
    }
}
