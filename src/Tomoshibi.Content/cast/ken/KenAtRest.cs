namespace Tomoshibi.Content.Art;

/// <summary>拳 has his hands behind his head.</summary>
sealed class KenAtRest() : KenPortrait(new(new(338, 604), new(182, 452), new(352, 330)), new(new(606, 604), new(772, 440), new(580, 320)))
{
    protected override void Behind(LayeredPicture picture)
    {
        foreach (var arm in (Arm[])[Left, Right])
        {
            picture.Add(canvas =>
            {
                Costume.PaintArm(canvas, arm, Skin);
                // The bandage in which he rings the temple's bell.
                arm.Cuff(canvas, Costume.Trim, 46, 0.58f);
            }, 0.9f);
        }

        base.Behind(picture);
    }
}
