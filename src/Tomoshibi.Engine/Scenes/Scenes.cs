using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>Marks a static method without arguments that builds the roots of a scene.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>Loads and unloads scenes. A scene comes up at the end of the frame, after the old one has left whole.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<Node>>> s_builders = [];
    static readonly List<Scene> s_scenes = [];
    static readonly List<SceneLoading> s_loading = [];

    /// <summary>Where new nodes go.</summary>
    public static Scene Active { get; set; } = AddEmpty();

    /// <summary>Holds the nodes that survive scene changes.</summary>
    internal static Scene Survivors { get; private set; } = new("Survivors");

    /// <summary>The survivors first, then the loaded scenes in order.</summary>
    public static IEnumerable<Scene> All => [Survivors, .. s_scenes];

    public static void Register(string name, Func<IEnumerable<Node>> build) => s_builders[name] = build;

    /// <summary>Registers all methods marked with <see cref="SceneAttribute"/>.</summary>
    public static void RegisterFrom(Assembly assembly)
    {
        foreach (var (method, attribute) in Builders.In<SceneAttribute>(assembly))
            Register(attribute.Name, method.CreateDelegate<Func<IEnumerable<Node>>>());
    }

    /// <summary>Adds a scene from outside the program; it never takes the place of another.</summary>
    internal static bool TryRegister(string name, Func<IEnumerable<Node>> build) =>
        s_builders.TryAdd(name, build) || s_builders[name] == build;

    /// <summary>Takes a scene out again, unless another has taken its name.</summary>
    internal static void Forget(string name, Func<IEnumerable<Node>> build)
    {
        if (s_builders.GetValueOrDefault(name) == build) s_builders.Remove(name);
    }

    public static bool Exists(string name) => s_builders.ContainsKey(name);

    /// <summary>Replaces the loaded scenes, or adds to them.</summary>
    public static SceneLoading Load(string name, bool additive = false)
    {
        var loading = new SceneLoading(name, additive, s_builders.GetValueOrDefault(name));
        if (loading.Build is null)
        {
            Log.Error($"There is no scene \"{name}\".");
            loading.Finish();
            return loading;
        }

        s_loading.Add(loading);
        return loading;
    }

    public static void Unload(Scene scene)
    {
        if (!s_scenes.Remove(scene)) return;

        if (Active == scene) Active = s_scenes.LastOrDefault() ?? AddEmpty();
        scene.Clear();
    }

    /// <summary>Frees what nothing refers to any more. Takes a moment; routines can wait for it.</summary>
    public static Task ReleaseUnused() => Task.Run(() =>
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        NativeHeap.Trim();
    });

    internal static void BringUpWaiting()
    {
        if (s_loading.Count == 0) return;

        // Scenes that these ask for in their turn come up after the next frame.
        foreach (var loading in s_loading.FindAll(static loading => loading.AllowActivation))
        {
            s_loading.Remove(loading);
            BringUp(loading);
        }
    }

    internal static void TellAppPaused(bool paused)
    {
        foreach (var component in Node.FindComponents<Component>()) component.TellAppPaused(paused);
    }

    internal static void Reset()
    {
        // OnDestroyed may make new objects, which the next round destroys. There are only three, as two objects could make each other for ever.
        for (var round = 0; round < 3; round++)
        {
            foreach (var scene in All) scene.Clear();
            Graveyard.Empty();
        }

        s_loading.Clear();
        s_scenes.Clear();
        Survivors = new("Survivors");
        Active = AddEmpty();
    }

    static Scene AddEmpty()
    {
        var scene = new Scene("");
        s_scenes.Add(scene);
        return scene;
    }

    static void BringUp(SceneLoading loading)
    {
        var scene = new Scene(loading.Name);
        if (loading.IsAdditive) s_scenes.Add(scene);
        else ReplaceAll(scene);
        Node.Wake(Build(loading), scene);
        loading.Finish();
        foreach (var component in Node.FindComponents<Component>()) component.TellSceneLoaded(scene);
    }

    // The old components end before the new ones come up, since there may be only one of a kind. What they make on the way belongs to the new scene.
    static void ReplaceAll(Scene scene)
    {
        Scene[] old = [.. s_scenes];
        s_scenes.Clear();
        s_scenes.Add(scene);
        Active = scene;
        foreach (var left in old) left.Clear();
        Graveyard.Empty();
    }

    static Node[] Build(SceneLoading loading)
    {
        try
        {
            return Templates.Build(loading.Build!);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return [];
        }
    }
}
