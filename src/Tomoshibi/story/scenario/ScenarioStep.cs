namespace Tomoshibi;

public enum ScenarioCommand
{
    Say,
    Place,
    Music,
    Ambience,
}

/// <summary>One step of a scene: a page that is read, or a change of place or sound.</summary>
[Saved]
public sealed class ScenarioStep
{
    public ScenarioCommand Command;

    /// <summary>Empty for what is seen and heard instead of said.</summary>
    public string Speaker = "";

    /// <summary>The file of the picture: the speaker with the fitting expression, or the place. Empty for none.</summary>
    public string Picture = "";

    /// <summary>The page, or the name of the sound.</summary>
    public string Text = "";

    /// <summary>What the player does by turning this page; mostly nothing.</summary>
    public string Deed = "";

    public bool IsWhispered;

    /// <summary>The music's number.</summary>
    public int Music;
}
