/*
 * Sculpts a squat frog that holds a coin with a square hole in front of its mouth. The body is one
 * sheet through a list of sections, bent and tinted point by point; eyes and limbs are described
 * once, at positive x, for both sides. The coin is put together last, from four equal quarters in
 * a frame of its own.
 */
namespace Tomoshibi.Content.Models;

/// <summary>It brings luck to whoever gets the coin out of its mouth.</summary>
static class CoinFrog
{
    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        var skin = clay.Of(0x84cc58, Sphere.Wet);
        // Heights fall from 870 to 50, and the zero radius at both ends closes the skin.
        Section[] body = [new(870, 0), new(855, 150), new(790, 300), new(680, 378, 360, 330), new(560, 400, 390, 350), new(515, 380, 366, 350), new(480, 410, 400, 360), new(330, 440, 420, 380), new(160, 400, 370, 350), new(70, 270, 250, 250), new(50, 0)];
        sculpture.Sheet(Spline.Even(26), Spline.Even(18), (u, v) =>
        {
            var angle = u * 360;
            var point = Section.At(body, v).Edge(angle);
            // The crease of the mouth rises to the sides: that is its smile.
            var side = MathF.Abs(MathF.Sin(angle * MathF.PI / 180));
            // The lift is nothing at angle 0 and 50 at 90 degrees, where a point at 515 moves to
            // 565. The belly below is worked out from the lifted height, so this has to come
            // first.
            if (point.Y is > 380 and < 620) point.Y += 50 * side;
            var belly = Spline.Smooth(0.35f, 0.75f, MathF.Cos(angle * MathF.PI / 180)) * Spline.Smooth(500, 400, point.Y);
            return new(point, Vector3.Lerp(Vector3.One, new(1.75f, 1.15f, 2f), belly));
        }, skin);
        sculpture.OnBothSides(() =>
        {
            sculpture.Ball(12, 8, skin with { Follow = Follows.Bone("head") }, new(190, 890, 90), new(138, 140, 130));
            clay.Eye(new(206, 905, 186), 104, 0xf8d848, 0.3f, 0.05f);
            var (leg, arm) = (clay.OfSide(0x78bc50, "foot", Sphere.Wet), clay.OfSide(0x78bc50, "arm", Sphere.Wet));
            sculpture.Tube(10, 7, leg, [new(310, 170, -60), new(480, 350, 20), new(500, 220, 70), new(470, 60, 60)], [130, 118, 74, 50]);
            sculpture.Tube(8, 6, arm, [new(330, 400, 170), new(400, 260, 270), new(330, 50, 330)], [78, 62, 42]);
            // The middle toe points straight ahead and the others spread evenly: the foot's tubes
            // end at x 395, 480 and 565. The pads take the limb's own bone, or they would stay
            // behind when it moves.
            foreach (var toe in new[] { -1f, 0, 1 })
            {
                sculpture.Tube(6, 3, leg, [new(470, 36, 60), new(480 + 85 * toe, 24, 190)], [28, 20]);
                sculpture.Ball(6, 5, clay.OfSide(0xe0d080, "foot", Sphere.Wet), new(482 + 92 * toe, 24, 200), new(28, 22, 28));
                sculpture.Ball(6, 5, clay.OfSide(0xe0d080, "arm", Sphere.Wet), new(330 + 62 * toe, 24, 392), new(26, 22, 28));
            }
        });
        var brass = clay.Of(0xf0b040, Sphere.Metal, "body");
        // The turn comes before the move, so the coin turns about its own middle; the other way
        // round it would swing about the body's axis.
        sculpture.Within(Matrix4x4.CreateRotationY(0.2f) * Matrix4x4.CreateTranslation(40, 500, 425), () =>
        {
            for (var i = 0; i < 4; i++)
                sculpture.Within(Matrix4x4.CreateRotationZ(i * MathF.PI / 2), () => sculpture.Sheet(Spline.Even(5), [0, 0.15f, 0.85f, 1], (u, v) =>
                {
                    // A quarter spans -45 to 45 degrees. The tangent makes its inner edge
                    // straight, from -42 to 42, so four of them enclose a hole 84 wide, while the
                    // outer edge is an arc of radius 128.
                    var angle = (u - 0.5f) * MathF.PI / 2;
                    var inner = new Vector2(MathF.Tan(angle) * 42, 42);
                    var outer = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * 128;
                    // The edges lie at depth 0 and the face at 18, which slopes the rims. The test
                    // is exact and relies on the list above holding 0 and 1 themselves.
                    return new Vector3(Vector2.Lerp(inner, outer, v), v is 0 or 1 ? 0 : 18);
                }, brass, new(0, 80, -300)));
        });
    }
}
