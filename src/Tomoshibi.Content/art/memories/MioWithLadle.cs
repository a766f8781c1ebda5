namespace Tomoshibi.Content.Art;

/// <summary>澪 at her basin. She pours water over a guest's hands, and holds back her sleeve.</summary>
sealed class MioWithLadle() : PersonPortrait(Cast.Mio, new(0xff, 0xec, 0xc4),
    new(538, 328, -13, 0.95f, 1.02f), new(572, 505, -2, 1.02f),
    new(new(456, 588), new(352, 742), new(326, 672)), new(new(726, 590), new(756, 800), new(500, 754)))
{
    public override Face Face { get; } = new(Mouth.Smile, 0.66f, -0.25f) { Gaze = (9, 14), Blush = 0.9f };

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Rest(canvas, Right, 4, 0.3f));
        Add(picture, Left, canvas => Hold(canvas, 314, 626, -106, 84, isLeft: true, Props.Ladle));
        Strands(picture);
    }
}
