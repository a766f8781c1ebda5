using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Jin
{
    // As sharp as his spear.
    static readonly Features s_face = new()
    {
        Turn = 45,
        Skull = new(Cheeks: -6, Jaw: 0.85f, Long: 6, Wide: 1),
        Eyes = new(1.1f, 0.7f) { Slant = 0.17f, Flat = 0.6f, Low = 16, Iris = 0.74f, Lashes = 0.3f, Light = EyeLight.Small },
        Brows = new(Width: 10, Slant: 0.2f, Up: -3, Length: 1.08f),
        Nose = Nose.Straight,
        MouthDown = 3,
        Marks = static (canvas, _) => Marks.Scar(canvas, "M36 62 L18 104 M16 80 L38 88"),
    };
}
