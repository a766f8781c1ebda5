using System.Globalization;

namespace Tomoshibi.Engine;

/// <summary>
/// Plays the game by itself and takes pictures, so that anybody can show what a screen looks like:
/// <c>--do "wait 2; tap 640 300; wait 1; screenshot menu.png"</c>, or just <c>--screenshot title.png --after 8</c>.
/// A longer way goes by what is on the screen: <c>--do "see 確認; press はい"</c>.
/// </summary>
/// <remarks>
/// Places are pixels from the top left, as read off a picture. The program ends after the last step, or as failed when a
/// step doesn't become possible in time.
/// </remarks>
public sealed class WindowScript
{
    public const string Help =
        """
        --screenshot FILE [--after SECONDS]   takes a picture and quits
        --do "STEP; STEP; ..."                plays by itself and quits. Places are pixels from the top left. Steps:
            see TEXT            press LABEL         patience SECONDS
            wait SECONDS        tap X Y             drag X Y TO-X TO-Y [SECONDS]
            type TEXT           compose TEXT        key NAME
            screenshot FILE     size WIDTH HEIGHT   read
        "see" waits for a text, "press" for a control with that label; both give up after a minute, or as "patience" says.
        A "tap" does what a finger would: what is still on its way in may not take it yet, where "press" waits.
        "read" writes the texts on the screen to the log.
        --do -                                takes the steps from standard input, line by line, until it ends
        """;

    static readonly string[] s_steps =
        ["see", "press", "patience", "wait", "tap", "drag", "type", "compose", "key", "screenshot", "size", "read"];

    const double LongFrame = 0.2;
    const double Tap = 0.05;
    const double NextLook = 0.02;

    readonly IEnumerator<double> _waits;
    GameWindow? _window;
    double _due = double.MinValue;
    double _now;
    double _patience = 60;
    bool _hasFailed;

    /// <exception cref="FormatException">A step is unknown or lacks a value.</exception>
    public WindowScript(string steps) => _waits = Play(Read(steps));

    /// <summary>Plays what is typed while it runs. A mistake there costs only its own line.</summary>
    public WindowScript(TextReader typed) => _waits = PlayTyped(typed);

    /// <summary>The script that the command line asks for, if any. One that can't be read ends the program.</summary>
    public static WindowScript? FromArguments(string[] arguments)
    {
        var steps = ValueOf("--do")
            ?? (ValueOf("--screenshot") is { } file ? $"wait {ValueOf("--after") ?? "2"}; screenshot {file}" : null);
        try
        {
            return steps switch
            {
                null => null,
                "-" => new WindowScript(Console.In),
                _ => new WindowScript(steps),
            };
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine(exception.Message);
            Environment.Exit(1);
            return null;
        }

        string? ValueOf(string name)
        {
            var place = Array.IndexOf(arguments, name);
            return place >= 0 && place + 1 < arguments.Length ? arguments[place + 1] : null;
        }
    }

    /// <summary>Called after each frame, while its picture still stands.</summary>
    internal void Advance(GameWindow window, double now)
    {
        (_window, _now) = (window, now);
        // What a long frame held up, such as the saving of a picture, isn't done all at once: no hand is that fast.
        if (now - _due > LongFrame) _due = now;
        while (now >= _due)
        {
            if (!_waits.MoveNext())
            {
                Device.Quit();
                return;
            }

            _due += _waits.Current;
        }
    }

    Func<IEnumerable<double>>[] Read(string steps) => [.. steps.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(Parse)];

    Func<IEnumerable<double>> Parse(string step)
    {
        var words = step.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var rest = string.Join(' ', words.Skip(1));
        switch (words[0])
        {
            case "see" when rest.Length > 0:
                return () => WaitFor(step, () => ScreenReader.Texts.Any(text => text.Contains(rest)));
            case "press" when rest.Length > 0:
                return () => Press(step, rest);
            case "patience" when words.Length == 2:
                var patience = Number(1);
                return () => Do(() => _patience = patience);
            case "wait" when words.Length == 2:
                var seconds = Number(1);
                return () => [seconds];
            case "tap" when words.Length == 3:
                var place = Place(1);
                return () => Drag(place, place, Tap);
            case "drag" when words.Length is 5 or 6:
                var (from, to, time) = (Place(1), Place(3), words.Length == 6 ? Number(5) : 0.3);
                return () => Drag(from, to, time);
            case "type" when rest.Length > 0:
                return () => Do(() => Input.Type(rest));
            case "compose" when rest.Length > 0:
                return () => Do(() => Input.Compose(rest, rest.Length));
            case "key" when Enum.TryParse<Key>(rest, ignoreCase: true, out var key):
                return () => Press(key);
            case "screenshot" when rest.Length > 0:
                return () => Do(() => Screen.SavePicture(rest));
            case "size" when words.Length == 3:
                var size = Place(1);
                return () => Do(() => _window!.Resize((int)size.X, (int)size.Y));
            case "read" when words.Length == 1:
                return () => Do(() => Log.Asked(ReadScreen()));
            case "key":
                throw new FormatException($"There is no key \"{rest}\". Keys: {string.Join(", ", Enum.GetNames<Key>().Skip(1))}.");
            default:
                throw new FormatException($"Not a step: \"{step.Trim()}\". Steps: {string.Join(", ", s_steps)}.");
        }

        double Number(int word) => double.TryParse(words[word], CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{step.Trim()}\" needs a number in place of \"{words[word]}\".");

        Vector2 Place(int word) => new((float)Number(word), (float)Number(word + 1));
    }

    IEnumerator<double> Play(Func<IEnumerable<double>>[] steps)
    {
        foreach (var step in steps)
        {
            using var waits = step().GetEnumerator();
            while (HasNext(waits)) yield return waits.Current;
            if (_hasFailed) yield break;
        }
    }

    IEnumerator<double> PlayTyped(TextReader typed)
    {
        for (var line = NextLine(); ; line = NextLine())
        {
            while (!line.IsCompleted) yield return NextLook;
            if (line.Result is not { } steps) yield break;

            _hasFailed = false;
            var play = Play(ReadTyped(steps));
            while (play.MoveNext()) yield return play.Current;
        }

        // Reading waits for the hand that types: never in the game's own thread.
        Task<string?> NextLine() => Task.Run(typed.ReadLine);
    }

    Func<IEnumerable<double>>[] ReadTyped(string steps)
    {
        try
        {
            return Read(steps);
        }
        catch (FormatException exception)
        {
            Log.Error(exception.Message);
            return [];
        }
    }

    bool HasNext(IEnumerator<double> waits)
    {
        try
        {
            return waits.MoveNext();
        }
        catch (TimeoutException exception)
        {
            Log.Error(exception.Message);
            _hasFailed = true;
            Environment.ExitCode = 1;
            return false;
        }
    }

    static IEnumerable<double> Do(Action action)
    {
        action();
        yield break;
    }

    IEnumerable<double> WaitFor(string step, Func<bool> condition)
    {
        var start = _now;
        while (!condition())
        {
            yield return NextLook;
            if (_now - start >= _patience) throw new TimeoutException($"\"{step.Trim()}\" has not become possible. {ReadScreen()}");
        }
    }

    static string ReadScreen() => $"The screen says: {string.Join(" | ", ScreenReader.Texts)}";

    // Tries until the control has been hit: a lock of the input can swallow a press, and a control that still moves can slide away from it.
    IEnumerable<double> Press(string step, string label)
    {
        for (var isPressed = false; !isPressed;)
        {
            Selectable? control = null;
            foreach (var wait in WaitFor(step, () => (control = ScreenReader.FindControl(label)) is not null)) yield return wait;
            var place = ScreenReader.PlaceOf(control!.UINode)!.Value;
            Input.PointerDown(place);
            foreach (var wait in NextFrame()) yield return wait;
            isPressed = control.IsPressed && EventSystem.Current?.HitAt(place)?.IsBelow(control.Node) == true;
            Input.PointerUp(place);
            foreach (var wait in NextFrame()) yield return wait;
        }
    }

    // Several steps can fall into one frame, which takes in only one press or release of the finger.
    static IEnumerable<double> NextFrame()
    {
        for (var frame = Time.FrameCount; frame == Time.FrameCount;) yield return NextLook;
    }

    static IEnumerable<double> Press(Key key)
    {
        Input.KeyDown(key);
        yield return 0.05;
        Input.KeyUp(key);
    }

    static IEnumerable<double> Drag(Vector2 from, Vector2 to, double seconds)
    {
        const double Step = 1 / 60.0;
        Input.PointerDown(ToScreen(from));
        foreach (var wait in NextFrame()) yield return wait;
        for (var passed = Step; passed < seconds; passed += Step)
        {
            yield return Step;
            Input.PointerMove(ToScreen(Vector2.Lerp(from, to, (float)(passed / seconds))));
        }

        yield return Step;
        Input.PointerUp(ToScreen(to));
        foreach (var wait in NextFrame()) yield return wait;
    }

    static Vector2 ToScreen(Vector2 place) => place with { Y = Screen.Height - place.Y };
}
