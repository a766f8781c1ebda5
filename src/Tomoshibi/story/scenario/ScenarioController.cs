namespace Tomoshibi;

/// <summary>
/// Shows the story before or after a battle, and goes on with the quest. The player may read at leisure, let the pages turn
/// by themselves, or skip it all.
/// </summary>
public class ScenarioController : Component
{
    public const string SceneName = "Scenario";

    /// <summary>Has no pages, but what all scenes share.</summary>
    public const string CommonChapter = "scenario_common";

    const string AutoKey = "ScenarioAuto";
    const int AskRetry = 10801;
    const int AskTitle = 10802;

    public ScenarioResourceDownloader _DownloadUI = null!;
    public LoadingBackground _Loading = null!;
    public ScenarioEngine _Engine = null!;
    public SEAudioClip? _SEAudioOnClick;
    public SEAudioClip? _SEAudioOnEndBacklog;
    public SwitchUI _ScenarioAutoSwitch = null!;

    string baseURL = "";
    string _ScenarioName = "";
    bool _isTest;
    bool _isLoaded;

    /// <summary>The player has skipped the scene.</summary>
    bool _IsSkip;

    Routine? _setUp;

    /// <summary>The test menu has asked for a scene, after which it comes back.</summary>
    public static bool IsScenarioTest { get; set; }

    public static string TestScenarioName { get; set; } = "";

    public void OnButtonSkip()
    {
        if (!_IsSkip) ConfirmDialog.OpenReply("確認", "シナリオをスキップしますか？", yes => _IsSkip |= yes);
    }

    public void OnAutoChange(bool isAuto)
    {
        PPlayerPrefs.SetInt(AutoKey, isAuto ? 1 : 0);
        PPlayerPrefs.Save();
        _Engine.IsAutoPage = isAuto;
    }

    public void OnEndPage() => _SEAudioOnClick?.Play();

    public void OnEndBacklog() => _SEAudioOnEndBacklog?.Play();

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn(() => _isLoaded);
        baseURL = ServerAddress.ScenarioAssetServerAddress;
        (_isTest, _ScenarioName) = IsScenarioTest ? (true, TestScenarioName) : (false, MenuGameData.Instance?.ScenarioName ?? "");
        // Reset at once: however this scene ends, the next one belongs to a quest.
        (IsScenarioTest, TestScenarioName) = (false, "");
        InitErrorCallback();
        Restart();
    }

    /// <summary>Sets the scene up, plays it, and leaves.</summary>
    protected virtual IEnumerator CoScenarioEngine()
    {
        ShowLoading(0);
        yield return StartEngine();
        var chapter = ChapterFile(_ScenarioName);
        if (!CheckExists(ChapterFile(CommonChapter)) | !CheckExists(chapter))
        {
            OnScenarioNotFound();
            yield break;
        }

        yield return LoadChapters([chapter]);
        var isAuto = PPlayerPrefs.GetInt(AutoKey, 0) == 1;
        _ScenarioAutoSwitch.SetSwitchOn(isAuto);
        _Engine.IsAutoPage = isAuto;

        yield return Play(_ScenarioName);
        _Engine.End();
        SwitchScene(_isTest ? TestMenu.SceneName : QuestSequenceController.SceneName);
    }

    protected IEnumerator StartEngine()
    {
        _Engine.StartEngine(baseURL + "Android/", OnFailed);
        yield return Wait.Until(() => !_Engine.IsLoading);
    }

    /// <summary>Loads what all scenes share and the given ones, with their pictures.</summary>
    protected IEnumerator LoadChapters(IReadOnlyList<string> files)
    {
        yield return _Engine.LoadSettings(ChapterFile(CommonChapter));
        foreach (var file in files) yield return _Engine.LoadChapter(file);
        _Engine.ResetStage();
        _Engine.DownloadFiles();
        ShowLoading(1);
        _DownloadUI.DownloadResources();
        while (_DownloadUI.IsDownloading)
        {
            _Loading.LoadingProgress(_DownloadUI.GetProgress());
            yield return null;
        }

        ShowLoading(0);
        _isLoaded = true;
    }

    /// <summary>Plays a loaded scene to its end, or nothing of it when the player has skipped already.</summary>
    protected IEnumerator Play(string name)
    {
        if (_IsSkip) yield break;

        _Engine.JumpTo(name);
        yield return Wait.Until(() => _Engine.IsEndScenario || _IsSkip);
    }

    protected bool CheckExists(string file)
    {
        if (_Engine.Exists(file)) return true;

        Log.Error("faild scenario url : " + baseURL + "Android/" + file);
        return false;
    }

    /// <summary>The names come from the tables and the test menu. Only plain ones may become part of an address.</summary>
    protected static string ChapterFile(string name) =>
        (name.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-') ? name : "") + ".chapter.asset";

    protected void OnScenarioNotFound()
    {
        StopRoutine(_setUp);
        ErrorDialog.Open("エラー", "サーバーにシナリオが存在しません。\nホームへ戻ります。", OnBackToHome);
    }

    void InitErrorCallback() => _Engine.OnFileError = OnScenarioAssetDownloadFailed;

    void Restart() => _setUp = StartRoutine(CoScenarioEngine());

    void OnBackToHome() => SwitchScene(MainMenuController.SceneName);

    void OnFailed()
    {
        StopRoutine(_setUp);
        var message = MstMessageManager.GetMstMessageParam(AskRetry);
        StartRoutine(ErrorDialog.Ask(message?.title ?? "", message?.message ?? "", yes =>
        {
            if (yes) Restart();
            else OfferTitle(Restart);
        }));
    }

    void OnScenarioAssetDownloadFailed(string file)
    {
        Log.Error("scenario file download failed:" + file);
        var message = MstMessageManager.GetMstMessageParam(AskRetry);
        ConfirmDialog.OpenReply(message?.title ?? "", message?.message ?? "", yes =>
        {
            if (yes) _Engine.Reload();
            else OfferTitle(_Engine.Reload);
        });
    }

    static void OfferTitle(Action stay)
    {
        var message = MstMessageManager.GetMstMessageParam(AskTitle);
        ConfirmDialog.OpenReply(message?.title ?? "", message?.message ?? "", yes =>
        {
            if (yes) ErrorBackToTitleManager.Instance.ErrorBackToTitle();
            else stay();
        });
    }

    protected void ShowLoading(float alpha)
    {
        _Loading.SetBackMaskAlpha(alpha);
        _Loading.SetLoadingAlpha(alpha);
        _Loading.LoadingProgress(0);
        _Loading.Node.Active = alpha > 0;
    }

    protected void SwitchScene(string name) => StartRoutine(SwitchWhenFree(name));

    // A quick player skips while the scene still fades in, when SwitchScene does nothing.
    static IEnumerator SwitchWhenFree(string name)
    {
        while (ScreenFade.Instance is { IsWorking: true }) yield return null;
        ScreenFade.Instance?.SwitchScene(name, userBar: false, useFadeMark: true);
    }
}
