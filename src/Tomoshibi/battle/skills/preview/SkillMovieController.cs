namespace Tomoshibi;

/// <summary>Says whether a skill is being shown outside of battles.</summary>
public sealed class SkillMovieController : Component
{
    static SkillMovieController? s_instance;

    public static SkillMovieController? instance => s_instance.OrNull();

    public bool Playing { get; set; }

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
