/*
 * Ties the number 100900 and a name to what a character looks like, wears, carries and lives in.
 * Looks is the source of the colours: Costume takes cloth and trim from it, and Figure takes both
 * Looks and Costume. Fixed values are built with the instance, Costume and Figure anew at each
 * read, and the portraits once, when first asked for.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>紫乃, who waits for the evening.</summary>
sealed partial class Shino() : Comrade(100900, "紫乃")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0x7c, 0x54, 0xb4), Eyes: new(0xd0, 0x78, 0xf0), Cloth: new(0x4c, 0x34, 0x78), Trim: new(0xa8, 0x7c, 0xd8),
        Hairstyle.Hooded, Headgear.Hood)
    {
        // Nearly all eyes, which ask for pardon.
        Features = new()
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
                // The first curve is 50 wide and the second 38, in keeping with a head that is
                // turned aside.
                using var tired = Brush.Path("M-8 77 C4 85 28 85 42 75 M-94 75 C-86 82 -66 83 -56 77");
                canvas.Stroke(tired, 5, new(0x80, 0x50, 0xa0, 90), 2);
            },
        },
    };

    // Makes herself small.
    public override Posture Posture { get; } = new(Shoulders: -5, Hips: 3, Sway: -12, Turn: 16) { Build = (0.86f, 0.92f, 0.96f) };

    /// <summary>
    /// Computed on reading, because an initializer may not refer to another instance property such
    /// as Looks.
    /// </summary>
    public override Costume Costume => new MoonCloak(Looks.Cloth, Looks.Trim, 0.9f);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) =>
        {
            using var tired = Brush.Path("M-88 122 C-76 131 -46 131 -34 120 M88 122 C76 131 46 131 34 120");
            canvas.Stroke(tired, 6, new(0x80, 0x50, 0xa0, 90), 2);
        },
        Rest = new(Mouth.Shy, 0.95f, -0.5f) { Blush = 1.2f },
        Attire = new(Sign.Crescent),
    };

    /// <summary>
    /// Made at the first read and kept. The portraits name Cast.Shino in their own constructors, so
    /// they are not built while this instance is still being constructed.
    /// </summary>
    public override Portrait AtRest => field ??= new ShinoAtRest();

    public override Portrait Lively => field ??= new ShinoLively();

    public override Portrait Angry => field ??= new ShinoAngry();

    public override Portrait Low => field ??= new ShinoLow();

    public override PersonInBattle InBattle => field ??= new ShinoInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(Hill.Evening);

    // Lanterns that rise over the town.
    public override Lamp Lamp { get; } = new(430, 180, 400, new(0x48, 0x48, 0x84));

    public override BandSign Band => new(BandPatterns.Waves, "DriftDrop");

    /// <summary>
    /// Hands over the method itself; the caller supplies canvas and colour.
    /// </summary>
    public override Action<SKCanvas, SKColor> Staff => Weapons.MoonStaff;

    public override float Lowered => 32;
}
