using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tomoshibi.Engine;

/// <summary>
/// The window that the game runs in, and the loop that steps it. Without a display it draws out of sight, for pictures
/// and tests.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    // A thread that has drawn ends with a call into the graphics driver. Tests open and close windows on several threads: for them it stays loaded.
    static readonly Lazy<bool> s_keptDriver = new(static () => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) && SDL_GL_LoadLibrary((byte*)null));

    SDL_Window* _window;
    readonly SDL_GLContextState* _context;
    WindowEvents _events;
    readonly string _title;
    readonly bool _isHidden;
    readonly Stopwatch _clock = Stopwatch.StartNew();
    double _nextFrame;
    bool? _isSynced;

    /// <exception cref="InvalidOperationException">The machine has no window system or no OpenGL 3.3.</exception>
    public GameWindow(string title, int width = 1280, int height = 720, bool isHidden = false)
    {
        _title = title;
        _isHidden = isHidden || !HasDisplay;
        if (_isHidden) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        // Touches come as events of their own, and must not come as the mouse's, too.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetAppMetadata(title, Device.AppVersion, AppDomain.CurrentDomain.FriendlyName);
        Check(SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO));
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        if (_isHidden) Check(s_keptDriver.Value);
        var scale = _isHidden ? 1 : ScaleFor(width, height);
        _window = OpenWindow(title, (int)(width * scale), (int)(height * scale));
        _context = SDL_GL_CreateContext(_window);
        Check(_context is not null);
        _events = new WindowEvents(_window);
        Graphics = new GlDevice(name => SDL_GL_GetProcAddress(name));
    }

    public GlDevice Graphics { get; }

    /// <summary>The window of a whole program. Where the machine lacks what it takes, the player is told so, and the program ends.</summary>
    public static GameWindow Open(string title, bool isHidden = false)
    {
        try
        {
            // Texts look for their font only when they are drawn: the game would come up without words.
            _ = Font.Rounded;
            return new GameWindow(title, isHidden: isHidden);
        }
        catch (InvalidOperationException exception)
        {
            Console.Error.WriteLine(exception.Message);
            Environment.Exit(1);
            throw;
        }
    }

    /// <summary>Ctrl+C in the terminal closes the game like its window does, so that it still saves. The second one ends a game that doesn't answer.</summary>
    static void QuitInOrder(PosixSignalContext interrupt)
    {
        interrupt.Cancel = !Device.IsQuitting;
        Device.Quit();
    }

    static bool HasDisplay => !OperatingSystem.IsLinux()
        || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>Steps the started <see cref="Runtime"/> until the game quits or the player closes the window.</summary>
    /// <param name="script">Plays by itself and takes pictures; null leaves the game to the player.</param>
    public void Run(WindowScript? script = null)
    {
        Device.Services = new SdlDevice();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitInOrder);
        _events.UpdateSize();
        var last = _clock.Elapsed.TotalSeconds;
        while (!Device.IsQuitting)
        {
            _events.Read();
            Runtime.SetPaused(_events.IsMinimised);
            if (_events.IsMinimised)
            {
                _events.Wait();
                continue;
            }

            var now = _clock.Elapsed.TotalSeconds;
            Runtime.Step(now - last);
            last = now;
            script?.Advance(this, now);
            SDL_GL_SwapWindow(_window);
            // Out of sight, no display holds up the loop until a frame is drawn. Drawn by software, frames would pile up by the hundred megabytes.
            if (_isHidden) Graphics.Gl.Finish();
            WaitForNextFrame();
        }

        // Components that save when the game goes to the background do so at its end, too.
        Runtime.SetPaused(true);
    }

    /// <summary>What task bars and lists of windows show. If the file can't be read, they keep the picture of their own.</summary>
    /// <param name="file">A PNG picture.</param>
    public void SetIcon(string file)
    {
        var icon = SDL_LoadPNG(file);
        SDL_SetWindowIcon(_window, icon);
        SDL_DestroySurface(icon);
    }

    public void Resize(int width, int height)
    {
        if (!_isHidden)
        {
            SDL_SetWindowSize(_window, width, height);
            return;
        }

        // The picture of a hidden window can't grow, so a new one takes its place.
        var old = _window;
        _window = OpenWindow(_title, width, height);
        SDL_GL_MakeCurrent(_window, _context);
        SDL_DestroyWindow(old);
        _events = new WindowEvents(_window);
        _events.UpdateSize();
    }

    public void Dispose()
    {
        Graphics.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>How much larger the display's owner wants everything, as far as the window then still fits. Some systems enlarge it by themselves: for them it is 1.</summary>
    static float ScaleFor(int width, int height)
    {
        const float LargestShare = 0.9f; // the rest is for the window's frame

        var display = SDL_GetPrimaryDisplay();
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room)) return 1;

        var fitting = Math.Min((float)room.w / width, (float)room.h / height) * LargestShare;
        return Math.Max(Math.Min(SDL_GetDisplayContentScale(display), fitting), 1);
    }

    static SDL_Window* OpenWindow(string title, int width, int height)
    {
        const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow(title, width, height, Flags);
        Check(window is not null);
        SDL_SetWindowMinimumSize(window, 640, 360);
        return window;
    }

    static void Check(bool worked)
    {
        if (!worked) throw new InvalidOperationException($"The window, which needs OpenGL 3.3, can't be opened: {SDL_GetError()}");
    }

    void WaitForNextFrame()
    {
        var isSynced = Time.VerticalSync || Time.TargetFrameRate <= 0;
        if (_isSynced != isSynced) SDL_GL_SetSwapInterval(isSynced ? 1 : 0);
        _isSynced = isSynced;

        var rate = Time.TargetFrameRate > 0 ? Time.TargetFrameRate : DisplayRate();
        var now = _clock.Elapsed.TotalSeconds;
        // A late frame starts the beat anew: catching up would only make the next ones uneven.
        _nextFrame = Math.Max(_nextFrame + 1.0 / rate, now);
        // However few frames a second there are, the player's hand is answered at once.
        if (_nextFrame > now && _events.WaitForHand(_nextFrame - now)) _nextFrame = _clock.Elapsed.TotalSeconds;
    }

    float DisplayRate()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        return mode is not null && mode->refresh_rate > 0 ? mode->refresh_rate : 60;
    }
}
