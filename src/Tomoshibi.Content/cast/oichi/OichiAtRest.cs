/*
 * Lays out お壱's portrait with a cup between her hands, from places given to the base class and
 * layers added in Before.
 */
namespace Tomoshibi.Content.Art;

/// <summary>お壱 warms her hands on a cup of tea.</summary>
sealed class OichiAtRest() : PersonPortrait(Cast.Oichi, new(0xff, 0xcf, 0x9a),
    new(436, 366, -5, 0.95f, 0.96f), new(456, 546, -2, 0.98f),
    new(new(346, 626), new(264, 806), new(364, 808)), new(new(602, 626), new(676, 812), new(536, 812)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.62f, -0.35f);

    protected override void Before(LayeredPicture picture)
    {
        // The order builds the picture up: the cup goes in first and the hands last, so they can
        // close around it.
        picture.Add(Props.Cup);
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        Shoulders(picture);
        AddHand(picture, Left, canvas => Rest(canvas, Left, 0, 0.15f));
        AddHand(picture, Right, canvas => Rest(canvas, Right, 0, 0.15f));
    }
}
