/*
 * Keeps one list of components for each frame hook and one of newcomers that wait for OnStarted. A
 * component is added when it comes to be shown; the hooks its type overrides are found by
 * reflection and cached, and its Listed flags record which lists took it. Nothing is removed at
 * the moment a component is hidden: the next pass over a list drops it.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

[Flags]
enum HookKinds
{
    None = 0,
    Frame = 1,
    FixedStep = 2,
    Animate = 4,
    LateFrame = 8,
    Start = 16,
}

/// <summary>Which components get which frame calls. Only types that override a hook are listed for it.</summary>
static class FrameCalls
{
    static readonly ConcurrentDictionary<Type, HookKinds> s_hooksOfTypes = new();
    static readonly List<Component> s_frame = [];
    static readonly List<Component> s_fixedStep = [];
    static readonly List<Component> s_animate = [];
    static readonly List<Component> s_lateFrame = [];
    static readonly List<Component> s_newcomers = [];

    public static void Add(Component component)
    {
        var hooks = s_hooksOfTypes.GetOrAdd(component.GetType(), FindHooks);
        List(component, hooks & HookKinds.Frame, s_frame);
        List(component, hooks & HookKinds.FixedStep, s_fixedStep);
        List(component, hooks & HookKinds.Animate, s_animate);
        List(component, hooks & HookKinds.LateFrame, s_lateFrame);
        if (!component.IsStarted) List(component, HookKinds.Start, s_newcomers);
    }

    /// <summary>Starts the newcomers, with those that they bring along.</summary>
    public static void StartNewcomers()
    {
        for (var i = 0; i < s_newcomers.Count; i++)
        {
            // Cleared before Start, which does nothing for a component hidden meanwhile: that one
            // can then be listed again when it is next shown.
            s_newcomers[i].Listed &= ~HookKinds.Start;
            s_newcomers[i].Start();
        }

        s_newcomers.Clear();
    }

    public static void Frame() => Run(s_frame, HookKinds.Frame);

    public static void FixedStep() => Run(s_fixedStep, HookKinds.FixedStep);

    public static void Animate() => Run(s_animate, HookKinds.Animate);

    public static void LateFrame() => Run(s_lateFrame, HookKinds.LateFrame);

    public static void Reset()
    {
        s_frame.Clear();
        s_fixedStep.Clear();
        s_animate.Clear();
        s_lateFrame.Clear();
        s_newcomers.Clear();
    }

    static void List(Component component, HookKinds hook, List<Component> list)
    {
        // The flag keeps a component that is hidden and shown again between two passes from being
        // listed, and called, twice.
        if (hook == HookKinds.None || component.Listed.HasFlag(hook)) return;

        component.Listed |= hook;
        list.Add(component);
    }

    // Hidden components drop out on the way; those listed during the pass wait for the next one.
    static void Run(List<Component> list, HookKinds hook)
    {
        var count = list.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var component = list[i];
            if (!component.IsShown)
            {
                component.Listed &= ~hook;
                continue;
            }

            list[kept++] = component;
            component.Call(hook);
        }

        // With five listed, two of them hidden and one added by a hook, count is 5 and kept is 3:
        // indices 3 and 4 go, and the new one moves from 5 to 3.
        list.RemoveRange(kept, count - kept);
    }

    static HookKinds FindHooks(Type type)
    {
        var hooks = HookKinds.None;
        if (Overrides(type, "OnFrame")) hooks |= HookKinds.Frame;
        if (Overrides(type, "OnFixedStep")) hooks |= HookKinds.FixedStep;
        if (Overrides(type, "OnAnimate")) hooks |= HookKinds.Animate;
        if (Overrides(type, "OnLateFrame")) hooks |= HookKinds.LateFrame;
        return hooks;
    }

    /// <summary>
    /// The lookup yields the most derived version, so its declaring type is Component only where no
    /// subclass overrides the hook.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
