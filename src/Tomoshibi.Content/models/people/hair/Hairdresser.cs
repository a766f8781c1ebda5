using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.HairWay;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>Hair of all cuts: the back first, then the fringe, then the locks that frame the face.</summary>
sealed class Hairdresser(Sculpture sculpture, Person person, Look look, Look skin, Cell plain)
{
    readonly HairShape _shape = new(sculpture, look);
    readonly Haircut _cut = person.Looks.Style.Figure;
    readonly HeadShape _head = new(person.Looks.Features.Skull);
    readonly HairShape _front = new(sculpture, look with { Surface = "fringe", Outline = 0 });

    bool IsTied => _cut.Back is HairBack.Ponytail or HairBack.Twintails or HairBack.Bun;

    /// <summary>What swings of each cut.</summary>
    public static Strand[] Strands(HairBack cut) => cut switch
    {
        HairBack.Ponytail => Array.ConvertAll(Strand.Pair("L_pony", "head", s_ponytail), tail => tail with { Clear = TailsClear }),
        HairBack.Twintails => Array.ConvertAll(Strand.Pair("R_tail", "head", s_twintail), tail => tail with { Clear = TailsClear }),
        HairBack.Long => [s_long],
        _ => [],
    };

    // How far tails stay away from the middle of the head: half a skull, and half a tail.
    const float TailsClear = 270;

    // Down the back.
    static readonly Strand s_long =
        Strand.Along("hair", "head", new(0, 820, -190), new(0, 680, -196), new(0, 520, -204), new(0, 372, -214)) with { Hold = 0.35f, IsBroad = true };

    // Aside and behind: one sees it from the front and from both sides.
    static readonly Vector3[] s_ponytail =
        [new(-78, 1172, -150), new(-152, 1234, -214), new(-226, 1172, -262), new(-256, 1030, -278), new(-250, 880, -272), new(-280, 735, -278)];

    static readonly Vector3[] s_twintail =
        [new(188, 1090, -40), new(268, 1132, -50), new(334, 1046, -58), new(340, 900, -60), new(318, 750, -52), new(346, 610, -45)];

    public void Build()
    {
        Cap();
        Back();
        Front();
        if (_cut.Back == HairBack.Braid) Braid();
        if (person.Looks.Wears == Headgear.Beard) Beard();
        if (_cut.HasCowlick) Cowlick();
    }

    /// <summary>Closes every gap between locks with hair.</summary>
    void Cap() => sculpture.Sheet(Even(12), Even(4), (u, v) =>
    {
        var round = u * 360;
        // From the brow, where the hair begins, to the nape.
        // Long and tied hair has no gaps below, and one would see the cap's edge under the chin or the ears.
        var low = 36 - (IsTied || _cut.Back == HairBack.Long ? 50 : 74) * (1 - MathF.Cos(round * MathF.PI / 180)) / 2;
        // At the crown it lies close below the locks, which leave a small gap there.
        var point = OnSkull(round, 90 + (low - 90) * v, IsTied ? 2 + 10 * Smooth(0.2f, 0.7f, v) : 17 + 20 * (1 - Smooth(0, 0.35f, v)));
        return new(point, new Vector3(0.8f), new(0.5f, HairShape.Height(point)));
    }, look, Anatomy.Head);

    void Back()
    {
        switch (_cut.Back)
        {
            case HairBack.Bob:
                _shape.Shell(u => BackWay(u, (220, 80), (214, 160), (170, 252)), Locks(0.94f, 0.9f, 1, 0.93f, 1, 0.9f, 0.94f), 0.17f, 30, 8);
                break;
            case HairBack.Braid:
                // Gathered at the nape.
                _shape.Shell(u => BackWay(u, (204, 90), (168, 160), (104, 206)), Locks(0.98f, 0.95f, 1, 0.96f, 1, 0.95f, 0.98f), 0.08f, 26, 7);
                break;
            case HairBack.Long:
                var swinging = new HairShape(sculpture, look with { Follow = LongHair });
                if (_cut.Front == HairFront.Wavy)
                    swinging.Shell(u => BackWay(u, (226, 140), (196, 260), (226, 390), (196, 500), (236, 610)), Locks(0.8f, 0.94f, 0.86f, 1, 0.86f, 0.94f, 0.8f), 0.2f, 38, 10);
                else
                    swinging.Shell(u => BackWay(u, (206, 150), (196, 270), (198, 420), (202, 600)), Locks(0.94f, 0.97f, 1, 1, 1, 0.97f, 0.94f), 0.06f, 16, 7);
                break;
            case HairBack.Ponytail:
                _shape.Combed(new(207, 46), 20, 7, new(0, 64), new(44, 40), new(62, -4), new(82, -14), new(126, -26), new(180, -46),
                    new(234, -26), new(278, -14), new(298, -4), new(316, 40));
                Tie(s_ponytail[0]);
                _shape.Tail(look with { Follow = Follows.Chain(Strands(_cut.Back)[0].Bones), Surface = "tails" }, s_ponytail, [30, 64, 82, 78, 54, 0], Vector3.Normalize(new(0.77f, 0, -0.64f)));
                break;
            case HairBack.Bun:
                _shape.Combed(new(180, 56), 26, 8, new(0, 24), new(28, 28), new(50, 16), new(60, -8), new(78, -20), new(126, -32), new(180, -48),
                    new(234, -32), new(282, -20), new(300, -8), new(310, 16), new(332, 28));
                Bun();
                break;
            case HairBack.Twintails:
                sculpture.OnBothSides(() =>
                {
                    _shape.Combed(new(100, 28), 14, 6, new(0, 70), new(0, 88), new(180, 88), new(180, 30), new(180, -16), new(180, -46), new(126, -26), new(82, -14), new(62, -4), new(48, 50));
                    Tie(s_twintail[0]);
                    _shape.Tail(look with { Follow = TwinTail, Surface = "tails" }, s_twintail, [25, 58, 78, 76, 54, 0], Vector3.UnitZ);
                });
                break;
            default:
                _shape.Shell(u => BackWay(u), Locks(0.74f, 0.86f, 0.97f, 1, 0.97f, 0.86f, 0.74f), 0.24f, 24, 7);
                break;
        }
    }

    static readonly Follow[] s_twintails = Array.ConvertAll(Strands(HairBack.Twintails), strand => Follows.Chain(strand.Bones));
    static readonly Follow s_swinging = Follows.Chain(s_long.Bones);

    static Pull[] TwinTail(Vector3 point) => s_twintails[point.X < 0 ? 1 : 0](point);

    static Pull[] LongHair(Vector3 point) => Follows.Mix(s_swinging(point), [new("head", 1)], Smooth(760, 880, point.Y));

    void Tie(Vector3 place, float size = 1) =>
        sculpture.Ball(8, 4, look with { Sphere = Sphere.Cloth, Color = Tailor.Rgb(person.Trim), Cell = plain, Soften = null }, place, new Vector3(34, 30, 34) * size);

    /// <summary>Broad and narrow ones in turn.</summary>
    static HairLock[] Locks(params float[] lengths) => [.. lengths.Select((length, i) => new HairLock(i % 2 == 0 ? 1.12f : 0.88f, length))];

    /// <param name="free">Where it hangs: distance from the middle of the head, and how far below it.</param>
    HairWay BackWay(float u, params (float Away, float Down)[] free)
    {
        // Combed hair leaves the ears free.
        var first = _cut.Front == HairFront.Combed ? 88 : 68;
        var round = first + (360 - 2 * first) * u;
        var spread = round - 180;
        return Through(
        [
            OnSkull(180 + spread * 1.5f, 90, 47), OnSkull(180 + spread * 1.45f, 70, 50), OnSkull(180 + spread * 1.36f, 50, 50),
            OnSkull(180 + spread * 1.15f, 25, 48), OnSkull(round, 2, 45),
            .. free.Length == 0 ? [OnSkull(round, -24, 40), OnSkull(round, -50, 24), Hanging(round, 92, 222)] : free.Select(place => Hanging(round, place.Away, place.Down)),
        ]);
    }

    void Front()
    {
        switch (_cut.Front)
        {
            case HairFront.Straight:
                _front.Shell(u => FrontWay(34 - 68 * u, 66 - 132 * u, -7), Locks(1.06f, 0.97f, 1, 0.96f, 1, 0.97f, 1.06f), 0.1f, 16, 6);
                break;
            case HairFront.Swept:
                // From above the figure's left eye over to the right.
                _front.Shell(u => FrontWay(20 - 62 * u, 76 - 118 * u, -24 + 20 * Smooth(0, 0.35f, u) + 24 * Smooth(0.55f, 1, u), 0, 8), Locks(1, 0.97f, 1, 0.96f, 1, 0.98f), 0.2f, 24, 6);
                _front.Shell(u => FrontWay(-44 * u, -6 - 74 * u, 27 - 46 * u * u), Locks(1, 1, 1), 0.03f, 8, 4);
                break;
            case HairFront.Wild:
                // One lock hangs between the eyes.
                _front.Shell(u => FrontWay(86 - 136 * u, 76 - 152 * u, -18 - 10 * MathF.Abs(u * 2 - 1), 0, 10), Locks(0.94f, 0.8f, 0.78f, 1, 0.76f, 0.84f, 0.94f), 0.2f, 24, 6);
                break;
            case HairFront.Wavy:
                _front.Shell(u => FrontWay(24 - 48 * u, 75 - 160 * u, -2 - 18 * MathF.Abs(u * 2 - 1), 9), Locks(1, 1, 0.95f, 1.03f, 0.95f, 1, 1), 0.2f, 26, 6);
                break;
            case HairFront.Spiky:
                _front.Shell(u => FrontWay(50 - 100 * u, 68 - 146 * u, -12, 0, -12), Locks(1.05f, 0.9f, 1.02f, 0.88f, 1.04f, 0.9f), 0.2f, 26, 6);
                Tufts(swept: 0);
                break;
            case HairFront.Tousled:
                _front.Shell(u => FrontWay(40 - 74 * u, 74 - 150 * u, -10, 0, 14), Locks(0.98f, 1.05f, 0.86f, 1.03f, 0.9f, 1.02f), 0.2f, 26, 6);
                Tufts(swept: -46);
                break;
            case HairFront.Middle:
                foreach (var side in new[] { 1, -1 })
                    _front.Shell(u => FrontWay(side * (32 * u - 12), side * (77 * u - 4), 17 - 44 * MathF.Pow(u, 0.8f)), Locks(0.97f, 1, 1, 0.97f), 0.16f, 22, 6);
                break;
            case HairFront.Combed when _cut.Back == HairBack.Bun:
                // All of it runs to the bun.
                break;
            case HairFront.Combed:
                // Back over the crown, from a line that leaves the forehead free.
                _front.Shell(u => CombedWay(u * 2 - 1), Locks(1, 1.02f, 1, 1.04f, 1, 1.02f, 1), 0.02f, 18, 6);
                break;
            default:
                // Parted above the figure's left eye.
                _front.Shell(u => FrontWay(16 + 8 * u, -4 + 75 * u, -2 - 28 * u * u), Locks(1, 0.96f, 1, 1), 0.19f, 22, 6);
                _front.Shell(u => FrontWay(14 - 34 * u, 12 - 83 * u, -2 - 28 * u * u), Locks(1, 1, 0.96f, 1), 0.19f, 22, 6);
                break;
        }

        if (_cut.Back == HairBack.Bun) return;

        if (_cut.Front == HairFront.Combed)
            sculpture.OnBothSides(() => _head.Ear(sculpture, skin));
        else
            foreach (var side in new[] { 1, -1 }) SideLock(side);
    }

    /// <summary>Beside the cheeks, these turn a mask into a head.</summary>
    void SideLock(int side)
    {
        var low = _cut.Back switch
        {
            HairBack.Long => 300,
            HairBack.Short when person.Looks.Wears != Headgear.Hood => 120,
            HairBack.Short => 190,
            _ => 225,
        };
        // Beside combed hair it lies closer, else one sees below it from behind.
        var away = IsTied ? 38 : 55;
        var way = Through(OnSkull(48 * side, 62, away - 5), OnSkull(59 * side, 30, away), OnSkull(69 * side, 0, 44), Hanging(69 * side, 200, low * 0.5f), Hanging(58 * side, 182, low));
        _front.Lock(way, 37, 26, 9, Vector3.Normalize(new(0.6f * side, 0, -0.8f)));
    }

    /// <summary>Over the left shoulder and down in front.</summary>
    void Braid()
    {
        Vector3[] way = [new(-168, 880, -4), new(-176, 800, 66), new(-156, 700, 106), new(-142, 590, 120), new(-140, 480, 128)];
        var braid = look with { Follow = Anatomy.Braid, Soften = null };
        _shape.Plait(braid, way, [40, 46, 42, 36, 28], 6);
        Tie(way[^1], 0.75f);
        sculpture.Tube(6, 3, braid, [way[^1], way[^1] - new Vector3(0, 44, -4), way[^1] - new Vector3(0, 104, 0)], [12, 32, 0], 0.8f);
    }

    /// <summary>From ear to ear below the mouth, and a moustache of its own.</summary>
    void Beard()
    {
        // No hood covers it.
        var beard = new HairShape(sculpture, look with { Surface = "beard" });
        beard.Shell(u =>
        {
            var angle = 78 - 156 * u;
            var middle = 1 - MathF.Pow(u * 2 - 1, 2);
            return Through(
                _head.Skin(angle, -20 - 132 * MathF.Pow(middle, 1.2f), 10), _head.Skin(angle * 0.96f, -124 - 54 * middle, 34),
                _head.Skin(angle * 0.9f, -160 - 24 * middle, 34) - new Vector3(0, 26 * middle, 0),
                _head.Skin(angle * 0.8f, -180, 12) - new Vector3(0, 20 + 120 * middle, -16 * middle));
        }, Locks(0.86f, 0.98f, 0.92f, 1, 0.92f, 0.98f, 0.86f), 0.2f, 22, 6);
        foreach (var side in new[] { 1, -1 })
        {
            var way = Through(_head.Skin(2 * side, -120, 14), _head.Skin(12 * side, -120, 24), _head.Skin(26 * side, -133, 22), _head.Skin(38 * side, -154, 14));
            beard.Lock(way, 17, 14, 5, new(0.3f * side, 0.95f, 0));
        }
    }

    void Bun()
    {
        var place = OnSkull(180, 62, 78);
        _shape.Coil(place, 80);
        Tie(OnSkull(180, 58, 34), 1.5f);
        sculpture.Tube(4, 1, look with { Sphere = Sphere.Metal, Color = Tailor.Rgb(Palette.BrassLight), Cell = plain, Soften = null },
            [place + new Vector3(-112, 34, 10), place + new Vector3(112, -20, 10)], [5, 5]);
    }

    void Cowlick() =>
        new HairShape(sculpture, look with { Surface = "cowlick" }).Cone([new(34, 1172, 0), new(-10, 1204, 4), new(-46, 1248, 8), new(-58, 1322, 10)], 34);

    /// <summary>Stout locks that rise out of the rest.</summary>
    /// <param name="swept">How far round the head their tips are blown, in degrees.</param>
    void Tufts(float swept)
    {
        // A crown presses them down.
        var tufts = new HairShape(sculpture, look with { Surface = "tufts" });
        foreach (var (round, up, rise, length) in s_tufts)
        {
            Vector3 On(float part, float away) => OnSkull(round + swept * part * part, up + rise * part, away);
            tufts.Cone([On(0, 0), On(0.4f, 44), On(0.75f, 40 + 0.4f * length), On(1, 34 + length)], 30 + 0.36f * length);
        }
    }

    // Round and up, by how much the tip points higher, and how far it stands off.
    static readonly (float Round, float Up, float Rise, float Length)[] s_tufts =
    [
        (-4, 54, 30, 100), (50, 42, 12, 112), (-58, 44, 10, 108), (98, 30, 6, 104), (-104, 28, 8, 106), (146, 24, 8, 92), (-150, 28, 8, 94), (176, 56, 20, 100),
    ];

    static HairWay CombedWay(float aside)
    {
        // Lower in the middle, as grown men's hair is.
        var (round, line) = (-88 * aside, 32 - 50 * aside * aside - 8 * MathF.Exp(-25 * aside * aside));
        return Through(OnSkull(round * 1.2f, 90, 46), OnSkull(round, 66, 58), OnSkull(round, 0.5f * (line + 62), 60), OnSkull(round, line, 8));
    }

    /// <summary>From the crown over the brow: where the root lies, where the tip points to, and how high it ends.</summary>
    /// <param name="sweep">How far the way bends aside before it comes to its tip.</param>
    HairWay FrontWay(float root, float tip, float low, float wave = 0, float sweep = 0)
    {
        // Over combed hair the fringe begins lower, else it floats.
        var away = IsTied ? 33 : 47;
        // And its sides end in it, else one sees below them from behind.
        var tuck = IsTied ? 18 * Smooth(35, 75, MathF.Abs(tip)) : 0;
        return Through(
            OnSkull(root, 90, away), OnSkull(0.6f * root + 0.4f * tip + wave + sweep * 0.6f, 60, away + 3 - tuck), OnSkull(0.2f * root + 0.8f * tip - wave + sweep, 32, 43 - tuck),
            OnSkull(tip + wave * 0.6f, low, 34));
    }
}
