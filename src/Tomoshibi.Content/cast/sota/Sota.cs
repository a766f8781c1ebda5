/*
 * Gathers all that sets the courier apart from other comrades: colours, face, posture, clothes,
 * portraits, home and what he carries. Looks, Posture and Lamp are made once with the object. The
 * portraits and the battle picture are made at their first read and then kept, whereas Costume,
 * Figure, Headwear, Home, Band and OnBack give a new object each time. Costume and Figure draw
 * their colours from Looks.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

/// <summary>颯太, the courier.</summary>
sealed partial class Sota() : Comrade(100300, "颯太")
{
    public override Looks Looks { get; } = new(
        Complexion.Tanned, Hair: new(0x9a, 0x66, 0x38), Eyes: new(0x48, 0xb0, 0x68), Cloth: new(0x3f, 0x8a, 0x62), Trim: new(0xf0, 0xd4, 0x88),
        Hairstyle.Windswept, Headgear.Headband)
    {
        // Always about to laugh.
        Features = new()
        {
            Turn = 29,
            Skull = new(Cheeks: 1, Chin: 19, Jaw: 0.4f, Wide: 2),
            Eyes = new(1.08f, 0.98f) { Slant = -0.03f, Low = 22, Lashes = 0, Second = new(0xb8, 0xf0, 0x78) },
            Brows = new(Width: 11, Slant: -0.05f, Up: 4, Length: 1.02f, Arch: 3),
            Nose = Nose.Upturned,
            MouthWidth = 1.3f,
            Marks = static (canvas, _) => Marks.Plaster(canvas, -40, 70, -8),
        },
    };

    // Springs from one leg to the other.
    public override Posture Posture { get; } = new(Shoulders: -9, Hips: 9, Sway: -34, Turn: 8) { Build = (0.97f, 0.92f, 0.94f) };

    /// <summary>
    /// Cloth and trim come from Looks; only the waistcoat's colour is set here.
    /// </summary>
    public override Costume Costume => new CourierCoat(Looks.Cloth, Looks.Trim, new SKColor(0x86, 0x58, 0x34), 1);

    public override Person Figure => new(Looks, Costume)
    {
        Marks = static (canvas, _) => FrontMarks.Plaster(canvas, 0, 104, -8),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Feather) { IsMale = true, Hem = 270, Legs = Legs, Under = new(0x8a, 0x5a, 0x38), Prop = Prop.Satchel },
    };

    public override SKColor Legs => new(0x7a, 0x62, 0x48);

    /// <summary>
    /// The key is his own number plus 30.
    /// </summary>
    public override Dictionary<int, Action<SKCanvas>> Headwear => new() { [100330] = static canvas => HeadwearIcons.Headband(canvas, "飛", new(0x38, 0x9c, 0x6c)) };

    /// <summary>
    /// This and the portraits below wait for their first read, because their constructors ask for
    /// Cast.Sota, which must exist by then.
    /// </summary>
    public override Portrait AtRest => field ??= new SotaAtRest();

    public override Portrait InStories => field ??= new SotaInStories();

    public override Portrait Lively => field ??= new SotaLively();

    public override Portrait Low => field ??= new SotaLow();

    public override PersonInBattle InBattle => field ??= new SotaInBattle();

    public override OwnPlace Home => new(Crossroads.Paint, 30);

    // Lamps on the road.
    public override Lamp Lamp { get; } = new(60, 470, 340, new(0x48, 0x5c, 0x88));

    public override BandSign Band => new(BandPatterns.Arrows, "DriftLeaf");

    public override Burden? OnBack => new(0, 220, 28, 0.95f, Weapons.Bow);

    public override float Lowered => 12;
}
