namespace Tomoshibi.Content.Art;

/// <summary>颯太 presses his letter to his chest.</summary>
sealed class SotaLow() : SotaPortrait(new(new(326, 584), new(248, 776), new(384, 716)), 418, 700, 6);
