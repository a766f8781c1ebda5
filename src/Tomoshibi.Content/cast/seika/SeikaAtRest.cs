/*
 * Shows her with a star between her cupped hands. Sleeves, shoulders, star and hands are added in
 * that order, so the hands come in front of the star they hold.
 */
namespace Tomoshibi.Content.Art;

/// <summary>星歌 looks at a star that floats between her hands.</summary>
sealed class SeikaAtRest() : SeikaPortrait(new(new(350, 622), new(260, 794), new(340, 744)), new(new(590, 622), new(668, 796), new(562, 746)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.76f, -0.3f) { Gaze = (2, 13) };

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        picture.Add(canvas => canvas.At(450, 666, 12, 1.2f, Props.Star));
        // Takes its place from the wrist, so it follows the arm's joints. The angles, -14 here and
        // -166 on the right, mirror each other.
        AddHand(picture, Left, canvas => CuppedHand.Paint(canvas, Skin, Left.Wrist, -14, 0.92f));
        AddHand(picture, Right, canvas => CuppedHand.Paint(canvas, Skin, Right.Wrist, -166, 0.92f));
    }

    /// <summary>
    /// Has the same centre as the star in Before; move both together.
    /// </summary>
    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(450, 666, 210, new(0xff, 0xe8, 0xa0), 0.6f);
}
