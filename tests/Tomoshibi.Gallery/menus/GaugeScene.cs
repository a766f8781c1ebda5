/*
 * Shows battle gauges, growth gauges and a radar chart on three cards and sets them all moving
 * together. While Build puts the cards together, the expressions that create the gauges also store
 * them in the fields of one Show component. Show.Play then drives them through those fields, once
 * when the component starts and again at each press of the button. The unit gauge takes its data
 * from the master tables, which Build therefore sets up first.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>Every kind of gauge, on its way.</summary>
static class GaugeScene
{
    [Scene("Gauges")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Company.OpenArtwork();
        var show = new Show();
        return Company.Camp(
            show,
            Card("戦いのゲージ", -310, 150, 300, Battle(show)),
            Card("育成のゲージ", -310, -170, 290, Growth(show)),
            Card("ひみつの力", 310, 30, 540, show.Chart = GaugeTemplate.Radar(300, Theme.Cream, "器用", "潜在", "反射", "魅力", "正気", "幸運")),
            Theme.Button("もう一度", show.Play).At(Point.BottomRight, -200, 20));
    }

    static Component Card(string title, float x, float y, float height, Component content) =>
        Theme.Frame("PanelNight").Sized(580, height).At(Point.Center, x, y).With(
            Theme.Caption(title, Theme.LargeText, Theme.Gold).Sized(400, 40).At(Point.Top, 0, -12),
            content);

    /// <summary>
    /// Names and bars share a row step of 48, and the bars sit 10 lower than their names: row 2 has
    /// its name at -96 and its bar at -106. A new row has to keep both sums in step.
    /// </summary>
    static Component Battle(Show show) => new UINode("Battle").Add(new CanvasGroup()).Filling(40, 0, 40, 60).With(
        Name("灯", 0), (show.Life = GaugeTemplate.Bar(GaugeLook.Life, 380)).At(Point.TopRight, 0, -10),
        Name("夜狼", 1), (show.Enemy = GaugeTemplate.Bar(GaugeLook.Enemy, 380)).At(Point.TopRight, 0, -58),
        Name("行動力", 2), (show.Action = GaugeTemplate.Easing(GaugeLook.Flame, 380)).At(Point.TopRight, 0, -106),
        Name("遠征", 3), (show.Expedition = Steps()).At(Point.TopRight, 0, -154));

    static Component Growth(Show show) => new UINode("Growth").Add(new CanvasGroup()).Filling(40, 0, 40, 60).With(
        (show.Player = GaugeTemplate.PlayerExp(500)).At(Point.Top, 0, -10),
        (show.Unit = GaugeTemplate.Experience<TweenUnitExpGauge>(500)).At(Point.Top, 0, -130));

    static Text Name(string name, int row) =>
        Theme.Caption(name, alignment: Alignment.Left).Sized(110, 40).At(Point.TopLeft, 0, row * -48);

    /// <summary>
    /// The slider is a second component on the bar's own node and drives that bar; the slider is
    /// returned because Play calls it.
    /// </summary>
    static UIGaugeSlider Steps()
    {
        var bar = GaugeTemplate.Steps(GaugeLook.Battle, 380);
        return bar.Node.Add(new UIGaugeSlider { _SliderGauge = bar });
    }

    sealed class Show : Component
    {
        public TweenGauge Life = null!;
        public TweenGauge Enemy = null!;
        public GaugeChange Action = null!;
        public UIGaugeSlider Expedition = null!;
        public PlayerExpGauge Player = null!;
        public TweenUnitExpGauge Unit = null!;
        public RadarChartPolygon Chart = null!;

        public void Play()
        {
            Life.SetGauge(1, 0.65f);
            Enemy.SetGauge(0.8f, 0.15f, 1);
            Action.SetValue(42, 60);
            // The values are set first and InvokeGauge starts the run; loop is off, so it runs
            // once for each Play.
            Expedition.SetGaugeValue(0, 0.7f, 0.005f, loop: false);
            Expedition.InvokeGauge(0);
            Player.SetValue(150, 420);
            Player.Invoke(10);

            var row = MstUnit.instance.list[0];
            // The animation gets two states of the same unit, before and after, with 400 and 2600
            // experience.
            Unit.BeginGaugeAnimation(Grown(row, 400), Grown(row, 2600));
            // Each corner gets a new random value between 300 and 950, passed along with 999, so
            // the chart takes another shape at every Play.
            for (var i = 0; i < Chart.VerticesCount; i++) Chart.SetVolume(i, Runtime.Random.Next(300, 950), 999);
        }

        protected override void OnStarted() => Play();

        /// <summary>
        /// The level is worked out from the experience by the unit's own growth type and level cap,
        /// so the two agree in both states.
        /// </summary>
        static Unit Grown(MstUnit.Param row, int exp) =>
            new() { mst_id = row.id, exp = exp, level = UnitManager.GetLevelAndNextExp(row.expTypeId, exp, row.levelCap).Level };
    }
}
