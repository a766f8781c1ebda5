using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>澪, the shrine maiden of the water mirror.</summary>
sealed partial class Mio() : Comrade(100400, "澪")
{
    public override Looks Looks { get; } = new(
        Complexion.Pale, Hair: new(0x34, 0x50, 0x8c), Eyes: new(0x3c, 0x9c, 0xe8), Cloth: new(0xf2, 0xf4, 0xfc), Trim: new(0x5a, 0xb0, 0xe4),
        Hairstyle.Long, Headgear.Flower) { Features = s_face };

    // Upright and slim.
    public override Posture Posture { get; } = new(Shoulders: 2, Hips: -3, Sway: 10, Turn: 14) { Build = (0.92f, 0.92f, 0.96f) };

    // White turns violet in the shade, not grey.
    public override Costume Costume => new ShrineRobe(new(Looks.Cloth, new(0xc6, 0xbe, 0xe2)), Looks.Trim, new SKColor(0x34, 0x68, 0xb8), 0.9f);

    public override Portrait AtRest => field ??= new MioAtRest();

    public override Portrait Lively => field ??= new MioLively();

    public override Portrait Low => field ??= new MioLow();

    public override PersonInBattle InBattle => field ??= new MioInBattle();

    public override OwnPlace Home => new(MoonBasin.Empty, -124);

    // The moon in the basin.
    public override Lamp Lamp { get; } = new(80, 420, 400, new(0x48, 0x54, 0x88));

    public override BandSign Band => new(BandPatterns.Waves, "DriftDrop");

    public override Action<SKCanvas, SKColor> Staff => Weapons.Staff;

    public override float Lowered => 10;
}
