/*
 * Shows five pages in a horizontal list, moved by hand, by the wheel or by the two round buttons,
 * which go through PageScroll_2. Its change event calls PageMarks.Show, which lights the star of
 * the current page. Items are filled through SummonPage.CallUpdate by their index, and Count sets
 * the number of both pages and stars.
 */
namespace Tomoshibi.Gallery;

/// <summary>Pages that are flung or leafed through, as on the summons screen.</summary>
static class SummonPagesScene
{
    const int Count = 5;
    const float PageWidth = 720;

    [Scene("SummonPages")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var list = ListTemplate.Horizontal(SummonPage.Build(), PageWidth, 400);
        list._LimitedController.ItemMax = Count;
        // A step of the wheel is as long as a page is wide, to go from page to page.
        list._ScrollRect.WheelStep = PageWidth;
        var pages = new PageScroll_2();
        list._InfiniteScroll.Node.Components.Add(pages);

        var marks = new PageMarks { Marks = new UISA.ImageSA[Count] };
        // Count / 2 is a whole number, here 2, so the stars stand at -80, -40, 0, 40 and 80. An
        // even Count would put the row off centre.
        for (var i = 0; i < Count; i++) marks.Marks[i] = Theme.Picture("Star").At(Point.Bottom, (i - Count / 2) * 40, 90);
        pages._OnChangeCurrentElement.Bind(marks.Show);

        return Company.Camp(
            marks,
            [
                Theme.Panel(PageWidth + 80, 480).At(Point.Center, 0, 20).With(
                    list.At(Point.Center),
                    Theme.RoundButton("Back", pages.OnMovePrev).At(Point.Left, -32),
                    Theme.RoundButton("Next", pages.OnMoveNext).At(Point.Right, 32)),
                .. marks.Marks,
            ]);
    }

    sealed class PageMarks : Component
    {
        public UISA.ImageSA[] Marks = [];

        public void Show(PageScroll_2 pages)
        {
            for (var i = 0; i < Marks.Length; i++) Light(Marks[i], pages.GetScrollIndex() == i);
        }

        /// <summary>
        /// The stars are all made lit, so this darkens all but the first without waiting for a
        /// change of page.
        /// </summary>
        protected override void OnStarted()
        {
            for (var i = 0; i < Marks.Length; i++) Light(Marks[i], i == 0);
        }

        /// <summary>
        /// Sprite and alpha belong to the same picture and change together.
        /// </summary>
        static void Light(UISA.ImageSA mark, bool isOn)
        {
            var picture = isOn ? "Star" : "StarEmpty";
            (mark.Sprite, mark.spriteAAA) = (Artwork.Sprite(picture), Artwork.Alpha(picture));
        }
    }

    sealed class SummonPage : ScrollItem
    {
        public Face Face = null!;
        public Text PersonName = null!;
        public Text Line = null!;

        /// <summary>
        /// Read by page index, so it needs a line for each of the Count pages.
        /// </summary>
        static readonly string[] s_lines =
        [
            "消えかけの残り火を抱いて、\n少女は夜のなかへ歩きだす。", "三十年、門を守った。\n守るべきものは、もう門の外にある。",
            "どんな夜道でも、\n手紙はかならず届けてみせる。", "水鏡に映るのは、\nまだ来ない朝。", "拳で鳴らす鐘の音が、\n迷い人を呼びもどす。",
        ];

        public static UINode Build()
        {
            var page = new SummonPage
            {
                Face = Face.Build(300).At(Point.Left, 30),
                PersonName = Theme.Label("", Theme.TitleText, alignment: Alignment.Left).Sized(320, 50).At(Point.TopLeft, 360, -70),
                Line = Theme.Label("", alignment: Alignment.TopLeft).Sized(330, 160).At(Point.TopLeft, 360, -150),
            };
            return new UINode("Page")
            {
                Size = new(PageWidth, 400),
                Components = { page },
                Children = { page.Face, page.PersonName, page.Line },
            };
        }

        /// <summary>
        /// Indexes outside 0 to 4 switch the item off and leave its old content, since there is no
        /// line to read for them; m_Index is kept even then.
        /// </summary>
        public override void CallUpdate(int index)
        {
            m_Index = index;
            Node.Active = index is >= 0 and < Count;
            if (!Node.Active) return;

            Face.Show(index);
            PersonName.Value = Company.Name(index);
            Line.Value = s_lines[index];
        }
    }
}
