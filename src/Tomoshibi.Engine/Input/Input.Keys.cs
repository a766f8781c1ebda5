using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>Keys and text.</summary>
public static partial class Input
{
    readonly record struct KeyReport(Keystroke Stroke, bool IsUp = false);

    static readonly List<KeyReport> s_keyReports = [];
    static readonly HashSet<Key> s_held = [];
    static readonly HashSet<Key> s_wentDown = [];
    static readonly List<Keystroke> s_keystrokes = [];

    /// <summary>What was typed in this frame, keys and text in their order.</summary>
    public static ReadOnlySpan<Keystroke> Keystrokes => CollectionsMarshal.AsSpan(s_keystrokes);

    /// <summary>Text still in the hands of the input method; shown in the field, but not yet part of it.</summary>
    public static Composition Composition { get; private set; } = Composition.None;

    /// <summary>
    /// The line being typed on, in screen pixels; null while no text is wanted. The window opens the input method for it
    /// and puts the list of candidates beside it.
    /// </summary>
    public static Rect? TextArea { get; set; }

    /// <summary>Whether the player asked to go back in this frame: the back key of a phone, Escape on a keyboard.</summary>
    public static bool BackKey => WentDown(Key.Escape);

    /// <summary>Whether the key went down in this frame; repeats do not count.</summary>
    public static bool WentDown(Key key) => s_wentDown.Contains(key);

    /// <summary>Keeps the key from whoever looks at it later in this frame.</summary>
    public static void Use(Key key) => s_wentDown.Remove(key);

    public static void KeyDown(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        // These keys steer the input method; some systems report them all the same.
        if (key == Key.None || Composition.IsActive) return;

        s_keyReports.Add(new(new(key, modifiers)));
    }

    public static void KeyUp(Key key) => s_keyReports.Add(new(new(key), IsUp: true));

    /// <summary>Text from the keyboard, or finished by the input method.</summary>
    public static void Type(string text)
    {
        if (text.Length > 0) s_keyReports.Add(new(new(Key.None, Text: text)));
    }

    public static void Compose(string text, int caret = 0, int length = 0)
    {
        caret = Math.Clamp(caret, 0, text.Length);
        Composition = new(text, caret, Math.Clamp(length, 0, text.Length - caret));
    }

    /// <summary>Takes the unfinished text away from the input method, which starts afresh.</summary>
    public static void DropComposition()
    {
        IsCompositionDropped |= Composition.IsActive;
        Composition = Composition.None;
    }

    /// <summary>The window has yet to tell the input method that its text was dropped.</summary>
    internal static bool IsCompositionDropped { get; set; }

    static void NextKeys()
    {
        s_keystrokes.Clear();
        s_wentDown.Clear();
        foreach (var (stroke, isUp) in s_keyReports) Apply(stroke, isUp);
        s_keyReports.Clear();
    }

    static void Apply(Keystroke stroke, bool isUp)
    {
        if (isUp)
        {
            s_held.Remove(stroke.Key);
            return;
        }

        s_keystrokes.Add(stroke);
        if (stroke.Key != Key.None && s_held.Add(stroke.Key)) s_wentDown.Add(stroke.Key);
    }

    static void ReleaseKeys()
    {
        s_held.Clear();
        Composition = Composition.None;
    }

    static void ResetKeys()
    {
        ReleaseKeys();
        s_keyReports.Clear();
        s_wentDown.Clear();
        s_keystrokes.Clear();
        TextArea = null;
    }
}
