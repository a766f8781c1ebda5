using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>灯 holds on to her own arm, the lantern at her belt.</summary>
sealed class AkariLow() : AkariInCompany(new(new(342, 584), new(282, 766), new(530, 700)), new(new(610, 590), new(664, 784), new(632, 950)))
{
    protected override void Before(LayeredPicture picture)
    {
        picture.Add(canvas => canvas.At(592, 936, 4, 1, Props.Lantern));
        Add(picture, Right, canvas => Rest(canvas, Right, 0, 0.2f));
        Shoulders(picture);
        Add(picture, Left, canvas => Rest(canvas, Left, -10, 0.2f));
    }
}
