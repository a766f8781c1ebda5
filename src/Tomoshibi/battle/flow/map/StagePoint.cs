namespace Tomoshibi;

/// <summary>Marks where a side's units leave the field, and where its substitute waits.</summary>
public sealed class StagePoint : Component;
