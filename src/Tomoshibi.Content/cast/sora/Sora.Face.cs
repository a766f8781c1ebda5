using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Sora
{
    // Looks at the sky even when it is a ceiling.
    static readonly Features s_face = new()
    {
        Turn = 28,
        Skull = new(Cheeks: 2, Chin: 15, Jaw: 0.15f, Long: 2, Wide: -3),
        Eyes = new(1.02f, 1.06f) { Slant = -0.1f, Apart = 0.98f, Low = 24, Iris = 0.92f, Lashes = 0, Second = new(0xa0, 0xf0, 0xf0) },
        Brows = new(Width: 8, Slant: -0.2f, Up: 7, Length: 0.8f, Arch: 2),
        Nose = Nose.Soft,
        MouthWidth = 0.94f,
        MouthDown = 2,
        Glasses = new(new(0x54, 0x40, 0x70), Size: 1.2f, Down: 3, Thick: 5),
        Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -30, 82),
    };
}
