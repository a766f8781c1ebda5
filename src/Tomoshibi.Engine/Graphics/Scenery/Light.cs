namespace Tomoshibi.Engine;

/// <summary>
/// The light of a scene, which shines along its node's forward axis. Surfaces are painted with their light, so all it adds is
/// the shadows of what moves.
/// </summary>
public sealed class Light : Component
{
    static readonly List<Light> s_shown = [];

    public bool CastsShadows;

    /// <summary>The one whose shadows are seen.</summary>
    internal static Light? Caster => s_shown.Find(static light => light.CastsShadows);

    internal static void Reset() => s_shown.Clear();

    protected override void OnShown() => s_shown.Add(this);

    protected override void OnHidden() => s_shown.Remove(this);
}
