using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>紫乃 clings to her staff with both hands.</summary>
sealed class ShinoAtRest() : ShinoPortrait(new(new(350, 606), new(272, 800), new(326, 740)), new(new(600, 606), new(662, 838), new(420, 850)))
{
    public override Face Face { get; } = new(Mouth.Shy, 0.84f, -0.5f) { Blush = 1.2f };

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => HoldStaff(canvas));
        Add(picture, Right, canvas => Hold(canvas, 358, 842, -11.4f, 78, isLeft: false, Lower, 0.87f));
        Shoulders(picture);
    }

    // Only what runs through the lower hand.
    void Lower(SKCanvas canvas)
    {
        canvas.ClipRect(new(-34, -50, 34, 50));
        canvas.Translate(0, -140);
        Weapons.MoonStaff(canvas, Looks.Trim);
    }
}
