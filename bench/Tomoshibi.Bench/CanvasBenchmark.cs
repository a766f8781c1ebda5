/*
 * Steps the runtime over one canvas of images and texts, once with nothing changing and once with
 * a few texts rewritten before the frame. Each benchmark has its own setup, which fills the canvas
 * through Open. ChangingTexts relies on the texts that Open has collected.
 */
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>What canvases cost the main thread in a frame, without the graphics device.</summary>
[MemoryDiagnoser]
public class CanvasBenchmark
{
    static readonly string[] s_numbers = [.. Enumerable.Range(0, 100).Select(number => $"HP {number * 123:N0} / 12,300")];

    readonly List<Text> _texts = [];
    int _frame;

    [GlobalSetup(Target = nameof(StillMenu))]
    public void OpenMenu() => Open(images: 250, texts: 250);

    [GlobalSetup(Target = nameof(ChangingTexts))]
    public void OpenTexts() => Open(images: 0, texts: 1000);

    [GlobalCleanup]
    public void Close() => Runtime.Stop();

    /// <summary>500 graphics that stay as they are.</summary>
    [Benchmark]
    public void StillMenu() => Runtime.Step(1 / 60.0);

    /// <summary>1,000 texts of which 50 change.</summary>
    [Benchmark]
    public void ChangingTexts()
    {
        _frame++;
        // Moves on by 50 texts a frame: frame 1 rewrites texts 50 to 99, and after 20 frames all
        // 1,000 have had their turn. The string's index advances by 20 in that time, so a text
        // gets another value each time.
        for (var i = 0; i < 50; i++) _texts[(_frame * 50 + i) % _texts.Count].Value = s_numbers[(_frame + i) % s_numbers.Length];
        Runtime.Step(1 / 60.0);
    }

    void Open(int images, int texts)
    {
        Runtime.Start();
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        for (var i = 0; i < images; i++) Place(canvas, i).Add<Image>();
        for (var i = 0; i < texts; i++) _texts.Add(Place(canvas, i).Add(new Text { Value = s_numbers[i % 100], FontSize = 18 }));
        // Takes the first frame after the graphics are made, so that it isn't measured.
        Runtime.Step(1 / 60.0);
    }

    static UINode Place(UINode canvas, int index)
    {
        // Fills rows of 40, and starts again at the bottom after 28 rows. Index 41 is column 1 of
        // row 1, at (-570, -325).
        var node = new UINode("Graphic")
        {
            Size = new(200, 24),
            AnchoredPosition = new(index % 40 * 30 - 600, index / 40 % 28 * 25 - 350),
        };
        node.SetParent(canvas);
        return node;
    }
}
