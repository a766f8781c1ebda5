namespace Tomoshibi.Gallery;

/// <summary>What places are made of: floors, trunks, painted trees, lights, fog and sky.</summary>
static class PlaceScene
{
    [Scene("A place in the night")]
    static IEnumerable<Node> Build() =>
    [
        Clearing.Eye(new() { FieldOfView = 27.5f, Clear = ClearMode.Sky }),
        new Node("Surroundings") { Components = { new Air() } },
        Clearing.Build(),
        new Node("Events") { Components = { new EventSystem() } },
    ];

    sealed class Air : Component
    {
        protected override void OnCreated() => Clearing.SetSurroundings();
    }
}
