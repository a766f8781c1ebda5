using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>A whole frame of the company's twelve people: without a graphics device, and with one at 1280 × 720.</summary>
[MemoryDiagnoser]
public class FigureBenchmark
{
    GameWindow? _window;
    Company _company = null!;

    [Params(false, true)]
    public bool Drawn { get; set; }

    [GlobalSetup]
    public void Gather()
    {
        _window = Drawn ? new GameWindow("Bench", isHidden: true) : null;
        _company = new Company(_window, 12, static i => (new(i % 6 - 2.5f, 0, i / 6), 180));
        new Node("Camera") { LocalPosition = new(0, 1.6f, -6) }.Add(new Camera { FieldOfView = 34 });
    }

    [GlobalCleanup]
    public void Leave()
    {
        _company.Dispose();
        _window?.Dispose();
    }

    [Benchmark]
    public void Frame() => Runtime.Step(1 / 60.0);
}
