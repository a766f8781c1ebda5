using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>厳, thirty years at the gate.</summary>
sealed partial class Gen() : Comrade(100200, "厳")
{
    public override Looks Looks { get; } = new(
        Complexion.Weathered, Hair: new(0x86, 0x8a, 0x98), Eyes: new(0x8a, 0x74, 0x50), Cloth: new(0x5c, 0x62, 0x78), Trim: new(0x8c, 0x38, 0x38),
        Hairstyle.Veteran, Headgear.Beard) { Features = s_face };

    // A gate in armour.
    public override Posture Posture { get; } = new(Shoulders: -2, Hips: 2, Sway: -6, Turn: -16) { Build = (1.12f, 1.06f, 1) };

    public override Costume Costume => new Armour(Looks.Cloth, Looks.Trim, Looks.Trim, 1.12f);

    public override Portrait AtRest => field ??= new GenAtRest();

    public override Portrait Lively => field ??= new GenLively();

    public override Portrait Low => field ??= new GenLow();

    public override PersonInBattle InBattle => field ??= new GenInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(Checkpoint.Shut);

    // Snow in the moonlight.
    public override Lamp Lamp { get; } = new(500, 640, 460, new(0x54, 0x60, 0xa4));

    public override BandSign Band => new(BandPatterns.Tortoise, "DriftChip");

    public override Burden? OnBack => new(104, 10, 214, 0.98f, Weapons.GreatSword);
}
