namespace Tomoshibi;

/// <summary>Covers the screen while one scene gives way to another.</summary>
public static class ScreenFade
{
    /// <summary>Goes over to a scene. The cover itself is not drawn yet.</summary>
    public static void SwitchScene(string sceneName, bool userBar, bool fadeMark) => Scenes.Load(sceneName);
}
