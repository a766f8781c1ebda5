using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>迅 has both hands on his spear.</summary>
sealed class JinFights() : JinPortrait(new(new(316, 574), new(216, 752), new(262, 744)), new(new(642, 574), new(690, 776), new(450, 900)))
{
    const float Turn = -30;

    public override Face Face { get; } = new(Mouth.Firm, 0.78f, 0.7f);

    protected override void Behind(LayeredPicture picture) { }

    protected override void Before(LayeredPicture picture)
    {
        AddSleeve(picture, Right);
        AddSleeve(picture, Left);
        Shoulders(picture);
        AddHand(picture, Left, canvas => Grip(canvas, 300, 720, 0));
        AddHand(picture, Right, canvas => Grip(canvas, 410, 911, 220));
    }

    /// <param name="down">From the upper hand. The lower one paints only what runs through it.</param>
    void Grip(SKCanvas canvas, float x, float y, float down) => canvas.At(x, y, Turn, 1, hand => Hands.Fist(hand, Glove, 96, held =>
    {
        if (down > 0) held.ClipRect(new(-34, -50, 34, 50));
        held.Translate(0, -down);
        held.Scale(0.83f);
        Weapons.Spear(held, Cast.Jin.InBattle.Light);
    }));
}
