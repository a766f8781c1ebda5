namespace Tomoshibi.Tests;

/// <summary>The error dialog as the player has it before them.</summary>
static class ShownError
{
    /// <summary>What it says; null while none is open.</summary>
    public static string? Message => Open?._DialogText!.Value;

    static ErrorDialog? Open => ErrorDialog.Registered is { IsOpend: true } dialog ? dialog : null;

    /// <summary>Presses a button: the only one, or that for yes or no.</summary>
    public static void Answer(bool yes)
    {
        var dialog = Open!;
        if (dialog._SwitchUI!.IsON) dialog.OnButtonClose();
        else if (yes) dialog.OnButton_Yes();
        else dialog.OnButton_No();
    }
}
