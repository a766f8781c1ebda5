using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The pictures of skills: flat things, swarms and lights, in metres for people 1.2 m tall. All have a shape, colours, "size", and where
/// they are from their place: "lift", "ahead", "aside", and "near" the eye, over what would hide them. Bare numbers, in order:
/// <code>
/// card SIZE                  one picture that stands a while; "flat" on the ground, or "upright" with a width "wide"; can "slide" there from so far ahead
/// puff COUNT                 a burst, as far as "reach"
/// drift COUNT up|down|on|against|in    a swarm, as wide as "reach"; "slowly", as things swim, or as a "hail" from high above
/// ring SIZE                  spreads on the ground, or "upright"
/// lane COUNT                 one after the other straight ahead, "every" so many frames, "gap" metres apart
/// beam WIDTH                 a column of light
/// fly                        one picture to each target, as "high" above the straight way as it says
/// fall SIZE                  comes down from "high" and arrives when the cue ends
/// arc SIZE                   a slash
/// orbit COUNT RADIUS         goes round
/// flare SIZE                 a lantern burns up
/// </code>
/// </summary>
static class Pictures
{
    static readonly Shape[] s_lights = [Shape.Haze, Shape.Glow, Shape.Spark, Shape.Ring, Shape.Beam, Shape.Glint, Shape.Wisp, Shape.Bolt];

    // They fall; everything else is carried by the air.
    static readonly Shape[] s_heavy = [Shape.Shard, Shape.Page, Shape.Drop, Shape.Feather];

    /// <summary>How long a picture is seen whose cue has no end.</summary>
    public static int FramesOf(string part) => part switch
    {
        "puff" or "beam" => 14,
        "ring" => 12,
        "arc" => 8,
        "flare" => 16,
        _ => 18,
    };

    public static Node Show(Cue cue, int frames)
    {
        var nearer = cue.Number("near", 0);
        var place = new Vector3(cue.Number("aside", 0), cue.Number("lift", float.NaN), cue.Number("ahead", 0));
        (float Height, IEnumerable<ParticleLook> Looks) picture = cue.Part switch
        {
            "card" => Card(cue, frames),
            "puff" => (0.6f, [Puff(cue, frames)]),
            "drift" => Drift(cue, frames),
            "ring" => (0.03f, [Ring(cue, frames)]),
            "lane" => (0.03f, Lane(cue, frames)),
            "beam" => (0, [Beam(cue, frames)]),
            "fall" => Fall(cue, frames),
            "arc" => (0.7f, [Arc(cue, frames)]),
            "orbit" => (0.7f, [Orbit(cue, frames)]),
            "flare" => (0, Flare(cue, frames)),
            _ => throw cue.Fault($"there is no part \"{cue.Part}\". SkillScore, Kit and Pictures tell which there are"),
        };
        if (float.IsNaN(place.Y)) place.Y = picture.Height;
        return Build(cue.Part, picture.Looks.Select(look =>
        {
            look.Nearer += nearer;
            return (place, look);
        }));
    }

    /// <summary>Flies with its head first. Sparks trail after it, or with "lasting" the picture itself stays standing along the way.</summary>
    public static Node Flying(Cue cue, float seconds)
    {
        var (shape, colors, size, isLasting) = (cue.Shape(Shape.Glow), cue.Colors("amber"), cue.Number("size", 0.3f), cue.Has("lasting"));
        var head = Look(shape, 1, size, seconds + 1, colors, look =>
        {
            (look.Growth, look.FadesFrom, look.Direction) = (1, 1, Vector3.UnitZ);
            look.PointsAhead = shape is Shape.Feather or Shape.Spark or Shape.Wisp or Shape.Shaft;
        });
        var tail = Look(isLasting ? shape : Shape.Spark, 0, isLasting ? size : size * 0.5f, isLasting ? 0.7f : 0.25f, colors, look =>
        {
            (look.Rate, look.Duration, look.Direction, look.Growth) = (isLasting ? 24 : 40, seconds, -Vector3.UnitZ, new(1, 0.2f));
            // Moves back as fast as most bullets fly forward, so that the pictures stay standing along the way.
            if (isLasting) (look.Speed, look.Mirrors) = (9, true);
            else (look.Speed, look.Fan, look.PointsAhead) = ((1, 3), 30, true);
        });
        return Build("flying", [(default, head), (default, tail)]);
    }

    static (float, ParticleLook[]) Card(Cue cue, int frames)
    {
        var (isFlat, size, wide) = (cue.Has("flat"), cue.Number(1), cue.Number("wide", 0));
        var isUpright = cue.Has("upright");
        var look = Standing(cue.Shape(Shape.Glow), size, frames, cue.Colors("gold"));
        look.Facing = isFlat ? ParticleFacing.Ground : isUpright ? ParticleFacing.Upright : ParticleFacing.Eye;
        if (wide > 0) look.Width = wide / size;
        (look.Spin, look.Angle) = (cue.Number("spin", 0), cue.Number("angle", 0));
        var slide = cue.Number("slide", 0);
        if (slide != 0)
        {
            const float Drag = 8;
            (look.Direction, look.Ahead, look.Speed, look.Drag) = (Vector3.UnitZ, slide, -slide * Drag, Drag);
        }

        return (isFlat ? 0.03f : size / 2, [look]);
    }

    /// <summary>Grows into its place, stands, and fades.</summary>
    static ParticleLook Standing(Shape shape, float size, float frames, Color[] colors) => Look(shape, 1, size, frames / FramesPerSecond, colors, look =>
        (look.Growth, look.FadesIn, look.FadesFrom) = ((0.8f, 1), 2 / frames, Math.Max(0.6f, 1 - 6 / frames)));

    static ParticleLook Puff(Cue cue, int frames)
    {
        const float Drag = 8;

        var (shape, size, reach) = (cue.Shape(Shape.Spark), cue.Number("size", 0.2f), cue.Number("reach", 0.6f));
        return Look(shape, (int)cue.Number(12), (size * 0.7f, size * 1.3f), (frames * 0.6f / FramesPerSecond, frames / FramesPerSecond), cue.Colors("orange"), look =>
        {
            (look.Speed, look.Drag, look.Fan, look.FanAxis) = ((reach * 0.6f * Drag, reach * Drag), Drag, 360, new(1, 0, 1));
            (look.Growth, look.FadesFrom) = shape == Shape.Smoke ? ((0.7f, 1.5f), 0.35f) : ((1, 0.3f), look.FadesFrom);
            (look.Area, look.Mirrors) = (new(0.3f, 0.3f, 0.3f), true);
            if (s_heavy.Contains(shape)) (look.Weight, look.Spin) = (5, (-300, 300));
            look.PointsAhead = shape is Shape.Spark or Shape.Wisp;
        });
    }

    static (float, ParticleLook[]) Drift(Cue cue, int frames)
    {
        var (shape, count, reach, size) = (cue.Shape(Shape.Glint), cue.Number(12), cue.Number("reach", 2), cue.Number("size", 0.18f));
        var seconds = frames / FramesPerSecond;
        var life = Math.Min(seconds * 0.6f, 0.8f);
        var look = Look(shape, 0, (size * 0.7f, size * 1.3f), life, cue.Colors("gold"), look =>
        {
            (look.Duration, look.Rate, look.FadesIn) = (seconds - life, count / (seconds - life), 0.2f);
            (look.Area, look.Growth, look.Mirrors) = (new(reach, 0.4f, reach), (1, 0.5f), true);
            if (s_heavy.Contains(shape) || shape == Shape.Leaf) look.Spin = (-240, 240);
        });
        var height = 0.3f;
        if (cue.Has("hail")) (look.Direction, look.Speed, look.PointsAhead, look.Growth, height) = (new(0, -1, 0.45f), 13, true, 1, 6.4f);
        else if (cue.Has("up")) look.Speed = (0.6f, 1);
        else if (cue.Has("down")) (look.Direction, look.Speed, height) = (-Vector3.UnitY, (0.5f, 0.8f), 1.6f);
        else if (cue.Has("on")) Blow(1);
        else if (cue.Has("against")) Blow(-1);
        else if (!cue.Has("in")) throw cue.Fault("a swarm drifts up, down, on, against or in, or as a hail");
        else
        {
            (look.Area, look.Direction, look.FanAxis, look.Fan) = (new(0.2f, 0.9f, 0.2f), Vector3.UnitX, Vector3.UnitY, 360);
            (look.Ahead, look.Speed, look.Growth, height) = (reach, -reach / life, (1, 0.2f), 0.6f);
            look.PointsAhead = shape is Shape.Spark or Shape.Wisp;
        }

        return (height, [look]);

        void Blow(float way)
        {
            var isSlow = cue.Has("slowly");
            (look.Direction, look.Speed, height) = (new(0, isSlow ? 0 : 0.05f, way), isSlow ? (1.6f, 2.2f) : (4, 6), isSlow ? 0.1f : 0.9f);
            look.Area = isSlow ? new(0.5f, 0, reach * 2) : new(reach * 2, 1.4f, reach);
            look.PointsAhead = shape is Shape.Spark or Shape.Wisp;
        }
    }

    static ParticleLook Ring(Cue cue, int frames) => Look(cue.Shape(Shape.Ring), 1, cue.Number(2), frames / FramesPerSecond, cue.Colors("gold"), look =>
        (look.Facing, look.Growth, look.FadesFrom) = (cue.Has("upright") ? ParticleFacing.Eye : ParticleFacing.Ground, (0.05f, 1), 0.4f));

    static IEnumerable<ParticleLook> Lane(Cue cue, int frames)
    {
        var (count, gap, every) = ((int)cue.Number(7), cue.Number("gap", 0.8f), cue.Number("every", 2));
        var (shape, colors, size, isFlat) = (cue.Shape(Shape.Flame), cue.Colors("orange"), cue.Number("size", 0.4f), cue.Has("flat"));
        return Enumerable.Range(1, count).Select(i =>
        {
            var look = Late(Standing(shape, size, frames - (i - 1) * every, colors), (i - 1) * every);
            (look.Direction, look.Ahead, look.IsRooted) = (Vector3.UnitZ, i * gap, !isFlat);
            look.Facing = isFlat ? ParticleFacing.Ground : ParticleFacing.Upright;
            return look;
        });
    }

    static ParticleLook Beam(Cue cue, int frames)
    {
        const float Height = 4;
        return Look(Shape.Beam, 1, Height, frames / FramesPerSecond, cue.Colors("gold"), look =>
        {
            (look.Facing, look.IsRooted, look.Width) = (ParticleFacing.Upright, true, cue.Number(1) / Height);
            (look.Growth, look.FadesIn, look.FadesFrom) = ((0.9f, 1), 0.15f, 0.3f);
        });
    }

    static (float, ParticleLook[]) Fall(Cue cue, int frames)
    {
        var (high, seconds, shape, size, wide) = (cue.Number("high", 2), frames / FramesPerSecond, cue.Shape(Shape.Glint), cue.Number(0.5f), cue.Number("wide", 0));
        return (high, [Look(shape, 1, size, seconds, cue.Colors("gold"), look =>
        {
            if (wide > 0) look.Width = wide / size;
            (look.Direction, look.Speed, look.Growth) = (-Vector3.UnitY, (high - 0.6f) / seconds, (0.7f, 1));
            (look.FadesIn, look.FadesFrom) = (0.15f, 0.95f);
        })]);
    }

    static ParticleLook Arc(Cue cue, int frames) => Look(Shape.Slash, 1, cue.Number(1.5f), frames / FramesPerSecond, cue.Colors("gold"), look =>
        (look.Growth, look.FadesFrom, look.Angle) = ((0.7f, 1.1f), 0.4f, cue.Number("angle", 20)));

    static ParticleLook Orbit(Cue cue, int frames)
    {
        var (count, radius, size) = ((int)cue.Number(8), cue.Number(1), cue.Number("size", 0.25f));
        return Look(cue.Shape(Shape.Page), count, (size * 0.8f, size * 1.2f), frames / FramesPerSecond, cue.Colors("paper"), look =>
        {
            (look.Direction, look.FanAxis, look.Fan, look.Ahead) = (Vector3.UnitX, Vector3.UnitY, 360, (radius * 0.7f, radius));
            (look.Circling, look.Area, look.Growth) = (cue.Number("spin", 360), new(0, radius * 0.3f, 0), 1);
            (look.FadesIn, look.FadesFrom, look.Spin) = (0.15f, 0.8f, (-90, 90));
        });
    }

    static ParticleLook[] Flare(Cue cue, int frames)
    {
        var (size, colors, seconds) = (cue.Number(0.7f), cue.Colors("amber"), frames / FramesPerSecond);
        return
        [
            Look(Shape.Haze, 1, size * 2, seconds, colors, look => (look.Growth, look.FadesFrom) = ((0.4f, 1), 0.25f)),
            Look(Shape.Glow, 1, size, seconds, colors, look => (look.Growth, look.FadesFrom) = ((0.3f, 1), 0.25f)),
        ];
    }

    static ParticleLook Look(Shape shape, int count, Between size, Between seconds, Color[] colors, Action<ParticleLook> more) =>
        Layers.Drawn(shape, count, size, seconds, colors, look =>
        {
            var covers = !s_lights.Contains(shape);
            if (Paints.IsDark(colors[0])) (look.Paint, look.Heat) = (1, 0);
            else if (covers) (look.Paint, look.Heat) = ((1, 0.3f), (0.8f, 0.2f));
            else (look.Paint, look.Heat) = (0.1f, (0.6f, 0));
            more(look);
        });

    static ParticleLook Late(ParticleLook look, float frames)
    {
        look.Delay = frames / FramesPerSecond;
        return look;
    }

    static Node Build(string name, IEnumerable<(Vector3 Place, ParticleLook Look)> looks) => Templates.Build(() =>
    {
        var node = new Node(name);
        foreach (var (place, look) in looks)
            node.Children.Add(new Node { LocalPosition = place, Components = { new ParticleSystem { Look = look, Materials = [Layers.Material] } } });
        return node;
    });
}
