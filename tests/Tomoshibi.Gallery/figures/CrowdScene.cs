namespace Tomoshibi.Gallery;

/// <summary>Ten thousand lights that all move, on one canvas and in one draw.</summary>
static class CrowdScene
{
    const int Count = 10_000;

    [Scene("Crowd")]
    static IEnumerable<Node> Build()
    {
        var sprite = Page.Lantern();
        sprite.Texture.HasMipmaps = true;
        var sky = new UINode("Sky") { Components = { new Image { Color = Page.Dusk } } };
        sky.Stretch();
        var crowd = new UINode("Crowd") { Components = { new Canvas() }, Children = { sky } };
        for (var i = 0; i < Count; i++)
            crowd.Children.Add(new UINode("Light") { Size = new(10, 12), Components = { new Image { Sprite = sprite }, new Drift(i) } });
        return [crowd];
    }

    sealed class Drift(int seed) : Component
    {
        protected override void OnFrame()
        {
            // They lie like a sunflower's seeds, and breathe.
            var (sin, cos) = MathF.SinCos(seed * 2.39996f + (float)Time.Now * 0.05f);
            var reach = MathF.Sqrt(seed) * (6 + MathF.Sin((float)Time.Now + seed * 0.0006f));
            UINode.AnchoredPosition = new(cos * reach, sin * reach);
        }
    }
}
