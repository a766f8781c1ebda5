using System.Reflection;

namespace Tomoshibi.Gallery;

/// <summary>Where the gallery starts: a button for each of its scenes.</summary>
static class ListScene
{
    public const string Name = "List";

    /// <summary>The names of all scenes but this one. A scene is a method marked with <see cref="SceneAttribute"/>.</summary>
    public static IEnumerable<string> Names =>
        from type in typeof(ListScene).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        let scene = method.GetCustomAttribute<SceneAttribute>()
        where scene is not null && scene.Name != Name
        orderby scene.Name
        select scene.Name;

    [Scene(Name)]
    static IEnumerable<Node> Build() =>
    [
        new Node("Events") { Components = { new EventSystem() } },
        .. Page.Of(new(290, 64), Names.Select(scene => MakeButton(scene, () => Scenes.Load(scene)))),
    ];

    public static UINode MakeButton(string scene, Action open)
    {
        var button = new Button();
        button.Clicked.Add(open);
        var label = new UINode("Label") { Components = { new Text { Value = scene, Color = Page.Ink, Alignment = Alignment.Center } } };
        label.Stretch();
        return new UINode(scene)
        {
            Components = { new Image { Sprite = Page.Frame(), Kind = ImageKind.Sliced }, button },
            Children = { label },
        };
    }
}
