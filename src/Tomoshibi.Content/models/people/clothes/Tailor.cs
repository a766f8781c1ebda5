using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Sews what all costumes are put together from.</summary>
sealed class Tailor
{
    /// <summary>Pixels a millimetre.</summary>
    public const float Density = 0.44f;

    /// <summary>Bright, since the light on metal has dark bands.</summary>
    public static readonly SKColor Gold = new(0xf2, 0xc4, 0x62);

    readonly Atlas _atlas;
    readonly Cell _plain, _shaded;

    public Tailor(Sculpture sculpture, Atlas atlas, Person person)
    {
        (Sculpture, _atlas, Person) = (sculpture, atlas, person);
        Shape = new(sculpture, person.Attire.IsMale);
        _plain = atlas.Add(16, 16, (canvas, area) => canvas.Clear(SKColors.White));
        _shaded = atlas.Add(40, 16, (canvas, area) =>
        {
            using var paint = new SKPaint { Shader = Brush.Down(area, SKColors.White, new(0xe4, 0xdc, 0xe4), new(0xb0, 0xa0, 0xb8)) };
            canvas.DrawRect(SKRect.Inflate(area, 8, 8), paint);
        });
    }

    public Sculpture Sculpture { get; }

    public BodyShape Shape { get; }

    public Person Person { get; }

    public Attire Attire => Person.Attire;

    /// <summary>Where the lantern burns.</summary>
    public Vector3 Flame { get; private set; }

    public static Vector3 Rgb(SKColor color) => new Vector3(color.Red, color.Green, color.Blue) / 255;

    public Look Plain(SKColor color, Follow follow, Sphere sphere = Sphere.Cloth) => new(sphere, Rgb(color), follow) { Cell = _plain };

    /// <summary>One colour, lighter at the top: felt, ribbons, linings.</summary>
    public Look Felt(SKColor color, Follow follow) => new(Sphere.Cloth, Rgb(color), follow) { Cell = _shaded };

    /// <summary>Greased, so that it shines.</summary>
    public Look Leather(SKColor color, Follow follow) => Felt(color, follow) with { Sphere = Sphere.Wet };

    public Look Brass(Follow follow) => Plain(Gold, follow, Sphere.Metal);

    /// <summary>A garment in folds that grow towards its hem, in a cloth that is painted for it.</summary>
    public void Garment(
        Fabric cloth, Follow follow, int columns, int rows, Section[] sections, Opening open = default, float folds = 0.07f, bool hasHem = true, Cut cut = default,
        bool isOutside = false)
    {
        var (top, hem) = (sections[0], sections[^1]);
        var half = MathF.PI * (hem.Width + (hem.Front + hem.Back) / 2) / 2 * (1 - open.Low / 180);
        var length = 0f;
        for (var i = 1; i < sections.Length; i++)
            length += Vector2.Distance(new(sections[i].Width, sections[i].Y), new(sections[i - 1].Width, sections[i - 1].Y));
        var fitted = cloth with { TopWidth = top.Width / hem.Width * (180 - open.Top) / (180 - open.Low) };
        var look = new Look(Sphere.Cloth, Vector3.One, follow)
        {
            Cell = _atlas.Add((int)(half * Density), (int)(length * Density), ClothPainter.Paint(fitted)),
            IsHalf = true,
            IsWhole = isOutside,
        };
        Sculpture.Wrap(columns, rows, look, sections, open, (angle, v) => Fold(angle, v, folds), cut);
        if (hasHem) Sculpture.Hem(columns, Plain(cloth.Color.Darker(0.35f), follow), hem, open, angle => Fold(angle, 1, folds), cut: cut);
    }

    /// <summary>
    /// The inside of a cape or a coat, in a colour of its own. It gets the same columns, rows and sections as the outside: else one
    /// comes through the other where the cloth bends.
    /// </summary>
    public void Lining(SKColor color, Follow follow, int columns, int rows, Section[] sections, Opening open, float folds = 0.07f)
    {
        var look = Felt(color, follow);
        // It lies in the shade, and should still be seen from afar.
        Sculpture.Wrap(columns, rows, look with { Color = look.Color * 1.75f, IsWhole = true }, Array.ConvertAll(sections, section => Grown(section, -7)), open,
            (angle, v) => Fold(angle, v, folds), core: new(0, 400, -5000));
    }

    /// <summary>The garment that the belt holds, and the lantern beside it.</summary>
    public void Skirt(
        Fabric cloth, int columns, int rows, Section[] sections, Opening open = default, float folds = 0.07f, Cut cut = default, Follow? follow = null)
    {
        Garment(cloth, follow ?? Anatomy.Skirt, columns, rows, sections, open, folds, cut: cut, isOutside: true);
        HangLantern(sections);
    }

    /// <summary>Beside what is worn below the belt.</summary>
    public void HangLantern(Section[] skirt) => Flame = HipLantern.Hang(this, skirt);

    /// <summary>Sleeves with short creases.</summary>
    public Look Creased(int width, int height, SKColor color, Follow follow, Action<SKCanvas>? details = null) =>
        new(Sphere.Cloth, Vector3.One, follow) { Cell = _atlas.Add(width, height, ClothPainter.Creased(color, details)) };

    public Look Paper(Follow follow) => new(Sphere.Light, Vector3.One, follow) { Cell = _atlas.Add(30, 34, HipLantern.PaintPaper), Outline = 0 };

    /// <summary>A plate with a brass rim along its lower edge.</summary>
    public Look Steel(int width, int height, SKColor color, SKColor rim, Follow follow) =>
        new(Sphere.Metal, Vector3.One, follow) { Cell = _atlas.Add(width, height, ClothPainter.Steel(color, rim)), IsHalf = true };

    /// <summary>Small plates in rows, with laces of the trim's colour.</summary>
    public Look Laced(int width, int height, int rows, Follow follow, bool isHalf = false) =>
        new(Sphere.Metal, Vector3.One, follow) { Cell = _atlas.Add(width, height, ClothPainter.Laced(Attire.Steel, Person.Trim, rows)), IsHalf = isHalf };

    /// <summary>Round the waist, flaring with what lies below, else that would bite through: of leather with a buckle, or a sash.</summary>
    public void Belt(SKColor color, float height, Section waist, bool hasBuckle = true)
    {
        var (half, y) = (height / 2, waist.Y);
        Sculpture.Wrap(12, 3, hasBuckle ? Leather(color, Anatomy.Trunk) : Felt(color, Anatomy.Trunk),
        [
            Grown(waist with { Y = y + half }, -8), Grown(waist with { Y = y + half * 0.84f }, 7),
            Grown(waist with { Y = y - half * 0.7f }, 7 + half * 0.75f), Grown(waist with { Y = y - half }, half * 0.6f),
        ]);
        if (!hasBuckle) return;

        Sculpture.Within(Matrix4x4.CreateRotationX(-0.35f) * Matrix4x4.CreateTranslation(0, y, waist.Front + 6 + half * 0.4f), () =>
            Sculpture.Plate(Brass(Anatomy.Trunk), [new(-17, half), new(17, half), new(17, -half), new(-17, -half)], 12, 0.25f));
    }

    /// <summary>A cord round a belt.</summary>
    /// <param name="height">The belt's, and its waist.</param>
    /// <param name="above">How far it lies above the belt's middle.</param>
    public void Cord(Look look, float height, Section waist, float above, float radius = 8)
    {
        var inner = waist with { Y = waist.Y + above };
        var wide = 7 + height * 0.2f - above * 0.49f;
        Sculpture.Wrap(12, 2, look, [Grown(inner with { Y = inner.Y + radius }, wide - 3), Grown(inner, wide + radius), Grown(inner with { Y = inner.Y - radius }, wide + 1)]);
    }

    /// <summary>Two loops and two ends.</summary>
    public void Bow(Look look, Vector3 knot, int forward, float size) => Sculpture.Within(
        Matrix4x4.CreateScale(1, 1, forward) * Matrix4x4.CreateTranslation(knot), () =>
        {
            Sculpture.OnBothSides(() =>
            {
                Sculpture.Tube(5, 3, look, [new(0, 0, 4), new(size * 0.55f, size * 0.18f, 12), new(size, size * 0.05f, 4)], [size * 0.1f, size * 0.36f, size * 0.24f], 0.4f, Vector3.UnitZ);
                Sculpture.Tube(3, 2, look, [new(0, 0, 6), new(size * 0.3f, -size * 0.5f, 10), new(size * 0.42f, -size * 1.05f, 8)], [size * 0.08f, size * 0.17f, size * 0.2f], 0.25f, Vector3.UnitZ);
            });
            Sculpture.Ball(5, 3, look, new(0, 0, 9), new(size * 0.17f, size * 0.18f, 10));
        });

    public void Trousers(SKColor color)
    {
        var look = Creased(56, 56, color, Anatomy.Leg);
        Sculpture.OnBothSides(() => Shape.Leg(look, 8, 4, (390, 48), (330, 47), (215, 41), (150, 37)));
    }

    /// <summary>A band that lies on the body, through points of it given by angle and height.</summary>
    public void Strap(Look look, float width, Section[] trunk, int rows, params (float Angle, float Y)[] way)
    {
        Vector3[] path = [.. way.Select(place => BodyShape.SectionAt(trunk, place.Y).Edge(place.Angle))];
        Sculpture.Sheet([0, 1], Spline.Even(rows), (u, v) =>
        {
            var point = Spline.At(path, v);
            var side = Vector3.Normalize(Vector3.Cross(point with { Y = 0 }, Spline.Along(path, v)));
            return point + side * ((u - 0.5f) * width);
        }, look, new(0, path[0].Y, 0));
    }

    public static Section Grown(Section section, float by) =>
        section with { Width = section.Width + by, Front = section.Front + by, Back = section.Back + by };

    static float Fold(float angle, float v, float depth)
    {
        var a = angle * MathF.PI / 180;
        return v * v * depth * (0.7f * MathF.Cos(7 * a) + 0.3f * MathF.Cos(15 * a));
    }
}
