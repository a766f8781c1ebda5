using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Momoka
{
    // A cat's slanting eyes, far apart.
    static readonly Features s_face = new()
    {
        Turn = 35,
        Skull = new(Cheeks: 9, Chin: 7, Long: -6, Wide: 6),
        Eyes = new(1.1f, 1) { Slant = 0.24f, Apart = 1.1f, Down = 2, Iris = 1.05f, HasSlitPupils = true, Lashes = 1.2f, Second = new(0xff, 0xf4, 0x90) },
        Brows = new(Slant: 0.1f, Up: 5, Length: 0.8f, Arch: 2),
        Nose = Nose.Button,
        MouthWidth = 1.08f,
    };
}
