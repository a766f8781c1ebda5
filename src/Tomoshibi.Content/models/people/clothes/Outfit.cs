namespace Tomoshibi.Content.Models;

/// <summary>How clothes are cut, whoever wears them.</summary>
/// <param name="HidesArms">Else one sees them in the sleeves.</param>
sealed record Outfit(Action<Tailor> Sew, bool HidesArms = false)
{
    /// <summary>The surfaces of the body that it lies over.</summary>
    public string[] Covers => HidesArms ? ["trunk", "legs", "arms"] : ["trunk", "legs"];
}
