/*
 * Adds the cape behind the person, and in front a forearm with a fist round the staff.
 */
namespace Tomoshibi.Content.Art;

/// <summary>紫乃 shrinks into her hood and is sorry for what comes now.</summary>
sealed class ShinoInBattle() : PersonInBattle(Cast.Shino, new(0xc8, 0x7c, 0xff), new(0x70, 0x34, 0xb0), new(902, 228, -12, 0.88f))
{
    protected override Face Face { get; } = new(Mouth.Whisper, 0.8f, -0.55f);

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => Cape(canvas, Looks.Cloth, Looks.Trim));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        // Drawn before the fist, which then covers its end at the wrist.
        Forearm(canvas, new(788, 580), new(772, 502), 26, Looks.Cloth, Looks.Trim);
        Fist(canvas, new(756, 462, -14, 84), Skin, held =>
        {
            // Must come before the staff, as scaling affects only later drawing.
            held.Scale(0.84f);
            Weapons.MoonStaff(held, Light);
        });
    });
}
