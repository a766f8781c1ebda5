using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Hinata
{
    // The largest eyes and the smallest nose of all.
    static readonly Features s_face = new()
    {
        Turn = 26,
        Skull = new(Cheeks: 11, Chin: 16, Long: -9, Wide: 4),
        Eyes = new(1.16f, 1.3f) { Apart = 1.06f, Down = 9, Low = 28, Iris = 1.28f, Lashes = 0.8f, Second = new(0xff, 0xd0, 0x70) },
        Brows = new(Width: 7, Length: 0.62f, Arch: 4),
        Nose = Nose.Button,
        MouthWidth = 0.92f,
        MouthDown = -1,
    };
}
