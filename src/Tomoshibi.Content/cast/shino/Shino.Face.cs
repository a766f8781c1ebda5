/*
 * Sets the proportions of a face, with a callback that adds tired lines over the skin.
 */
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Shino
{
    // Nearly all eyes, which ask for pardon.
    static readonly Features s_face = new()
    {
        Turn = 31,
        Skull = new(Cheeks: 4, Chin: 9, Long: -5, Wide: -4),
        Eyes = new(1.12f, 1.24f) { Slant = -0.16f, Down = 4, Low = 26, Iris = 1.2f, Lashes = 0.7f, Second = new(0xff, 0xb8, 0xf0), Lid = new(0xa0, 0x60, 0xa8, 110) },
        Brows = new(Width: 4.5f, Slant: -0.26f, Up: 2, Length: 0.8f),
        Nose = Nose.Button,
        MouthWidth = 0.74f,
        // She sleeps badly.
        Marks = static (canvas, _) =>
        {
            // Two separate curves share one path, as the second M starts anew; alpha 90 lets about
            // two thirds of the skin show.
            using var tired = Brush.Path("M-8 77 C4 85 28 85 42 75 M-94 75 C-86 82 -66 83 -56 77");
            canvas.Stroke(tired, 5, new(0x80, 0x50, 0xa0, 90), 2);
        },
    };
}
