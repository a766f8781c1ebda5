/*
 * Hands each question of the engine straight to SDL and keeps no state of its own, so answers are
 * as fresh as SDL's.
 */
using static SDL.SDL3;

namespace Tomoshibi.Engine;

/// <summary>The system around a program with a window. Needs SDL's video part running.</summary>
sealed unsafe class SdlDevice : DeviceServices
{
    public override string LanguageCode
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            // SDL lists the preferred languages first, so the first one decides; with no list, an
            // empty one or an empty code, the base class answers.
            return locales is { Count: > 0 } && Utf8(locales[0].language) is { Length: > 0 } code ? code : base.LanguageCode;
        }
    }

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override bool KeepAwake
    {
        // SDL tracks the screen saver, which is the opposite of staying awake, so reading and
        // writing both turn the value round.
        get => !SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    public override bool HasFocus => SDL_GetKeyboardFocus() is not null;

    public override bool Open(Uri address) => SDL_OpenURL(address.AbsoluteUri);

    static string? Utf8(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text);
}
