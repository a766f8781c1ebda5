/*
 * Builds all meshes and textures of one person in the constructor; afterwards the properties only
 * hand them out. Body, costume and head piece are sculpted first, and fill three atlases as they
 * go. Then each is shaded and turned into a mesh, in an order that matters: the body first and
 * whole, the head piece against the body with its hair, and the costume last, once hair and
 * covered skin are cut from the body. The atlases are painted at the end, when their cells have
 * been added.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>A whole person in their attire: body, clothes and head piece, each a model of its own.</summary>
sealed class Figure
{
    /// <summary>
    /// Side of the skin and cloth atlases, and the size at which the faces are painted.
    /// </summary>
    const int PictureSize = 512;

    /// <summary>
    /// Made in the constructor, since it needs the person's hair colour. SculptBody adds cells to
    /// it, so it has to exist before that call.
    /// </summary>
    readonly Atlas _skinPicture;
    readonly Atlas _clothPicture = new(PictureSize);
    /// <summary>
    /// Painted even for those without a head piece, so HeadPicture is there when HeadPiece is null.
    /// </summary>
    readonly Atlas _headPicture = new(32);

    public Figure(Person person)
    {
        _skinPicture = new(PictureSize, person.Hair.Darker(0.15f));
        Skeleton = person.Skeleton;
        var body = SculptBody(person);
        var costume = new Sculpture();
        // Finish reads this tailor's Flame, so the tailor has to be made before the first call of
        // Finish, even though that one shades only the body.
        var tailor = new Tailor(costume, _clothPicture, person);
        person.Costume.Sew(tailor);
        Props.Add(tailor);
        var headPiece = new Sculpture();
        new HeadPiece(headPiece, _headPicture).Build(person);

        // Costume and head piece can be worn with others, so the body is shaded without them.
        Finish(body);
        // Taken before KeepTriangles cuts the sculpture down below: the mesh needs the hair, and
        // also the skin that this costume covers, for when another one is worn.
        Body = SculptedMesh.Skinned(body, Skeleton);
        // Needs the hair, so it too comes before KeepTriangles. The face painter uses it further
        // down; it is disposed when the constructor ends.
        using var shadow = FringeShadow.Of(body, new(person.Looks.Features.Skull));
        if (headPiece.Triangles.Count > 0)
        {
            // The body still has its hair here, so the head piece is shaded with the hair around
            // it.
            Finish(headPiece, body);
            HeadPiece = SculptedMesh.Rigid(headPiece, Anatomy.Head);
        }

        // Others wear the costume, too: it is shaded without this person's hair, and follows only the bones that everybody has.
        var covered = person.Costume.Covers;
        // Changes the body sculpture for good, so nothing after this may rely on hair or covered
        // skin. The cat's tail goes as well: it is built from the hair's look and keeps its
        // Sphere.Hair, though its surface is called "cat".
        body.KeepTriangles(triangle => triangle.Look.Sphere != Sphere.Hair && !covered.Contains(triangle.Look.Surface));
        Finish(costume, body);
        Costume = SculptedMesh.Skinned(costume, Anatomy.Skeleton);

        // Painting waits until all sculpting is done, since building the shapes is what adds cells
        // to the atlases.
        Skin = _skinPicture.Paint();
        Faces = new FacePainter(person, shadow).Paint(PictureSize);
        (Cloth, HeadPicture) = (_clothPicture.Paint(), _headPicture.Paint());

        // Used for all three sculptures, so that they get the same light. What is passed as around
        // is taken into account in shading, but isn't finished again. Only those with a lantern
        // get its warm light.
        void Finish(Sculpture sculpture, params Sculpture[] around)
        {
            sculpture.FindNormals();
            Shading.Shade(sculpture, around);
            Shading.Dusk(sculpture);
            if (person.Attire.HasLantern) Shading.Warm(sculpture, tailor.Flame);
        }
    }

    /// <summary>
    /// The person's own, with the strands of their hair. Body is skinned to it, but Costume isn't.
    /// </summary>
    public Skeleton Skeleton { get; }

    public SculptedMesh Body { get; }

    /// <summary>
    /// Skinned to Anatomy.Skeleton, so it can't follow strands of hair or a tail.
    /// </summary>
    public SculptedMesh Costume { get; }

    /// <summary>
    /// Null when building it gave no triangles. It is rigid, and its place is told from
    /// Anatomy.Head.
    /// </summary>
    public SculptedMesh? HeadPiece { get; }

    public Texture Skin { get; }

    public Texture Faces { get; }

    public Texture Cloth { get; }

    public Texture HeadPicture { get; }

    /// <summary>
    /// Everything of the person that isn't costume or head piece: head, hair, tail, neck, arms,
    /// hands and underclothes. The Surface names given here are what a costume's Covers is compared
    /// with, so renaming one would leave that skin in the way when the costume is shaded.
    /// </summary>
    Sculpture SculptBody(Person person)
    {
        var sculpture = new Sculpture();
        // One white cell serves skin and linen alike: their colour comes from the Look. Hair is
        // the other way round, with a Look of plain one and its colour in the picture.
        var plain = _skinPicture.Add(16, 16, (canvas, _) => canvas.Clear(SKColors.White));
        var hair = new Look(Sphere.Hair, Vector3.One, Follows.Bone("head"))
        {
            Cell = _skinPicture.Add(220, 480, HairPainter.Paint(person.Hair)),
            Surface = "hair",
            Soften = HairShape.Soften,
        };
        new HeadShape(person.Looks.Features.Skull).Build(sculpture);
        var skin = new Look(Sphere.Skin, Tailor.Rgb(person.Looks.Skin), Follows.Bone("head")) { Cell = plain };
        new Hairdresser(sculpture, person, hair, skin with { Surface = "face" }, plain).Build();
        if (person.Attire.Prop == Prop.Tail) CatTail.Build(sculpture, hair);

        var shape = new BodyShape(sculpture, person.Attire.IsMale);
        // The sections begin at 768, and SectionAt doesn't go on beyond them: at 860 the neck is
        // as wide as at 768. So it rises straight into the head and leaves no gap below the chin.
        sculpture.Wrap(10, 2, skin with { Follow = Anatomy.Torso, Surface = "neck" }, shape.Trunk(860, 700));
        sculpture.OnBothSides(() =>
        {
            // No Follow is needed here: Hand sets its own for the back, the fist and the open
            // fingers.
            shape.Hand(skin with { Surface = "hands" });
            // The arm ends at 2.04, about 5 units past the wrist (0.04 of the forearm's 118),
            // inside the hand, which begins 26 units before it. So no gap shows between them.
            shape.Sleeve(skin with { Follow = Anatomy.Limb, Surface = "arms" }, 0.2f, 2.04f, 6, 4, 29, 29, 27, 25, 15);
        });
        Underclothes(sculpture, shape, plain);
        return sculpture;
    }

    /// <summary>For who has taken off everything else.</summary>
    static void Underclothes(Sculpture sculpture, BodyShape shape, Cell plain)
    {
        // The skirt below keeps the surface "trunk", and the boots keep "legs": a costume that
        // covers one of these takes both of its parts away.
        var linen = new Look(Sphere.Cloth, new(0.94f, 0.90f, 0.84f), Anatomy.Torso) { Cell = plain, Surface = "trunk" };
        sculpture.Wrap(10, 5, linen, shape.Trunk(735, 380, 2));
        // Reaches down to 320, over the lower end of the trunk and the tops of the legs, which are
        // both at 380.
        sculpture.Wrap(12, 2, linen with { Follow = Anatomy.Skirt }, [new(470, 88, 74, 72), new(400, 110, 90, 96), new(320, 124, 104, 110)]);
        var legs = linen with { Color = new(0.42f, 0.40f, 0.50f), Follow = Anatomy.Leg, Surface = "legs" };
        sculpture.OnBothSides(() =>
        {
            shape.Leg(legs, 7, 3, (380, 54), (215, 39), (110, 35));
            // At a height of 112 the shaft is pressed together: its top goes from 185 to 110 + 75
            // * 2 / 75 = 112, while all below 110 stays. The leg ends at 110, just inside it.
            shape.Boot(legs with { Color = new(0.46f, 0.34f, 0.28f) }, new(0.3f, 0.22f, 0.2f), 112);
        });
    }
}
