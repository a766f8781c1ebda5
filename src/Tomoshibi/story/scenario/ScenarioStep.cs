namespace Tomoshibi;

public enum ScenarioCommand
{
    Say,
    Place,
    Music,
    Ambience,
    Sound,
    Leave,
}

/// <summary>One step of a scene: a page that is read, or a change of place, people or sound.</summary>
[Saved]
public sealed class ScenarioStep
{
    public ScenarioCommand Command;

    /// <summary>Who speaks, or who leaves. Empty for a narrator's text, and where everybody leaves.</summary>
    public string Speaker = "";

    /// <summary>The file of the picture: the speaker with the fitting expression, or the place. Empty for none.</summary>
    public string Picture = "";

    /// <summary>The file of the speaker's picture while others speak: the face stays, but the hands come to rest. Empty for the same picture.</summary>
    public string Listening = "";

    /// <summary>What shines on people in a place. Black for nothing.</summary>
    public Color Light;

    public string Text = "";

    /// <summary>The file of what is heard: of the speaker's voice, of the place, or of what happens there. Empty for silence.</summary>
    public string Sound = "";

    /// <summary>Of the sound, from 0 to 1.</summary>
    public float Volume = 1;

    /// <summary>What the player does by turning this page; mostly nothing.</summary>
    public string Deed = "";

    public bool IsWhispered;

    /// <summary>The music's number.</summary>
    public int Music;
}
