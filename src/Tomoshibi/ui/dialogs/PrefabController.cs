namespace Tomoshibi;

/// <summary>Opens the built-in templates by file name, from the folder of their kind.</summary>
public static class PrefabController
{
    public enum DirType
    {
        None,
        Common,
        Debug,
        Dialog,
        Effect,
        MenuFriend,
        MenuGuild,
        MenuQuest,
        SphereBoard,
        Stage,
        Test,
        Tutorial,
    }

    public static string GetDirectoryName(DirType dirType) => dirType switch
    {
        DirType.SphereBoard => "Prefabs/MenuSphereBoard",
        > DirType.None and <= DirType.Tutorial => $"Prefabs/{dirType}",
        _ => "",
    };

    /// <summary>A live copy at the top of the scene, or null when there is no such template.</summary>
    public static Node? OpenResoucesPrefab(string fileName, DirType dirType, bool isActive)
    {
        var path = $"{GetDirectoryName(dirType)}/{fileName}";
        Log.Info($"OpenPrefab:Name={path}");
        if (Templates.Instantiate(path) is not { } node)
        {
            Log.Warning($"指定ファイルが無い:{path}");
            return null;
        }

        node.Active = isActive;
        return node;
    }
}
