using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Akari
{
    public override Person Figure => new(Looks, new(Models.CapedTunic.Sew, HidesArms: true))
    {
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 126),
        Rest = new(Mouth.Smile),
        Attire = new(Sign.Flame),
    };
}
