/*
 * Supplies what PersonAtRest leaves to one person: the numbers of her pose, a smiling face, and
 * overrides that put a crossbow behind her, arms, shoulders and star before her, and a glow over
 * it.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>星歌 looks at a star that floats between her hands.</summary>
sealed class SeikaAtRest() : PersonAtRest(101200, new(0xb8, 0xec, 0xff),
    new(442, 362, -5, 1, 0.94f), new(458, 550, -2, 0.94f),
    new(new(350, 622), new(270, 800), new(352, 838)), new(new(590, 622), new(660, 806), new(552, 840)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.84f, -0.3f) { Gaze = (4, 8) };

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => canvas.At(641, 690, 35, 0.62f, bow => Weapons.Crossbow(bow, BattleLight)), 0.8f);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Rest(canvas, Left, -54, 0.16f, 0.92f));
        Add(picture, Right, canvas => Rest(canvas, Right, 54, 0.16f, 0.92f));
        Shoulders(picture);
        // Added last, so that the star lies over the hands and shoulders.
        picture.Add(Props.Star);
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(448, 730, 190, new(0xff, 0xe8, 0xa0), 0.4f);
}
