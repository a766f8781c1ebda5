namespace Tomoshibi;

/// <summary>The pictures that came with the game, by name: panels, buttons and marks, and the scenery of single scenes.</summary>
public static class Artwork
{
    static readonly Dictionary<string, (Sprite Color, Sprite? Alpha)> s_sprites = [];
    static readonly HashSet<string> s_open = [];

    /// <summary>Begins to read a sheet that is opened soon.</summary>
    public static void Prepare(string sheet)
    {
        if (!s_open.Contains(sheet)) ShippedAsset.Begin<SpriteSheet>(sheet);
    }

    /// <summary>Reads a shipped sheet. Without it the interface is plain, but works.</summary>
    public static void Open(string sheet)
    {
        if (s_open.Contains(sheet) || ShippedAsset.Read<SpriteSheet>(sheet) is not { } read) return;

        s_open.Add(sheet);
        Add(read);
    }

    public static Sprite? Sprite(string name) => s_sprites.GetValueOrDefault(name).Color;

    /// <summary>The sprite that carries the transparency of the picture of that name.</summary>
    public static Sprite? Alpha(string name) => s_sprites.GetValueOrDefault(name).Alpha;

    static void Add(SpriteSheet sheet)
    {
        for (var i = 0; i < sheet.Names.Length; i++)
            s_sprites[sheet.Names[i]] = (sheet.Sprites[i], sheet.AlphaSprites[i]);
    }
}
