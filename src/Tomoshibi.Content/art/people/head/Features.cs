using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What makes a face somebody's own, in the head's units. What it does at the moment is a <see cref="Face"/>.</summary>
sealed record Features
{
    /// <summary>Degrees by which the head is turned to the left, from 25 to 45: the less, the nearer is the face to the middle of the head.</summary>
    public float Turn { get; init; } = 40;

    public Skull Skull { get; init; } = new();

    public EyeShape Eyes { get; init; } = new();

    public BrowShape Brows { get; init; } = new();

    public Nose Nose { get; init; } = Nose.Soft;

    public float MouthWidth { get; init; } = 1;

    /// <summary>How much lower than usual the mouth is.</summary>
    public float MouthDown { get; init; }

    /// <summary>Painted or full lips.</summary>
    public SKColor? Lips { get; init; }

    /// <summary>Lines of age, from none to 1: whoever has some doesn't open the eyes as wide either.</summary>
    public float Years { get; init; }

    public string Lines { get; init; } = "";

    public GlassesShape Glasses { get; init; } = new(Tone.Brass.Color);

    /// <summary>Freckles, moles, plasters and scars.</summary>
    public Action<SKCanvas, Tone>? Marks { get; init; }

    /// <summary>1 for the turn of 40° for which hair and headgear are drawn.</summary>
    public float Aside => Turn / 40;

    /// <summary>Where the middle of the mouth lies.</summary>
    public SKPoint Mouth => new(-4 - 45 * Aside, 117 + MouthDown);

    /// <summary>Things near the middle of the face move by this when the head is turned less than by 40°.</summary>
    public float Shift => 45 * (1 - Aside);
}

/// <param name="Width">How thick they are: 4 for fine ones, up to 15.</param>
/// <param name="Slant">How much higher the outer end is, for each unit of length.</param>
/// <param name="Up">How much further from the eyes than usual.</param>
/// <param name="Grey">How much they have of the hair's colour: young people's are darker.</param>
sealed record BrowShape(float Width = 5, float Slant = 0, float Up = 0, float Length = 1, float Arch = 0, float Grey = 0);

enum EyeLight { Round, Stars, Small }

/// <summary>The shape of open eyes. Sizes are 1 for the usual girl's.</summary>
sealed record EyeShape(float Width = 1, float Height = 1)
{
    /// <summary>How much higher the outer corner is, for each unit of width; below 0 eyes droop.</summary>
    public float Slant { get; init; }

    /// <summary>From a round upper lid, 0, to a straight one that lies on the iris, 1.</summary>
    public float Flat { get; init; }

    /// <summary>How deep the lower lid hangs.</summary>
    public float Low { get; init; } = 24;

    public float Apart { get; init; } = 1;

    /// <summary>How much lower than usual they lie: low eyes are a child's.</summary>
    public float Down { get; init; }

    public float Iris { get; init; } = 1;

    /// <summary>The iris's colour at its foot, if it isn't a lighter one of the same.</summary>
    public SKColor? Second { get; init; }

    public EyeLight Light { get; init; }

    public bool HasSlitPupils { get; init; }

    /// <summary>How long the tips at the outer corner are: 0 for men and old people.</summary>
    public float Lashes { get; init; } = 1;

    public SKColor Lash { get; init; } = new(0x2a, 0x0e, 0x24);

    /// <summary>Paint or shadow on the upper lid.</summary>
    public SKColor? Lid { get; init; }
}
