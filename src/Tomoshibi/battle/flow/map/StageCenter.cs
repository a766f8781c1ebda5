namespace Tomoshibi;

/// <summary>Marks the middle of a side.</summary>
public sealed class StageCenter : Component;
