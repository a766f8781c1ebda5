namespace Tomoshibi;

/// <summary>Gives cameras what finishes their pictures.</summary>
public sealed class PPSSetting : Component
{
    public const string Path = "Prefabs/PPSSetting";

    [Template(Path)]
    static Node Build() => new("PPSSetting") { Components = { new PPSSetting() } };

    /// <param name="gameQuality">1 or 2: the higher one has smooth edges on every machine.</param>
    public void InitCamera(Camera camera, int gameQuality)
    {
        camera.Node.Add<PostProcessLayer>();
        if (gameQuality > 1) Graphics.Samples = 4;
    }
}
