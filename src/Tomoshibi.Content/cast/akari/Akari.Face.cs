using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Akari
{
    // Bright eyes, firm brows, a face like a heart.
    static readonly Features s_face = new()
    {
        Turn = 33,
        Skull = new(Cheeks: 5, Chin: 12, Wide: 4),
        Eyes = new(1.1f, 1.12f) { Slant = 0.1f, Iris = 1.1f, Lashes = 0.9f, Second = new(0xff, 0xe0, 0x58) },
        Brows = new(Width: 8, Slant: 0.05f),
        Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -34, 78),
    };
}
