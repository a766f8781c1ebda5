using Tomoshibi.Content.Places;

namespace Tomoshibi.Gallery;

/// <summary>What places are made of: floors, trunks, painted trees, lights, fog and sky.</summary>
static class PlaceScene
{
    [Scene("A place in the night")]
    static IEnumerable<Node> Build() =>
    [
        Clearing.Eye(new() { FieldOfView = 27.5f, Clear = ClearMode.Sky }),
        Clearing.Air(),
        .. Clearing.Build(Vector3.Zero),
        new Node("Events") { Components = { new EventSystem() } },
    ];
}
