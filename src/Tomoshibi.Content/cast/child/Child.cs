using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>Has never seen a morning.</summary>
sealed partial class Child() : Passerby(3020300, "町の人")
{
    public override Costume Costume => new LacedDress(new SKColor(0xb8, 0x54, 0x4c), new SKColor(0xf4, 0xe0, 0xb4), 0.9f);
}
