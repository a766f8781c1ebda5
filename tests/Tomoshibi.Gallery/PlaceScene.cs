using Tomoshibi.Content.Places;

namespace Tomoshibi.Gallery;

/// <summary>What places are made of: floors, trunks, painted trees, lights, fog and sky.</summary>
static class PlaceScene
{
    [Scene("A place in the night")]
    static IEnumerable<Node> Build() =>
    [
        Eye(),
        Clearing.Air(),
        .. Clearing.Build(Vector3.Zero),
        new Node("Events") { Components = { new EventSystem() } },
    ];

    /// <summary>The wide camera's place: the middle of the field is at the origin.</summary>
    public static Node Eye() => new("Eye")
    {
        LocalPosition = new(0, 3.9f, -16.5f),
        LocalRotation = Maths.LookRotation(new(0, -1.45f, 18.5f), Vector3.UnitY, Quaternion.Identity),
        Components = { new Camera { FieldOfView = 27.5f, Clear = ClearMode.Sky } },
    };
}
