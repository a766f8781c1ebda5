/*
 * Paints a boy wrapped in a quilt who hangs on a rope with both hands, as a portrait in layers.
 * Behind puts the quilt and the far half of his beads at his back, and Before adds the near beads,
 * both gripping arms and a corner of the quilt. The rope itself isn't drawn here: the hands only
 * leave their places on it, and LastBell.Ringer has to line its rope up with them.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>拳 has just jumped out of bed, still in his quilt, and rung the bell with all that he has. He holds a rope that hangs at 206.</summary>
sealed class KenRinging() : PersonPortrait(Cast.Ken, new(0xff, 0xd9, 0x8a),
    new(470, 400, 4, 0.97f, 0.97f), new(490, 584, 4, 1),
    new(new(368, 656), new(214, 566), new(204, 376)), new(new(634, 662), new(566, 846), new(260, 690)))
{
    static readonly Tone s_quilt = new SKColor(0x58, 0x84, 0xc8);
    static readonly Tone s_cotton = Tone.Warm(new(0xff, 0xf0, 0xdc));

    public override Face Face { get; } = new(Mouth.Clenched, 1.22f, -0.6f) { Up = 12, Iris = 0.66f, Gaze = (8, -3), Sweats = true, Blush = 0.9f };

    protected override bool IsBlown => true;

    protected override void Behind(LayeredPicture picture)
    {
        picture.Add(Quilt, 0.9f);
        picture.Add(canvas => InBody(canvas, Props.BeadsBehind));
    }

    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => InBody(canvas, Props.Beads));
        // The hands sit at 204 and 218, one far above the other, close to the line of the rope.
        // Moving them means moving the rope in LastBell.Ringer.
        Grip(picture, Left, 204, 330);
        Grip(picture, Right, 218, 668);
        // A corner of it still lies on his shoulder.
        picture.Add(static canvas =>
        {
            canvas.Form("M556 592 C600 566 690 590 724 660 C732 700 722 730 700 742 C690 700 650 668 600 660 C576 650 560 624 556 592 Z", s_quilt, 14);
            // The wider line in the shade leaves a rim of 2 on both sides of the lighter one.
            canvas.Stroke("M562 610 C580 646 650 640 706 728", 13, s_cotton.Line);
            canvas.Stroke("M562 610 C580 646 650 640 706 728", 9, s_cotton.Color);
        }, 0.9f);
    }

    void Grip(LayeredPicture picture, Arm arm, float x, float y) => Add(picture, arm, canvas =>
    {
        // The bandage in which he rings the bell.
        arm.Cuff(canvas, Costume.Trim, 46, 0.7f);
        Hold(canvas, x, y, 0, 96, isLeft: arm == Left);
    });

    static void Quilt(SKCanvas canvas)
    {
        // Repeats the right side of the outline below, so both strings have to change together or
        // the border leaves the edge.
        const string Hem = "M640 610 C720 590 800 520 872 560 C900 600 850 680 872 760 C892 860 840 940 866 1040 C880 1130 850 1200 860 1260";
        using var quilt = Brush.Path("M400 640 C480 590 560 600 640 610 C720 590 800 520 872 560 C900 600 850 680 872 760 C892 860 840 940 866 1040 C880 1130 850 1200 860 1260 H330 C350 1100 320 900 400 640 Z");
        canvas.Form(quilt, s_quilt, 20);
        canvas.Within(quilt, _ =>
        {
            for (var row = 0; row < 8; row++)
                for (var i = 0; i < 8; i++)
                {
                    // Odd rows shift by half a step, and columns climb by 14: row 1, column 2 lies
                    // at 560, 692. The grid runs on to 940, past the quilt, and relies on Within
                    // to cut it.
                    var (x, y) = (370 + i * 76 + row % 2 * 38, 640 + row * 80 - i * 14);
                    canvas.Stroke($"M{x - 15} {y + 3} L{x + 15} {y - 3} M{x - 2} {y - 15} L{x + 2} {y + 15}", 8, s_cotton.Color.WithAlpha(200));
                }

            // The border follows the stitches to cover those at the edge, and the folds go over
            // both.
            canvas.Stroke(Hem, 44, s_cotton.Shade);
            canvas.Stroke(Hem, 36, s_cotton.Color);
            foreach (var fold in (string[])["M700 640 C760 760 700 900 760 1100", "M640 660 C690 800 660 1000 690 1200", "M800 600 C800 700 780 780 810 880"]) canvas.Fold(fold, 26, s_quilt, 0.6f);
        });
    }
}
