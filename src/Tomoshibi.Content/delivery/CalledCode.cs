using System.Collections.Concurrent;
using System.Diagnostics.Tracing;
using System.Runtime.CompilerServices;

namespace Tomoshibi.Content.Delivery;

/// <summary>Notes whose code is called, from when it was made on. The runtime tells: it compiles each method at its first call.</summary>
sealed class CalledCode : EventListener
{
    const EventKeywords Compiling = (EventKeywords)0x10;
    const int TypeName = 6;

    readonly ConcurrentDictionary<string, bool> _types = [];

    /// <summary>The types that it stands in, by their full names.</summary>
    public ICollection<string> Types
    {
        get
        {
            // The runtime tells a little later, but in order: once it has told of this call, all before it are known.
            Last.Call();
            SpinWait.SpinUntil(() => _types.ContainsKey(typeof(Last).FullName!), TimeSpan.FromSeconds(10));
            return _types.Keys;
        }
    }

    protected override void OnEventSourceCreated(EventSource source)
    {
        if (source.Name == "Microsoft-Windows-DotNETRuntime") EnableEvents(source, EventLevel.Verbose, Compiling);
    }

    protected override void OnEventWritten(EventWrittenEventArgs told)
    {
        if (told.EventName?.StartsWith("MethodLoadVerbose", StringComparison.Ordinal) == true) _types[(string)told.Payload![TypeName]!] = true;
    }

    static class Last
    {
        [MethodImpl(MethodImplOptions.NoInlining)]
        public static void Call()
        {
        }
    }
}
