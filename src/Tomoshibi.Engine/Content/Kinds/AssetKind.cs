namespace Tomoshibi.Engine;

/// <summary>How a kind of asset is stored. Assets without a kind of their own are stored by their saved fields.</summary>
abstract class AssetKind
{
    static readonly AssetKind s_record = new RecordKind();

    // A new kind of asset is added here.
    static readonly (Type Type, AssetKind Kind)[] s_kinds =
    [
        (typeof(Node), new TreeKind()),
        (typeof(Texture), new TextureKind()),
        (typeof(Sprite), new SpriteKind()),
        (typeof(Material), new MaterialKind()),
        (typeof(AudioClip), new AudioClipKind()),
    ];

    /// <summary>Takes long to read and refers to nothing: read aside, while frames go on.</summary>
    public virtual bool IsHeavy => false;

    public static AssetKind For(Type type)
    {
        foreach (var (known, kind) in s_kinds)
            if (type.IsAssignableTo(known)) return kind;
        return s_record;
    }

    public abstract void Write(object asset, AssetWriter output);

    /// <summary>Null when content and program don't fit together; what exactly is in the log.</summary>
    public abstract object? Read(Type type, AssetReader input);
}
