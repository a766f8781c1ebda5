/*
 * Adds what the modelled coat has beyond its base: a scarf, loops and a small calendar at the hip.
 * The base sews first. The calendar is two plates placed in one turned and shifted space, so that
 * they move together.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class StudentCoat
{
    static readonly SKColor s_paper = new(0xfa, 0xf2, 0xe0), s_red = new(0xd0, 0x44, 0x40);

    public override void Sew(Tailor tailor)
    {
        base.Sew(tailor);
        Scarf.Wind(tailor, new(0x50, 0xa0, 0x98));
        Loops(tailor, tailor.Person.Trim, s_red, tailor.Person.Trim);

        // One leaf for each day, and none of them torn off in time.
        tailor.Sculpture.Within(Matrix4x4.CreateRotationY(0.95f) * Matrix4x4.CreateTranslation(136, 424, 88), () =>
        {
            var waist = Follows.Bone("waist");
            tailor.Sculpture.Plate(tailor.Plain(s_paper, waist), [new(-40, 28), new(40, 28), new(40, -52), new(-40, -52)], 22, 0.06f);
            // The red strip meets the page at 28 and is 3 wider on each side.
            tailor.Sculpture.Plate(tailor.Plain(s_red, waist), [new(-43, 54), new(43, 54), new(43, 28), new(-43, 28)], 30, 0.06f);
        });
    }
}
