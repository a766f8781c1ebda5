/*
 * Paints the writing pose: the book first, then the left hand, the right hand with the brush, and
 * the braid. The braid gets a path of its own, which ends at y 640 instead of the usual 706.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 writes down what is said, before anybody forgets it.</summary>
sealed class TsuzuriInStories() : TsuzuriPortrait(new(new(336, 586), new(262, 778), new(320, 742)), new(new(610, 588), new(692, 750), new(542, 634)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(420, 712, -5, 0.7f, Weapons.Book));
        Add(picture, Left, canvas => Rest(canvas, Left, -6));
        Add(picture, Right, canvas => Hold(canvas, 504, 612, 10, 76, isLeft: false, Brush));
        AddBraid(picture, "M530 366 C626 440 560 560 590 640");
    }

    /// <summary>Wet with ink.</summary>
    static void Brush(SKCanvas canvas)
    {
        canvas.Form("M-6 -124 C-6 -130 6 -130 6 -124 V72 H-6 Z", new SKColor(0xdc, 0xb4, 0x70), 4, 4);
        // The tip starts at y 68, four units above the handle's lower end, so no gap shows between
        // them.
        canvas.Form("M-7 68 H7 C9 84 4 96 0 112 C-4 96 -9 84 -7 68 Z", new SKColor(0x34, 0x30, 0x50), 4, 4);
    }
}
