/*
 * Shows three helpers side by side: a dropdown of places, a row of lanterns that go out one after
 * the other until a button lights them again, and a grid of faces under a pinch zoom. Build lays
 * them out, MakeLantern and Grid make the parts.
 */
namespace Tomoshibi.Gallery;

/// <summary>Small helpers: a choice from a list, lanterns that go out by themselves, and a grid that two fingers zoom.</summary>
static class WidgetScene
{
    static readonly string[] s_places = ["火の森", "水鏡の湖", "風車の丘", "雷鳴の峰", "月影の谷", "灯火の街"];

    [Scene("Widgets")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var lanterns = new Lanterns { _All = new ObjectAssociation { _Objects = [.. Enumerable.Range(0, 5).Select(MakeLantern)] } };
        var row = new UINode("Lanterns").Add(lanterns._All).Sized(400, 80).At(Point.Bottom, 0, 110);
        // The same nodes are held twice: by the association, to be lit together, and by the row,
        // to be seen.
        foreach (var lantern in lanterns._All._Objects) row.Node.Children.Add(lantern!);
        return Company.Camp(
            lanterns,
            Theme.Panel(520, 560).At(Point.Left, 90).With(
                Theme.Label("行き先", Theme.LargeText).Sized(300, 40).At(Point.Top, 0, -40),
                row,
                Theme.Button("灯りをともす", lanterns.Light).At(Point.Bottom, 0, 36),
                DropdownTemplate.Build(360, s_places).At(Point.Top, 0, -90)),
            Grid().At(Point.Right, -90));
    }

    /// <summary>
    /// The lanterns are given 1, 1.4, 1.8, 2.2 and 2.6 as their times. The last stands at 340 and
    /// is 60 wide, which just fills the row of 400.
    /// </summary>
    static Node MakeLantern(int place)
    {
        var lantern = Theme.Picture("IconLantern", Page.Lamp).Sized(60, 60).At(Point.Left, place * 85);
        lantern.Node.Add(new DisableAtTime { disableTime = 1 + place * 0.4f });
        return lantern.Node;
    }

    static Component Grid()
    {
        // Five cells of 96 with four gaps of 8 take 512 of the 520; 25 faces fill five such rows.
        var grid = new GridLayout { CellSize = new(96), Spacing = new(8), Columns = 5 };
        var content = new UINode("Cells").Add(grid).Sized(520, 520);
        for (var i = 0; i < 25; i++) content.With(Face.Build(96, i));

        var wrapper = new UINode("Marks").Add(new CanvasGroup()).Sized(520, 520);
        var pinch = new PinchInPinchOut
        {
            content = grid,
            wrapper = wrapper.Node,
            RangeScale = new() { min = 0.5f, max = 2 },
            RangeLimitedScale = new() { min = 0.8f, max = 1.5f },
        };
        // Add gives back the pinch component, so the caller places the whole frame through it.
        return Theme.Frame("PanelNight").Sized(540, 560).With(content, wrapper).Node.Add(pinch);
    }

    sealed class Lanterns : Component
    {
        public ObjectAssociation _All = null!;

        public void Light() => _All.AllObject_SetActive(true);
    }
}
