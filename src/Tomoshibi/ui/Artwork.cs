namespace Tomoshibi;

/// <summary>The pictures that came with the game, by name: panels, buttons and marks, and the scenery of single scenes.</summary>
public static class Artwork
{
    static readonly Dictionary<string, (Sprite Color, Sprite? Alpha)> s_sprites = [];
    static readonly Dictionary<string, SpriteSheet> s_open = [];

    /// <summary>Begins to read a sheet that is opened soon.</summary>
    public static void Prepare(string sheet)
    {
        if (!s_open.ContainsKey(sheet)) ShippedAsset.Begin<SpriteSheet>(sheet);
    }

    /// <summary>Reads a shipped sheet. Without it the interface is plain, but works.</summary>
    public static void Open(string sheet)
    {
        if (s_open.ContainsKey(sheet) || ShippedAsset.Read<SpriteSheet>(sheet) is not { } read) return;

        s_open.Add(sheet, read);
        Add(read);
    }

    /// <summary>Gives back a sheet of large pictures that nothing shows any more.</summary>
    public static void Close(string sheet)
    {
        ShippedAsset.Forget(sheet);
        if (!s_open.Remove(sheet, out var closed)) return;

        foreach (var name in closed.Names) s_sprites.Remove(name);
        foreach (var sprite in closed.Sprites.Concat(closed.AlphaSprites)) sprite?.Texture.Destroy();
    }

    public static Sprite? Sprite(string name) => s_sprites.GetValueOrDefault(name).Color;

    /// <summary>Tells once that nothing has such a picture. Without any sheet everything is plain.</summary>
    public static Sprite? Missing(string name)
    {
        if (s_open.Count > 0 && s_sprites.TryAdd(name, default)) Log.Error($"There is no picture \"{name}\".");
        return null;
    }

    /// <summary>The sprite that carries the transparency of the picture of that name.</summary>
    public static Sprite? Alpha(string name) => s_sprites.GetValueOrDefault(name).Alpha;

    static void Add(SpriteSheet sheet)
    {
        for (var i = 0; i < sheet.Names.Length; i++)
            s_sprites[sheet.Names[i]] = (sheet.Sprites[i], sheet.AlphaSprites[i]);
    }
}
