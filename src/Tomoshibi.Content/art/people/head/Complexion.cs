/*
 * Four skin colours, from light to dark; their reds stay above the 0xd0 below which Hands.Nail
 * paints nothing.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Skins that several people have.</summary>
static class Complexion
{
    public static readonly SKColor Pale = new(0xff, 0xec, 0xe0);
    public static readonly SKColor Fair = new(0xff, 0xe2, 0xcc);
    public static readonly SKColor Tanned = new(0xf4, 0xc8, 0xa2);
    public static readonly SKColor Weathered = new(0xe2, 0xb0, 0x8c);
}
