namespace Tomoshibi.Engine;

/// <summary>
/// Lets the pointer reach colliders that its camera sees: where no control lies in front, their nodes hear of presses and
/// drags like any control.
/// </summary>
public sealed class PointerCamera : Component
{
    static readonly List<PointerCamera> s_shown = [];

    /// <summary>The camera draws into a texture that lies on the screen pixel for pixel.</summary>
    public bool IsTargetOnScreen;

    /// <summary>The collider's node under a place of the screen, of the topmost camera that has one there.</summary>
    internal static Node? HitAt(Vector2 position)
    {
        var (hit, depth) = (default(Node), float.NegativeInfinity);
        foreach (var pointer in s_shown)
        {
            if (!pointer.IsShown || pointer.Node.Get<Camera>() is not { IsShown: true } camera) continue;
            if (camera.Target.Alive() && !pointer.IsTargetOnScreen) continue;
            if (camera.Depth < depth || !camera.PixelRect.Contains(position)) continue;

            var (origin, direction) = camera.ScreenToRay(position);
            if (!Physics.Cast(origin, direction, camera.Far, camera.LayerMask, out var found)) continue;

            (hit, depth) = (found.Collider.Node, camera.Depth);
        }

        return hit;
    }

    internal static void Reset() => s_shown.Clear();

    protected override void OnShown() => s_shown.Add(this);

    protected override void OnHidden() => s_shown.Remove(this);
}
