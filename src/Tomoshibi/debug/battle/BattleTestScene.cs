namespace Tomoshibi;

/// <summary>The scene in which the battle test launcher stands. The launcher itself outlives it, and goes along into the battle.</summary>
public sealed class BattleTestScene : Component
{
    public const string SceneName = "BattleTest";

    protected override void OnStarted()
    {
        if (BattleTestMenu.Instance is { } menu) menu.OnStartTestScene();
        else PrefabController.OpenResoucesPrefab(BattleTestTemplate.Name, PrefabController.DirType.Test, true);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        return [JsonRpcErrorPolicy.CreateNode(), .. SceneFrame.Around(new BattleTestScene(), new UINode("Night").Add(new Image { Color = Theme.Night }).Filling())];
    }
}
