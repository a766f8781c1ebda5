namespace Tomoshibi;

/// <summary>A fighter on the player's side.</summary>
public sealed class UnitControllerPlayer : UnitController;
