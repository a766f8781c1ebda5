/*
 * Draws the same lantern and frame sprites in many ways, one to a cell: plain, sliced, tiled,
 * partly filled, cropped, tinted or shadowed. Show wraps the given components in a labelled cell,
 * and Fill does the same for an image whose filled share keeps changing. The sprites are made once
 * per build and shared, so a change to one of them would show in several cells.
 */
namespace Tomoshibi.Gallery;

static class ImageScene
{
    [Scene("Images")]
    public static IEnumerable<Node> Build()
    {
        var (lantern, frame) = (Page.Lantern(), Page.Frame());
        return Page.Of(new(234, 216),
        [
            Show("Simple", new Image { Sprite = lantern }),
            Show("Simple, keeps its proportions", new Image { Sprite = lantern, PreserveAspect = true }),
            Show("Sliced", new Image { Sprite = frame, Kind = ImageKind.Sliced }),
            Show("Sliced, only the frame", new Image { Sprite = frame, Kind = ImageKind.Sliced, FillCenter = false }),
            Show("Tiled", new Image { Sprite = new Sprite(lantern.Texture) { PixelsPerUnit = 3 }, Kind = ImageKind.Tiled }),
            Show("Tiled with a border", new Image { Sprite = frame, Kind = ImageKind.Tiled }),
            Fill("Filled from the left", FillMethod.Horizontal, 0),
            Fill("Filled from the bottom", FillMethod.Vertical, 0),
            Fill("Quarter turn", FillMethod.Radial90, 0),
            Fill("Half turn", FillMethod.Radial180, 0),
            Fill("Full turn from the top", FillMethod.Radial360, 2),
            Show("Part of a texture", new RawImage { Texture = lantern.Texture, UvRect = new(0.25f, 0.25f, 0.5f, 0.5f) }),
            Show("Tinted", new Image { Sprite = lantern, PreserveAspect = true, Color = Page.Dusk }),
            Show("With a shadow", new Shadow { Distance = new(6, -6) }, new Image { Sprite = lantern, PreserveAspect = true }),
            Show("No sprite", new Image { Color = Page.Lamp }),
        ]);

        // FillOrigin is a bare number that is read together with the method: the full turn passes
        // 2 to begin at the top, the others 0.
        UINode Fill(string label, FillMethod method, int origin)
        {
            var image = new Image
            {
                Sprite = lantern,
                PreserveAspect = true,
                Kind = ImageKind.Filled,
                FillMethod = method,
                FillOrigin = origin,
            };
            // The Swing closes over this image, so each filled cell moves its own FillAmount.
            return Show(label, image, new Swing(share => image.FillAmount = share));
        }
    }

    /// <summary>
    /// Passes the components on in the order given, such as a Shadow ahead of its Image.
    /// </summary>
    static UINode Show(string label, params Component[] components) => Page.Cell(label, Page.Inside(components));
}
