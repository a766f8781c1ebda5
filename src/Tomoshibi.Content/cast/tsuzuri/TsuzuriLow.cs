using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 hides behind her book as far as it reaches.</summary>
sealed class TsuzuriLow() : TsuzuriPortrait(new(new(336, 586), new(268, 776), new(362, 724)), new(new(610, 588), new(680, 778), new(526, 716)))
{
    public override Face Face { get; } = new(Mouth.Sad, 0.7f, -0.4f);

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Left);
        AddSleeve(picture, Right);
        AddBraid(picture);
        picture.Add(canvas => canvas.At(14, -96, 0, 1, Props.Book));
        picture.Add(canvas => canvas.At(442, 670, -7, 1, Fingers), 0.9f);
    }

    // Round the edges of the book. Her thumbs are behind it.
    void Fingers(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            foreach (var (y, length) in ((float, float)[])[(78, 30), (60, 37), (41, 39), (22, 35)])
            {
                using var finger = Ribbon.Limb(new(side * 110, y + 3), 10, new(side * (110 - length), y), 8.4f);
                canvas.Form(finger, Skin, 5, 4.4f);
            }
        }
    }
}
