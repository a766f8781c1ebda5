using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Child
{
    public override Person Figure => new(
        Hair: new(0x7c, 0x50, 0x38), Eyes: new(0x5c, 0x74, 0x54), Complexion.Fair, HairFront.Straight, HairBack.Twintails,
        new(Models.Dress.Sew), Cloth: new(0xb8, 0x54, 0x4c), Trim: new(0xf4, 0xe0, 0xb4))
    {
        Features = Looks.Features,
        Marks = static (canvas, skin) => FrontMarks.Freckles(canvas, skin, 138),
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Flame) { Shoes = Shoes.Sandals },
    };
}
