using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>All outfits.</summary>
static class Wardrobe
{
    public static void Sew(Tailor tailor)
    {
        switch (tailor.Person.Outfit)
        {
            case Outfit.Cloak: Cloak.Sew(tailor); break;
            case Outfit.Robe: Robe.Sew(tailor); break;
            case Outfit.Armour: Armour.Sew(tailor); break;
            case Outfit.Coat: Coat.Sew(tailor); break;
            case Outfit.Dress: Dress.Sew(tailor); break;
        }

        Props.Add(tailor);
    }

    /// <summary>The surfaces of the body that the outfit lies over.</summary>
    public static string[] Covers(Person person) => person.Outfit switch
    {
        Outfit.Dress => ["trunk", "legs"],
        Outfit.Robe => ["trunk", "legs"],
        _ => ["trunk", "legs", "arms"],
    };
}
