namespace Tomoshibi;

/// <summary>What kind of build this is, by the text resources that ship with it.</summary>
public static class BuildConfig
{
    static string? buildStage;

    /// <summary>Whether testers may choose the server.</summary>
    public static bool ServerSelectable => GetBuildStage() is "dev" or "stg";

    /// <summary>Empty for a release build.</summary>
    public static string GetBuildStage() => buildStage ??= TextResources.Load("BuildStage") ?? "";
}
