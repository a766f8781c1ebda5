/*
 * Builds the effect rows for three surroundings, each a large ball seen from within that carries a
 * painted picture and turns at its own speed. Row joins the parts: Paint draws the picture, Ball
 * makes the mesh, and a looping clip turns the node that holds it. Paint runs a heaven painter
 * twice, the second time upside down for the ground, so a painter has to draw the same thing on
 * both runs and stay above the horizon. The picture repeats around the ball, so its left and right
 * edges have to meet.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Visuals;

/// <summary>Places that a skill takes everybody to: a painted ball around the fight, with its floor, instead of the map.</summary>
static class Domes
{
    // By the rows of the effect database.
    public const int Stars = 101, Belly = 102, Curtain = 103;

    const int Width = 1024, Height = 512;

    // The horizon is the picture's middle.
    const int Horizon = Height / 2;

    public static EffectDatabase.Effect[] All =>
    [
        Row(Stars, "stars", degreesPerSecond: 360, Night, ground: new(0x0a, 0x0d, 0x30)),
        Row(Belly, "belly", degreesPerSecond: 6, Town, ground: new(0x1c, 0x08, 0x10)),
        Row(Curtain, "curtain", degreesPerSecond: 0, Folds, ground: new(0x08, 0x08, 0x14)),
    ];

    /// <param name="paintHeaven">Paints what is above the horizon.</param>
    /// <param name="ground">Its colour under everybody's feet.</param>
    static EffectDatabase.Effect Row(int id, string name, float degreesPerSecond, Action<SKCanvas> paintHeaven, SKColor ground) => new()
    {
        id = id,
        desc = name,
        effectPrefab = Templates.Build(() =>
        {
            var picture = Painting.Of(Width, Height, canvas => Paint(canvas, paintHeaven, ground), hasMipmaps: false);
            // Needed because the ball's horizontal texture coordinates run from 0 to 4, well past
            // the picture's edge.
            picture.Wrap = TextureWrap.Repeat;
            var material = new Material(MapShaders.Sky) { Name = name, MainTexture = picture };
            var turning = new Clip
            {
                Name = name,
                Length = 4,
                Wrap = ClipWrap.Loop,
                Tracks =
                [
                    new()
                    {
                        // Has to match the name of the child node below, which holds the ball. The
                        // extra frame puts a key at the very end of the four seconds. At 360
                        // degrees a second that key stands at 1440, four whole turns, so the loop
                        // closes where it began.
                        Node = "Heaven",
                        Rotations = [.. Enumerable.Range(0, 4 * (int)Clip.Rate + 1).Select(frame => Maths.FromEuler(new(0, degreesPerSecond * frame / Clip.Rate, 0)))],
                    },
                ],
            };
            return new Node(name)
            {
                Components = { new ClipPlayer { Clip = turning } },
                Children = { new Node("Heaven") { Components = { new MeshRenderer { Mesh = Ball(), Materials = [material], CastsShadows = false } } } },
            };
        }),
    };

    /// <summary>
    /// A grid of 33 by 33 points bent into a ball, from the lowest point up to the highest. The
    /// last column lies where the first does but has its own points, since its texture coordinate
    /// is 4 and not 0.
    /// </summary>
    static Mesh Ball()
    {
        const int Around = 32, Up = 32;
        const float Radius = 40;

        // The picture goes round several times, and most of it is near the horizon, where it is seen.
        const int Rounds = 4;

        var (positions, uvs, triangles) = (new List<Vector3>(), new List<Vector2>(), new List<int>());
        for (var row = 0; row <= Up; row++)
        {
            // Runs from -1 at the bottom through 0 at the horizon to 1 at the top; the sine and
            // cosine of that angle give the height and the ring's radius, which is zero at both
            // ends.
            var part = row * 2f / Up - 1;
            var (height, wide) = MathF.SinCos(part * MathF.PI / 2);
            // The power below 1 spreads the picture's middle over few degrees. One row above the
            // horizon, part is 1/16, yet v has already gone from 0.5 to about 0.59, some 19 % of
            // the upper half.
            var v = 0.5f + 0.5f * MathF.Sign(part) * MathF.Pow(MathF.Abs(part), 0.6f);
            for (var column = 0; column <= Around; column++)
            {
                var (sin, cos) = MathF.SinCos(column * MathF.Tau / Around);
                positions.Add(new Vector3(cos * wide, height, sin * wide) * Radius);
                uvs.Add(new(column * Rounds / (float)Around, v));
                // The last row and column only close the grid: no cell begins there.
                if (row == Up || column == Around) continue;

                // Row 1, column 2 is point 35; its cell has 36 beside it, and 68 and 69 above. The
                // triangles are 35, 36, 69 and 69, 68, 35. By the right-hand rule this order faces
                // the ball's middle, and reversing it would turn the faces outwards.
                var corner = row * (Around + 1) + column;
                triangles.AddRange([corner, corner + 1, corner + Around + 2, corner + Around + 2, corner + Around + 1, corner]);
            }
        }

        return new() { Positions = [.. positions], Uv0 = [.. uvs], SubMeshes = { triangles.ToArray() } };
    }

    /// <summary>The ground mirrors what stands on it, as still water or polished boards do: so no hard edge lies between them.</summary>
    static void Paint(SKCanvas canvas, Action<SKCanvas> paintHeaven, SKColor ground)
    {
        var above = SKRect.Create(0, 0, Width, Horizon);
        // The clip must be undone before the mirrored half: clips intersect, and the upper half
        // shares no area with the lower.
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipRect(above);
            paintHeaven(canvas);
        }

        // Together these two map y to 512 - y: the horizon at 256 stays where it is, and the top
        // of the sky lands on the bottom edge.
        canvas.Translate(0, Height);
        canvas.Scale(1, -1);
        canvas.ClipRect(above);
        paintHeaven(canvas);
        // Drawn in mirrored coordinates, so the gradient starts at the picture's bottom, straight
        // underfoot, where the ground's colour is strongest. It fades to nothing at the horizon,
        // so both halves meet there in the same colours.
        using var depth = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, Horizon), [ground.WithAlpha(0xe0), ground.WithAlpha(0x80), ground.WithAlpha(0)], [0, 0.9f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(above, depth);
    }

    /// <summary>A sky that grows light where it touches the ground.</summary>
    static void Night(SKCanvas canvas)
    {
        var sky = SKRect.Create(0, 0, Width, Horizon);
        using var heaven = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new(0, 0), new(0, Horizon), [new(0x05, 0x07, 0x1c), new(0x12, 0x18, 0x48), new(0x30, 0x38, 0x84), new(0x78, 0x78, 0xbc)], [0, 0.45f, 0.78f, 1],
                SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(sky, heaven);
        Trails(canvas);
    }

    // Stars that circle, each with a tail.
    static void Trails(SKCanvas canvas)
    {
        // A fixed seed, because Paint calls this twice: other numbers on the second run would give
        // the ground stars that the sky doesn't have.
        var random = new Random(3);
        for (var i = 0; i < 90; i++)
        {
            // Heights fall between 10 and 245, which keeps the stars off the top edge and the
            // horizon. Tails are 20 to 109 long, far less than the width, so one shifted copy is
            // enough.
            var (x, y, length) = (random.Next(Width), 10 + random.Next(Horizon - 20), 20 + random.Next(90));
            var color = i % 5 == 0 ? new SKColor(0xff, 0xd8, 0x90) : new SKColor(0xc8, 0xd8, 0xff);
            // What leaves the picture on one side comes back on the other.
            foreach (var shift in new[] { 0, -Width })
            {
                using var tail = new SKPaint
                {
                    StrokeWidth = 1 + random.NextSingle(), IsAntialias = true,
                    Shader = SKShader.CreateLinearGradient(new(x + shift, y), new(x + shift + length, y), [color, color.WithAlpha(0)], SKShaderTileMode.Clamp),
                };
                // A tail of 60 from x = 1000 is cut off at 1024; its copy starts at -24 and shows
                // the remaining 36 on the left.
                canvas.DrawLine(x + shift, y, x + shift + length, y, tail);
                // The picture is four times as tall on the ball as it is wide.
                using var head = new SKPaint { Color = color, IsAntialias = true };
                canvas.DrawOval(x + shift, y, 4.8f, 1.2f, head);
            }
        }
    }

    // Between ribs, far away, all the lights of a town.
    static void Town(SKCanvas canvas)
    {
        var inside = SKRect.Create(0, 0, Width, Horizon);
        using var flesh = new SKPaint { Shader = Brush.Down(inside, new(0x18, 0x06, 0x10), new(0x6c, 0x30, 0x28)) };
        canvas.DrawRect(inside, flesh);
        // Ribs stand at 32, 96 and so on up to 992. Half a gap remains at each edge, so the
        // spacing of 64 carries on where the picture repeats.
        for (var x = 32; x < Width; x += 64)
        {
            using var rib = new SKPaint { Color = new(0x28, 0x0c, 0x14, 150), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
            canvas.DrawRect(x - 9, 0, 18, Horizon, rib);
        }

        // Seeded for the same reason as the stars: the mirrored town needs the same lights.
        var random = new Random(6);
        for (var i = 0; i < 90; i++)
        {
            // Squaring crowds the lights towards the horizon: a draw of 0.5 lifts one by 22 and
            // not 45. They lie between 163 and 252.
            var (x, y) = (random.Next(Width), Horizon - 4 - (int)(90 * Math.Pow(random.NextDouble(), 2)));
            using var halo = Brush.Circle(x, y, 5);
            using var light = Brush.Circle(x, y, 1 + random.NextSingle() * 1.2f);
            canvas.Stroke(halo, 4, new(0xff, 0x98, 0x3c, 70), 4);
            canvas.Fill(light, new SKColor(0xff, 0xd0, 0x80));
        }
    }

    // Heavy cloth; a morning shines through its seams.
    static void Folds(SKCanvas canvas)
    {
        // The width holds exactly 32 folds, so none is cut where the picture repeats.
        for (var x = 0; x < Width; x += 32)
        {
            var fold = SKRect.Create(x, 0, 32, Horizon);
            using var cloth = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(new(x, 0), new(x + 32, 0), [new(0x0c, 0x0c, 0x20), new(0x34, 0x30, 0x5c), new(0x10, 0x10, 0x28)], SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(fold, cloth);
            // Only every fourth fold has a seam: eight in the picture, and 32 around the ball,
            // which shows it four times.
            if (x % 128 != 0) continue;

            // The wide, faint glow goes first, so that the narrow, opaque line lies on top of it.
            // Both are centred on the fold.
            foreach (var (width, light) in new[] { (14, 70), (4, 255) })
            {
                using var seam = new SKPaint { Color = new(0xff, 0xd8, 0x90, (byte)light), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width / 3f) };
                canvas.DrawRect(x + 16 - width / 2f, 0, width, Horizon, seam);
            }
        }
    }
}
