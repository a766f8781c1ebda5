namespace Tomoshibi;

/// <summary>Makes the game's own scenes, templates and content types known to the engine.</summary>
public static class GameParts
{
    public static void Register()
    {
        var game = typeof(GameParts).Assembly;
        Scenes.RegisterFrom(game);
        Templates.RegisterFrom(game);
        ContentTypes.RegisterFrom(game);
        MatCapShaders.Register();
        MapShaders.Register();
    }
}
