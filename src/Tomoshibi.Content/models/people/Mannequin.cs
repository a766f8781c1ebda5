/*
 * Carves a wooden figure from the same BodyShape as people, with a plain ball for a head, and
 * skins it to the skeleton that all people share, so costumes and motions made for those bones fit
 * it.
 */
namespace Tomoshibi.Content.Models;

/// <summary>The wooden figure that wears clothes in the equipment's pages, and stands in for who can't come.</summary>
static class Mannequin
{
    /// <summary>
    /// The picture comes back as an atlas that isn't painted yet; that is left to the caller.
    /// </summary>
    public static (SculptedMesh Mesh, Atlas Picture) Carve()
    {
        var (sculpture, picture) = (new Sculpture(), new Atlas(64));
        var wood = new Look(Sphere.Skin, new(0.86f, 0.70f, 0.52f), Anatomy.Torso)
        {
            Cell = picture.Add(50, 50, ClothPainter.Creased(new(0xf4, 0xec, 0xe4))),
        };
        // Uses the woman's sections, and draws into the sculpture above, as the ball does.
        var shape = new BodyShape(sculpture, isMale: false);
        sculpture.Ball(16, 10, wood with { Follow = Follows.Bone("head"), Surface = "head" }, Anatomy.Head + new Vector3(0, 2, 6), new(164, 196, 160));
        // Neck and trunk in one piece. The top at 800 lies inside the ball, whose lower end is at
        // 972 + 2 - 196 = 778.
        sculpture.Wrap(12, 7, wood with { Surface = "trunk" }, shape.Trunk(800, 360));
        sculpture.OnBothSides(() =>
        {
            // Begins before the shoulder, at -0.2 * 128 = -25.6 units along the arm, and thin, so
            // that its open end is hidden in the trunk.
            shape.Sleeve(wood with { Follow = Anatomy.Limb, Surface = "arms" }, -0.2f, 2.02f, 8, 6, 12, 34, 30, 28, 21);
            shape.Hand(wood with { Surface = "hands" });
            // The legs start at 392, above the trunk's lower end at 360, so the two overlap when a
            // thigh is lifted.
            shape.Leg(wood with { Follow = Anatomy.Leg, Surface = "legs" }, 8, 5, (392, 54), (300, 48), (215, 38), (110, 35));
            shape.Boot(wood with { Follow = Anatomy.Leg, Surface = "legs" }, wood.Color * 0.5f, 112);
        });
        sculpture.FindNormals();
        // Shaded by itself: no dusk and no lantern light, unlike a Figure.
        Shading.Shade(sculpture);
        return (SculptedMesh.Skinned(sculpture, Anatomy.Skeleton), picture);
    }
}
