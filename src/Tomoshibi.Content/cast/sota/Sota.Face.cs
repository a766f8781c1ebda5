using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Sota
{
    // Always about to laugh.
    static readonly Features s_face = new()
    {
        Turn = 29,
        Skull = new(Cheeks: 1, Chin: 19, Jaw: 0.4f, Wide: 2),
        Eyes = new(1.08f, 0.98f) { Slant = -0.03f, Low = 22, Lashes = 0, Second = new(0xb8, 0xf0, 0x78) },
        Brows = new(Width: 11, Slant: -0.05f, Up: 4, Length: 1.02f, Arch: 3),
        Nose = Nose.Upturned,
        MouthWidth = 1.3f,
        Marks = static (canvas, _) => Marks.Plaster(canvas, -40, 70, -8),
    };
}
