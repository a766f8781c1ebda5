/*
 * Shows her in battle with the crossbow in one fist and a star over the other hand. Beside paints
 * the arm with the weapon, and InFront the glow, the star and the hand below it. Both light the
 * scene with the same Light.
 */
namespace Tomoshibi.Content.Art;

/// <summary>星歌 looks up and carries a star that she knows.</summary>
sealed class SeikaInBattle() : PersonInBattle(Cast.Seika, new(0x8c, 0xb4, 0xff), new(0x44, 0x58, 0xc8), new(908, 222, 7, 0.9f))
{
    protected override Face Face { get; } = new(Mouth.Whisper, 1.06f, -0.1f) { Gaze = (5, -4) };

    protected override void Beside(LayeredPicture picture) => picture.Add(canvas =>
    {
        PaintArm(canvas, new(new(1056, 430), new(1156, 494), new(1134, 416)));
        // The fist hands on a canvas to paint what it holds, so the crossbow needs no place of its
        // own.
        Fist(canvas, new(1118, 366, 20, 82), Skin, held =>
        {
            held.Scale(0.74f);
            Weapons.Crossbow(held, Light);
        });
    });

    protected override void InFront(LayeredPicture picture)
    {
        picture.Canvas.Glow(694, 344, 130, Light, 0.6f);
        picture.Add(canvas =>
        {
            // Made inside the callback, so the path is still alive whenever the callback runs. It
            // is centred on zero, and At turns it and brings it to the middle of the glow.
            using var star = Brush.Star(0, 0, 66, 31);
            canvas.At(694, 344, 12, 1, _ => canvas.Form(star, new(new(0xff, 0xec, 0xa8), new(0xf4, 0xc0, 0x70)), 9));
        });
        picture.Add(canvas =>
        {
            // The forearm ends a little inside the hand, which is painted after it and covers the
            // join.
            Forearm(canvas, new(900, 540), new(786, 470), 20, Skin, Looks.Cloth);
            CuppedHand.Paint(canvas, Skin, new(768, 460), -162, 1.3f);
        });
    }
}
