using Tomoshibi.Content.Art;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Stories;

/// <summary>The scenes with all the pictures that they show, each in a file of its own.</summary>
static class StoryBundles
{
    const string ChapterEnd = ".chapter.asset";

    /// <summary>Those that a scene shows, and no others.</summary>
    public static IEnumerable<Picture> Pictures => SceneScript.All.SelectMany(scene => scene.Pictures).Distinct().Select(file =>
        StoryPlaces.Pictures.FirstOrDefault(place => place.Name == file) ?? StoryPeople.Draw(file));

    public static IEnumerable<(string File, Func<byte[]> Make)> Chapters =>
    [
        Chapter("scenario_common", new ScenarioSettings()),
        .. SceneScript.All.Select(scene => Chapter(scene.Name, scene)),
    ];

    public static byte[] Make(Picture picture) => Bundles.Of(picture.Name, picture.ToTexture());

    static (string File, Func<byte[]> Make) Chapter(string name, object content) =>
        (name + ChapterEnd, () => Bundles.Of(name + ChapterEnd, content));
}
