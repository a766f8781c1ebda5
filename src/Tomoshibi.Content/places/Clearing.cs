/*
 * Builds a forest clearing at night from formulas: Shape turns them into meshes, and Painting
 * draws the textures. Build makes each mesh and material once and sets them down round every
 * field's middle, while Air supplies sky, fog and the one lightmap, to which the ground's renderer
 * points with index 0. LightAt is the common source of light, baked into vertex colours for trunks
 * and firs and into the lightmap for the ground. The order of s_lamps matters: the first two get a
 * post and a paper shade, the first three a glow, and the rest only give light.
 */
using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>A clearing in the night forest: trodden ground between old trunks, two lanterns, and a fire that somebody has left.</summary>
static class Clearing
{
    // The ground reaches to that of the next field.
    const float HalfWidth = BattleMarks.WavePitch / 2;

    static readonly Vector3 s_sky = new(0.075f, 0.115f, 0.28f);
    /// <summary>
    /// Must keep length 1, since LightAt takes its dot product with a normal as a cosine.
    /// </summary>
    static readonly Vector3 s_moon = Vector3.Normalize(new(0.45f, 0.75f, 0.55f));

    // Where lights hang, and how strong they are.
    static readonly (Vector3 Place, float Power)[] s_lamps =
    [
        (new(-5.6f, 1.9f, 6.4f), 5), (new(5.9f, 1.9f, 6.0f), 5), (new(0, 0.9f, 10.5f), 12), (new(-4, 3.6f, 0.5f), 4), (new(4, 3.6f, 0.5f), 4),
    ];

    /// <summary>A camera that sees the whole of the field round the origin.</summary>
    public static Node Eye(Camera camera) => new("Eye")
    {
        LocalPosition = new(0, 3.9f, -16.5f),
        LocalRotation = Maths.LookRotation(new(0, -1.45f, 18.5f), Vector3.UnitY, Quaternion.Identity),
        Components = { camera },
    };

    /// <summary>The sky, the fog, and the light on the ground.</summary>
    public static Node Air() => new("Air")
    {
        Components =
        {
            new RenderSettingsInitializer
            {
                fog = true,
                fogColor = Color.FromHex("#3d4f96"),
                fogDensity = 0.034f,
                fogStartDistance = 19,
                fogHighColor = Color.FromHex("#2a3a7c"),
                fogHeight = 14,
                fogClearness = 0.06f,
                ambientLight = new(0.34f, 0.33f, 0.42f),
                skybox = new(MapShaders.Sky) { MainTexture = Painting.Sky() },
            },
            new LightmapInitializer { lightmaps = [new() { lightmapFar = Painting.Ground(LightAt) }] },
        },
    };

    /// <summary>The place round the middle of each field, and one moon for all.</summary>
    public static IEnumerable<Node> Build(params Vector3[] fields)
    {
        // Needs at least one field. The moon is set from the middle between the first and the
        // last: 60 for fields at 0, 60 and 120. As this is an iterator, nothing is built before
        // the first step, and a second enumeration builds it all again.
        var sky = (fields[0] + fields[^1]) / 2;
        (string Name, MeshRenderer Look)[] things =
        [
            ("Ground", Look(Ground(), new(MapShaders.Floor) { MainTexture = Painting.Moss() }, lightmap: 0)),
            ("Trunks", Look(Trunks(), new(MapShaders.Solid) { MainTexture = Painting.Bark() })),
            ("Firs", Look(Firs(), new(MapShaders.Card) { MainTexture = Painting.Trees() })),
            ("Lanterns", Look(Lanterns(), new(MapShaders.Solid) { MainTexture = Painting.Paper() })),
            ("Glows", Look(Facing([.. s_lamps.Take(3).Select(lamp => (lamp.Place, 0.55f + lamp.Power * 0.12f, new Color(0.80f, 0.42f, 0.13f, 0.55f)))]),
                new(MapShaders.Glow) { MainTexture = Painting.Glow() })),
            ("Fire", Look(MapShaders.Facing([(new(0, 0.62f, 10.4f), new(0.42f, 0.62f), Color.White)]), new(MapShaders.Flame) { MainTexture = Painting.Flame() })),
            ("Sparks", Look(Sparks(), new(MapShaders.Drift) { MainTexture = Painting.Glow() })),
        ];
        yield return Place("Moon", sky, Look(Facing((new(21, 24, 330), 14, new(0.95f, 0.93f, 0.86f))), new(MapShaders.Glow) { MainTexture = Painting.Moon() }, air: 0));
        // Each node gets a renderer of its own, but mesh and materials are shared: a change to the
        // material in one field shows in all of them.
        foreach (var field in fields)
            foreach (var (name, look) in things) yield return Place(name, field, new() { Mesh = look.Mesh, Materials = look.Materials, LightmapIndex = look.LightmapIndex });
    }

    static Node Place(string name, Vector3 place, MeshRenderer look)
    {
        look.CastsShadows = false;
        return new Node(name) { LocalPosition = place, Layer = LayerSettings.MapField, Components = { look } };
    }

    static MeshRenderer Look(Mesh mesh, Material material, int lightmap = -1, float air = 1)
    {
        material.SetFloat("_Air", air);
        return new() { Mesh = mesh, Materials = [material], LightmapIndex = lightmap };
    }

    static Mesh Facing(params (Vector3 Place, float Reach, Color Color)[] spots) =>
        MapShaders.Facing(spots.Select(spot => (spot.Place, new Vector2(spot.Reach), spot.Color)));

    // Warm light takes the place of the blue one: added to it, all turns pink.
    static Vector3 LightAt(Vector3 point, Vector3 normal)
    {
        var warmth = s_lamps.Sum(lamp =>
        {
            var way = lamp.Place - point;
            // Light wraps a little round the edge: a surface turned away still gets some until the
            // cosine falls to -0.25, and one that faces the lamp gets all.
            var wrap = Math.Max((Vector3.Dot(normal, Vector3.Normalize(way)) + 0.25f) / 1.25f, 0);
            return lamp.Power * wrap / (1.2f + way.LengthSquared());
        });
        // Stays below 1 and is 0.5 at a warmth of 0.35. Two metres from the fire with power 12,
        // faced squarely and counting that lamp alone, warmth is 12 / 5.2 = 2.3 and part 0.87,
        // which leaves about 30 percent of the cold light.
        var part = warmth / (warmth + 0.35f);
        var hue = Vector3.Lerp(new(1, 0.24f, 0.12f), new(1, 0.70f, 0.34f), part);
        var cold = s_sky + new Vector3(0.16f, 0.26f, 0.52f) * Math.Max(Vector3.Dot(normal, s_moon), 0);
        // The root lifts the dark tones, and near a lamp the result can pass 1. No term is below
        // 0, so the root is defined.
        return Vector3.SquareRoot(cold * (1 - 0.8f * part) + hue * warmth);
    }

    // Flat where the two sides stand and on the way to the next field, and then gently up.
    static Vector3 OnGround(float x, float z)
    {
        // Up to 10 metres from the middle line nothing rises, so people stand at height 0. At z =
        // 48 rise is 38 and the ground about 4 metres high; further out the divisor lets the slope
        // settle near 0.2 instead of growing ever steeper.
        var rise = Math.Max(Math.Abs(z) - 10, 0);
        return new(x, 0.006f * rise * rise / (1 + 0.03f * rise), z);
    }

    static Mesh Ground()
    {
        var shape = new Shape();
        // Close squares on the field, wide ones beyond.
        shape.Patch(26, 26, (u, v) => OnGround((u * 2 - 1) * HalfWidth, Spread(v)), (place, _) => (place.X / 5, place.Z / 5), (_, _) => Vector3.One);
        var mesh = shape.ToMesh();
        // Has to match the 64-metre square that Painting.Ground paints: x from -30 to 30 gives
        // 0.03 to 0.97.
        mesh.Uv1 = Array.ConvertAll(mesh.Positions, place => new Vector2(place.X / 64 + 0.5f, place.Z / 64 + 0.5f));
        return mesh;

        // The middle of t gives 0, its ends -48 and 48. With 26 rows the steps near the middle are
        // about 0.8 metres, the outermost nearly 9.
        static float Spread(float t) => (t * 2 - 1) * (10 + 38 * MathF.Pow(Math.Abs(t * 2 - 1), 2));
    }

    static Mesh Trunks()
    {
        var shape = new Shape();
        (float X, float Z, float Radius)[] trees =
        [
            (-9.4f, 7, 0.8f), (-7.2f, 10.5f, 0.6f), (-12.5f, 4, 0.9f), (-10.5f, 13, 0.7f), (-5.2f, 15, 0.6f), (8.9f, 8, 0.85f), (6.9f, 12, 0.6f),
            (12.2f, 3.4f, 0.9f), (11, 14, 0.7f), (5, 16.5f, 0.6f),
        ];
        foreach (var (x, z, radius) in trees)
        {
            shape.Patch(14, 9, (u, v) =>
            {
                // The power crowds the rings at the foot, where the roots need shape: the first
                // step is 0.4 metres high, the last more than 3.
                var (y, angle) = (18 * MathF.Pow(v, 1.7f), u * MathF.Tau);
                // Five roots: at the ground the trunk is 1.25 to 2.15 times as thick, and what is
                // added shrinks to about a third with every 1.1 radii of height.
                var flare = 1 + MathF.Exp(-y / (1.1f * radius)) * (0.7f + 0.45f * MathF.Sin(5 * angle));
                var reach = radius * (1 - 0.3f * v) * flare;
                // The first and last columns meet at the same points, and the bark goes round
                // three whole times, so that the picture joins there.
                return new(x - MathF.Cos(angle) * reach, y, z + MathF.Sin(angle) * reach);
            }, (_, place) => (place.X * 3, place.Y * 5), LightAt);
        }

        // Posts for the lanterns.
        foreach (var (place, _) in s_lamps.Take(2))
            shape.Patch(6, 2, (u, v) => new(place.X + 0.2f - MathF.Cos(u * MathF.Tau) * 0.05f, v * 2.3f, place.Z + MathF.Sin(u * MathF.Tau) * 0.05f),
                (_, at) => (at.X, at.Y * 3), LightAt);
        return shape.ToMesh();
    }

    static Mesh Firs()
    {
        var shape = new Shape();
        // A fixed seed plants the same forest on each run. A tree skipped below has drawn one
        // number, a planted one three, so a changed condition also moves the trees after it.
        var random = new Random(7);
        // Farthest first, as they are seen from the field.
        for (var row = 5; row >= 0; row--)
        {
            var (distance, count) = (13 + row * 4.5f, 12 + row * 5);
            for (var i = 0; i < count; i++)
            {
                var angle = (i + (row % 2 + random.NextSingle() * 0.6f) * 0.5f) / count * MathF.Tau;
                var (sin, cos) = MathF.SinCos(angle);
                var place = OnGround(sin * distance, cos * distance + 4) - new Vector3(0, 0.3f, 0);
                // The wide camera stands inside the ring, and the ways to the fire and to the next field stay free.
                if (place.Z < 5 && (Math.Abs(place.X) < 14 || place.Z > -5) || Math.Abs(place.X) < 3.2f && row < 3) continue;
                // The moon looks through a gap.
                if (Math.Abs(place.X / (place.Z + 16.5f) - 0.06f) < 0.045f) continue;

                var (width, height) = (2.6f + random.NextSingle(), 6.5f + random.NextSingle() * 3.5f + row * 0.4f);
                // At right angles to the line from (0, 2) to the tree, so the card faces the
                // middle of the field. It cannot be zero, as the rings lie at least 13 metres from
                // (0, 4).
                var side = Vector3.Normalize(new(place.Z - 2, 0, -place.X));
                // One upright card, 5.2 to 7.2 metres wide. It is lit as if only half as high and
                // turned partly upwards, so that its top still catches some lamplight.
                shape.Patch(1, 1, (u, v) => place + side * ((u - 0.5f) * width * 2) + new Vector3(0, v * height, 0),
                    (_, at) => (at.X, at.Y), (point, normal) => LightAt(point with { Y = point.Y * 0.5f }, Vector3.Normalize(normal + Vector3.UnitY)));
            }
        }

        return shape.ToMesh();
    }

    static Mesh Lanterns()
    {
        var shape = new Shape();
        float[] radii = [0.09f, 0.2f, 0.23f, 0.2f, 0.09f];
        foreach (var (place, _) in s_lamps.Take(2))
        {
            shape.Patch(8, 4, (u, v) =>
            {
                var (sin, cos) = MathF.SinCos(u * MathF.Tau);
                var radius = radii[(int)MathF.Round(v * 4)];
                return place + new Vector3(-cos * radius, (v - 0.5f) * 0.5f, sin * radius);
            }, (_, at) => (at.X, at.Y), (_, _) => new(1.15f));
        }

        return shape.ToMesh();
    }

    static Mesh Sparks()
    {
        var random = new Random(3);
        var mesh = MapShaders.Facing(Enumerable.Range(0, 60).Select(_ =>
            (new Vector3(random.NextSingle() * 34, random.NextSingle() * 11, random.NextSingle() * 26),
                new Vector2(0.03f + random.NextSingle() * 0.03f), new Color(1, 0.62f, 0.25f, 0.3f))));
        // The spots are strewn from a corner over 34 by 11 by 26 metres, but the bounds lay a box
        // of that size round the field's middle; change these numbers together.
        mesh.Bounds = (new(-17, 0, -13), new(17, 11, 13));
        return mesh;
    }

    /// <summary>Surfaces that are grids over a formula.</summary>
    sealed class Shape
    {
        /// <summary>
        /// The first three lists hold one entry per vertex at the same index, and _triangles points
        /// into them, so whatever adds a vertex has to add to all three.
        /// </summary>
        readonly List<Vector3> _positions = [];
        readonly List<Vector2> _places = [];
        readonly List<Color> _lights = [];
        readonly List<int> _triangles = [];

        public void Patch(
            int columns, int rows, Func<float, float, Vector3> at, Func<Vector3, Vector2, (float, float)> picture, Func<Vector3, Vector3, Vector3> light)
        {
            var first = _positions.Count;
            for (var row = 0; row <= rows; row++)
            {
                for (var column = 0; column <= columns; column++)
                {
                    var (u, v) = (column / (float)columns, row / (float)rows);
                    var point = at(u, v);
                    // The slope is measured 0.01 to both sides, and to one side only at the rim.
                    // So at runs five times per vertex, must give the same point for the same
                    // input, and has to hold between grid points too.
                    var across = at(Math.Min(u + 0.01f, 1), v) - at(Math.Max(u - 0.01f, 0), v);
                    var up = at(u, Math.Min(v + 0.01f, 1)) - at(u, Math.Max(v - 0.01f, 0));
                    // The normal lies on the side that the triangles below are wound for. On the
                    // ground, with u along x and v along z, that is upwards.
                    var normal = Vector3.Cross(up, across);
                    var (x, y) = picture(point, new(u, v));
                    // Where neighbouring points coincide the cross product is zero and has no
                    // direction, so straight up takes its place.
                    var color = light(point, normal.LengthSquared() > 0 ? Vector3.Normalize(normal) : Vector3.UnitY);
                    _positions.Add(point);
                    _places.Add(new(x, y));
                    _lights.Add(new(color.X, color.Y, color.Z));
                    // The last row and column only close the grid. With 26 columns a row has 27
                    // vertices, so the next row's corner is 27 further on, and two triangles fill
                    // each square.
                    if (row == rows || column == columns) continue;

                    var corner = first + row * (columns + 1) + column;
                    _triangles.AddRange([corner, corner + columns + 1, corner + columns + 2, corner + columns + 2, corner + 1, corner]);
                }
            }
        }

        public Mesh ToMesh() => new()
        {
            Positions = [.. _positions],
            Uv0 = [.. _places],
            Colors = [.. _lights],
            SubMeshes = { _triangles.ToArray() },
        };
    }

    /// <summary>The pictures on all that.</summary>
    static class Painting
    {
        public static Texture Ground(Func<Vector3, Vector3, Vector3> light)
        {
            const int Size = 256;
            var pixels = new byte[Size * Size * 4];
            // Rows can be painted at the same time because each writes only its own bytes, and
            // LightAt only reads fixed values.
            Parallel.For(0, Size, row =>
            {
                for (var column = 0; column < Size; column++)
                {
                    var place = new Vector3((column + 0.5f) / Size - 0.5f, 0, (row + 0.5f) / Size - 0.5f) * 64;
                    // Full path up to 0.6 metres from a line that winds one metre to each side,
                    // and none from 3.6 metres on.
                    var path = Math.Clamp(1.2f - Math.Abs(place.X + MathF.Sin(place.Z * 0.4f)) / 3, 0, 1);
                    var earth = Vector3.Lerp(new(0.62f, 0.74f, 0.56f), new(0.92f, 0.80f, 0.66f), path);
                    // Halved so that light up to 2 still fits into a byte; the clamp below cuts
                    // off what is brighter.
                    var half = light(place, Vector3.UnitY) * earth * 0.5f * 255;
                    for (var part = 0; part < 3; part++) pixels[(row * Size + column) * 4 + part] = (byte)Math.Clamp(half[part], 0, 255);
                    pixels[(row * Size + column) * 4 + 3] = 255;
                }
            });
            var texture = new Texture(Size, Size);
            texture.Write(0, 0, Size, Size, pixels);
            return texture;
        }

        public static Texture Sky() => Paint(1024, 256, canvas =>
        {
            SKColor[] blues = [new(0x07, 0x0b, 0x22), new(0x0d, 0x15, 0x3a), new(0x16, 0x23, 0x58), new(0x22, 0x33, 0x74), new(0x30, 0x44, 0x8c)];
            using var paint = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 256), blues, [0, 0.35f, 0.6f, 0.82f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(paint);
            var random = new Random(5);
            for (var i = 0; i < 220; i++)
            {
                using var star = new SKPaint { Color = new(230, 235, 255, (byte)random.Next(60, 220)), IsAntialias = true };
                canvas.DrawCircle(random.Next(1024), random.Next(200), 0.4f + random.NextSingle() * 0.5f, star);
            }
        });

        public static Texture Moss() => Strokes(256, new(0xe6, 0xe6, 0xe0), 900, 0.18f, (canvas, x, y, paint, random) =>
            canvas.DrawOval(x, y, 3 + random.Next(9), 2 + random.Next(5), paint));

        public static Texture Bark() => Strokes(256, new(0x9a, 0x84, 0x74), 260, 0.35f, (canvas, x, y, paint, random) =>
            canvas.DrawRoundRect(x, y, 5 + random.Next(8), 30 + random.Next(50), 4, 6, paint));

        public static Texture Trees() => Paint(256, 512, canvas =>
        {
            var random = new Random(4);
            using var trunk = new SKPaint { Color = new(0x3c, 0x30, 0x38) };
            canvas.DrawRect(122, 60, 12, 452, trunk);
            // From below, each tier of boughs hangs over the next: first all of it dark, then lighter, shorter and higher.
            for (var tier = 12; tier >= 0; tier--)
            {
                var (top, reach) = (4 + tier * 35f, 14 + tier * 8.2f);
                Boughs(top, reach, 66, new(0x18, 0x2e, 0x34));
                Boughs(top - 3, reach * 0.9f, 50, new(0x2c, 0x4e, 0x48));
                Boughs(top - 5, reach * 0.7f, 32, new(0x4c, 0x78, 0x5c));
            }

            void Boughs(float top, float reach, float hang, SKColor color)
            {
                using var paint = new SKPaint { Color = color, IsAntialias = true };
                using var outline = new SKPathBuilder();
                outline.MoveTo(128, top);
                var tips = 5 + (int)(reach / 9);
                for (var i = 0; i <= tips; i++)
                {
                    var across = (i / (float)tips * 2 - 1) * reach;
                    var low = top + hang * (0.55f + 0.45f * Math.Abs(across) / reach) + random.NextSingle() * 8;
                    outline.LineTo(128 + across, low);
                    // Back up by 14 and on by two fifths of a step, which cuts the teeth; after
                    // the last tip the outline closes instead.
                    if (i < tips) outline.LineTo(128 + across + reach / tips * 0.8f, low - 14);
                }

                outline.Close();
                using var shape = outline.Detach();
                canvas.DrawPath(shape, paint);
            }
        });

        public static Texture Paper() => Paint(128, 128, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 128), [new(0xf0, 0x8a, 0x3c), new(0xff, 0xf0, 0xc4), new(0xf0, 0x8a, 0x3c)], null, SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
            using var rib = new SKPaint { Color = new(0xa8, 0x58, 0x28, 120), StrokeWidth = 2 };
            for (var y = 10; y < 128; y += 18) canvas.DrawLine(0, y, 128, y, rib);
        });

        public static Texture Moon() => Paint(128, 128, canvas =>
        {
            using var halo = Soft(64, new(0xc8, 0xd4, 0xff), 70, 0);
            canvas.DrawPaint(halo);
            using var disc = new SKPaint { Color = SKColors.White, IsAntialias = true };
            canvas.DrawCircle(64, 64, 24, disc);
        });

        public static Texture Glow() => Paint(128, 128, canvas =>
        {
            // Fades to nothing at radius 64, the edge of the picture, so that the square it is
            // drawn on does not show.
            using var paint = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(64, 64), 64,
                    [Alpha(0.9f), Alpha(0.42f), Alpha(0.16f), Alpha(0.04f), Alpha(0)], [0, 0.17f, 0.48f, 0.8f, 1], SKShaderTileMode.Clamp),
            };
            canvas.DrawPaint(paint);
        });

        public static Texture Flame() => Paint(96, 144, canvas =>
        {
            foreach (var (scale, color) in new[] { (1f, new SKColor(0xe8, 0x5a, 0x1c)), (0.72f, new SKColor(0xff, 0xa0, 0x38)), (0.44f, new SKColor(0xff, 0xf0, 0xb0)) })
            {
                canvas.Save();
                // Scaling goes about the foot at (48, 140), so the flames share one base: the tip
                // at 3 comes down to about 41 and then 80. The smallest is drawn last, or the
                // larger ones would cover it.
                canvas.Translate(48, 140);
                canvas.Scale(scale);
                canvas.Translate(-48, -140);
                using var shape = SKPath.ParseSvgPathData("M60 3 C50 26 84 50 84 90 C84 122 66 140 44 140 C20 140 8 120 12 96 C15 76 32 70 30 44 C42 54 44 66 44 76 C56 60 58 34 60 3 Z");
                using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f) };
                canvas.DrawPath(shape, paint);
                canvas.Restore();
            }
        });

        static SKColor Alpha(float alpha) => new(255, 255, 255, (byte)(alpha * 255));

        static SKPaint Soft(float radius, SKColor color, byte from, byte to) => new()
        {
            Shader = SKShader.CreateRadialGradient(new(radius, radius), radius, [color.WithAlpha(from), color.WithAlpha(to)], SKShaderTileMode.Clamp),
        };

        static Texture Strokes(int size, SKColor color, int count, float contrast, Action<SKCanvas, float, float, SKPaint, Random> stroke)
        {
            var texture = Paint(size, size, canvas =>
            {
                canvas.Clear(color);
                var random = new Random(9);
                for (var i = 0; i < count; i++)
                {
                    var tone = 1 + (random.NextSingle() * 2 - 1) * contrast;
                    using var paint = new SKPaint
                    {
                        Color = new(Part(color.Red), Part(color.Green), Part(color.Blue), 150),
                        IsAntialias = true,
                    };
                    // Each of the four copies gets a new Random with the same seed i and so the
                    // same size; otherwise the parts at opposite edges would not match. A bark
                    // stroke at x = 250 is drawn again at -6.
                    var (x, y) = (random.Next(size), random.Next(size));
                    // What leaves one side comes in on the other.
                    foreach (var dx in new[] { 0, -size })
                        foreach (var dy in new[] { 0, -size }) stroke(canvas, x + dx, y + dy, paint, new Random(i));

                    // Light tones can pass 255: moss at 230 * 1.18 comes to 271, which a bare cast
                    // would not hold.
                    byte Part(byte part) => (byte)Math.Clamp(part * tone, 0, 255);
                }
            });
            // Moss and bark are laid on with coordinates well beyond 1, so the picture has to
            // repeat.
            texture.Wrap = TextureWrap.Repeat;
            return texture;
        }

        static Texture Paint(int width, int height, Action<SKCanvas> draw)
        {
            using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            // The canvas is closed before the bitmap is read, so that all drawing has reached it.
            using (var canvas = new SKCanvas(bitmap)) draw(canvas);
            var texture = Texture.FromBitmap(bitmap);
            texture.HasMipmaps = true;
            return texture;
        }
    }
}
