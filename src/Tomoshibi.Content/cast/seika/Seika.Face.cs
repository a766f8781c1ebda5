using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Seika
{
    // Stars in eyes that look at something far away.
    static readonly Features s_face = new()
    {
        Turn = 30,
        Skull = new(Cheeks: 9, Chin: 12, Long: -7),
        Eyes = new(1.14f, 1.14f) { Slant = -0.06f, Flat = 0.45f, Down = 6, Low = 26, Iris = 1.22f, Second = new(0x90, 0xf0, 0xff), Light = EyeLight.Stars, Lash = new(0x38, 0x30, 0x64), Lashes = 0.7f },
        Brows = new(Width: 4, Slant: -0.08f, Up: 6, Length: 0.74f, Arch: 2),
        Nose = Nose.Button,
        MouthWidth = 0.8f,
    };
}
