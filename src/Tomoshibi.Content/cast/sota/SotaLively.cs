namespace Tomoshibi.Content.Art;

/// <summary>颯太 waves his letter.</summary>
sealed class SotaLively() : SotaPortrait(new(new(326, 584), new(216, 618), new(240, 456)), 238, 408, -4);
