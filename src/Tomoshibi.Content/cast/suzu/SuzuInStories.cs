using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>鈴 weighs a firework shell on her palm: a sparkler doesn't last as long as a talk.</summary>
sealed class SuzuInStories() : SuzuPortrait(new(new(336, 588), new(228, 774), new(260, 672)))
{
    protected override void Before(LayeredPicture picture)
    {
        base.Before(picture);
        picture.Add(canvas => canvas.At(202, 600, -12, 1, Shell));
        AddHand(picture, Left, canvas => CuppedHand.Paint(canvas, Skin, Left.Wrist, -160));
    }

    /// <summary>Of paper over powder, with its fuse.</summary>
    static void Shell(SKCanvas canvas)
    {
        canvas.Stroke("M0 -44 C4 -62 18 -60 20 -76", 6, Tone.Leather.Line);
        canvas.Ball(0, 0, 46, Tone.Warm(new(0xe8, 0xc8, 0x90)));
        canvas.Stroke("M-44 -8 C-20 6 20 6 44 -8", 13, new(0xc8, 0x38, 0x38));
        canvas.Stroke("M-16 -42 C-24 -14 -22 18 -12 43 M18 -41 C26 -14 24 18 14 42", 2.6f, new(0x90, 0x60, 0x40, 0xa0));
    }
}
