using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Suzu
{
    // Half shut with confidence.
    static readonly Features s_face = new()
    {
        Turn = 44,
        Skull = new(Cheeks: -5, Chin: 9, Jaw: 0.45f, Long: 5, Wide: -3),
        Eyes = new(1.12f, 0.84f) { Slant = 0.2f, Flat = 0.65f, Low = 19, Iris = 0.92f, Lashes = 1.4f, Second = new(0xa8, 0xf8, 0xc8), Lid = new(0xc8, 0x44, 0x50, 140) },
        Brows = new(Width: 6, Slant: 0.2f, Up: 3, Length: 1.04f, Arch: 3),
        Nose = Nose.Pointed,
        MouthWidth = 1.08f,
        MouthDown = 1,
        Lips = new(0xd8, 0x38, 0x48),
        Marks = static (canvas, _) => Marks.Mole(canvas, -14, 132),
    };
}
