/*
 * Covers pictures whose colors and alpha lie in two sprites. One test follows the alpha sprite
 * that a button picks for its state, the other the material and the alpha texture that reach the
 * renderer after a frame.
 */
using Tomoshibi.Engine;
using Tomoshibi.UISA;

namespace Tomoshibi.Tests;

public sealed class SplitAlphaTests : IDisposable
{
    readonly Sprite _colors = new(new Texture(4, 4));
    readonly Sprite _alpha = new(new Texture(4, 4, TextureFormat.Alpha));
    readonly Sprite _pressedAlpha = new(new Texture(8, 8, TextureFormat.Alpha));

    public SplitAlphaTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void TheAlphaSpriteGoesWithTheStateOnlyWhereSpritesAreSwapped()
    {
        var image = new ImageSA { Sprite = _colors, spriteAAA = _alpha };
        var button = new ButtonSA { TargetGraphic = image, AlphaSprites = new() { Disabled = _pressedAlpha } };
        new UINode { Components = { new Canvas(), image, button } }.Active = true;

        // The button has a sprite for this state, but its transition does not swap sprites yet, so
        // the image keeps its own.
        button.Interactable = false;
        Assert.Same(_alpha, image.activeSpriteAAA);

        // Changing the transition applies the present state at once, without waiting for the next
        // change of state.
        button.Transition = SelectableTransition.SpriteSwap;
        Assert.Same(_pressedAlpha, image.activeSpriteAAA);
        button.Interactable = true;
        Assert.Same(_alpha, image.activeSpriteAAA);
    }

    [Fact]
    public void AnImageIsDrawnFromTwoTexturesOnlyWhenItHasBothSprites()
    {
        var image = new ImageSA { Sprite = _colors, spriteAAA = _alpha };
        new UINode { Components = { new Canvas(), image } }.Active = true;
        Runtime.Step(0.02);
        Assert.Same(ImageSA.defaultSplitAlphaGraphicMaterial, image.Material);
        Assert.Same(_alpha.Texture, image.CanvasRenderer.AlphaTexture);

        // The alpha sprite is still set. Without colors to go with it, the image must return to
        // the default material and clear the texture it gave the renderer.
        image.Sprite = null;
        Runtime.Step(0.02);
        Assert.Same(Graphic.DefaultMaterial, image.Material);
        Assert.Null(image.CanvasRenderer.AlphaTexture);
    }
}
