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
        var isWhole = !alpha.Pixels.ContainsAnyExcept((byte)255);
        // Cut out by their alpha, lost details would show at the edges.
        colors.MayLoseDetail = isWhole;
        return Bundles.Of(picture.Name, Templates.Build(() =>
        {
            var node = new UINode(picture.Name)
            {
                Components =
                {
                    new UIIconData
                    {
                        TextureRGB = colors,
                        TextureAAA = isWhole ? null : alpha,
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
