namespace Tomoshibi;

/// <summary>A part of the menus that the home tutorial points at.</summary>
public sealed class TutorialTag : PointedPart
{
    protected override TutorialScript? Script => HomeTutorialController.Instance;
}
