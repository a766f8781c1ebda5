namespace Tomoshibi;

/// <summary>A fighter on the enemy's side.</summary>
public sealed class UnitControllerNonePlayer : UnitController;
