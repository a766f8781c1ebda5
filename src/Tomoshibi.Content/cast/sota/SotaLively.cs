namespace Tomoshibi.Content.Art;

/// <summary>颯太 waves his letter.</summary>
sealed class SotaLively() : SotaWithLetter(new(new(326, 584), new(208, 612), new(208, 448)), 204, 400, -8);
