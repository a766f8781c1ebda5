namespace Tomoshibi;

/// <summary>A whole scene, from its first page to its last.</summary>
[Saved]
public sealed class ScenarioChapter
{
    public string Name = "";
    public ScenarioStep[] Steps = [];

    /// <summary>The pictures that have to be there before it can be played.</summary>
    public IEnumerable<string> Pictures => Steps.Select(step => step.Picture).Where(picture => picture.Length > 0).Distinct();
}
