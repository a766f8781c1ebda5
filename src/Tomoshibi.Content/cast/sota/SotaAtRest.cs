namespace Tomoshibi.Content.Art;

/// <summary>颯太 holds out his letter.</summary>
sealed class SotaAtRest() : SotaPortrait(new(new(326, 584), new(244, 786), new(232, 668)), 222, 618, 0);
