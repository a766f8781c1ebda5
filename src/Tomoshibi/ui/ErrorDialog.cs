namespace Tomoshibi;

/// <summary>The dialog for errors. It has no window yet: the message goes to the log, and code answers it.</summary>
public static class ErrorDialog
{
    static Action<bool>? s_onClosed;

    /// <summary>What the dialog says; null while none is open.</summary>
    public static string? Message { get; private set; }

    public static void Open(string title, string message, Action? onClosed) => OpenReply(title, message, _ => onClosed?.Invoke());

    public static void OpenReply(string title, string message, Action<bool>? onAnswer)
    {
        Log.Warning($"{title}: {message}");
        Message = message;
        s_onClosed = onAnswer;
    }

    /// <summary>Closes the dialog as its buttons would.</summary>
    public static void Answer(bool yes)
    {
        var onClosed = s_onClosed;
        (Message, s_onClosed) = (null, null);
        onClosed?.Invoke(yes);
    }
}
