using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>The body below the head. Clothes are the same shapes, a little wider.</summary>
sealed class BodyShape(Sculpture sculpture, bool isMale)
{
    // From the neck down.
    static readonly Section[] s_woman =
    [
        new(768, 38, 36, 40), new(745, 50, 42, 48), new(722, 92, 52, 60), new(685, 112, 68, 70), new(630, 106, 82, 70),
        new(550, 80, 68, 62), new(480, 86, 70, 68), new(410, 102, 76, 86), new(360, 104, 74, 84),
    ];

    static readonly Section[] s_man =
    [
        new(768, 42, 40, 44), new(745, 54, 46, 50), new(722, 98, 54, 62), new(685, 118, 70, 74), new(630, 114, 80, 74),
        new(550, 96, 72, 68), new(480, 94, 72, 70), new(410, 102, 76, 82), new(360, 102, 74, 80),
    ];

    // Never broader than half the way between the ankles: beyond it belongs to the other leg.
    static readonly Section[] s_boot =
    [
        new(185, 51, 51, 51), new(151, 43, 43, 43), new(105, 38, 42, 42), new(76, 42, 66, 46), new(46, 49, 102, 50), new(18, 51, 116, 52),
        new(22, 53, 121, 56), new(0, 52, 119, 55),
    ];

    /// <param name="wider">How far it lies off the skin.</param>
    public Section[] Trunk(float top, float low, float wider = 0)
    {
        var all = isMale ? s_man : s_woman;
        Section[] within = [SectionAt(all, top), .. all.Where(section => section.Y < top - 4 && section.Y > low + 4), SectionAt(all, low)];
        return Array.ConvertAll(within, section => section with
        {
            Width = section.Width + wider,
            Front = section.Front + wider,
            Back = section.Back + wider,
        });
    }

    /// <summary>A sleeve, or the arm itself, over a part of the way from the shoulder (0) over the elbow (1) to the wrist (2).</summary>
    /// <param name="radii">In equal steps along the way.</param>
    public void Sleeve(Look look, float from, float to, int columns, int rows, params float[] radii) =>
        sculpture.Tube(columns, rows, look, [.. Even(4, from, to).Select(OnArm)], radii, up: Vector3.UnitZ);

    /// <summary>Looks out of a wide sleeve: without it one sees into the dark.</summary>
    /// <param name="place">Where the sleeve ends, and how wide it is there.</param>
    public void Mouth(Look look, float place, float radius)
    {
        var side = Vector3.Cross(Anatomy.Arm, Vector3.UnitZ);
        sculpture.Sheet(Even(10), [0, 1], (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new(OnArm(place - 0.3f * v) + (side * sin + Vector3.UnitZ * cos) * (radius + (20 - radius) * v), 1 - 0.45f * v);
        }, look, OnArm(-5));
    }

    public static Vector3 OnArm(float place) =>
        Anatomy.Shoulder + Anatomy.Arm * (place < 1 ? place * Anatomy.UpperArm : Anatomy.UpperArm + (place - 1) * Anatomy.Forearm);

    /// <summary>A leg from a height down to another, or what covers it.</summary>
    public void Leg(Look look, int columns, int rows, params (float Y, float Radius)[] sections) =>
        sculpture.Within(Matrix4x4.CreateTranslation(Anatomy.Hip.X, 0, 0), () =>
            sculpture.Wrap(columns, rows, look, Array.ConvertAll(sections, section => new Section(section.Y, section.Radius))));

    public void Boot(Look look, Vector3 sole, float height = 185)
    {
        var sections = Array.ConvertAll(s_boot, section => section with { Y = section.Y > 110 ? 110 + (section.Y - 110) * (height - 110) / 75 : section.Y });
        OnFoot(() =>
        {
            sculpture.Wrap(8, 5, look, sections[..^2]);
            sculpture.Wrap(8, 1, look with { Color = sole }, sections[^2..]);
        });
    }

    /// <summary>For what is built round the ankle. The toes point outwards a little.</summary>
    public void OnFoot(Action build) =>
        sculpture.Within(Matrix4x4.CreateRotationY(0.2f) * Matrix4x4.CreateTranslation(Anatomy.Ankle.X, 0, 0), build);

    /// <summary>The back of the hand, and its fingers twice: motions show them closed or open.</summary>
    public void Hand(Look look)
    {
        Vector3[] back = [new(-26, 0, 0), new(-2, 0, 0), new(20, 1, 0), new(42, 2, 0), new(62, 3, 0)];
        sculpture.Tube(6, 4, look with { Follow = Anatomy.Limb }, Array.ConvertAll(back, Anatomy.OnHand), [12, 21, 32, 31, 0], 0.6f, Vector3.Cross(Anatomy.Arm, Vector3.UnitZ));
        Fist(look with { Follow = Anatomy.Fist });
        // They aren't there while the fist is, so neither takes light from the other.
        Fingers(look with { Follow = Anatomy.Open, IsAir = true });
    }

    /// <summary>Four fingers round something that points forward while the arm hangs, and the thumb across them.</summary>
    void Fist(Look look)
    {
        foreach (var (aside, length) in s_fingers)
        {
            Finger(look, [0, 0.26f, 0.46f, 0.66f, 1], 11, new(22, 0, 0.8f * aside), new(28 + 32 * length, -7, aside),
                new(26 + 50 * length, 10, aside), new(20 + 46 * length, 29, aside), new(38, 28, aside), new(30, 14, aside));
        }

        Finger(look, [0, 0.3f, 0.6f, 0.9f, 1], 13, new(4, 4, 14), new(24, 20, 34), new(50, 40, 34), new(62, 46, 12));
    }

    /// <summary>Stretched out, and a little apart.</summary>
    void Fingers(Look look)
    {
        foreach (var (aside, length) in s_fingers)
            Finger(look, [0, 0.26f, 0.9f, 1], 11, new(30, 1, 0.85f * aside), new(44 + 62 * length, 8, 1.35f * aside));
        Finger(look, [0, 0.35f, 0.86f, 1], 13.5f, new(2, 3, 8), new(56, 14, 54));
    }

    /// <param name="places">On the hand.</param>
    void Finger(Look look, float[] rows, float radius, params Vector3[] places)
    {
        var way = Array.ConvertAll(places, Anatomy.OnHand);
        sculpture.Sheet(Even(4), rows, (u, v) =>
        {
            var along = Along(way, v);
            var side = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ));
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // It begins thin, inside the hand, and has a round tip.
            var thick = radius * (0.5f + 0.5f * Smooth(0, 0.25f, v)) * MathF.Sqrt(1 - MathF.Pow(v, 6));
            return At(way, v) + (side * sin + Vector3.Cross(along, side) * cos) * thick;
        }, look);
    }

    // How far beside the middle of the hand each begins, and how long it is, from the first to the little one.
    static readonly (float Aside, float Length)[] s_fingers = [(25, 0.98f), (8.5f, 1.05f), (-8.5f, 1.01f), (-25, 0.88f)];

    /// <summary>The section at a height, straight between its neighbours.</summary>
    public static Section SectionAt(Section[] sections, float y)
    {
        var i = Math.Clamp(Array.FindIndex(sections, section => section.Y <= y), 1, sections.Length - 1);
        var (from, to) = (sections[i - 1], sections[i]);
        var share = Math.Clamp((from.Y - y) / (from.Y - to.Y), 0, 1);
        return new(y, Between(from.Width, to.Width), Between(from.Front, to.Front), Between(from.Back, to.Back));

        float Between(float first, float second) => first + (second - first) * share;
    }
}
