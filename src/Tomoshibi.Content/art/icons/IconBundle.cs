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
        var whole = alpha.Pixels.Count((byte)255);
        // Lost detail shows along the edges of people who are cut out, but not at the round corners of full pictures.
        colors.MayLoseDetail = whole > alpha.Pixels.Length * 0.9f;
        return Bundles.Of(picture.Name, Templates.Build(() =>
        {
            var node = new UINode(picture.Name)
            {
                Components =
                {
                    new UIIconData
                    {
                        TextureRGB = colors,
                        TextureAAA = whole == alpha.Pixels.Length ? null : alpha,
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
