using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content;

partial class Momoka
{
    public override Person Figure => new(
        Hair: new(0xe8, 0x9c, 0xa8), Eyes: new(0xe6, 0xc0, 0x3a), Complexion.Fair, HairFront.Wavy, HairBack.Twintails,
        new(Models.FlouncedDress.Sew), Cloth: new(0x5a, 0x3c, 0x78), Trim: new(0xf0, 0x8c, 0xa4), Headgear.Ears)
    {
        Features = s_face,
        Rest = new(Mouth.Grin),
        Attire = new(Sign.Paw) { Prop = Prop.Tail, Legs = new(0xd8, 0x84, 0xa0) },
    };
}
