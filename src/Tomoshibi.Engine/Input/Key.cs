namespace Tomoshibi.Engine;

/// <summary>The keys that the engine and the game listen to; the window leaves all others out.</summary>
public enum Key
{
    None,
    Escape, Enter, Tab, Space, Backspace, Delete,
    Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

[Flags]
public enum KeyModifiers
{
    None = 0,
    Shift = 1,
    /// <summary>Control, or Command on a Mac: the key of copy and paste.</summary>
    Command = 2,
    Alt = 4,
}

/// <summary>One step of typing: a key that went down or repeats, or a piece of text from the keyboard or input method.</summary>
public readonly record struct Keystroke(Key Key, KeyModifiers Modifiers = KeyModifiers.None, string Text = "")
{
    public bool Has(KeyModifiers modifier) => (Modifiers & modifier) != 0;
}

/// <summary>Text that the input method is still working on; <c>Caret</c> and <c>Length</c> mark the part being converted.</summary>
public readonly record struct Composition(string Text, int Caret = 0, int Length = 0)
{
    public static readonly Composition None = new("");

    public bool IsActive => Text.Length > 0;
}
