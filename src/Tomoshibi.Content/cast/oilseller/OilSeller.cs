/*
 * Describes the oil seller: her looks are made once with her, while costume and figure are derived
 * from them at each read.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>Sells oil, and has kept enough for herself.</summary>
sealed class OilSeller() : Human(3020100, "町の人")
{
    public override Looks Looks { get; } = new(
        Complexion.Fair, Hair: new(0x6d, 0x4c, 0x41), Eyes: new(0x82, 0x60, 0x47), Cloth: new(0x4c, 0x70, 0x74), Trim: new(0xe4, 0xd0, 0xa4),
        Hairstyle.Parted)
    {
        Features = new()
        {
            Skull = new(Cheeks: 2, Chin: 20, Jaw: 0.2f, Long: 3),
            Eyes = new(0.96f, 0.82f) { Slant = -0.08f, Low = 20, Lashes = 0.6f },
            Brows = new(Width: 7, Slant: -0.08f, Up: 4),
        },
    };

    /// <summary>
    /// Cloth and trim follow her looks, but the skirt has a colour of its own and must be changed
    /// by hand to match.
    /// </summary>
    public override Costume Costume => new Robe(Looks.Cloth, Looks.Trim, new SKColor(0x3c, 0x5a, 0x60), 0.94f);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, -70, 132),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Wave) { Shoes = Shoes.Sandals },
    };
}
