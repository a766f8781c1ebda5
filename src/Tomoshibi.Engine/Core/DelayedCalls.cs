/*
 * Keeps calls with the time at which they fall due; Run hands those whose time has come to the
 * caller's node, which looks for handlers of that name.
 */
namespace Tomoshibi.Engine;

/// <summary>Calls by name that wait for their time.</summary>
static class DelayedCalls
{
    static readonly List<(Component Caller, string Method, double Due)> s_calls = [];
    static readonly List<(Component Caller, string Method, double Due)> s_due = [];

    public static void Add(Component caller, string method, float seconds) =>
        s_calls.Add((caller, method, Time.Now + seconds));

    public static void Cancel(Component caller, string? method)
    {
        for (var i = s_calls.Count - 1; i >= 0; i--)
            if (s_calls[i].Caller == caller && (method is null || s_calls[i].Method == method)) s_calls.RemoveAt(i);
    }

    public static void Run()
    {
        // Due calls are copied out first, as handlers may add or cancel calls while they run; a
        // call added then waits for the next Run, even with a delay of zero.
        for (var i = 0; i < s_calls.Count; i++)
            if (s_calls[i].Due <= Time.Now) s_due.Add(s_calls[i]);
        if (s_due.Count == 0) return;

        foreach (var call in s_due)
        {
            // An earlier call of this round may have cancelled it.
            if (s_calls.Remove(call) && call.Caller.Alive()) call.Caller.Node.Call(call.Method);
        }

        s_due.Clear();
    }

    public static void Reset() => s_calls.Clear();
}
