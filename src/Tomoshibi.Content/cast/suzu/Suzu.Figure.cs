using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Suzu
{
    public override Person Figure => new(Looks, Models.FireworkCoat.Outfit)
    {
        Marks = static (canvas, _) => Marks.Mole(canvas, 36, 152),
        Rest = new(Mouth.Smirk, 0.94f, 0.15f),
        Attire = new(Sign.Spark) { Prop = Prop.Rockets },
    };
}
