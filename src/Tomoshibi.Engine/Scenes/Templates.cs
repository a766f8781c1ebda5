using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>
/// Marks a static method without arguments that builds the template of that path. All nodes made in it sleep, so it must
/// not call for services that create themselves on first use.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

/// <summary>The built-in templates: trees of nodes, written in C# and found by path.</summary>
public static class Templates
{
    static readonly Dictionary<string, Func<Node>> s_builders = [];

    // A thread's own: the content program builds many trees at once.
    [ThreadStatic]
    static int s_buildDepth;

    /// <summary>While true, new nodes sleep: no hook runs until the whole tree stands.</summary>
    internal static bool IsBuilding => s_buildDepth > 0;

    public static void Register(string path, Func<Node> build) => s_builders[path] = build;

    /// <summary>Registers all methods marked with <see cref="TemplateAttribute"/>.</summary>
    public static void RegisterFrom(Assembly assembly)
    {
        foreach (var (method, attribute) in Builders.In<TemplateAttribute>(assembly))
            Register(attribute.Path, method.CreateDelegate<Func<Node>>());
    }

    public static bool Exists(string path) => s_builders.ContainsKey(path);

    /// <summary>A live copy of a template, or null when there is none of that path.</summary>
    public static Node? Instantiate(string path, Node? parent = null)
    {
        if (!s_builders.TryGetValue(path, out var build)) return null;

        var root = Build(build);
        root.Name += "(Clone)";
        return BringToLife(root, parent);
    }

    /// <summary>Builds a tree that sleeps: to copy from, like the rows of a list.</summary>
    public static Node Build(Func<Node> build) => BuildAsleep(build);

    internal static Node[] Build(Func<IEnumerable<Node>> build) => BuildAsleep(() => build().ToArray());

    /// <summary>Wakes a sleeping tree: its components come up in hierarchy order before this returns.</summary>
    internal static Node BringToLife(Node root, Node? parent)
    {
        if (parent is not null) root.SetParent(parent);
        else if (!IsBuilding) root.EnterScene(Scenes.Active);
        return root;
    }

    static T BuildAsleep<T>(Func<T> build)
    {
        s_buildDepth++;
        try
        {
            return build();
        }
        finally
        {
            s_buildDepth--;
        }
    }
}
