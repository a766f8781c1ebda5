/*
 * Builds a figure from the looks and the student coat at each read, with freckles and a shy blush.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Sora
{
    public override Person Figure => new(Looks, Models.StudentCoat.Outfit)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 132),
        Rest = new(Mouth.Shy, 1, -0.5f) { Blush = 1.2f },
        Attire = new(Sign.Star) { IsMale = true },
    };
}
