/*
 * Adds a PostProcessLayer to the camera's own node, so that the layer sits beside the camera it
 * serves.
 */
namespace Tomoshibi;

/// <summary>Gives cameras what finishes their pictures.</summary>
public sealed class PPSSetting : Component
{
    public const string Path = "Prefabs/PPSSetting";

    [Template(Path)]
    static Node Build() => new("PPSSetting") { Components = { new PPSSetting() } };

    public void InitCamera(Camera camera) => camera.Node.Add<PostProcessLayer>();
}
