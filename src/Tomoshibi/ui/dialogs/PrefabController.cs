namespace Tomoshibi;

/// <summary>Opens the built-in templates by file name.</summary>
public static class PrefabController
{
    public enum DirType
    {
        None = 0,
        Common = 1,
        Debug = 2,
        Dialog = 3,
        Effect = 4,
        MenuFriend = 5,
        MenuGuild = 6,
        MenuQuest = 7,
        SphereBoard = 8,
        Stage = 9,
        Test = 10,
        Tutorial = 11,
    }

    public static string GetDirectoryName(DirType type) => type switch
    {
        DirType.Common => "Prefabs/Common",
        DirType.Debug => "Prefabs/Debug",
        DirType.Dialog => "Prefabs/Dialog",
        DirType.Effect => "Prefabs/Effect",
        DirType.MenuFriend => "Prefabs/MenuFriend",
        DirType.MenuGuild => "Prefabs/MenuGuild",
        DirType.MenuQuest => "Prefabs/MenuQuest",
        DirType.SphereBoard => "Prefabs/MenuSphereBoard",
        DirType.Stage => "Prefabs/Stage",
        DirType.Test => "Prefabs/Test",
        DirType.Tutorial => "Prefabs/Tutorial",
        _ => "",
    };

    /// <summary>A copy of the template at the top of the scene, or null when there is none of that name.</summary>
    public static Node? OpenResoucesPrefab(string fileName, DirType dirType, bool isActive)
    {
        var path = $"{GetDirectoryName(dirType)}/{fileName}";
        Log.Info($"OpenPrefab:Name={path}");
        if (Templates.Instantiate(path) is not { } copy)
        {
            Log.Warning($"指定ファイルが無い:{path}");
            return null;
        }

        copy.Active = isActive;
        return copy;
    }
}
