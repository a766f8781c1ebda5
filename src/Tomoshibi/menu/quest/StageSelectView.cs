namespace Tomoshibi;

/// <summary>The page of a world's stages.</summary>
public sealed class StageSelectView : SubPageContent
{
    /// <summary>The section that was played last; the page opens there.</summary>
    public static UserSection? PrevPlaySection { get; set; }

    // The tutorial has the page show what was won.
    public static bool ForceProgressWorld { get; set; }
    public static bool ForceProgressSection { get; set; }
    public static bool ForceProgressStage { get; set; }
}
