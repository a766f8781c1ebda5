/*
 * Stores a sprite as a reference to its texture, followed by its own values. Read depends on C#
 * evaluating constructor arguments and then initialisers as written, so moving a property there
 * changes which bytes it gets.
 */
namespace Tomoshibi.Engine;

/// <summary>A part of a texture, which is an asset of its own.</summary>
sealed class SpriteKind : AssetKind
{
    public override void Write(object asset, AssetWriter output)
    {
        var sprite = (Sprite)asset;
        output.Reference(sprite.Texture);
        output.Bytes.Raw([sprite.Rect]);
        output.Bytes.Raw([sprite.Border, sprite.Margins]);
        output.Bytes.Raw([sprite.PixelsPerUnit]);
        output.Bytes.Raw([sprite.IsPacked]);
    }

    public override object? Read(Type type, AssetReader input)
    {
        // The texture comes first because no sprite can be made without it; the rest is then left
        // unread.
        if (input.Reference() is not Texture texture)
        {
            Log.Warning($"{input.Name} lacks its texture.");
            return null;
        }

        return new Sprite(texture, input.Bytes.Raw<Rect>())
        {
            Name = input.AssetName,
            Border = input.Bytes.Raw<Edges>(),
            Margins = input.Bytes.Raw<Edges>(),
            PixelsPerUnit = input.Bytes.Raw<float>(),
            IsPacked = input.Bytes.Raw<byte>() != 0,
        };
    }
}
