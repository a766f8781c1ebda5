using System.Diagnostics;

namespace Tomoshibi.Content.Delivery;

/// <summary>
/// Tells whoever waits what is being made and how far it is. It writes to the terminal itself, as a build keeps the words of its
/// programs to itself; where there is no terminal, it is silent.
/// </summary>
sealed class Progress(int total) : IDisposable
{
    // Whatever takes no longer needs no message.
    static readonly TimeSpan s_patience = TimeSpan.FromSeconds(1);

    readonly TextWriter _terminal = OpenTerminal();
    readonly Stopwatch _time = Stopwatch.StartNew();
    readonly Lock _turn = new();

    int _done;
    string _shown = "";

    public void Add(int effort, string what)
    {
        lock (_turn)
        {
            _done += effort;
            if (_time.Elapsed > s_patience) Show($"Making {what}: {100 * _done / total} %");
        }
    }

    public void Dispose()
    {
        Show("");
        _terminal.Dispose();
    }

    void Show(string text)
    {
        if (text == _shown) return;

        _terminal.Write($"\r{text.PadRight(_shown.Length)}\r{text}");
        _shown = text;
    }

    static TextWriter OpenTerminal()
    {
        try
        {
            var name = OperatingSystem.IsWindows() ? "CONOUT$" : "/dev/tty";
            // Windows opens a console only to those who share it.
            return new StreamWriter(new FileStream(name, FileMode.Open, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or NotSupportedException)
        {
            return TextWriter.Null;
        }
    }
}
