namespace Tomoshibi.Content.Art;

/// <summary>灯 has her sword at the shoulder, a hand on her hip and a burning lantern at the belt.</summary>
sealed class AkariAtRest() : AkariPortrait(new(new(342, 584), new(236, 748), new(376, 862)), new(new(610, 590), new(682, 776), new(616, 746)))
{
    protected override void Behind(LayeredPicture picture) => Cape(picture, Looks.Trim, Looks.Cloth);

    protected override void Before(LayeredPicture picture)
    {
        Add(picture, Left, canvas => Rest(canvas, Left, -14, 0.14f, hasThumb: false));
        picture.Add(canvas => canvas.At(592, 936, 4, 1, Props.Lantern));
        Add(picture, Right, canvas => Hold(canvas, 578, 724, 27, 90, isLeft: false, held => Weapons.Sword(held, Cast.Akari.InBattle.Light)));
        Shoulders(picture);
    }
}
