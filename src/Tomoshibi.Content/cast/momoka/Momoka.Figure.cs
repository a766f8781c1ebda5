using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Person Figure => new(Looks, new(Models.FlouncedDress.Sew))
    {
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Paw) { Prop = Prop.Tail, Legs = Legs },
    };
}
