namespace Tomoshibi.UISA;

/// <summary>The game's scroll bar.</summary>
public class ScrollbarSA : Scrollbar;
