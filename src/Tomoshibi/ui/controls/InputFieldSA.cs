namespace Tomoshibi.UISA;

/// <summary>The game's text field.</summary>
public class InputFieldSA : InputField;
