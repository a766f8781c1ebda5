namespace Tomoshibi.Content.Sounds;

/// <summary>How somebody sounds. One would know them in the dark: neighbours in pitch differ in mouth, pace and tune.</summary>
/// <param name="Call">The short word with which they enter a scene.</param>
sealed record Voice(Throat Throat, string Call, Mood Mood);
