namespace Tomoshibi.UISA;

/// <summary>The game's toggle.</summary>
public class ToggleSA : Toggle;
