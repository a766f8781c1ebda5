namespace Tomoshibi.Gallery;

/// <summary>Reads one scene of the story after the other, and lays the pages of each side by side.</summary>
/// <param name="part">Only scenes with that in their names.</param>
sealed class StoryReel(string folder, string part) : Component
{
    // Until everybody stands in their place and the last one has faded out, however slow the machine draws.
    const double SecondsPerFrame = 0.4;
    const int FramesPerPage = 4;

    protected override void OnStarted() => StartRoutine(ReadAll());

    IEnumerator ReadAll()
    {
        Time.Steady = SecondsPerFrame;
        string[] names = [.. StoryScene.Names.Where(name => name.Contains(part))];
        if (names.Length == 0) Log.Error($"No scene has \"{part}\" in its name. There are: {string.Join(", ", StoryScene.Names)}");

        foreach (var name in names)
        {
            var sheet = new ScreenSheet(columns: 3, width: 640);
            StoryScene.Play(name);
            ScenarioWindow? window;
            while ((window = Node.FindComponent<ScenarioWindow>()) is null) yield return null;
            for (; Scenes.Active.Name == ScenarioController.SceneName; window.OnTap())
            {
                yield return null;
                if (!window._TurnMark.Active && !window._Deed.Active) continue;

                window.IsAuto = false;
                for (var i = 0; i < FramesPerPage; i++) yield return null;
                yield return Wait.EndOfFrame;
                sheet.Take();
            }

            sheet.Save(Path.Combine(folder, name + ".png"));
        }

        Device.Quit();
    }
}
