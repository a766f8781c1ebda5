/*
 * Describes a child from the town by looks, a dress and a figure. As a direct heir of Human it
 * needs no skills or cries, and keeps the defaults for whatever it doesn't override: a plain
 * posture, no bearing of its own and nothing on its back.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>Has never seen a morning.</summary>
sealed class Child() : Human(3020300, "町の人")
{
    public override Looks Looks { get; } = new(
        Complexion.Fair, Hair: new(0x92, 0x5c, 0x3e), Eyes: new(0x6d, 0x8b, 0x63), Cloth: new(0xb8, 0x54, 0x4c), Trim: new(0xf4, 0xe0, 0xb4),
        Hairstyle.TwoTails)
    {
        Features = new()
        {
            Skull = new(Cheeks: 10, Chin: 14, Long: -9),
            Eyes = new(1.06f, 1.2f) { Slant = 0.04f, Apart = 1.08f, Down = 8, Low = 27, Iris = 1.14f, Lashes = 0.5f },
            Brows = new(Width: 7, Slant: 0.05f, Up: 2, Length: 0.7f, Arch: 3),
            Nose = Nose.Button,
        },
    };

    /// <summary>
    /// Takes its colours from Looks, so they are changed there. Human's Legs darkens the same
    /// cloth.
    /// </summary>
    public override Costume Costume => new Dress(Looks.Cloth, Looks.Trim, 0.9f);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 138),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals },
    };
}
