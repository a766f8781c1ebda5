/*
 * Shows her with both arms thrown up while the star floats before her chest. The arms go in first,
 * then the shoulders, then the star over them.
 */
namespace Tomoshibi.Content.Art;

/// <summary>星歌 throws up both arms. Her star stays where it is.</summary>
sealed class SeikaLively() : SeikaPortrait(new(new(350, 622), new(226, 666), new(176, 540)), new(new(590, 622), new(714, 660), new(756, 530)))
{
    public override Face Face { get; } = new(Mouth.Joy, 0.9f, -0.3f);

    protected override void Before(LayeredPicture picture)
    {
        // The open hands are placed by number, 8 outward and 32 above the last joint of the arm,
        // so they must be moved by hand if the joints change.
        Add(picture, Left, canvas => Open(canvas, 168, 508, -14, 0.8f, isLeft: true));
        Add(picture, Right, canvas => Open(canvas, 764, 498, 14, 0.8f, isLeft: false));
        Shoulders(picture);
        picture.Add(canvas => canvas.At(446, 672, 30, 1.3f, Props.Star));
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(446, 672, 210, new(0xff, 0xe8, 0xa0), 0.6f);
}
