namespace Tomoshibi.Content.Art;

/// <summary>颯太 has given his letter away for a moment, and looks up from it at whoever holds it.</summary>
sealed class SotaHoping() : PersonPortrait(Cast.Sota, new(0xff, 0xe0, 0x9a),
    new(448, 315, 2, 0.95f, 1.01f), new(458, 500, 3, 1.06f),
    new(new(326, 584), new(240, 760), new(330, 620)), new(new(622, 584), new(706, 776), new(556, 694)))
{
    public override Face Face { get; } = new(Mouth.Whisper, 1.06f, -0.7f) { Gaze = (-5, 5), Up = 8 };

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        picture.Add(canvas => InBody(canvas, Props.Satchel));
        AddHand(picture, Right, canvas => Hold(canvas, 532, 668, 34, 84, isLeft: false));
        AddHand(picture, Left, canvas => Hold(canvas, 346, 580, 20, 84, isLeft: true));
    }
}
