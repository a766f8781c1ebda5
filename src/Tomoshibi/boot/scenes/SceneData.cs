namespace Tomoshibi;

/// <summary>A scene that a <see cref="SceneController"/> may load.</summary>
[Saved]
public sealed class SceneData
{
    public string SceneName = "";
    public bool IsUse = true;
}
