namespace Tomoshibi.Gallery;

/// <summary>A list that stops with one item in its middle, as the chapters of the story do.</summary>
static class ChapterCarouselScene
{
    static readonly string[] s_chapters = ["霧の渡し場", "火の森", "水鏡の湖", "風車の丘", "雷鳴の峰", "月影の谷", "灯火の街", "夜帳の塔"];

    [Scene("ChapterCarousel")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var list = ListTemplate.Carousel(Chapter.Build(), 1280, 320).At(Point.Center);
        list._LimitedController.ItemMax = s_chapters.Length;
        var snap = list._InfiniteScroll.Node.Get<SnapScroll>()!;
        var chosen = new Chosen { Snap = snap, Label = Theme.Caption("", Theme.LargeText).Sized(800, 50).At(Point.Bottom, 0, 100) };
        return Company.Camp(
            chosen,
            list,
            chosen.Label,
            Theme.RoundButton("Back", snap.OnSelectButtonLeft).At(Point.Bottom, -300, 92),
            Theme.RoundButton("Next", snap.OnSelectButtonRight).At(Point.Bottom, 300, 92));
    }

    sealed class Chosen : Component
    {
        public SnapScroll Snap = null!;
        public Text Label = null!;

        protected override void OnStarted()
        {
            Snap.onSelected = Show;
            Show(0);
        }

        void Show(int index) => Label.Value = $"第{index + 1}夜「{s_chapters[index]}」";
    }

    sealed class Chapter : ScrollItem
    {
        public Text Title = null!;
        public Text Number = null!;
        public Face Face = null!;

        public static UINode Build()
        {
            var chapter = new Chapter
            {
                Number = Theme.Label("", Theme.SmallText, Theme.Gold).Sized(260, 30).At(Point.Top, 0, -18),
                Face = Face.Build(150).At(Point.Top, 0, -54),
                Title = Theme.Label("", Theme.LargeText, Theme.Cream).Sized(260, 50).At(Point.Bottom, 0, 20),
            };
            var panel = Theme.Frame("PanelNight").Filling(10, 10, 10, 10).With(chapter.Number, chapter.Face, chapter.Title);
            return new UINode("Chapter") { Size = new(300, 300), Components = { chapter }, Children = { panel } };
        }

        public override void CallUpdate(int index)
        {
            m_Index = index;
            Node.Active = index >= 0 && index < s_chapters.Length;
            if (!Node.Active) return;

            Number.Value = $"第{index + 1}夜";
            Title.Value = s_chapters[index];
            Face.Show(index);
        }
    }
}
