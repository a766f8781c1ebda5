/*
 * Gathers what makes up this comrade: looks, posture, costume, portraits and settings. Looks is
 * the source for much of the rest, as Costume takes cloth and trim from it and Figure takes both.
 * An initializer makes its value once, an arrow with new makes a fresh object at each read, and an
 * arrow with field makes its object at the first read and keeps it.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>拳, who strikes the bell with his fists.</summary>
sealed partial class Ken() : Comrade(100500, "拳")
{
    public override Looks Looks { get; } = new(
        Complexion.Tanned, Hair: new(0x3c, 0x34, 0x40), Eyes: new(0xb8, 0x60, 0x2c), Cloth: new(0xee, 0x80, 0x34), Trim: new(0xff, 0xf0, 0xd4),
        Hairstyle.Bristles, Headgear.Headband)
    {
        // Round eyes, round cheeks, and a tooth that hasn't grown yet.
        Features = new()
        {
            Turn = 27,
            Skull = new(Cheeks: 9, Chin: 20, Jaw: 0.1f, Long: -6, Wide: 4),
            Eyes = new(0.98f, 1.08f) { Apart = 1.08f, Down = 7, Low = 25, Lashes = 0, Iris = 0.94f },
            Brows = new(Width: 13, Slant: 0.14f, Up: -2, Length: 0.86f),
            Nose = Nose.Button,
            MouthWidth = 1.16f,
            Marks = static (canvas, _) => Marks.Plaster(canvas, 46, 92, 28),
        },
        HasGap = true,
    };

    // Short and square.
    public override Posture Posture { get; } = new(Shoulders: 5, Hips: -4, Sway: 14, Turn: -14) { Build = (1.08f, 1.12f, 1.08f) };

    /// <summary>
    /// The last number is the waist, by which the robe multiplies its widths: a point at 120 comes
    /// to 117.6.
    /// </summary>
    public override Costume Costume => new MonkRobe(Looks.Cloth, Tone.Warm(Looks.Trim), Legs, 0.98f);

    public override SKColor Legs => new(0x54, 0x3c, 0x54);

    /// <summary>
    /// This plaster is placed for a face seen from the front. The one in Features is placed for the
    /// turned face, so a change to one has to be made to the other as well.
    /// </summary>
    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 82, 144, 14),
        Rest = new(Mouth.Grin, 1, 0.1f),
        Attire = new(Sign.Bell) { IsMale = true, Shoes = Shoes.Wraps, Leather = new(0xd8, 0xb4, 0x70), Prop = Prop.Beads },
    };

    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100530] = static canvas => HeadwearIcons.Headband(canvas, "気", new(0xe0, 0x70, 0x30)) };

    /// <summary>
    /// KenAtRest hands Cast.Ken to its base. Made at first use, it doesn't reach for the cast while
    /// this object is still being built.
    /// </summary>
    public override Portrait AtRest => field ??= new KenAtRest();

    public override Portrait InStories => field ??= new KenInStories();

    public override Portrait Lively => field ??= new KenLively();

    public override Portrait Low => field ??= new KenLow();

    public override PersonInBattle InBattle => field ??= new KenInBattle();

    public override bool LooksRight => true;

    public override OwnPlace Home => new(LastBell.Empty);

    // The town below the bell.
    public override Lamp Lamp { get; } = new(480, 620, 420, new(0x60, 0x50, 0x88));

    // The name of his skill gets less room, as his fist needs it.
    public override BandSign Band => new(BandPatterns.Checks, "DriftGlint") { NameWidth = 462 };

    public override float Lowered => 30;
}
