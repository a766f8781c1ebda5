/*
 * Gives each test a running engine and stops it afterwards. The log is redirected before the
 * start, so errors of the start count in Errors too.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>Starts a clean engine for each test and keeps what it logs.</summary>
public abstract class EngineTest : IDisposable
{
    protected EngineTest()
    {
        Log.Write = (level, text) =>
        {
            // Tests also use the engine from many threads, and List can't take parallel adds.
            lock (Logged) Logged.Add((level, text));
        };
        Runtime.Start();
    }

    protected List<(LogLevel Level, string Text)> Logged { get; } = [];

    protected int Errors => Logged.Count(line => line.Level >= LogLevel.Error);

    public virtual void Dispose()
    {
        Runtime.Stop();
        GC.SuppressFinalize(this);
    }

    protected static void Step(int frames = 1, double seconds = 0.02)
    {
        for (var i = 0; i < frames; i++) Runtime.Step(seconds);
    }
}
