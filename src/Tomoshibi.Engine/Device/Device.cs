using System.Reflection;
using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>The machine that the game runs on, and the few things the game may ask of it.</summary>
public static class Device
{
    /// <summary>What acts outside the program. The window puts its own in; until then nothing leaves the process.</summary>
    public static DeviceServices Services { get; set; } = new();

    public static string AppVersion { get; set; } = DefaultAppVersion();

    public static string Name => Environment.MachineName;

    public static string Model => $"{RuntimeInformation.OSArchitecture}, {Environment.ProcessorCount} cores";

    public static string SystemName => RuntimeInformation.OSDescription;

    /// <summary>The player's language by its English name: "Japanese".</summary>
    public static string Language => Languages.NameOf(Services.LanguageCode);

    public static string Clipboard
    {
        get => Services.Clipboard;
        set => Services.Clipboard = value;
    }

    /// <summary>Keeps the screen from going dark.</summary>
    public static bool KeepAwake
    {
        get => Services.KeepAwake;
        set => Services.KeepAwake = value;
    }

    public static bool CanVibrate => Services.CanVibrate;

    /// <summary>The player has the game before them, and no other program.</summary>
    public static bool HasFocus => Services.HasFocus;

    /// <summary>Set by <see cref="Quit"/>; the window's loop ends after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    public static void Vibrate()
    {
        if (CanVibrate) Services.Vibrate();
    }

    /// <summary>
    /// Opens a page in the system's browser, or a mail in its mailer. Addresses come from the server, and the system
    /// would start programs with them too: only absolute http, https and mailto ones pass.
    /// </summary>
    public static bool OpenAddress(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto")
            return Services.Open(uri);

        Log.Warning($"Not an address to open: {address}");
        return false;
    }

    public static void Quit() => IsQuitting = true;

    internal static void Reset()
    {
        Services = new DeviceServices();
        AppVersion = DefaultAppVersion();
        IsQuitting = false;
    }

    static string DefaultAppVersion() => Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "0.0.0";
}
