using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>Sells oil, and has kept enough for herself.</summary>
sealed partial class OilSeller() : Passerby(3020100, "町の人")
{
    public override Costume Costume => new Robe(new SKColor(0x4c, 0x70, 0x74), new SKColor(0xe4, 0xd0, 0xa4), new SKColor(0x3c, 0x5a, 0x60), 0.94f);
}
