namespace Tomoshibi;

/// <summary>What has been said so far in a scene, to be read again.</summary>
public sealed class ScenarioBackLog : Component
{
    public Node _Window = null!;
    public ScrollView _ScrollView = null!;

    /// <summary>The line to copy.</summary>
    public ScenarioBackLogItem _Line = null!;

    readonly List<ScenarioBackLogItem> _lines = [];

    public bool IsOpen => _Window.Active;

    public void Add(string speaker, string page)
    {
        var line = _Line.Node.Copy(_ScrollView.Content).Get<ScenarioBackLogItem>()!;
        line.Node.Active = true;
        line.Show(speaker, page);
        _lines.Add(line);
    }

    public void Clear()
    {
        foreach (var line in _lines) line.Node.Destroy();
        _lines.Clear();
    }

    public void OnButton_Open()
    {
        _Window.Active = true;
        // Lines that came while it was closed have no height yet, and the newest is the last.
        Layouts.RebuildNow(_ScrollView.Content!);
        _ScrollView.VerticalPosition = 0;
    }

    public void OnBack() => _Window.Active = false;
}
