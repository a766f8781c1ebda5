/*
 * Puts 灯's figure together anew at each access: her looks, an outfit, freckles, a smile and the
 * flame sign.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Akari
{
    public override Person Figure => new(Looks, Models.CapedTunic.Outfit)
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 126),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Flame),
    };
}
