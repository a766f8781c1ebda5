using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>Puts one icon into a bundle, as the game's icon cache expects it.</summary>
static class IconBundle
{
    public static byte[] Make(IconPicture icon)
    {
        var picture = icon.Picture;
        using var image = picture.Render();
        var (colors, alpha) = SplitPicture.Split(image);
        return Bundles.Of(picture.Name, Templates.Build(() =>
        {
            var node = new UINode(picture.Name)
            {
                Components =
                {
                    new UIIconData
                    {
                        TextureRGB = colors,
                        TextureAAA = alpha.Pixels.ContainsAnyExcept((byte)255) ? alpha : null,
                        SrcSize = new(picture.Width, picture.Height),
                        IconType = icon.Type,
                    },
                },
            };
            if (icon.Extra is { } make) node.Components.Add(make());
            return node;
        }));
    }
}
