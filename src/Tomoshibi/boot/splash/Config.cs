namespace Tomoshibi;

/// <summary>Frame rates of the menus and of battles, in pairs for the low, middle and high level.</summary>
public static class Config
{
    public const int DEFAULTFRAMERATE_LOW = 15;
    public const int DEFAULTFRAMERATE_MIDDLE = 20;
    public const int DEFAULTFRAMERATE_HIGH = 30;
    public const int GAMEFRAMERATE_LOW = 20;
    public const int GAMEFRAMERATE_MIDDLE = 30;
    public const int GAMEFRAMERATE_HIGH = 60;

    /// <summary>Frames a second outside battle. Each scene hands its rate to the engine when it starts.</summary>
    public static int DEFAULTFRAMERATE { get; set; } = DEFAULTFRAMERATE_MIDDLE;

    public static int GAMEFRAMERATE { get; set; } = GAMEFRAMERATE_MIDDLE;
}
