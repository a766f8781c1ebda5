using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Presses keys as a player does.</summary>
static class Keys
{
    public static void PressBack()
    {
        // The game's first scene brings it, and then it stays.
        if (BackkeyManager.Instance is null) new Node("BackKey").Add<BackkeyManager>();
        Frames.Run(1);
        Input.KeyDown(Key.Escape);
        Frames.Run(1);
        Input.KeyUp(Key.Escape);
    }
}
