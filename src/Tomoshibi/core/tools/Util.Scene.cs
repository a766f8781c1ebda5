using System.Globalization;
using System.Runtime.CompilerServices;

namespace Tomoshibi;

/// <summary>Operations on the objects of a scene, and what they are placed by.</summary>
public static partial class Util
{
    static readonly ConditionalWeakTable<EngineObject, string> s_clipNames = [];

    /// <summary>A copy with the name and the local placement of its template.</summary>
    /// <param name="reverse">Mirrored from left to right.</param>
    public static Node Instantiate(Node src, Node? parent, bool reverse) => src.Copy(parent, copy =>
    {
        copy.Name = src.Name;
        if (reverse) Mirror(copy);
    });

    /// <summary>A copy at the top of the scene that stands where the parent does, as large as it appears.</summary>
    public static Node RootEffectInstantiate(Node src, Node parent, bool reverse) =>
        RootEffectInstantiateAtPos(src, parent, parent.Position, reverse);

    /// <summary>The same at another place in the world.</summary>
    public static Node RootEffectInstantiateAtPos(Node src, Node parent, Vector3 pos, bool reverse) => src.Copy(null, copy =>
    {
        copy.Name = src.Name;
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (pos, parent.Rotation, parent.WorldScale);
        if (reverse) Mirror(copy);
    });

    /// <summary>The first node of that name below the root, looking inside each child before the next.</summary>
    public static Node? FindInChildren(Node root, string name)
    {
        foreach (var child in root.Children)
            if (child.FindBelow(name) is { } found) return found;
        return null;
    }

    public static void ChangeLayerChildren(Node obj, int layer)
    {
        obj.Layer = layer;
        foreach (var child in obj.Children) ChangeLayerChildren(child, layer);
    }

    public static void ChangeParentAllChildren(Node from, Node to)
    {
        while (from != to && from.Children.Count > 0) from.Children[^1].SetParent(to);
    }

    /// <summary>Tells apart loaded clips of the same name; empty for no clip.</summary>
    public static string ClipName(EngineObject? clip) =>
        clip.Alive() ? s_clipNames.GetValue(clip, static clip => $"{clip.Name}_{clip.InstanceId}") : "";

    /// <summary>Where the lines p and q cross, seen from above; for parallel ones the middle of p.</summary>
    public static Vector3 CalcIntersectionPoint(Vector3 p0, Vector3 p1, Vector3 q0, Vector3 q1)
    {
        const float parallel = 0.0001f;

        var (p, q) = (p1 - p0, q1 - q0);
        var den = p.X * q.Z - p.Z * q.X;
        var t = Math.Abs(den) > parallel ? ((q0.X - p0.X) * q.Z - (q0.Z - p0.Z) * q.X) / den : 0.5f;
        return p0 + p * t;
    }

    /// <summary>A picture from a file, or null when there is none.</summary>
    public static Texture? LoadImage(string filePath) => File.Exists(filePath) ? Texture.Decode(File.ReadAllBytes(filePath)) : null;

    /// <summary>Fills the number into a text of the master data.</summary>
    public static string FormatMasterText(string str, int num) =>
        str.Replace("#{Count}", num.ToString(CultureInfo.InvariantCulture));

    /// <summary>Lets a camera's picture be finished, if the player has chosen a quality above the lowest.</summary>
    public static void InitPostProcess(Camera? camera, int gameQuality)
    {
        if (gameQuality < 1 || !camera.Alive()) return;

        var setting = Templates.Instantiate(PPSSetting.Path);
        setting?.Get<PPSSetting>()?.InitCamera(camera);
        setting.Destroy();
    }

    /// <summary>Frees what a screen has let go of. A routine can wait for it.</summary>
    public static Task CallUnloadUnusedAssets() => Scenes.ReleaseUnused();

    static void Mirror(Node node) => node.LocalScale *= new Vector3(-1, 1, 1);
}
