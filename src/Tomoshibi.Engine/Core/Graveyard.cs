namespace Tomoshibi.Engine;

/// <summary>Holds destroyed objects until the end of the frame, then tells them and lets them go.</summary>
static class Graveyard
{
    static readonly List<(EngineObject Target, double Due)> s_later = [];
    static readonly Queue<EngineObject> s_dead = new();

    public static void DestroyLater(EngineObject target, float delay) => s_later.Add((target, Time.Now + delay));

    /// <summary>Takes the object out of everybody's reach at once. Only its routines hear of it now, to clean up.</summary>
    public static void Destroy(EngineObject target)
    {
        Bury(target);
        if (target is Node node)
        {
            node.Unlink();
            node.Parent?.TellChildrenChanged();
            node.RefreshActivity();
        }
        else if (target is Component component)
        {
            component.Node.Components.Remove(component);
            component.StopAllRoutines();
        }
    }

    /// <summary>The end of the frame. Hooks may destroy further objects; these leave in the same go.</summary>
    public static void Empty()
    {
        for (var i = 0; i < s_later.Count; i++)
        {
            var (target, due) = s_later[i];
            if (due > Time.Now) continue;

            s_later.RemoveAt(i--);
            target.Destroy();
        }

        while (s_dead.TryDequeue(out var target)) Leave(target);
    }

    public static void Reset()
    {
        s_later.Clear();
        s_dead.Clear();
    }

    // From the deepest child up, so that OnDestroyed finds the nodes above still whole.
    static void Bury(EngineObject target)
    {
        if (target.IsDestroyed) return;

        target.MarkDestroyed();
        if (target is Node node)
        {
            foreach (var child in node.Children) Bury(child);
            foreach (var component in node.Components) Bury(component);
        }

        s_dead.Enqueue(target);
    }

    static void Leave(EngineObject target)
    {
        if (target is Component component) component.SayGoodbye();

        try
        {
            target.Free();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
