namespace Tomoshibi.UISA;

/// <summary>The game's drop-down, for the screens of testers.</summary>
public class DropdownSA : Dropdown;
