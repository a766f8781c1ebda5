/*
 * Shows her pressing the star to her chest. Both hands are added after the star and so cover part
 * of it, the left one last and on top.
 */
namespace Tomoshibi.Content.Art;

/// <summary>星歌 presses her star to her chest.</summary>
sealed class SeikaLow() : SeikaPortrait(new(new(350, 622), new(276, 788), new(374, 722)), new(new(590, 622), new(656, 790), new(538, 730)))
{
    public override Face Face { get; } = new(Mouth.Sad, 0.7f, -0.8f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        picture.Add(canvas => canvas.At(450, 660, 6, 1.3f, Props.Star));
        AddHand(picture, Right, canvas => Rest(canvas, Right, 14, 0.2f, 0.92f));
        AddHand(picture, Left, canvas => Rest(canvas, Left, 10, 0.2f, 0.92f));
    }

    /// <summary>
    /// Half as strong as in her other two portraits, and centred 10 above the star.
    /// </summary>
    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(450, 650, 180, new(0xff, 0xe8, 0xa0), 0.3f);
}
