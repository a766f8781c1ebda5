namespace Tomoshibi.Engine;

/// <summary>Finds which capsules stand in which boxes: units in water.</summary>
static class Triggers
{
    static readonly List<(BoxCollider Box, CapsuleCollider Guest)> s_inside = [];
    static readonly List<(BoxCollider Box, CapsuleCollider Guest)> s_before = [];

    /// <summary>After the hooks of a fixed step, which move things.</summary>
    public static void Step()
    {
        s_before.Clear();
        s_before.AddRange(s_inside);
        s_inside.Clear();
        foreach (var collider in Physics.Colliders)
        {
            if (collider is not BoxCollider { IsTrigger: true, IsShown: true } box) continue;

            foreach (var other in Physics.Colliders)
                if (other is CapsuleCollider { IsTrigger: false, IsShown: true } guest && Meet(box, guest)) s_inside.Add((box, guest));
        }

        // Only after the search: who is told may hide colliders, which takes them out of the list above.
        for (var i = 0; i < s_inside.Count; i++) Tell(s_inside[i].Box, s_inside[i].Guest, s_before.Contains(s_inside[i]));
    }

    public static void Reset() => s_inside.Clear();

    static void Tell(BoxCollider box, CapsuleCollider guest, bool wasInside)
    {
        for (var i = 0; i < box.Node.Components.Count && box.IsShown && guest.IsShown; i++)
        {
            var component = box.Node.Components[i];
            if (!component.IsShown) continue;

            if (wasInside) component.Guard(guest, static (self, guest) => (self as ITriggerStay)?.OnTriggerStay(guest));
            else component.Guard(guest, static (self, guest) => (self as ITriggerEnter)?.OnTriggerEnter(guest));
        }
    }

    static bool Meet(BoxCollider box, CapsuleCollider guest)
    {
        var (bottom, top, radius) = guest.Shape;
        var point = bottom;
        // Going to and fro between two shapes leads to where they are nearest.
        for (var round = 0; round < 8; round++)
        {
            var nearest = box.Nearest(point);
            if (Vector3.Distance(point, nearest) < radius) return true;

            point = Maths.NearestOnLine(nearest, bottom, top);
        }

        return false;
    }
}
