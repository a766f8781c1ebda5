using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>
/// Where a hand is that one sees from behind: it hangs, holds something before the body, rests on a hip, shades the eyes, calls,
/// is held out to somebody, welcomes, cheers, or has a staff in it.
/// </summary>
enum Reach { Down, Before, Hip, Brow, Mouth, Out, Wide, Up, Staff }

/// <summary>What hangs on somebody's back, in body units.</summary>
sealed record Burden(float X, float Y, float Turn, float Size, Action<SKCanvas, SKColor> Paint);

/// <summary>Somebody of the company in a scene, seen from behind: hair, clothes and what they carry tell who it is.</summary>
static class FromBehind
{
    const float Ground = 842, Hips = 430, Sway = 2.2f;

    // What each is painted on, in body units: the pit of the neck lies at (0, 0).
    static readonly SKRect s_field = new(-500, -640, 500, 880);
    static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <param name="x">Between their feet.</param>
    /// <param name="y">The ground.</param>
    /// <param name="size">1 for somebody 175 units tall; who is taller in the game is taller here.</param>
    /// <param name="nod">How far the head leans to the right, in degrees.</param>
    /// <param name="isCarried">On somebody's shoulders, so that one doesn't see the legs.</param>
    public static void Draw(
        SKCanvas canvas, Human who, float x, float y, float size, Light light, Reach left = Reach.Down, Reach right = Reach.Down, float nod = 0, bool isCarried = false)
    {
        var tall = MstUnit.instance.list.Find(unit => unit.unitSeriesId == who.Series)?.size ?? 100;
        Draw(canvas, who, who.Looks, who.Costume, x, y, size * tall / 100, light, left, right, nod, isCarried);
    }

    /// <summary>A stranger.</summary>
    public static void Draw(SKCanvas canvas, Looks looks, Costume costume, float x, float y, float size, Light light, Reach left = Reach.Down, Reach right = Reach.Down) =>
        Draw(canvas, null, looks, costume, x, y, size, light, left, right, 0, false);

    static void Draw(SKCanvas canvas, Human? who, Looks looks, Costume costume, float x, float y, float size, Light light, Reach left, Reach right, float nod, bool isCarried)
    {
        var unit = size * 0.15f;
        using var person = Paint(who, looks, costume, light, unit * Scenery.Detail, left, right, nod, isCarried);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(unit);
        canvas.Translate(0, -Ground);
        canvas.DrawImage(person, s_field, s_smooth);
        canvas.Restore();
    }

    static SKImage Paint(Human? who, Looks looks, Costume costume, Light light, float scale, Reach left, Reach right, float nod, bool isCarried)
    {
        var skin = Tone.Warm(looks.Skin);
        // Everybody stands on one leg, and the shoulders lean to its side.
        var side = (who?.Series ?? 0) / 100 % 2 == 0 ? 1 : -1;
        using var picture = new LayeredPicture(s_field.Width, s_field.Height, scale, light, SKMatrix.CreateTranslation(-s_field.Left, -s_field.Top).PreConcat(SKMatrix.CreateRotationDegrees(side * Sway, 0, Hips)));
        if (!isCarried) picture.Add(canvas => Legs(canvas, side, Legwear.Of(who)));
        // The body hides what somebody holds before it.
        if (left == Reach.Before) PaintArm(picture, costume, skin, left, -1);
        if (right == Reach.Before) PaintArm(picture, costume, skin, right, 1);
        picture.Add(canvas =>
        {
            canvas.Form("M-42 -130 V10 H42 V-130 Z", skin, 8, 5);
            costume.PaintBack(canvas);
        });
        if (who?.Staff is { } staff)
        {
            right = Reach.Staff;
            picture.Add(canvas => canvas.At(214, 240, 0, 0.8f, held => staff(held, light.Color)));
        }

        if (left != Reach.Before) PaintArm(picture, costume, skin, left, -1);
        if (right != Reach.Before) PaintArm(picture, costume, skin, right, 1);
        picture.Add(costume.PaintOverBack);
        if (who?.OnBack is { } back) picture.Add(canvas => canvas.At(back.X, back.Y, back.Turn, back.Size, weapon => back.Paint(weapon, light.Color)));
        picture.Add(canvas => canvas.At(0, -152, nod - side * Sway * 1.6f, 0.94f, head => HeadFromBehind.Paint(head, looks)));
        return picture.Finish();
    }

    public static void PaintArm(LayeredPicture picture, Costume costume, Tone skin, Reach reach, float side)
    {
        SKPoint shoulder = new(side * 118, 66);
        var (elbow, wrist) = reach switch
        {
            Reach.Before => (new SKPoint(56, 150), new SKPoint(-70, 190)),
            Reach.Hip => (new(104, 150), new(10, 262)),
            Reach.Brow => (new(108, -40), new(-10, -150)),
            Reach.Mouth => (new(96, 10), new(-20, -90)),
            Reach.Out => (new(66, 128), new(150, 230)),
            Reach.Wide => (new(130, -10), new(276, -70)),
            Reach.Up => (new(84, -120), new(112, -276)),
            Reach.Staff => (new(58, 160), new(92, 170)),
            _ => (new(38, 168), new(32, 320)),
        };
        var arm = new Arm(new(shoulder, At(elbow), At(wrist)), costume.Sleeve, 1);
        picture.Add(canvas => costume.PaintArm(canvas, arm, skin), 1, 1, canvas => arm.Melt(canvas, default));
        picture.Add(canvas =>
        {
            if (reach == Reach.Staff) canvas.At(arm.Wrist.X + 34, arm.Wrist.Y, 0, 1, fist => Hands.Fist(fist, skin, 78));
            else canvas.At(arm.Wrist.X, arm.Wrist.Y, arm.Direction, 0.88f, hand =>
            {
                hand.Scale(1, side);
                RestingHand.Paint(hand, skin);
            });
            if (costume.Cuffs is { } cuffs) arm.Cuff(canvas, cuffs);
        });

        SKPoint At(SKPoint way) => new(shoulder.X + side * way.X, shoulder.Y + way.Y);
    }

    /// <param name="side">Of the leg that carries them: the other one is set aside.</param>
    static void Legs(SKCanvas canvas, float side, (Tone Legs, Tone Shoes) wear)
    {
        canvas.Save();
        canvas.RotateDegrees(-side * Sway, 0, Hips);
        canvas.Scale(side, 1);
        foreach (var (x, turn) in ((float, float)[])[(-56, 5), (50, 0)])
        {
            canvas.Save();
            canvas.RotateDegrees(turn, x, Hips);
            canvas.Form($"M{x - 38} 480 L{x - 32} 760 H{x + 32} L{x + 38} 480 Z", wear.Legs, 12);
            Legwear.Boot(
                canvas, wear.Shoes, $"M{x - 44} 684 C{x - 34} 740 {x - 30} 776 {x - 40 - turn * 3} 836 C{x - 30} 850 {x + 30} 850 {x + 42} 836 C{x + 32} 780 {x + 34} 740 {x + 44} 684 C{x + 20} 696 {x - 20} 696 {x - 44} 684 Z",
                $"M{x - 50} 700 C{x - 20} 714 {x + 20} 714 {x + 50} 700", $"M{x - 36} 776 C{x - 14} 792 {x + 12} 790 {x + 34} 772", $"M{x - 60} 838 H{x + 60}");
            canvas.Restore();
        }

        canvas.Restore();
    }
}
