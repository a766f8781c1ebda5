namespace Tomoshibi.Gallery;

/// <summary>A list of a thousand people, as on the unit pages.</summary>
static class CompanyListScene
{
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

        public void Ahead() => List._ScrollRect.Velocity += new Vector2(0, 12_000);
    }

    sealed class CompanyRow : ScrollItem
    {
        public Face Face = null!;
        public Text PersonName = null!;
        public Text Level = null!;
        public UISA.ImageSA Life = null!;
        public RarityIcon Rarity = null!;

        public static UINode Build()
        {
            var row = new CompanyRow
            {
                Face = Face.Build(88).At(Point.Left, 14),
                PersonName = Theme.Label("", Theme.LargeText, alignment: Alignment.Left).Sized(300, 40).At(Point.TopLeft, 120, -12),
                Level = Theme.Label("", alignment: Alignment.Right).Sized(140, 30).At(Point.TopRight, -30, -18),
                Rarity = IconTemplate.Rarity().At(Point.BottomLeft, 118, 16),
            };
            var gauge = Theme.Gauge(GaugeLook.Life, 280, 20, out row.Life).At(Point.BottomRight, -30, 20);
            var panel = Theme.Frame("PanelRow").Filling(4, 4, 4, 4).With(row.Face, row.PersonName, row.Level, row.Rarity, gauge);
            return new UINode("Person") { Size = new(832, 114), Components = { row }, Children = { panel } };
        }

        public override void CallUpdate(int index)
        {
            m_Index = index;
            Node.Active = index is >= 0 and < Count;
            if (!Node.Active) return;

            Face.Show(index);
            PersonName.Value = Company.Name(index);
            Level.Value = $"Lv. {Count - index}";
            Life.FillAmount = 1 - index % 7 / 10f;
            Rarity.SetIcon(index % 6 + 1, index % 3 + 1);
        }
    }
}
