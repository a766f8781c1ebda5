namespace Tomoshibi.Content.Art;

/// <summary>灯 has both hands over her eyes: she promised not to look before somebody comes.</summary>
sealed class AkariWaits() : PersonPortrait(Cast.Akari, new(0xff, 0xc2, 0x7a),
    new(438, 318, -3, 0.95f), new(455, 505, -3, 1.04f),
    new(new(342, 584), new(222, 640), new(318, 451)), new(new(610, 590), new(708, 622), new(502, 451)))
{
    public override Face Face { get; } = new(Mouth.Joy) { Near = Lid.Arch, Far = Lid.Arch, Anger = -0.25f, Blush = 1.2f };

    // No lash sticks out between her fingers.
    protected override Looks Looks { get; } = Cast.Akari.Looks with { Features = Cast.Akari.Looks.Features with { Eyes = Cast.Akari.Looks.Features.Eyes with { Lashes = 0 } } };

    protected override void Over(LayeredPicture picture)
    {
        Cover(Left, 4);
        Cover(Right, 19);

        void Cover(Arm arm, float turn)
        {
            // Its shoulder is under the cape, and mustn't shine there.
            picture.Add(canvas => Costume.PaintArm(canvas, arm, Skin), 0.9f, 0.6f, canvas => arm.Melt(canvas, new(456, 560)), canvas => InBody(canvas, Costume.PaintTrunk));
            picture.Add(canvas =>
            {
                Rest(canvas, arm, turn, 0, 1.24f, hasThumb: false);
                arm.Cuff(canvas, Costume.Trim);
            }, 0.9f);
        }
    }
}
