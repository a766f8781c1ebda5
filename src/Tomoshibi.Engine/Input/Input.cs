using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// What the player does with fingers, mouse and keyboard. The window reports events as they come, and tests use the same
/// calls; every frame then begins with one settled picture of them.
/// </summary>
public static partial class Input
{
    readonly record struct PointerReport(long Id, PointerPhase Phase, Vector2 Position);

    static readonly List<PointerReport> s_reports = [];
    static readonly List<Pointer> s_pointers = [];
    static readonly List<Pointer> s_touches = [];
    static Vector2 s_scrolled;

    /// <summary>Whether more than one finger counts at a time.</summary>
    public static bool MultiTouch { get; set; } = true;

    /// <summary>The fingers on the screen, the pressed mouse among them, and those lifted in this frame; oldest first.</summary>
    public static ReadOnlySpan<Pointer> Touches => CollectionsMarshal.AsSpan(s_touches);

    /// <summary>All touches, and the mouse while no button is pressed.</summary>
    public static ReadOnlySpan<Pointer> Pointers => CollectionsMarshal.AsSpan(s_pointers);

    /// <summary>Where the mouse or the latest finger is or was: screen pixels from the bottom left.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>How far the wheel turned in this frame, in notches; up and right are positive.</summary>
    public static Vector2 Wheel { get; private set; }

    public static void PointerDown(Vector2 position, long id = Pointer.Mouse) =>
        s_reports.Add(new(id, PointerPhase.Began, position));

    public static void PointerMove(Vector2 position, long id = Pointer.Mouse) =>
        s_reports.Add(new(id, PointerPhase.Moved, position));

    public static void PointerUp(Vector2 position, long id = Pointer.Mouse) =>
        s_reports.Add(new(id, PointerPhase.Ended, position));

    public static void PointerCancel(Vector2 position, long id = Pointer.Mouse) =>
        s_reports.Add(new(id, PointerPhase.Cancelled, position));

    public static void TurnWheel(Vector2 notches) => s_scrolled += notches;

    /// <summary>Keeps the wheel from whoever looks at it later in this frame.</summary>
    public static void UseWheel() => Wheel = Vector2.Zero;

    /// <summary>Lets go of all that is held: the window has lost the player's attention and will not hear of releases.</summary>
    public static void ReleaseAll()
    {
        foreach (var pointer in s_pointers)
            if (pointer.IsDown) PointerCancel(pointer.Position, pointer.Id);
        ReleaseKeys();
    }

    /// <summary>Turns what was reported since the last frame into the state of this one.</summary>
    internal static void NextFrame()
    {
        s_pointers.RemoveAll(static pointer => pointer.IsReleased && pointer.Id != Pointer.Mouse);
        foreach (var pointer in s_pointers) pointer.Rest();

        // A press and its release never share a frame: whoever looks once a frame would miss the tap.
        s_reports.RemoveAll(TryApply);

        s_touches.Clear();
        foreach (var pointer in s_pointers)
            if (pointer.Phase != PointerPhase.Hovering) s_touches.Add(pointer);

        (Wheel, s_scrolled) = (s_scrolled, Vector2.Zero);
        NextKeys();
    }

    internal static void Reset()
    {
        s_reports.Clear();
        s_pointers.Clear();
        s_touches.Clear();
        (Wheel, s_scrolled, PointerPosition) = (default, default, default);
        MultiTouch = true;
        ResetKeys();
    }

    static bool TryApply(PointerReport report)
    {
        var pointer = Find(report.Id);
        if (pointer is { HasTurned: true }) return false;

        if (report.Phase == PointerPhase.Began)
        {
            if (pointer is { IsDown: true } || !MultiTouch && AnyIsDown()) return true;
        }
        else if (report.Phase != PointerPhase.Moved && pointer is not { IsDown: true })
        {
            return true;
        }

        if (pointer is null)
        {
            if (report.Phase == PointerPhase.Moved && report.Id != Pointer.Mouse) return true;

            pointer = new Pointer(report.Id, report.Position);
            s_pointers.Add(pointer);
        }

        pointer.Report(report.Phase, report.Position);
        PointerPosition = report.Position;
        return true;
    }

    static Pointer? Find(long id)
    {
        foreach (var pointer in s_pointers)
            if (pointer.Id == id) return pointer;
        return null;
    }

    static bool AnyIsDown()
    {
        foreach (var pointer in s_pointers)
            if (pointer.IsDown) return true;
        return false;
    }
}
