using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The page on which units change their clothes, with a wardrobe that holds everything.</summary>
static class DressingRoomScene
{
    [Scene("Dressing room")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(SampleTables.Read());
        Player.DebugClear();
        Player.Debug_OfflineSetup();
        Artwork.Open("Interface");
        var page = Templates.Instantiate(AvatarChangeMenuView.Template)!;
        return
        [
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            .. SceneFrame.Around(new DressingRoom(), page.Get<AvatarChangeMenuView>()!),
        ];
    }
}

sealed class DressingRoom : Component
{
    protected override void OnStarted()
    {
        // Tests open the scene without any content: then nobody comes.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        Node.GetInChildren<AvatarChangeMenuView>()!.SetUnit(UnitManager.MakeDummyUnit(MstUnit.instance.list[0].id)!);
    }
}
