/*
 * Describes a man of the town by data alone: his face and colours, his coat and his figure. Looks
 * is the source that Costume and Figure both read, so a change there reaches the two of them.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>Unloads the boats that still come.</summary>
sealed class Docker() : Human(3020200, "町の人")
{
    public override Looks Looks { get; } = new(
        Complexion.Tanned, Hair: new(0x54, 0x48, 0x4e), Eyes: new(0x6d, 0x57, 0x46), Cloth: new(0x40, 0x4c, 0x78), Trim: new(0xe0, 0xdc, 0xd0),
        Hairstyle.Bristles, Headgear.Headband)
    {
        Features = new()
        {
            Skull = new(Chin: 28, Jaw: 0.9f, Long: 3),
            Eyes = new(0.9f, 0.7f) { Flat = 0.4f, Low = 16, Iris = 0.78f, Lashes = 0, Light = EyeLight.Small },
            Brows = new(Width: 14, Slant: 0.02f, Up: -2, Length: 1.04f),
            Nose = Nose.Broad,
        },
    };

    /// <summary>
    /// Cloth and trim come from Looks; the third colour is repeated as Under in Figure, so change
    /// both together.
    /// </summary>
    public override Costume Costume => new Coat(Looks.Cloth, Looks.Trim, new SKColor(0x6c, 0x74, 0x94), 1);

    public override Person Figure => new(Looks, Costume)
    {
        Attire = new(Sign.Wave) { IsMale = true, Wide = 1.12f, Hem = 330, Legs = new(0x54, 0x50, 0x5c), Under = new(0x6c, 0x74, 0x94), Shoes = Shoes.Wraps },
    };
}
