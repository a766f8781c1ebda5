/*
 * Builds the figure afresh at each read from the looks and the cloak's outfit.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Shino
{
    public override Person Figure => new(Looks, Models.MoonCloak.Outfit)
    {
        Marks = static (canvas, _) =>
        {
            // The two curves mirror each other about x 0.
            using var tired = Brush.Path("M-88 122 C-76 131 -46 131 -34 120 M88 122 C76 131 46 131 34 120");
            canvas.Stroke(tired, 6, new(0x80, 0x50, 0xa0, 90), 2);
        },
        Rest = new(Mouth.Shy, 0.95f, -0.5f) { Blush = 1.2f },
        Attire = new(Sign.Crescent),
    };
}
