namespace Tomoshibi;

/// <summary>A part of the battle's overlay that the battle tutorial points at.</summary>
public sealed class BattleTutorialTag : PointedPart
{
    protected override TutorialScript? Script => BattleTutorialController.Instance;
}
