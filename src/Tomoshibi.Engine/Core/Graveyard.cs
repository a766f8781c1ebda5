namespace Tomoshibi.Engine;

/// <summary>Holds destroyed objects until the end of the frame, then tells them and lets them go.</summary>
static class Graveyard
{
    static readonly List<(EngineObject Target, double Due)> s_later = [];
    static readonly List<EngineObject> s_dead = [];

    public static void DestroyLater(EngineObject target, float delay) => s_later.Add((target, Time.Now + delay));

    public static void Destroy(EngineObject target)
    {
        switch (target)
        {
            case Node node:
                node.LeaveParent();
                Bury(node);
                break;
            case Component component:
                component.Node.Components.Remove(component);
                Bury(component);
                break;
            default:
                Bury(target);
                break;
        }
    }

    /// <summary>The end of the frame. Hooks may destroy further objects; these leave in the same go.</summary>
    public static void Empty()
    {
        for (var i = s_later.Count - 1; i >= 0; i--)
        {
            if (s_later[i].Due > Time.Now) continue;

            var target = s_later[i].Target;
            s_later.RemoveAt(i);
            target.Destroy();
        }

        for (var i = 0; i < s_dead.Count; i++) Leave(s_dead[i]);
        s_dead.Clear();
    }

    public static void Reset()
    {
        s_later.Clear();
        s_dead.Clear();
    }

    // From the deepest child up, so that a parent can still reach what it holds when it is told.
    static void Bury(EngineObject target)
    {
        target.MarkDestroyed();
        if (target is Node node)
        {
            for (var i = 0; i < node.Children.Count; i++) Bury(node.Children[i]);
            for (var i = 0; i < node.Components.Count; i++) Bury(node.Components[i]);
        }
        else if (target is Component component)
        {
            component.StopAllRoutines();
        }

        s_dead.Add(target);
    }

    static void Leave(EngineObject target)
    {
        if (target is Component component) component.SayGoodbye();

        try
        {
            target.Release();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
