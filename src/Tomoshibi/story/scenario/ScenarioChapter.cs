namespace Tomoshibi;

/// <summary>A whole scene, from its first page to its last.</summary>
[Saved]
public sealed class ScenarioChapter
{
    public string Name = "";
    public ScenarioStep[] Steps = [];

    /// <summary>The pictures that have to be there before it can be played.</summary>
    public IEnumerable<string> Pictures => Steps.SelectMany(step => new[] { step.Picture, step.Listening }).Where(picture => picture.Length > 0).Distinct();

    /// <summary>What its people say aloud.</summary>
    public IEnumerable<string> Voices => Steps.Where(step => step.Command == ScenarioCommand.Say && step.Sound.Length > 0).Select(step => step.Sound);
}
