namespace Tomoshibi;

/// <summary>The opening: a lantern is lit in the dark, then a ring below it.</summary>
public sealed class SummonsSceneEffect : SummonsScene
{
    const float SecondSection = 0.3f;

    /// <summary>Appears with the second section.</summary>
    public Node _Ring = null!;

    public int SectionID { get; private set; }

    public override void Initialize()
    {
        SectionID = 0;
        _Ring.Active = false;
    }

    protected override void OnFrame()
    {
        if (SectionID > 0 || _MainCamera!.NormalisedTime < SecondSection) return;

        SectionID = 1;
        _Ring.Active = true;
    }
}
