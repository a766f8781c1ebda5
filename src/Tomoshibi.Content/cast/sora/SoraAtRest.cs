/*
 * Composes the portrait in three steps, each adding layers to the picture it is given. The right
 * arm goes behind the body, the left arm and the calendar go before it, and the right hand comes
 * last, over the rest.
 */
namespace Tomoshibi.Content.Art;

/// <summary>宙 holds yesterday's page of the calendar and scratches his head.</summary>
sealed class SoraAtRest() : PersonPortrait(Cast.Sora, new(0xff, 0xe0, 0xb0),
    new(446, 354, -6, 0.97f, 0.97f), new(458, 540, -2, 0.96f),
    new(new(346, 618), new(266, 800), new(352, 850)), new(new(600, 614), new(742, 478), new(592, 336)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.92f, -0.5f) { Blush = 1.2f };

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => Right.Paint(canvas, Costume.Cloth, Costume.Trim), 0.9f);

    protected override void Before(LayeredPicture picture)
    {
        // The hand follows the calendar, so that it lies on the page.
        AddSleeve(picture, Left);
        Shoulders(picture);
        picture.Add(Props.Calendar);
        AddHand(picture, Left, canvas => Rest(canvas, Left, -30));
    }

    protected override void Over(LayeredPicture picture) => AddHand(picture, Right, canvas => Rest(canvas, Right, -14, 0.16f, 1.08f));
}
