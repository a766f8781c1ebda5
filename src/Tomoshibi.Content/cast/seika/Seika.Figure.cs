/*
 * Builds her figure anew at each reading, from her looks and the star dress's outfit, smiling and
 * with the star as her sign.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Seika
{
    public override Person Figure => new(Looks, Models.StarDress.Outfit)
    {
        Rest = new(Mouth.Smile, 0.95f, -0.3f),
        Attire = new(Sign.Star),
    };
}
