/*
 * Runs the gauges and the radar chart on a bare runtime and checks their values, texts and events
 * at given times. A test builds a gauge from a template, puts it on the canvas with Show, starts
 * it and moves time on with Step in frames of 0.01 s. Events collect in _events, and calls by name
 * in an Owner. Tests of levels call SetLevels first, which also sends log lines to _events, so
 * they search that list instead of comparing it whole.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class GaugeTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly List<string> _events = [];
    readonly UINode _canvas;

    public GaugeTests()
    {
        Runtime.Start();
        GameParts.Register();
        _canvas = new UINode("Canvas") { Components = { new Canvas() } };
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// Half a bar takes 0.5 s, up or down, but only 0.1 s when the run goes to the full bar, which
    /// also tells "fill" instead of "end". A run from 1 to 1 has no way to go and tells at once,
    /// inside SetGauge.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 0.75f, 0.5, "end")]
    [InlineData(0.75f, 0.25f, 0.5, "end")]
    [InlineData(0.5f, 1, 0.1, "fill")]
    [InlineData(1, 1, 0, "fill")]
    public void ARunTakesTimeForItsWayAndTellsHowItEnded(float from, float to, double seconds, string ending)
    {
        var gauge = Show(GaugeTemplate.Bar<TweenGaugeLoop>(GaugeLook.Life, 200));
        gauge._FillEvent.Add(() => _events.Add("fill"));
        gauge._EndEvent.Add(() => _events.Add("end"));

        gauge.SetGauge(from, to);
        // Stops 0.02 s short of the end, and the next step goes 0.02 s past it, so the event must
        // fall between them.
        if (seconds > 0) Step(seconds - 0.02);
        Assert.Equal(seconds > 0 ? [] : [ending], _events);
        Step(0.04);
        Assert.Equal([ending], _events);
        Assert.Equal(to, gauge.Value);
    }

    [Fact]
    public void ANewRunSilencesTheOldOneAndAHiddenGaugeStays()
    {
        var gauge = Show(GaugeTemplate.Bar<TweenGaugeLoop>(GaugeLook.Life, 200));
        gauge._FillEvent.Add(() => _events.Add("fill"));
        gauge._EndEvent.Add(() => _events.Add("end"));
        gauge.SetGauge(0, 1);
        Step(0.1);
        // The first run is still on its way to full, so its fill event must never come.
        gauge.SetGauge(0.5f, 0.25f);
        Step(1);
        Assert.Equal(["end"], _events);

        gauge.Node.Active = false;
        // A gauge on an inactive node ignores the new value and keeps 0.25.
        gauge.SetGauge(1);
        gauge.Node.Active = true;
        Assert.Equal(0.25f, gauge.Value);

        gauge.SetGauge(0, 1);
        gauge.Enabled = false;
        // Switched off right after the start, the gauge neither runs on towards 1 nor jumps to
        // 0.5.
        gauge.SetGauge(0.5f);
        Step(1);
        Assert.InRange(gauge.Value, 0, 0.1f);
    }

    [Fact]
    public void AUnitsBarIsFilledOnceForEachLevel()
    {
        SetLevels();
        var gauge = Show(GaugeTemplate.UnitGain(300));
        gauge._IsViewLevelCap = true;
        // 530 is level 6 with 30 of 100, and 740 is level 8 with 40 of 100. The bar therefore
        // starts at 0.3, is filled twice and stops at 0.4 with 60 to go.
        gauge.BeginGaugeAnimation(UnitAt(530), UnitAt(740));
        Assert.Equal("+210", gauge._AddExpTxt!.Value);
        var shown = new List<string>();
        while (gauge.IsActive)
        {
            Step(0.01);
            if (shown.LastOrDefault() != gauge._LvText.Value) shown.Add(gauge._LvText.Value);
            // Only in the first level does the bar start at 0.3, where 70 are missing; the number
            // must count down along with it.
            if (shown.Count == 1 && gauge._TweenGaugeLoop.Value is > 0.3f and < 1) Assert.InRange(Number(gauge._NextExpText), 1, 70);
        }

        Assert.Equal(["6/10", "7/10", "8/10"], shown);
        Assert.Equal(("あと 60", 0.4f), (gauge._NextExpText.Value, gauge._TweenGaugeLoop.Value));
        // Two levels are gained, but the sound is asked for only once.
        Assert.Equal(1, _events.Count(line => line.Contains("SE_SYS_Levelup01")));

        // At the cap the bar stays full, and stopping a bar that stands still changes nothing.
        gauge.BeginGaugeAnimation(UnitAt(850), UnitAt(900));
        // 850 is level 9 and 900 is level 10, the cap, where nothing is left to gain.
        Step(1);
        gauge.StopGaugeAnimation();
        Assert.Equal(("10/10", "あと 0", 1f, false),
            (gauge._LvText.Value, gauge._NextExpText.Value, gauge._TweenGaugeLoop.Value, gauge.IsActive));
    }

    [Fact]
    public void TheOwnerOfASupportCharactersBarIsToldOnce()
    {
        SetLevels();
        var gauge = Show(GaugeTemplate.Experience<TweenSupportCharExpGauge>(300));
        var owner = gauge.Node.Add(new Owner());
        gauge.BeginGaugeAnimation(new() { mst_id = 1, level = 1, exp = 20 }, new() { mst_id = 1, level = 1, exp = 80 },
            gauge.Node, "OnTold");
        // Stopping jumps to the end of the run, 80 of 100, so 20 remain. The first stop tells the
        // owner, and the second finds nothing to stop.
        gauge.StopGaugeAnimation();
        gauge.StopGaugeAnimation();
        Assert.Equal(1, owner.Calls);
        Assert.Equal("あと 20", gauge._NextExpText.Value);
    }

    /// <summary>
    /// The whole numbers passed are the loops and the rest is what stays on the bar: 0.5 to 2.25
    /// passes 1 and 2 and shows 0.25. In the last case 179 steps lead from 0.2 to 1.99, and a full
    /// step more would reach 2 and count a second loop, so it is cut to 1.995.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 2.25f, 0.02f, 2, 0.25f)]
    [InlineData(0, 2, 0.01f, 2, 0)]
    [InlineData(0.2f, 1.995f, 0.01f, 1, 0.995f)] // the last step must not run over the next full bar
    public void StepsCountTheFullBarsThatTheyPass(float start, float end, float speed, int loops, float shown)
    {
        var slider = GaugeTemplate.Steps(GaugeLook.Battle, 200);
        var gauge = Show(slider.Node.Add(new UIGaugeSlider { _SliderGauge = slider }));
        gauge.onGaugeLoop.Add(() => _events.Add("loop"));
        gauge.onGaugeFinished.Add(() => _events.Add("finished"));
        gauge.SetGaugeValue(start, end, speed, loop: true);
        gauge.InvokeGauge(3);
        Step(0.08);
        // The gauge holds still for a moment after InvokeGauge before it begins to move.
        Assert.False(gauge.IsUpdateGauge);

        Step(5);
        Assert.Equal([.. Enumerable.Repeat("loop", loops), "finished"], _events);
        Assert.Equal(shown, slider.Value, 0.0001f);
    }

    [Fact]
    public void AnEasingBarGoesAroundAndTellsOfFullBarsOnlyOnceItHasALength()
    {
        // Two rims wide, the gauge has no length left for its bar. Nothing can move or be told
        // until Sized gives it one.
        var gauge = GaugeTemplate.Easing(GaugeLook.Flame, Theme.GaugeRim * 2);
        var owner = gauge.Node.Add(new Owner());
        Show(gauge);
        gauge.SetValue(150, 100, gauge.Node, "OnTold");
        Step(1);
        Assert.Equal(0, owner.Calls);

        gauge.Sized(200 + Theme.GaugeRim * 2, 20);
        Step(5);
        // 150 of 100 is one full bar and a half, so the owner is told once and the bar stands at
        // half of 200.
        Assert.Equal((1, 100f), (owner.Calls, gauge._ActiveGauge!.Size.X));

        gauge.SetValue(100, 100);
        Step(5);
        Assert.Equal(200, gauge._ActiveGauge.Size.X);
        // With this set, a value that is exactly full is drawn as an empty bar.
        gauge._MaxIsZeroValue = true;
        Step(0.1);
        Assert.Equal(0, gauge._ActiveGauge.Size.X);
    }

    [Fact]
    public void ThePlayersBarCountsLevelsUpToTheHighest()
    {
        SetLevels();
        var gauge = Show(GaugeTemplate.PlayerExp(300));
        var owner = gauge.Node.Add(new Owner());
        gauge.SetFinishCallback(gauge.Node, "OnTold");
        // 140 is the experience before and 185 the gain. 140 lies in level 2 at 0.4 with 60 to go,
        // and the texts show that start before the run begins.
        gauge.SetValue(140, 185);
        Assert.Equal(("2", "+185", "あと60", 0.4f),
            (gauge._LevelTxt.Value, gauge._AddExpTxt.Value, gauge._NextExpTxt.Value, gauge._SliderGauge.Value));

        gauge.Invoke(0);
        Step(5);
        // 140 and 185 make 325, which is level 4 with 75 missing.
        Assert.Equal(("4", "あと75", true, 1), (gauge._LevelTxt.Value, gauge._NextExpTxt.Value, gauge._LevelUpImage.Active, owner.Calls));

        gauge.SetValue(140, 185);
        gauge.Invoke(0);
        Step(1.5);
        Assert.Equal("3", gauge._LevelTxt.Value);
        // Skipped in the middle of level 3, the bar goes straight to the same end, but without the
        // level-up picture.
        gauge.SetForceFinishGaugeAnim();
        Step(1);
        Assert.Equal(("4", "あと75", false), (gauge._LevelTxt.Value, gauge._NextExpTxt.Value, gauge._LevelUpImage.Active));

        gauge.SetValue(325, 5000);
        gauge.Invoke(0);
        gauge.SetForceFinishGaugeAnim();
        // 5325 is far beyond the table, so the level stays at the highest. The result is there
        // without a further frame.
        Assert.Equal(("10", "MAX", false), (gauge._LevelTxt.Value, gauge._NextExpTxt.Value, gauge._LevelUpImage.Active));
    }

    [Fact]
    public void ThePlayersBarStaysAtItsEndWhenItsRunIsSkipped()
    {
        SetLevels();
        var gauge = Show(GaugeTemplate.PlayerExp(300));
        gauge.SetValue(140, 40);
        gauge.Invoke(0);
        Step(0.2);
        gauge.SetForceFinishGaugeAnim();
        Step(0.05);
        // 180 is 0.8 of level 2. The frames after the skip must not carry on the old run from
        // where it was.
        Assert.Equal(0.8f, gauge._SliderGauge.Value, 0.0001f);
    }

    [Fact]
    public void AChartKeepsItsCornersBetweenTheMiddleAndTheEdge()
    {
        var chart = Show(new UINode("Chart") { Size = new(200, 100) }.Add(new RadarChartPolygon { VerticesCount = 6 }));
        chart.Initalize();
        // 1500 of 999 is held at the edge, and 500 of 1000 stands halfway. Corners without a
        // volume keep a tenth of the radius, so the shape never falls into the middle.
        chart.SetVolume(0, 1500, 999);
        chart.SetVolume(3, 500, 1000);
        Step(0.02);

        var corners = chart.CanvasRenderer.Vertices.ToArray().Select(vertex => new Vector2(vertex.Position.X, vertex.Position.Y)).ToArray();
        // Vertex 0 is the middle and corner n is vertex n + 1, going clockwise from the top in
        // steps of 60 degrees. The size of 200 by 100 gives radii of 100 across and 50 up.
        Assert.Equal(7, corners.Length);
        Assert.Equal(new(0, 50), corners[1], Near);
        Assert.Equal(new(100 * 0.1f * MathF.Sin(MathF.PI / 3), 2.5f), corners[2], Near);
        Assert.Equal(new(0, -25), corners[4], Near);
        // The last triangle joins the last corner to the first and closes the shape.
        Assert.Equal([0, 6, 1], chart.CanvasRenderer.Indices[^3..].ToArray());
    }

    [Fact]
    public void MovingBarsAllocateNothing()
    {
        var bar = Show(GaugeTemplate.Bar(GaugeLook.Enemy, 200));
        var easing = Show(GaugeTemplate.Easing(GaugeLook.Flame, 200));
        var slider = GaugeTemplate.Steps(GaugeLook.Battle, 200);
        var steps = Show(slider.Node.Add(new UIGaugeSlider { _SliderGauge = slider }));
        // The first round lets code and buffers that are needed only once be set up. The second
        // starts the bars again, so that they are moving while the bytes are counted.
        Move();
        Step(0.4);
        Move();
        Step(0.1);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(0.4);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        // These two checks prove that the bars were still under way, since standing bars would
        // pass the count for nothing.
        Assert.InRange(bar.Value, 0.11f, 0.89f);
        Assert.Equal(UIGaugeSlider.State.Invoke, steps.GaugeState);

        void Move()
        {
            bar.SetGauge(0.9f, 0.1f, 1);
            // Picks whichever end is farther from the present bar, so that there is always a way
            // to go.
            easing.SetValue(easing._ActiveGauge!.Size.X > 50 ? 10 : 90, 100);
            steps.SetGaugeValue(0, 1, 0.01f, loop: false);
            steps.InvokeGauge(0);
        }
    }

    static bool Near(Vector2 expected, Vector2 actual) => Vector2.Distance(expected, actual) < 0.01f;

    /// <summary>
    /// Needs the space after the word, which the unit's text has and the player's has not.
    /// </summary>
    static int Number(Text text) => int.Parse(text.Value["あと ".Length..], System.Globalization.CultureInfo.InvariantCulture);

    // Every level takes 100, and the tenth is the highest.
    void SetLevels()
    {
        // Sounds are checked by the log lines that name them, so the log goes into the same list
        // as the events.
        Log.Write = (_, text) => _events.Add(text);
        var levels = Enumerable.Range(1, 10).ToArray();
        TestRules.Set(new()
        {
            mst_units = [new() { id = 1, expTypeId = 1, levelCap = 10 }],
            mst_supportchars = [new() { id = 1, expTypeId = 1, levelCap = 10 }],
            mst_unit_level_exps = [.. levels.Select(
                level => new MstUnitLevelExp.Param { id = level, type = 1, level = level, exp = (level - 1) * 100 })],
            mst_supportchar_level_exps = [.. levels.Select(
                level => new MstSupportcharLevelExp.Param { id = level, type = 1, level = level, exp = (level - 1) * 100 })],
            mst_user_level_exps = [.. levels.Select(
                level => new MstUserLevelExp.Param { id = level, level = level, exp = (level - 1) * 100 })],
        });
    }

    /// <summary>
    /// Whole division gives the level: 530 / 100 + 1 is 6. From 900 on it stays at 10.
    /// </summary>
    static Unit UnitAt(int exp) => new() { mst_id = 1, exp = exp, level = Math.Min(exp / 100 + 1, 10) };

    T Show<T>(T gauge) where T : Component
    {
        _canvas.Children.Add(gauge.Node);
        return gauge;
    }

    static void Step(double seconds)
    {
        // Rounded because the division can come out slightly above a whole number, which would run
        // one frame too many.
        for (var i = 0; i < Math.Round(seconds / 0.01); i++) Runtime.Step(0.01);
    }

    sealed class Owner : Component
    {
        public int Calls { get; private set; }

        [Handler]
        void OnTold() => Calls++;
    }
}
