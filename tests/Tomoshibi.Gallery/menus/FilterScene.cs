/*
 * Shows three fades, each started by its own button: two over the whole screen and one over a
 * single portrait. Build gives each filter a clear Image of its own and hands the filters to
 * Buttons, whose methods fade out and pass the fade back in as the callback, so the second half
 * starts only when the first reports its end. The portrait's cover is a child of the face and
 * darkens just that, while the other two are passed last to the camp.
 */
namespace Tomoshibi.Gallery;

/// <summary>The covers that fade over the screen or over a picture, and clear again by themselves.</summary>
static class FilterScene
{
    const float Seconds = 0.4f;

    [Scene("Filters")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var (cover, mask, shade) = (Cover(), Cover(), Cover());
        var face = Face.Build(300, 0).At(Point.Right, -200);
        var buttons = new Buttons
        {
            Image = cover.Node.Add(new ScreenImageFilter { _BackScreen = cover, fadeInTime = Seconds, fadeOutTime = Seconds }),
            Mask = mask.Node.Add(new ScreenMask { _BackScreen = mask, fadeInTime = Seconds, fadeOutTime = Seconds }),
            Picture = shade.Node.Add(new FadeFilter { _Filter = shade }),
        };
        return Company.Camp(
            buttons,
            Theme.Button("黒", buttons.Black).At(Point.Left, 60, 80),
            Theme.Button("白", buttons.White, ButtonLook.Paper).At(Point.Left, 60),
            Theme.Button("絵だけ", buttons.Darken, ButtonLook.Night).At(Point.Left, 60, -80),
            face.With(shade), cover, mask);
    }

    /// <summary>
    /// The cover starts clear and takes no raycasts, so the buttons beneath it can still be pressed
    /// while nothing is fading.
    /// </summary>
    static Image Cover() => new UINode("Cover").Add(new Image { Color = Color.Clear, RaycastTarget = false }).Filling();

    sealed class Buttons : Component
    {
        public ScreenImageFilter Image = null!;
        public ScreenMask Mask = null!;
        public FadeFilter Picture = null!;

        public void Black() => Mask.FadeOut(() => Mask.FadeIn(null));

        public void White() => Image.FadeOut(ScreenFilter.FadeColor.White, () => Image.FadeIn(ScreenFilter.FadeColor.White, null));

        public void Darken() => Picture.FadeOut(() => Picture.FadeIn(Seconds), Seconds);
    }
}
