namespace Tomoshibi.UISA;

/// <summary>A control that only shows its states; the drop-down builds on it.</summary>
public class SelectableSA : Selectable;
