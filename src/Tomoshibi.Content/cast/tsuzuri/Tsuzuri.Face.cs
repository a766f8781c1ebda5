using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Tsuzuri
{
    // Gentle eyes that droop behind her glasses.
    static readonly Features s_face = new()
    {
        Turn = 37,
        Skull = new(Cheeks: 4, Chin: 19, Long: -1, Wide: -7),
        Eyes = new(1.02f, 0.86f) { Slant = -0.14f, Flat = 0.3f, Low = 21, Lashes = 0.9f, Iris = 0.98f, Second = new(0xc0, 0xd4, 0xff) },
        Brows = new(Width: 4, Slant: -0.14f, Up: 7, Length: 0.96f, Arch: 2),
        Nose = Nose.Fine,
        MouthWidth = 0.9f,
        MouthDown = 4,
        Lips = new(0xec, 0xa8, 0xa4),
        Glasses = new(Tone.Brass.Color, Size: 1.12f, Down: 2, Height: 0.96f, Thick: 3),
    };
}
