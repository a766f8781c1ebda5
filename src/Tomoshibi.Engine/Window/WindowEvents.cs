/*
 * Drains SDL's event queue for the loop in GameWindow and translates each event into engine keys,
 * pixels measured from the bottom left, or a change of window state. Read, at the head of a frame,
 * first passes the text area that Input wants to the system's input method, then polls until the
 * queue is empty. WaitForHand spends the spare time at a frame's end and sends what arrives
 * through the same Handle. Wait takes nothing out of the queue, so the next Read still finds what
 * woke it. Positions are flipped with Screen.Height, so UpdateSize must run before the first
 * events are read.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tomoshibi.Engine;

/// <summary>Hands what happens to the window on to <see cref="Input"/>, <see cref="Screen"/> and <see cref="Device"/>.</summary>
sealed unsafe class WindowEvents(SDL_Window* window)
{
    readonly SDL_Window* _window = window;
    /// <summary>
    /// The area last handed to SDL; null means that this object has not started text input, or has
    /// stopped it. A new object begins at null, so text input is started afresh for a window that
    /// replaces another.
    /// </summary>
    Rect? _textArea;

    public bool IsMinimised { get; private set; }

    /// <summary>Pixels for each unit in which the system measures windows.</summary>
    float Density => SDL_GetWindowPixelDensity(_window);

    public void Read()
    {
        FollowTextArea();
        SDL_Event happening;
        while (SDL_PollEvent(&happening)) Handle(happening);
    }

    /// <summary>Sleeps until something happens.</summary>
    public void Wait() => SDL_WaitEventTimeout(null, 500);

    /// <summary>Takes in what happens until the time is over, or until the player presses something or lets it go.</summary>
    /// <returns>Whether the player did.</returns>
    public bool WaitForHand(double seconds)
    {
        const ulong Millisecond = 1_000_000;
        var end = SDL_GetTicksNS() + (ulong)(seconds * 1e9);
        SDL_Event happening;
        // Going on only with a whole millisecond left keeps the unsigned difference from wrapping
        // and the timeout at 1 or more. With 16.7 ms left it waits up to 16 ms here and leaves
        // about 0.7 ms for the precise delay below.
        for (var now = SDL_GetTicksNS(); now + Millisecond <= end; now = SDL_GetTicksNS())
        {
            if (!SDL_WaitEventTimeout(&happening, (int)((end - now) / Millisecond))) break;

            Handle(happening);
            // Events behind this one stay queued for the next Read.
            if (IsHand(happening.Type)) return true;
        }

        // The system waits in whole milliseconds.
        var rest = (long)(end - SDL_GetTicksNS());
        // Once the end has passed, the unsigned difference wraps; cast to long it is negative, and
        // no delay follows.
        if (rest > 0) SDL_DelayPrecise((ulong)rest);
        return false;
    }

    public void UpdateSize()
    {
        int width, height;
        // If SDL can't tell the size, Screen keeps the last one.
        if (SDL_GetWindowSizeInPixels(_window, &width, &height)) Screen.SetSize(width, height);
    }

    void Handle(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Device.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                UpdateSize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                IsMinimised = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            // A minimised window can come back maximised; without this case the loop would stay in
            // its paused branch.
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                IsMinimised = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // Releases that happen while another window has the focus don't arrive here, so
                // keys and pointers would stay held.
                Input.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.PointerMove(ToPixels(happening.motion.x, happening.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.PointerDown(ToPixels(happening.button.x, happening.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.PointerUp(ToPixels(happening.button.x, happening.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.TurnWheel(new Vector2(happening.wheel.x, happening.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Input.PointerDown(PositionOf(happening.tfinger), (long)happening.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Input.PointerMove(PositionOf(happening.tfinger), (long)happening.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                Input.PointerUp(PositionOf(happening.tfinger), (long)happening.tfinger.fingerID);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Input.PointerCancel(PositionOf(happening.tfinger), (long)happening.tfinger.fingerID);
                break;
            // F11 presses don't reach Input. Repeats are swallowed too, or holding the key would
            // flip the mode back and forth.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when happening.key.key == SDL_Keycode.SDLK_F11:
                if (!happening.key.repeat) ToggleFullScreen();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Input.KeyDown(KeyOf(happening.key.key), ModifiersOf(happening.key.mod));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Input.KeyUp(KeyOf(happening.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Type(TextOf(happening.text.text));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Compose(TextOf(happening.edit.text), happening.edit.start, happening.edit.length);
                break;
        }
    }

    /// <summary>
    /// Motion, the wheel and key releases are left out: they are handled during the wait but don't
    /// cut it short, so a moving mouse can't drive up the frame rate.
    /// </summary>
    static bool IsHand(SDL_EventType type) => type is
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
        or SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_UP
        or SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_TEXT_INPUT;

    static string TextOf(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";

    static KeyModifiers ModifiersOf(SDL_Keymod held)
    {
        // Either key counts as Command, so shortcuts work with Ctrl as well as with the Mac's Cmd
        // key.
        const SDL_Keymod Command = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI;
        var modifiers = KeyModifiers.None;
        if ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0) modifiers |= KeyModifiers.Shift;
        if ((held & Command) != 0) modifiers |= KeyModifiers.Command;
        if ((held & SDL_Keymod.SDL_KMOD_ALT) != 0) modifiers |= KeyModifiers.Alt;
        return modifiers;
    }

    /// <summary>
    /// The ranges need Key to list its letters, digits and function keys in unbroken order, as SDL
    /// does: SDLK_D is 3 past SDLK_A and becomes Key.A + 3.
    /// </summary>
    static Key KeyOf(SDL_Keycode key) => key switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.Digit0 + (int)(key - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        _ => Key.None,
    };

    // Fingers come as fractions of the window.
    static Vector2 PositionOf(in SDL_TouchFingerEvent finger) =>
        new(finger.x * Screen.Width, (1 - finger.y) * Screen.Height);

    /// <summary>
    /// Mouse positions come in window units from the top left. With a density of 2 and a height of
    /// 1440, y = 100 becomes 1440 - 200 = 1240.
    /// </summary>
    Vector2 ToPixels(float x, float y) => new(x * Density, Screen.Height - y * Density);

    void ToggleFullScreen() =>
        SDL_SetWindowFullscreen(_window, (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);

    // Opens the input method where text is wanted, with its candidates beside the line.
    void FollowTextArea()
    {
        // The flag is a request for one time: it is cleared right after, or the next composition
        // would be dropped as well.
        if (Input.IsCompositionDropped) SDL_ClearComposition(_window);
        Input.IsCompositionDropped = false;
        if (_textArea == Input.TextArea) return;

        if (Input.TextArea is { } area)
        {
            // SDL wants the top edge in window units, the area counts pixels up from the bottom.
            // With a height of 1440, a density of 2, Y = 200 and Height = 40, y is (1440 - 240) /
            // 2 = 600.
            var line = new SDL_Rect
            {
                x = (int)(area.X / Density),
                y = (int)((Screen.Height - area.Y - area.Height) / Density),
                w = (int)(area.Width / Density),
                h = (int)(area.Height / Density),
            };
            SDL_SetTextInputArea(_window, &line, 0);
            // An area that only moves needs no second start.
            if (_textArea is null) SDL_StartTextInput(_window);
        }
        else
        {
            SDL_StopTextInput(_window);
        }

        _textArea = Input.TextArea;
    }
}
