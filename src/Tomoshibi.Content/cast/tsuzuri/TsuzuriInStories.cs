using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>綴 writes down what is said, before anybody forgets it.</summary>
sealed class TsuzuriInStories() : TsuzuriPortrait(new(new(336, 586), new(262, 790), new(330, 762)), new(new(610, 588), new(692, 770), new(538, 664)))
{
    static readonly Tone s_cover = new SKColor(0x20, 0x68, 0x54);
    static readonly Tone s_paper = Tone.Warm(new(0xfa, 0xf2, 0xe2));

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Right, canvas => Hold(canvas, 502, 640, 14, 78, isLeft: false, Pen));
        picture.Add(canvas => canvas.At(418, 724, -8, 1, Book));
        Add(picture, Left, canvas => Rest(canvas, Left, -6));
        AddBraid(picture, "M530 366 C626 440 560 560 590 640");
    }

    /// <summary>Open towards her, so that its pages only look out over the covers.</summary>
    static void Book(SKCanvas canvas)
    {
        canvas.Form("M-118 -50 C-80 -74 -30 -70 0 -46 C30 -70 80 -74 118 -50 V0 H-118 Z", s_paper, 6);
        canvas.Form("M-126 -54 L0 -38 L126 -54 V84 L0 102 L-126 84 Z", s_cover, 14);
        canvas.Stroke("M-112 -36 L-14 -24 V82 L-112 68 Z M112 -36 L14 -24 V82 L112 68 Z", 3.2f, Tone.Brass.Color);
        canvas.Stroke("M0 -38 V102", 7, s_cover.Line.WithAlpha(150));
    }

    static void Pen(SKCanvas canvas) => canvas.Form("M-6 -112 C-6 -118 6 -118 6 -112 V90 H-6 Z", new SKColor(0xdc, 0xb4, 0x70), 4, 4);
}
