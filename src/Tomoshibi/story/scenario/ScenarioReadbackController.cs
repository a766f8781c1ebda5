/*
 * Replays the scenes named in a static list: it checks for their files, loads the chapters and
 * plays them in turn, then clears the list and goes to the main menu.
 */
namespace Tomoshibi;

/// <summary>Shows the story of a stage again, for the history page.</summary>
public sealed class ScenarioReadbackController : ScenarioController
{
    public new const string SceneName = "ScenarioReadback";

    /// <summary>The scenes to play, in that order.</summary>
    public static string[]? ScenarioNames { get; set; }

    protected override IEnumerator CoScenarioEngine()
    {
        ShowLoading(0);
        yield return StartEngine();
        string[] names = ScenarioNames ?? [];
        string[] files = [.. names.Select(ChapterFile)];
        var isComplete = CheckExists(ChapterFile(CommonChapter));
        // One scene that exists is enough to go on. A missing common chapter ends it, and so does
        // an empty or null list, as Any finds nothing there.
        if (!isComplete || !files.Any(_Engine.Exists))
        {
            foreach (var file in files) CheckExists(file);
            OnScenarioNotFound();
            yield break;
        }

        yield return LoadChapters(files);
        foreach (var name in names) yield return Play(name);
        _Engine.End();
        ScenarioNames = null;
        SwitchScene(MainMenuController.SceneName);
    }
}
