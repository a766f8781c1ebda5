/*
 * Builds a scrolling list of a thousand rows inside a titled panel, with one button that returns
 * to the start and one that pushes the list onward. CompanyRow.Build makes the row handed to the
 * list template, and CallUpdate fills a row for whichever index it is given. A row keeps nothing
 * of its former person, because each visible part is set anew from the index. Jumps holds the list
 * for the two buttons and is also the controller of the scene.
 */
namespace Tomoshibi.Gallery;

/// <summary>A list of a thousand people, as on the unit pages.</summary>
static class CompanyListScene
{
    /// <summary>
    /// Both the item limit of the list and the range check in CallUpdate rest on this number, so
    /// they agree on the last row.
    /// </summary>
    const int Count = 1000;

    [Scene("CompanyList")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var list = ListTemplate.Vertical(CompanyRow.Build(), 860, 536).At(Point.Bottom, 0, 44);
        list._LimitedController.ItemMax = Count;
        DialogTemplate.Title(out var plate).Value = "旅団のなかま";
        var buttons = new Jumps { List = list };
        return Company.Camp(
            buttons,
            Theme.Panel(940, 640).At(Point.Center, 0, -14).With(
                plate, list,
                Theme.RoundButton("Back", buttons.ToStart).At(Point.TopLeft, 30, 20),
                Theme.RoundButton("Down", buttons.Ahead).At(Point.TopRight, -30, 20)));
    }

    sealed class Jumps : Component
    {
        public ScrollListManager List = null!;

        public void ToStart() => List._LimitedController.ScrollReset();

        /// <summary>
        /// Adds to the present speed instead of setting it, so quick presses build up.
        /// </summary>
        public void Ahead() => List._ScrollRect.Velocity += new Vector2(0, 12_000);
    }

    sealed class CompanyRow : ScrollItem
    {
        const int MaxRarity = 5;

        public Face Face = null!;
        public Text PersonName = null!;
        public Text Level = null!;
        public UISA.ImageSA Element = null!;
        public UISA.ImageSA Life = null!;
        public UISA.ImageSA[] Stars = [];

        public static UINode Build()
        {
            var life = Theme.Gauge(GaugeLook.Life, 280, 20, out var bar).At(Point.BottomRight, -30, 20);
            var row = new CompanyRow
            {
                Face = Face.Build(88).At(Point.Left, 14),
                PersonName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(220, 40).At(Point.TopLeft, 166, -12),
                Level = Theme.Label("", alignment: Alignment.Right).Sized(140, 30).At(Point.TopRight, -30, -18),
                Element = Theme.Picture("Element1").At(Point.TopLeft, 118, -12),
                Life = bar,
                Stars = new UISA.ImageSA[MaxRarity],
            };
            // Stars stand 28 apart from 118, so the fifth is at 230. They must exist before the
            // panel below takes them in.
            for (var i = 0; i < MaxRarity; i++) row.Stars[i] = Theme.Picture("Star").Sized(26, 26).At(Point.BottomLeft, 118 + i * 28, 16);

            var panel = Theme.Frame("PanelRow").Filling(4, 4, 4, 4).With(
                row.Face, row.PersonName, row.Level, row.Element, life).With(row.Stars);
            return new UINode("Person") { Size = new(832, 114), Components = { row }, Children = { panel } };
        }

        public override void CallUpdate(int index)
        {
            m_Index = index;
            // An index outside the list hides the row, and the return below keeps it from loading
            // an icon for nobody.
            Node.Active = index is >= 0 and < Count;
            if (!Node.Active) return;

            Face.Show(Company.Icon(index));
            PersonName.Value = Company.Name(index);
            // Counts down from the top: index 0 shows level 1000, index 999 shows level 1.
            Level.Value = $"Lv. {Count - index}";
            var element = $"Element{index % 6 + 1}";
            (Element.Sprite, Element.spriteAAA) = (Artwork.Sprite(element), Artwork.Alpha(element));
            // Runs from full at index 0 down to 0.4 at index 6, then starts again.
            Life.FillAmount = 1 - index % 7 / 10f;
            // The remainder is 0 to 4, so one to five stars show: index 4 gives 12 % 5 = 2 and
            // therefore three stars.
            for (var i = 0; i < MaxRarity; i++) Stars[i].Node.Active = i <= index * 3 % MaxRarity;
        }
    }
}
