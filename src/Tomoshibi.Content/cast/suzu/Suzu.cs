using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>鈴, the firework maker's daughter.</summary>
sealed partial class Suzu() : Comrade(100700, "鈴")
{
    public override Looks Looks { get; } = new(
        new(0xfc, 0xd8, 0xbc), Hair: new(0xc8, 0x3c, 0x40), Eyes: new(0x3c, 0xb8, 0x9c), Cloth: new(0x3a, 0x3c, 0x5c), Trim: new(0xf0, 0xb0, 0x3c),
        Hairstyle.Swept, Headgear.HairTie)
    {
        // Half shut with confidence.
        Features = new()
        {
            Turn = 44,
            Skull = new(Cheeks: -5, Chin: 9, Jaw: 0.45f, Long: 5, Wide: -3),
            Eyes = new(1.12f, 0.84f) { Slant = 0.2f, Flat = 0.65f, Low = 19, Iris = 0.92f, Lashes = 1.4f, Second = new(0xa8, 0xf8, 0xc8), Lid = new(0xc8, 0x44, 0x50, 140) },
            Brows = new(Width: 6, Slant: 0.2f, Up: 3, Length: 1.04f, Arch: 3),
            Nose = Nose.Pointed,
            MouthWidth = 1.08f,
            MouthDown = 1,
            Lips = new(0xd8, 0x38, 0x48),
            Marks = static (canvas, _) => Marks.Mole(canvas, -14, 132),
        },
    };

    // Proud, with all her weight on one hip.
    public override Posture Posture { get; } = new(Shoulders: -8, Hips: 10, Sway: -30, Turn: 10) { Build = (1.02f, 0.92f, 1.02f) };

    public override Costume Costume => new FireworkCoat(Looks.Cloth, Looks.Trim, new SKColor(0x84, 0x24, 0x34), 0.92f);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, 36, 152),
        Rest = new(Mouth.Smirk, 0.94f, 0.15f),
        Attire = new(Sign.Spark) { Prop = Prop.Rockets },
    };

    public override Portrait AtRest => field ??= new SuzuAtRest();

    public override Portrait InStories => field ??= new SuzuInStories();

    public override Portrait Lively => field ??= new SuzuLively();

    public override Portrait Low => field ??= new SuzuLow();

    public override PersonInBattle InBattle => field ??= new SuzuInBattle();

    public override OwnPlace Home => new(LastFirework.Unwatched);

    // The sparkler.
    public override Lamp Lamp { get; } = new(118, 312, 330, new(0x60, 0x48, 0x80));

    public override BandSign Band => new(BandPatterns.Rings, "DriftGlint");

    public override Burden? OnBack => new(40, 250, 24, 0.86f, Weapons.Gun);

    public override float Lowered => 13;
}
