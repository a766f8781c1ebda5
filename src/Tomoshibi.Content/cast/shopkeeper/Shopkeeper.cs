/*
 * Describes a shopkeeper by number, name, looks, posture and costume; the robe takes its colours
 * from Looks, so a change there reaches the clothes too.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>市の主人, who keeps the shop at the market.</summary>
sealed class Shopkeeper() : Human(3030100, "市の主人")
{
    /// <summary>
    /// The headgear flags are joined with a bitwise or, so one value carries beard, glasses and
    /// cap. Lines holds five wrinkles in one path, each begun by its own M.
    /// </summary>
    public override Looks Looks { get; } = new(
        Complexion.Weathered, Hair: new(0xe4, 0xe0, 0xe8), Eyes: new(0x70, 0x5c, 0x48), Cloth: new(0x3c, 0x70, 0x70), Trim: new(0xf0, 0xd0, 0x90),
        Hairstyle.Veteran, Headgear.Beard | Headgear.Glasses | Headgear.Cap)
    {
        // Over his glasses he sees what you can pay.
        Features = new()
        {
            Turn = 36,
            Skull = new(Cheeks: 4, Chin: 26, Jaw: 0.4f),
            Eyes = new(0.88f, 0.72f) { Slant = -0.12f, Low = 16, Iris = 0.72f, Lashes = 0, Light = EyeLight.Small, Lash = new(0x40, 0x24, 0x28) },
            Brows = new(Width: 16, Slant: -0.16f, Up: 2, Length: 0.94f, Arch: 4, Grey: 0.7f),
            Nose = Nose.Round,
            Years = 1,
            Lines = "M50 40 L66 32 M52 48 L70 48 M50 56 L64 63 M-70 -26 C-48 -34 -18 -34 4 -28 M-62 -12 C-44 -19 -18 -19 0 -13",
            Glasses = new(Tone.Brass.Color, Size: 0.86f, Down: 28, Height: 0.6f, Thick: 3.4f),
        },
    };

    public override Posture Posture { get; } = new(Shoulders: -3, Hips: 3, Sway: -10, Turn: -8) { Build = (1.04f, 1.12f, 1.1f) };

    /// <summary>
    /// A new robe at each read; the trim goes through Tone.Warm first, unlike the cloth.
    /// </summary>
    public override Costume Costume => new Robe(Looks.Cloth, Tone.Warm(Looks.Trim), new SKColor(0x30, 0x50, 0x5c), 1.06f);
}
