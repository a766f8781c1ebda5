/*
 * Draws a camp with ten fighters, shadows and a stream of hits, to see what a frame costs. `Build`
 * lays out the scene and three buttons that choose the picture quality; `FighterDirector` brings
 * the fighters, and `BattlePictureDirector` spawns the hits and writes the measured time into the
 * label that `Build` hands it.
 */
using System.Diagnostics;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Content.Visuals;

namespace Tomoshibi.Gallery;

/// <summary>All that a battle draws at once, with the time that a frame takes at each quality.</summary>
static class BattlePictureScene
{
    [Scene("Battle picture")]
    static IEnumerable<Node> Build()
    {
        // The tables come first: `FighterDirector` reads its people from them when it starts.
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var eye = BattleMarks.Eye();
        eye.Tag = "MainCamera";
        var time = Kit.Label("", 24, 20, 640, 40, 26);
        time.Get<Text>()!.Color = Theme.Cream;
        var director = new BattlePictureDirector { Time = time.Get<Text>()! };
        var canvas = new UINode("Canvas") { Components = { new Canvas() }, Children = { time } };
        for (var quality = 0; quality < 3; quality++)
        {
            // The handler needs its own copy: a `for` loop has one variable for all rounds, and
            // every button would otherwise choose 3.
            var choice = quality;
            var button = Kit.Button(new[] { "低", "中", "高" }[quality], 980 + quality * 92, 20, 80, 48);
            button.Get<Button>()!.Clicked.Add(() => PictureQuality.Choose(choice));
            canvas.Children.Add(button);
        }

        return
        [
            eye,
            new Node("Events") { Components = { new EventSystem() } },
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Light") { LocalEulerAngles = new(58, 38, 0), Components = { new Light { CastsShadows = true } } },
            .. new ForestCamp(ForestCamp.Camp).Build(Vector3.Zero),
            new Node("Director") { Components = { new FighterDirector { Count = 10, Apart = new(1.75f, 2.4f) }, director } },
            canvas,
        ];
    }
}

/// <summary>Lets one hit after the other light up the field, and measures the frames.</summary>
sealed class BattlePictureDirector : Component
{
    const int Frames = 30;

    readonly Node[] _hits = [.. HitEffects.All];
    readonly Stopwatch _clock = new();
    int _frame;
    double _shortest = double.MaxValue;

    /// <summary>
    /// The label, which hides the class `Time` in here. It must be set before the thirtieth frame
    /// writes to it.
    /// </summary>
    public Text Time = null!;

    /// <summary>
    /// The chosen quality is kept outside the scene, so it has to be given back on leaving.
    /// </summary>
    protected override void OnHidden() => PictureQuality.Reset();

    protected override void OnFrame()
    {
        // A hit comes every eighth frame, left and right by turns, at the three distances where
        // the front row stands. At frame 40 the sixth hit of the cycle lands on the right, at 1.75
        // + 2 * 1.75 = 5.25.
        if (_frame % 8 == 0)
        {
            var side = _frame / 8 % 2 == 0 ? -1 : 1;
            _hits[_frame / 8 % _hits.Length].Copy().Position = new(side * (1.75f + _frame / 16 % 3 * 1.75f), 0, -0.6f);
        }

        // The shortest of some frames: other programs take their share of the longer ones.
        if (_clock.IsRunning) _shortest = Math.Min(_shortest, _clock.Elapsed.TotalMilliseconds);
        // Measures from one call to the next, so the first frame has nothing to count yet.
        _clock.Restart();
        if (++_frame % Frames != 0) return;

        Time.Value = $"{_shortest:0.0} ms、{Graphics.Samples}倍、影{(Graphics.HasShadows ? "あり" : "なし")}";
        _shortest = double.MaxValue;
    }
}
