using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

partial class Ken
{
    // Round eyes, round cheeks, and a tooth that hasn't grown yet.
    static readonly Features s_face = new()
    {
        Turn = 27,
        Skull = new(Cheeks: 9, Chin: 20, Jaw: 0.1f, Long: -6, Wide: 4),
        Eyes = new(0.98f, 1.08f) { Apart = 1.08f, Down = 7, Low = 25, Lashes = 0, Iris = 0.94f },
        Brows = new(Width: 13, Slant: 0.14f, Up: -2, Length: 0.86f),
        Nose = Nose.Button,
        MouthWidth = 1.16f,
        Marks = static (canvas, _) => Marks.Plaster(canvas, 46, 92, 28),
    };
}
