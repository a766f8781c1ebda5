/*
 * Chooses the outfit for a person and adds the prop afterwards. Sew hands the tailor to the class
 * that belongs to the outfit, and Covers tells which surfaces of the body are hidden by it. The
 * two have to agree: an outfit whose sleeves cover the arms must be named in Covers too.
 */
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>All outfits.</summary>
static class Wardrobe
{
    public static void Sew(Tailor tailor)
    {
        // A new outfit needs its own case. Without one nothing but the prop would be made, while
        // Covers would still name trunk and legs.
        switch (tailor.Person.Outfit)
        {
            case Outfit.Cloak: Cloak.Sew(tailor); break;
            case Outfit.Robe: Robe.Sew(tailor); break;
            case Outfit.Armour: Armour.Sew(tailor); break;
            case Outfit.Coat: Coat.Sew(tailor); break;
            case Outfit.Dress: Dress.Sew(tailor); break;
            case Outfit.InnRobe: InnRobe.Sew(tailor); break;
            case Outfit.StudentCoat: StudentCoat.Sew(tailor); break;
            case Outfit.MoonCloak: MoonCloak.Sew(tailor); break;
            case Outfit.ShrineDress: ShrineDress.Sew(tailor); break;
            case Outfit.MonkRobe: MonkRobe.Sew(tailor); break;
            case Outfit.ScholarRobe: ScholarRobe.Sew(tailor); break;
            case Outfit.LacedArmour: LacedArmour.Sew(tailor); break;
            case Outfit.FireworkCoat: FireworkCoat.Sew(tailor); break;
            case Outfit.FlouncedDress: FlouncedDress.Sew(tailor); break;
            case Outfit.DawnDress: DawnDress.Sew(tailor); break;
            case Outfit.StarDress: StarDress.Sew(tailor); break;
        }

        // Stands outside the switch, so that every outfit can have a prop.
        Props.Add(tailor);
    }

    /// <summary>The surfaces of the body that the outfit lies over.</summary>
    public static string[] Covers(Person person) => person.Outfit switch
    {
        Outfit.Cloak or Outfit.MoonCloak or Outfit.Coat or Outfit.StudentCoat or Outfit.FireworkCoat or Outfit.Armour or Outfit.LacedArmour => ["trunk", "legs", "arms"],
        _ => ["trunk", "legs"],
    };
}
