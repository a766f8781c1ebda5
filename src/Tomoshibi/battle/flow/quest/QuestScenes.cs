namespace Tomoshibi;

/// <summary>The scenes between the others: nothing is seen of them, as they are as dark as the change of scenes.</summary>
static class QuestScenes
{
    [Scene(QuestSequenceController.SceneName)]
    static IEnumerable<Node> BuildSequence() => Build(new QuestSequenceController());

    [Scene(ContinueThunk.SceneName)]
    static IEnumerable<Node> BuildContinue() =>
        [new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } }, .. Build(new ContinueThunk())];

    static IEnumerable<Node> Build(Component controller) =>
    [
        JsonRpcErrorPolicy.CreateNode(),
        Ceremony.CreateNode(),
        .. SceneFrame.Around(controller, new UINode("Dark").Add(new Image { Color = Color.Black }).Filling()),
    ];
}
