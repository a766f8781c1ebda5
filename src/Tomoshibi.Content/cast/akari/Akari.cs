/*
 * Defines 灯 by what the pictures and the figure draw on. Looks comes first: costume and figure are
 * derived from it at each access, so a colour changed there reaches both. The portraits are made
 * when first asked for and then kept.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>灯, the lamp keeper's girl with the last ember.</summary>
sealed partial class Akari() : Comrade(100100, "灯")
{
    /// <summary>
    /// AkariWaits copies these with the lashes set to 0, so whatever else is changed here shows in
    /// that picture too.
    /// </summary>
    public override Looks Looks { get; } = new(
        Complexion.Fair, Hair: new(0xe0, 0x5a, 0x30), Eyes: new(0xf0, 0x9a, 0x2c), Cloth: new(0x3a, 0x4e, 0xa6), Trim: new(0xf2, 0x8c, 0x3c),
        Hairstyle.Bob)
    {
        // Bright eyes, firm brows, a face like a heart.
        Features = new()
        {
            Turn = 33,
            Skull = new(Cheeks: 5, Chin: 12, Wide: 4),
            Eyes = new(1.1f, 1.12f) { Slant = 0.1f, Iris = 1.1f, Lashes = 0.9f, Second = new(0xff, 0xe0, 0x58) },
            Brows = new(Width: 8, Slant: 0.05f),
            Marks = static (canvas, skin) => Marks.Freckles(canvas, skin, -34, 78),
        },
    };

    // Ready to go, one hip out.
    public override Posture Posture { get; } = new(Shoulders: 6, Hips: -8, Sway: 26, Turn: 6) { Build = (0.98f, 1, 1) };

    /// <summary>
    /// The waist of 0.9 narrows only what CapedTunic multiplies by it: the skirt's upper left
    /// corner comes from -92 to -82.8, while its hem stays as wide.
    /// </summary>
    public override Costume Costume => new CapedTunic(Looks.Cloth, Looks.Trim, 0.9f);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 126),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Flame),
    };

    /// <summary>
    /// Each portrait asks Cast.Akari for her when it is made. That is why it waits for the first
    /// access, and isn't made in an initializer while she herself is still being built.
    /// </summary>
    public override Portrait AtRest => field ??= new AkariAtRest();

    public override Portrait InStories => field ??= new AkariInStories();

    public override Portrait Lively => field ??= new AkariLively();

    public override Portrait Angry => field ??= new AkariAngry();

    public override Portrait Low => field ??= new AkariLow();

    public override Portrait Thankful => field ??= new AkariThankful();

    public override Portrait Fighting => field ??= new AkariFights();

    public override Portrait Waiting => field ??= new AkariWaits();

    /// <summary>
    /// Her portraits take the light of the sword from here, so painting one of them can be what
    /// first makes this.
    /// </summary>
    public override PersonInBattle InBattle => field ??= new AkariInBattle();

    public override OwnPlace Home => new(FirstEvening.Camp, -110);

    // The campfire.
    public override Lamp Lamp { get; } = new(110, 540, 290, new(0x70, 0x48, 0x68));

    public override BandSign Band => new(BandPatterns.Rings, "DriftFlame");

    public override Burden? OnBack => new(88, 20, 212, 0.8f, Weapons.Sword);

    public override float Lowered => 22;
}
