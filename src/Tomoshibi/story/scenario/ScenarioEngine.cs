namespace Tomoshibi;

/// <summary>
/// Plays story scenes: people in front of a place, one page of text after the other, with music and sounds. It gets all it
/// shows from the scenes' own server.
/// </summary>
public sealed class ScenarioEngine : Component
{
    /// <summary>How many files have come, of how many.</summary>
    public const string DownloadCountFormat = "{0}/{1}";

    public ScenarioStage _Stage = null!;
    public ScenarioWindow _Window = null!;
    public ScenarioBackLog _BackLog = null!;

    public ScenarioSounds _Sounds = null!;

    readonly Dictionary<string, ScenarioChapter> _chapters = [];
    ScenarioSettings _settings = new();
    ScenarioFiles? _files;
    Routine? _playing;

    /// <summary>Called at the end of each page.</summary>
    public Signal PageEnded { get; } = new();

    /// <summary>Hears the name of a file that can't be downloaded. <see cref="Reload"/> tries again.</summary>
    public Action<string>? OnFileError { get; set; }

    /// <summary>The engine starts: it doesn't know yet which scenes there are.</summary>
    public bool IsLoading { get; private set; }

    public int DownloadingCount => _files?.DownloadingCount ?? 0;

    public bool IsDownloadEnd => DownloadingCount == 0;

    public bool IsEndScenario { get; private set; }

    /// <summary>Pages turn by themselves once they can have been read.</summary>
    public bool IsAutoPage
    {
        get => _Window.IsAuto;
        set => _Window.IsAuto = value;
    }

    /// <param name="serverAddress">Ends with the folder that holds the scenes.</param>
    public void StartEngine(string serverAddress, Action onFailed)
    {
        _files = new ScenarioFiles(this, serverAddress);
        _files.Failed += file => OnFileError?.Invoke(file);
        IsLoading = true;
        StartRoutine(Open(_files, onFailed));
    }

    public bool Exists(string file) => _files?.Contains(file) ?? false;

    public IEnumerator LoadSettings(string file) =>
        _files!.Fetch<ScenarioSettings>(file, settings => _settings = settings ?? new());

    public IEnumerator LoadChapter(string file) => _files!.Fetch<ScenarioChapter>(file, chapter =>
    {
        if (chapter is not null) _chapters[chapter.Name] = chapter;
    });

    /// <summary>An empty stage, with all settings as the scenes' server has them.</summary>
    public void ResetStage()
    {
        _Stage.Clear();
        _Stage.MostPeople = _settings.MostPeople;
        _Window.Settings = _settings;
    }

    /// <summary>Begins to fetch the pictures and sounds of all loaded chapters.</summary>
    public void DownloadFiles()
    {
        _Sounds.Prepare(_chapters.Values);
        foreach (var picture in _chapters.Values.SelectMany(chapter => chapter.Pictures)) _files!.FetchPicture(picture);
    }

    public void Reload() => _files?.Reload();

    /// <summary>Plays a loaded scene from its start. One that didn't load ends at once.</summary>
    public void JumpTo(string name)
    {
        StopRoutine(_playing);
        IsEndScenario = false;
        _BackLog.Clear();
        // Every scene begins in silence, also one that follows another without a battle between them.
        SoundManager.PlayBGM(BGM.NULL);
        _Sounds.PlayAmbience(new());
        _playing = StartRoutine(Play(_chapters.GetValueOrDefault(name)));
    }

    /// <summary>Ends the scene. Its last picture stays, to fade out with the window before it.</summary>
    public void End()
    {
        StopRoutine(_playing);
        _Sounds.End();
    }

    protected override void OnDestroyed() => _files?.Release();

    IEnumerator Open(ScenarioFiles files, Action onFailed)
    {
        yield return files.Open();
        IsLoading = !files.IsOpen;
        if (files.IsOpen) yield break;

        // A server that has just ended refuses at once. By the next frame, the caller holds the routine that onFailed stops.
        yield return null;
        onFailed();
    }

    IEnumerator Play(ScenarioChapter? chapter)
    {
        foreach (var step in chapter?.Steps ?? []) yield return Play(step);
        IsEndScenario = true;
    }

    IEnumerator? Play(ScenarioStep step)
    {
        switch (step.Command)
        {
            case ScenarioCommand.Place:
                _Stage.ShowPlace(_files!.Picture(step.Picture), step.Light);
                break;
            case ScenarioCommand.Music:
                SoundManager.PlayBGM(step.Music);
                break;
            case ScenarioCommand.Ambience:
                _Sounds.PlayAmbience(step);
                break;
            case ScenarioCommand.Sound:
                _Sounds.PlayEvent(step);
                break;
            case ScenarioCommand.Leave:
                _Stage.Leave(step.Speaker);
                break;
            default:
                return Say(step);
        }

        return null;
    }

    IEnumerator Say(ScenarioStep step)
    {
        _Stage.ShowSpeaker(step.Speaker, _files!.Picture(step.Picture), _files.Picture(step.Listening));
        _Sounds.PlayVoice(step);
        _BackLog.Add(step.Speaker, step.Text);
        yield return _Window.Say(step, () => _BackLog.IsOpen || ConfirmDialog.Registered is not null);
        PageEnded.Invoke();
    }
}
