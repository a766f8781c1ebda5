using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content;

/// <summary>Unloads the boats that still come.</summary>
sealed partial class Docker() : Passerby(3020200, "町の人")
{
    public override Costume Costume => new LongCoat(new SKColor(0x40, 0x4c, 0x78), new SKColor(0xe0, 0xdc, 0xd0), new SKColor(0x6c, 0x74, 0x94), 1);
}
