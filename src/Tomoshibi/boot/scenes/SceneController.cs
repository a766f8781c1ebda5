namespace Tomoshibi;

/// <summary>
/// Loads and unloads scenes from a list that belongs to the present scene. What is loaded waits until its
/// <see cref="SceneLoading.AllowActivation"/> is set.
/// </summary>
public sealed class SceneController : Component
{
    static SceneController? _Instance;

    public List<SceneData> _SceneData = [];

    readonly List<SceneLoading> _held = [];
    SceneLoading? _latest;

    public static SceneController? GetInstance => _Instance.OrNull();

    /// <summary>From the start of a load until <see cref="IsAsyncSceneLoadFinish"/> finds it ready.</summary>
    public static bool IsLoading { get; set; }

    /// <summary>Tells whether a loaded scene waits to come up.</summary>
    public static bool IsAsyncSceneLoadFinish(SceneLoading operation)
    {
        if (operation.Progress < 0.9f) return false;

        IsLoading = false;
        return true;
    }

    /// <param name="isAddScene">Keep the scenes that are there.</param>
    /// <param name="isOverlapCheck">Load no scene twice.</param>
    /// <returns>Null when there is nothing to load.</returns>
    public SceneLoading? SceneLoad(string sceneName, bool isAddScene, bool isOverlapCheck)
    {
        Log.Info($"SceneLoad:Name:{sceneName}");
        if (sceneName.Length == 0) return null;

        var isOnItsWay = _latest is { IsDone: false } && _latest.Name == sceneName;
        if (isOverlapCheck && (isOnItsWay || Find(sceneName) is not null))
        {
            Log.Warning($"SceneLoad:重複:{sceneName}");
            return null;
        }

        var operation = Scenes.Load(sceneName, isAddScene);
        if (operation.IsDone) return null;

        _latest = operation;
        operation.AllowActivation = false;
        IsLoading = true;
        return operation;
    }

    /// <inheritdoc cref="SceneLoad(string, bool, bool)"/>
    public SceneLoading? SceneLoad(int index, bool isAddScene, bool isOverlapCheck) =>
        NameAt(index) is { } name ? SceneLoad(name, isAddScene, isOverlapCheck) : null;

    // Bound to controls. What they load waits for LetIn.

    public void Button_NewScene() => Hold(SceneLoad(0, isAddScene: false, isOverlapCheck: true));

    public void Button_AddSceneSingle() => Hold(SceneLoad(0, isAddScene: true, isOverlapCheck: true));

    public void Button_AddSceneSingleOverlap() => Hold(SceneLoad(0, isAddScene: true, isOverlapCheck: false));

    public void Button_AddScene()
    {
        for (var i = 0; i < _SceneData.Count; i++) Hold(SceneLoad(i, isAddScene: true, isOverlapCheck: true));
    }

    public void Button_UnloadScene()
    {
        for (var i = 0; i < _SceneData.Count; i++) SceneUnLoad(i);
    }

    public void LetIn()
    {
        foreach (var scene in _held) scene.AllowActivation = true;
        _held.Clear();
    }

    public void SceneUnLoad(string sceneName)
    {
        if (Find(sceneName) is not { } scene) return;

        Scenes.Unload(scene);
        Util.CallUnloadUnusedAssets();
        Log.Info("SceneUnLoad:Finish");
    }

    public void SceneUnLoad(int index)
    {
        if (NameAt(index) is { } name) SceneUnLoad(name);
    }

    protected override void OnStarted() => _Instance = this;

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    void Hold(SceneLoading? scene)
    {
        if (scene is null) return;

        _held.Add(scene);
        StartRoutine(AsyncSceneLoadCheck(scene));
    }

    static IEnumerator AsyncSceneLoadCheck(SceneLoading scene)
    {
        while (!IsAsyncSceneLoadFinish(scene)) yield return null;
        Log.Info($"AsyncSceneLoadCheck:Finish:{scene.AllowActivation}");
    }

    static Scene? Find(string name) => Scenes.All.FirstOrDefault(scene => scene.Name == name);

    /// <summary>Null for scenes that are out of use.</summary>
    string? NameAt(int index)
    {
        if (index >= 0 && index < _SceneData.Count) return _SceneData[index].IsUse ? _SceneData[index].SceneName : null;

        Log.Warning($"設定範囲外を指定している:index={index}");
        return null;
    }
}
