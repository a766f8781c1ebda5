using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>お壱, sixty years beside the fire.</summary>
sealed partial class Oichi() : Human(3010200, "お壱")
{
    public override Looks Looks { get; } = new(
        Complexion.Weathered.Lighter(0.2f), Hair: new(0xdc, 0xd8, 0xe2), Eyes: new(0x8a, 0x6a, 0x54), Cloth: new(0x76, 0x50, 0x6e), Trim: new(0xe8, 0xd8, 0xc0),
        Hairstyle.Bun, Headgear.Hairpin) { Features = s_face };

    // A little bent, and as broad as her apron.
    public override Posture Posture { get; } = new(Shoulders: 3, Hips: -2, Sway: 8, Turn: 6) { Build = (0.96f, 1.08f, 1.08f) };

    public override Costume Costume => new InnRobe(Looks.Cloth, Tone.Warm(Looks.Trim), Looks.Cloth.Darker(0.15f), 1);

    public override Portrait AtRest => field ??= new OichiAtRest();

    public override OwnPlace Home => new(Views.Moved(Hearth.Paint, 0, -66));

    public override float Lowered => 45;
}
