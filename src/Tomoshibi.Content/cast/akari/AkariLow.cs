/*
 * Paints 灯 with the lantern held close, by adding both sleeves, then the cape, then the right
 * forearm and hand, so that only the sleeves go under the cape.
 */
namespace Tomoshibi.Content.Art;

/// <summary>灯 draws her lantern to her, and keeps the wind off it.</summary>
sealed class AkariLow() : AkariPortrait(new(new(342, 584), new(254, 750), new(388, 664)), new(new(610, 590), new(706, 736), new(536, 580)))
{
    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddForearm(picture, Right);
        AddHand(picture, Right, canvas =>
        {
            canvas.At(488, 650, 3, 1.35f, Props.Lantern);
            Hold(canvas, 500, 552, 96, 84, isLeft: false);
        });
        // Last of all, so that this hand lies before the lantern and shields it.
        AddHand(picture, Left, canvas => Rest(canvas, Left, -20, 0.2f));
    }

    protected override void Over(LayeredPicture picture) => picture.Canvas.Glow(488, 650, 240, Palette.Flame, 0.4f);
}
