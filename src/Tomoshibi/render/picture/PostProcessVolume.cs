namespace Tomoshibi;

/// <summary>How a place wants its picture finished, where the machine is fast enough.</summary>
public sealed class PostProcessVolume : Component
{
    static readonly List<PostProcessVolume> s_shown = [];

    /// <summary>How far bright things shine: 0 to 1.</summary>
    public float Glow = 0.5f;

    /// <summary>How dark the corners are: 0 to 1.</summary>
    public float Shade = 0.25f;

    public static PostProcessVolume? Current => s_shown.LastOrDefault();

    protected override void OnShown() => s_shown.Add(this);

    protected override void OnHidden() => s_shown.Remove(this);
}
