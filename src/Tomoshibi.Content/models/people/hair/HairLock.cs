namespace Tomoshibi.Content.Models;

/// <summary>One of the locks that lie side by side in a shell of hair: both are parts of the whole.</summary>
readonly record struct HairLock(float Width, float Length);
