using System.Globalization;

namespace Tomoshibi.Engine;

/// <summary>
/// Plays the game by itself and takes pictures, so that anybody can show what a screen looks like:
/// <c>--do "wait 2; tap 640 300; wait 1; screenshot menu.png"</c>, or just <c>--screenshot title.png --after 3</c>.
/// </summary>
/// <remarks>Places are pixels from the top left, as read off a picture. The program ends after the last step.</remarks>
public sealed class WindowScript
{
    public const string Help =
        """
        --screenshot FILE [--after SECONDS]   takes a picture and quits
        --do "STEP; STEP; ..."                plays by itself and quits. Places are pixels from the top left. Steps:
            wait SECONDS        tap X Y             drag X Y TO-X TO-Y [SECONDS]
            type TEXT           compose TEXT        key NAME
            screenshot FILE     size WIDTH HEIGHT
        """;

    const double LongFrame = 0.2;

    readonly IEnumerator<double> _waits;
    GameWindow? _window;
    double _due = double.MinValue;

    /// <exception cref="FormatException">A step is unknown or lacks a value.</exception>
    public WindowScript(string steps) =>
        _waits = Play([.. steps.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(Parse)]);

    /// <summary>The script that the command line asks for, if any.</summary>
    public static WindowScript? FromArguments(string[] arguments)
    {
        if (ValueOf("--do") is { } steps) return new WindowScript(steps);
        return ValueOf("--screenshot") is { } file ? new WindowScript($"wait {ValueOf("--after") ?? "2"}; screenshot {file}") : null;

        string? ValueOf(string name)
        {
            var place = Array.IndexOf(arguments, name);
            return place >= 0 && place + 1 < arguments.Length ? arguments[place + 1] : null;
        }
    }

    /// <summary>Called after each frame, while its picture still stands.</summary>
    internal void Advance(GameWindow window, double now)
    {
        _window = window;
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

    Func<IEnumerable<double>> Parse(string step)
    {
        var words = step.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var rest = string.Join(' ', words.Skip(1));
        switch (words[0])
        {
            case "wait" when words.Length == 2:
                var seconds = Number(1);
                return () => [seconds];
            case "tap" when words.Length == 3:
                var place = Place(1);
                return () => Drag(place, place, 0.05);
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
            default:
                throw new FormatException($"Not a step: \"{step.Trim()}\".\n{Help}");
        }

        double Number(int word) => double.Parse(words[word], CultureInfo.InvariantCulture);

        Vector2 Place(int word) => new((float)Number(word), (float)Number(word + 1));
    }

    static IEnumerator<double> Play(Func<IEnumerable<double>>[] steps)
    {
        foreach (var step in steps)
            foreach (var wait in step()) yield return wait;
    }

    static IEnumerable<double> Do(Action action)
    {
        action();
        yield break;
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
        for (var passed = Step; passed < seconds; passed += Step)
        {
            yield return Step;
            Input.PointerMove(ToScreen(Vector2.Lerp(from, to, (float)(passed / seconds))));
        }

        yield return Step;
        Input.PointerUp(ToScreen(to));
    }

    static Vector2 ToScreen(Vector2 place) => place with { Y = Screen.Height - place.Y };
}
