using Tomoshibi.Content;
using IconDataRef = Tomoshibi.AssetRef<Tomoshibi.UIIconData>;

namespace Tomoshibi.Gallery;

/// <summary>Some people of the game, to fill lists with.</summary>
static class Company
{
    public static string Name(int index) => Who(index).Name;

    public static string Icon(int index) => ResourceNames.UnitIcon(Who(index).Series);

    /// <summary>Before anything is built.</summary>
    public static void OpenArtwork() => Artwork.Open("Interface");

    /// <summary>A scene of the game's own look.</summary>
    public static IEnumerable<Node> Camp(Component controller, params ReadOnlySpan<Component> parts) =>
        SceneFrame.Around(controller, [PageTemplate.Place("PlaceCamp"), .. parts]);

    static Comrade Who(int index) => Cast.Company[index % Cast.Company.Count];
}

/// <summary>The icon of somebody, framed by their rank.</summary>
sealed class Face : IconBase
{
    /// <summary>Who is shown at first; nobody when negative.</summary>
    public int Person = -1;

    public static Face Build(float size, int person = -1)
    {
        var icon = IconTemplate.Icon(size);
        return icon.Node.Add(new Face { _Icon = icon, Person = person });
    }

    public void Show(int person)
    {
        _Icon.IconDataRef = null;
        _Icon.overrideFrameIndex = person % 6 + 1;
        IconManager.LoadIcon(Company.Icon(person), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    protected override void OnStarted()
    {
        if (Person >= 0) Show(Person);
    }
}
