using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>颯太, his bow on the back and one hand at the strap of his bag. What he feels, he shows with the letter that names nobody.</summary>
/// <param name="x">The middle of the fist that holds it.</param>
abstract class SotaPortrait(Joints arm, float x, float y, float turn) : PersonPortrait(Cast.Sota, new(0xff, 0xc8, 0x88),
    new(448, 315, 4, 0.95f, 1.01f), new(458, 500, 3, 1.06f),
    arm, new(new(622, 584), new(706, 776), new(556, 694)))
{
    public override Face Face { get; } = new(Mouth.Grin, 0.95f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(634, 524, 32, 1.02f, bow =>
    {
        bow.Stroke("M53 -284 V284", 3.4f, SKColors.White.WithAlpha(220));
        Weapons.Bow(bow, Light);
    }), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Satchel));
        AddHand(picture, Right, canvas => Hold(canvas, 532, 668, 34, 84, isLeft: false));
        AddHand(picture, Left, canvas => Hold(canvas, x, y, turn, 88, isLeft: true, Props.Letter));
    }
}
