using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Mio
{
    // Long quiet eyes under half-lowered lids.
    static readonly Features s_face = new()
    {
        Turn = 38,
        Skull = new(Cheeks: -1, Chin: 16, Long: 5, Wide: -6),
        Eyes = new(1.22f, 0.88f) { Slant = 0.07f, Flat = 0.5f, Apart = 1.04f, Low = 21, Iris = 1.04f, Lashes = 1.4f, Second = new(0x8c, 0xf0, 0xf0), Lid = new(0x9c, 0x70, 0xc0, 120) },
        Brows = new(Width: 4, Slant: 0.06f, Up: 8, Length: 0.96f, Arch: 2),
        Nose = Nose.Slight,
        MouthWidth = 0.8f,
        MouthDown = 2,
        Lips = new(0xe8, 0x8c, 0x94),
        Marks = static (canvas, _) => Marks.Mole(canvas, 18, 78),
    };
}
