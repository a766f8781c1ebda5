using System.Collections.Concurrent;
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Somebody with a human face. All share the order of the layers. What somebody's own poses share lies beside them, in a class such as <see cref="AkariPortrait"/>.</summary>
/// <param name="head">Where its middle lies.</param>
/// <param name="body">Where the pit of the neck lies.</param>
/// <param name="left">The arm at the left of the picture. Its shoulder is that of somebody upright, and follows the way in which they stand.</param>
abstract class PersonPortrait(Human person, SKColor light, Placement head, Placement body, Joints left, Joints right) : Portrait(light, head)
{
    // The same in all poses that don't move the head.
    static readonly ConcurrentDictionary<(Looks Looks, Placement Head, SKColor Light, float Detail, bool IsBlown), Lazy<(Layer Behind, Layer Before)>> s_hair = [];

    readonly System.Threading.Lock _painting = new();
    Parts? _parts;
    PersonPortrait? _turned;

    public override float Tall => Looks.Wears switch
    {
        Headgear.Ears => 74,
        Headgear.Horns => 67,
        Headgear.Crown => 62,
        Headgear.Hairpin => 56,
        Headgear.Hood => 13,
        _ => Looks.Style.Standing.Length > 0 ? 54 : 0,
    };

    public sealed override Portrait Turned
    {
        get
        {
            lock (_painting) return _turned ??= Costume.Turned is var costume && costume == Costume ? this : Wearing(costume);
        }
    }

    // They look at whom they speak with.
    public override Face Showing(Expression expression) => (Face with { Gaze = Face.Ahead }).Showing(expression, Looks);

    protected virtual Looks Looks { get; } = person.Looks;

    protected Costume Costume { get; private set; } = person.Costume;

    protected Arm Left { get; } = new(Bent(person, body, left), person.Costume.Sleeve, body.Size);

    protected Arm Right { get; } = new(Bent(person, body, right), person.Costume.Sleeve, body.Size);

    protected Tone Skin => Tone.Warm(Looks.Skin);

    /// <summary>Their hair stands in a wind that comes from where they look.</summary>
    protected virtual bool IsBlown => false;

    protected sealed override void Paint(LayeredPicture picture, Face face)
    {
        lock (_painting) _parts ??= PaintParts();
        var painter = new Head(Looks, Light);
        picture.Lay(_parts.Behind);
        picture.Lay(_parts.HairBehind, 1, Following(face));
        picture.Lay(_parts.Body);
        picture.Add(canvas => InHead(canvas, () => painter.PaintFace(canvas, face), face), 0.35f);
        picture.Lay(_parts.Hair, 0.25f, Following(face));
        InHead(picture.Canvas, () => painter.PaintBrows(picture.Canvas, face), face);
        Over(picture);
    }

    /// <summary>The same person and pose in other clothes.</summary>
    PersonPortrait Wearing(Costume costume)
    {
        var other = (PersonPortrait)MemberwiseClone();
        (other.Costume, other._parts) = (costume, null);
        return other;
    }

    Parts PaintParts()
    {
        var (hairBehind, hair) = s_hair.GetOrAdd((Looks, Head, Light, Detail, IsBlown), _ => new(PaintHair)).Value;
        return new(
            Still(Behind),
            hairBehind,
            Still(picture =>
            {
                picture.Add(canvas => InBody(canvas, upright =>
                {
                    Body.Neck(upright, Skin);
                    Costume.PaintTrunk(upright);
                }), 0.9f);
                Before(picture);
            }),
            hair);
    }

    (Layer Behind, Layer Before) PaintHair()
    {
        var painter = new Head(Looks, Light);
        return (
            Still(picture => picture.Add(canvas => InHead(canvas, () => painter.PaintBehind(canvas, IsBlown)), 0.8f)),
            Still(picture => picture.Add(canvas => InHead(canvas, () => painter.PaintHair(canvas)), 0.8f, seam: canvas => InHead(canvas, () => painter.PaintSeam(canvas)))));
    }

    /// <summary>What hangs on the back, behind the hair.</summary>
    protected virtual void Behind(LayeredPicture picture) { }

    /// <summary>Arms and hands with what they hold, and what lies on the shoulders.</summary>
    protected virtual void Before(LayeredPicture picture) => Shoulders(picture);

    /// <summary>What hides the face, or shines on it.</summary>
    protected virtual void Over(LayeredPicture picture) { }

    protected void Shoulders(LayeredPicture picture) => picture.Add(canvas => InBody(canvas, Costume.PaintShoulders), 0.9f);

    /// <summary>Hangs behind them, so that one sees its lining, and outside of it only what turns over at the edges.</summary>
    protected void Cape(LayeredPicture picture, Tone lining, Tone outside) => picture.Add(canvas => InBody(canvas, upright =>
    {
        using var inside = Brush.Path("M-116 30 C-176 200 -214 400 -250 690 C-210 716 -170 694 -130 706 L150 706 C200 694 250 716 300 676 C258 400 214 200 150 30 Z");
        upright.Form(inside, lining, 20);
        upright.Within(inside, _ =>
        {
            foreach (var fold in (string[])["M-110 240 C-150 400 -176 560 -190 720", "M-70 300 C-100 440 -120 560 -128 720", "M126 240 C176 400 206 560 224 720", "M86 300 C116 440 146 560 160 720"]) upright.Fold(fold, 32, lining, 0.9f);
            // The body keeps the light off.
            using var middle = Brush.Path("M-100 30 C-130 260 -150 460 -160 760 H200 C186 460 170 260 134 30 Z");
            upright.Stroke(middle, 60, lining.Line.WithAlpha(110), 22);
        });
        foreach (var edge in (string[])["M-116 30 C-176 200 -214 400 -250 690 C-236 702 -220 702 -206 698 C-190 440 -160 230 -108 70 Z", "M150 30 C214 200 258 400 300 676 C286 692 270 698 254 698 C236 440 200 230 140 70 Z"])
        {
            using var turned = Brush.Path(edge);
            upright.Form(turned, outside, 10);
        }
    }), 0.9f);

    /// <summary>An arm whose sleeve melts into the shoulder, and the hand that comes out of it.</summary>
    protected void Add(LayeredPicture picture, Arm arm, Action<SKCanvas> hand)
    {
        AddSleeve(picture, arm);
        AddHand(picture, arm, hand);
    }

    /// <summary>For those whose collar lies over the sleeve, but under the hand.</summary>
    protected void AddSleeve(LayeredPicture picture, Arm arm) =>
        picture.Add(canvas => Costume.PaintArm(canvas, arm, Skin), 0.9f, 1, canvas => arm.Melt(canvas, new(body.X, body.Y)));

    /// <summary>Once more the part of an arm that is raised before what lies over the sleeve.</summary>
    protected void AddForearm(LayeredPicture picture, Arm arm) => picture.Add(canvas =>
    {
        canvas.Save();
        arm.ClipToForearm(canvas);
        Costume.PaintArm(canvas, arm, Skin);
        canvas.Restore();
    }, 0.9f, 1, arm.MeltElbow);

    protected void AddHand(LayeredPicture picture, Arm arm, Action<SKCanvas> hand) => picture.Add(canvas =>
    {
        hand(canvas);
        if (Costume.Cuffs is { } cuffs) arm.Cuff(canvas, cuffs);
    }, 0.9f);

    /// <summary>Both hands, palm to palm.</summary>
    /// <param name="x">Where the wrists meet.</param>
    protected void AddJoinedHands(LayeredPicture picture, float x, float y) => picture.Add(canvas =>
    {
        JoinedHands.Paint(canvas, Skin, new(x, y));
        if (Costume.Cuffs is not { } cuffs) return;

        Left.Cuff(canvas, cuffs);
        Right.Cuff(canvas, cuffs);
    }, 0.9f);

    /// <summary>A hand that lies on something, its thumb up.</summary>
    /// <param name="turn">How far the wrist is bent.</param>
    protected void Rest(SKCanvas canvas, Arm arm, float turn = 0, float curl = 0.1f, float size = 1.04f, bool hasThumb = true, Tone? glove = null)
    {
        canvas.Save();
        canvas.Place(arm.Wrist.X, arm.Wrist.Y, arm.Direction + turn, size);
        if (MathF.Abs(arm.Direction) > 90) canvas.Scale(1, -1);
        RestingHand.Paint(canvas, glove ?? Skin, curl, hasThumb);
        canvas.Restore();
    }

    /// <summary>A fist round something that stands upright in units of its own.</summary>
    /// <param name="isLeft">The forearm comes from the left.</param>
    protected void Hold(SKCanvas canvas, float x, float y, float turn, float size, bool isLeft, Action<SKCanvas>? held = null, float heldSize = 1)
    {
        var side = isLeft ? -1 : 1;
        canvas.Save();
        canvas.Place(x, y, turn);
        canvas.Scale(side, 1);
        Hands.Fist(canvas, Skin, size, fist =>
        {
            fist.Scale(side * heldSize, heldSize);
            held?.Invoke(fist);
        });
        canvas.Restore();
    }

    /// <summary>An open hand, its palm to the viewer.</summary>
    /// <param name="isLeft">The forearm comes from the left.</param>
    protected void Open(SKCanvas canvas, float x, float y, float turn, float size, bool isLeft, Tone? glove = null) => canvas.At(x, y, turn, size, hand =>
    {
        if (!isLeft) hand.Scale(-1, 1);
        Hands.Open(hand, glove ?? Skin);
    });

    /// <summary>Hair that falls over the shoulders.</summary>
    protected void Strands(LayeredPicture picture) => picture.Add(canvas => InHead(canvas, () =>
    {
        foreach (var one in Looks.Style.OverShoulders) Hair.Paint(canvas, one, Looks.Hair);
    }), 0.8f);

    /// <summary>In body units, as if they stood upright.</summary>
    protected void InBody(SKCanvas canvas, Action<SKCanvas> paint) => canvas.At(body, upright => person.Posture.Paint(upright, paint));

    /// <summary>An arm as given for an upright body: its shoulder follows the way in which they stand.</summary>
    static Joints Bent(Human person, Placement body, Joints arm)
    {
        var place = SKMatrix.CreateTranslation(body.X, body.Y).PreConcat(SKMatrix.CreateRotationDegrees(body.Turn)).PreConcat(SKMatrix.CreateScale(body.Size, body.Size));
        return arm with { Shoulder = place.MapPoint(person.Posture.Bend(place.Invert().MapPoint(arm.Shoulder))) };
    }

    /// <summary>All that no face changes, from the back to the front. Hair follows the head.</summary>
    sealed record Parts(Layer Behind, Layer HairBehind, Layer Body, Layer Hair);
}
