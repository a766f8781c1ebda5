namespace Tomoshibi.Gallery;

/// <summary>All icons that the content has, as the game loads them.</summary>
static class IconScene
{
    [Scene("Icons")]
    static IEnumerable<Node> Build()
    {
        var grid = new UINode("Icons");
        grid.Stretch();
        grid.Add(new GridLayout { CellSize = new(128, 128), Spacing = new(12), Padding = new(20) });
        var canvas = new UINode("Canvas") { Components = { new Canvas() }, Children = { new UINode("Back").Add(new Image { Color = Theme.Night }).Filling(), grid } };
        for (var i = 0; i < 24; i++)
        {
            var image = new RawImage();
            grid.Children.Add(new UINode("Icon") { Components = { image } });
            var n = i;
            IconManager.LoadIcon(ResourceNames.UnitIcon(100100 + n % 12 * 100), icon =>
            {
                image.Texture = icon!.Data!.TextureRGB;
                image.Material = n == 23 ? UIIconFrameMaster.instance.GetSoulPieceIconMaterial(1, 4, default) : n == 22 ? UIIconFrameMaster.instance.GetUnitIconMaterial(1, 2, 3, 0, 0, new(monochrome: 1)) : UIIconFrameMaster.instance.GetUnitIconMaterial(n % 6 + 1, n % 6 + 1, n % 15 + 1, n % 2, n % 7, default);
            });
        }

        return [canvas];
    }
}
