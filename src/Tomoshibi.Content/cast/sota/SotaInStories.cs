namespace Tomoshibi.Content.Art;

/// <summary>颯太 keeps his letter at his shoulder, where it is in nobody's way.</summary>
sealed class SotaInStories() : SotaPortrait(new(new(326, 584), new(226, 768), new(288, 682)), 302, 652, -6);
