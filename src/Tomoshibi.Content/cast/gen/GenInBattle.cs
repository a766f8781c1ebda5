/*
 * Paints Gen for battle in two layers: the cape behind him, then a forearm and a gloved fist with
 * the great sword in front.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>厳 stands like a gatepost, the great sword a wall before him.</summary>
sealed class GenInBattle() : PersonInBattle(Cast.Gen, new(0xc8, 0xd4, 0xf0), new(0x5c, 0x6c, 0x98), new(916, 196, -2, 0.86f))
{
    static readonly Tone s_glove = new SKColor(0x8a, 0x62, 0x48);

    protected override Face Face { get; } = new(Mouth.Stare, 0.6f, 0.78f) { Blush = 0 };

    protected override float Size => 1.12f;

    protected override void Behind(LayeredPicture picture) => picture.Add(canvas => Cape(canvas, Looks.Trim, Looks.Trim.Darker(0.35f)));

    protected override void InFront(LayeredPicture picture) => picture.Add(canvas =>
    {
        Forearm(canvas, new(778, 590), new(762, 508), 36, Looks.Cloth, Looks.Cloth.Lighter(0.15f));
        // The fist follows the forearm so that it covers the wrist.
        Fist(canvas, new(742, 452, -7, 118), s_glove, held =>
        {
            // Moved before it is scaled, the sword shifts by a full 20; the other way round it
            // would be 18.4.
            held.Translate(0, -20);
            held.Scale(0.92f);
            Weapons.GreatSword(held, Light);
        });
    });
}
