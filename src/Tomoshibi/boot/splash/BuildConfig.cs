namespace Tomoshibi;

/// <summary>What kind of build this is, by the text resources that ship with it.</summary>
public static class BuildConfig
{
    static string? buildStage;
    static string? buildOption;

    /// <summary>Whether testers may choose the server.</summary>
    public static bool ServerSelectable => GetBuildStage() is "dev" or "stg";

    public static int ServerIndex => GetBuildStage() switch
    {
        "dev" => 12,
        "stg" => 31,
        "rcs" => 40,
        _ => 50,
    };

    /// <summary>Only developers' builds have one.</summary>
    public static string ServerOption =>
#if DEBUG
        GetBuildOption();
#else
        "";
#endif

    /// <summary>Empty for a release build. Editors end the file with a line break.</summary>
    public static string GetBuildStage() => (buildStage ??= TextResources.Load("BuildStage")?.Trim()) ?? "";

    public static string GetBuildOption() => (buildOption ??= TextResources.Load("BuildOption")?.Trim()) ?? "";
}
