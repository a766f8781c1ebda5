/*
 * Paints a harbour at night on a Skia canvas, layer over layer from far to near, so the order of
 * calls in Paint decides what covers what. Two constructor flags steer everything: the drawing
 * methods ask them directly or through Tone, which pulls colours towards night blue and ignores
 * its own night argument once the houses are dark. Coordinates centre on x = 0 with y growing
 * downwards, and Horizon, Quay and s_lamp tie the layers together. Scattered shapes come from
 * Random objects with fixed seeds, so they keep their places from one call to the next. An added,
 * removed or reordered draw moves everything drawn after it from the same Random.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The town of the lighthouse, seen from its quay. Who has lost their light shows: the tower, or everybody.</summary>
sealed class Harbour(bool isTowerLit, bool areHousesLit)
{
    const float Horizon = 14;
    /// <summary>
    /// Upper edge of the quay, whose opaque stones hide whatever the earlier layers paint below it.
    /// The posts, the ropes and the light on the ground are placed by numbers chosen around 92, so
    /// they don't follow if this changes.
    /// </summary>
    const float Quay = 92;

    static readonly SKColor s_edge = new(0x0a, 0x0a, 0x20);
    /// <summary>
    /// Tone mixes towards this colour. It also fills the tower's windows when the lamp is out.
    /// </summary>
    static readonly SKColor s_night = new(0x1c, 0x28, 0x54);
    // The lighthouse's lamp: neither one, two nor three speakers in front of the picture hide it.
    static readonly SKPoint s_lamp = new(66, -138);
    static readonly SKColor[] s_walls = [new(0xc8, 0xa0, 0x90), new(0xa8, 0x88, 0x98), new(0xb8, 0x78, 0x68), new(0x88, 0x80, 0xa8), new(0xd0, 0xb0, 0x90)];
    static readonly SKColor[] s_roofs = [new(0x94, 0x48, 0x50), new(0x50, 0x54, 0x90), new(0x74, 0x4c, 0x74), new(0x40, 0x68, 0x88)];

    public void Paint(SKCanvas canvas)
    {
        // Sky, clouds and sea all take this one colour, so they meet at the horizon without a
        // seam: warm above a lit town, cold blue above a dark one.
        var haze = areHousesLit ? new SKColor(0xd4, 0x88, 0x8c) : new SKColor(0x78, 0x94, 0xc0);
        Sky(canvas, new(0x04, 0x08, 0x20), new(0x0c, 0x18, 0x48), new(0x34, 0x40, 0x88), haze, new(0x20, 0x30, 0x60), new(0x08, 0x10, 0x2c));
        // The darker the town, the more stars.
        for (var i = 0; i < (areHousesLit ? 1 : 3); i++) Stars(canvas, 41 + i, -10);
        Clouds(canvas, haze);
        Sea(canvas, haze);
        // Has to come after the sea and before the shores, which then cover whatever of the ship
        // lies behind them.
        if (isTowerLit) canvas.At(-68, Horizon + 5, 0.3f, static ship => TitleHarbour.Ship(ship, 0, 0));
        foreach (var side in new[] { -1, 1 }) Shore(canvas, side);
        // The beams come after sky, sea and shores because they lighten what is already there, and
        // before the tower, so that it covers their narrow ends.
        if (isTowerLit)
        {
            Beam(canvas, new(-620, -390), new(-620, -190), 190);
            Beam(canvas, new(620, -74), new(620, 6), 120);
            foreach (var (x, y, size) in new[] { (-4f, -166f, 0.46f), (-34, -152, 0.34f), (-62, -178, 0.4f), (112, -112, 0.36f) }) TitleHarbour.Gull(canvas, x, y, size);
        }

        Tower(canvas);
        // Ordered from far to near: y and size grow together, so a nearer boat overlaps a farther
        // one. The nearest reach below the quay's edge (the last hull spans about 73 to 112), and
        // Stones then cuts them off at 92.
        foreach (var (x, y, size) in new[] { (156f, 58f, 0.5f), (-124, 62, 0.56f), (206, 74, 0.8f), (-204, 78, 0.86f), (262, 94, 1.12f), (-272, 96, 1.16f) })
            Boat(canvas, x, y, size);
        Stones(canvas);
        Goods(canvas);
        Near(canvas);
        DarkEdges(canvas, s_edge);
    }

    /// <summary>
    /// The sack goes on last, over the darkened edges as well, so nothing in the harbour dims or
    /// hides it.
    /// </summary>
    public void PaintWithSack(SKCanvas canvas)
    {
        Paint(canvas);
        canvas.At(0, -26, 1, Sack);
    }

    /// <summary>Without a light near them, things keep little of their colour.</summary>
    SKColor Tone(SKColor color, float night = 0.3f) => Palette.Mix(color, s_night, areHousesLit ? night : 0.78f);

    static void Clouds(SKCanvas canvas, SKColor light)
    {
        var random = new Random(6);
        for (var i = 0; i < 26; i++)
            FlatGlow(canvas, random.Next(-600, 600), Horizon - 12 - random.Next(90), 60 + random.Next(130), 0.05f + random.NextSingle() * 0.05f, light.Lighter(0.2f), 0.4f);
    }

    void Sea(SKCanvas canvas, SKColor light)
    {
        // The box runs down to 330, though only the strip from 14 to 92 stays in view once the
        // quay is painted.
        using (var sea = Brush.Box(new(-620, Horizon, 620, 330), 0))
            canvas.Fill(sea, Brush.Down(new(0, Horizon, 0, 130), Palette.Mix(light, new(0x58, 0x70, 0xa8), 0.4f), new(0x2c, 0x48, 0x88), new(0x0c, 0x18, 0x44)));
        var random = new Random(12);
        for (var i = 0; i < 700; i++)
        {
            // The power pushes values towards 0, so more waves gather at the horizon: a draw of
            // 0.5 becomes about 0.33. Position, length, bend and thickness all follow from this
            // one number, which keeps the perspective consistent.
            var near = MathF.Pow(random.NextSingle(), 1.6f);
            var (x, y, half) = ((random.NextSingle() - 0.5f) * 1000, Horizon + 1 + near * 84, 2 + near * 16 * (0.4f + random.NextSingle()));
            // Each light draws a road over the water towards who looks at it.
            var tower = isTowerLit ? MathF.Max(0, 1 - MathF.Abs(x - s_lamp.X) / (16 + near * 34)) : 0;
            // No light in the middle, full strength from 195 outwards, where the houses stand: |x|
            // = 65 gives 0 and |x| = 130 gives 0.5, each times a random share. With dark houses no
            // number is drawn here, so the waves of the two towns lie in different places.
            var town = areHousesLit ? Math.Clamp(MathF.Abs(x) / 130 - 0.5f, 0, 1) * random.NextSingle() : 0;
            var color = Palette.Mix(Palette.Mix(new(0x88, 0xa8, 0xe0), Palette.Flame, town), Palette.FlameHeart, tower);
            // The sum must fit in a byte. It does because the two lights hardly overlap: in the
            // lamp's column, x = 66, it is at most 79 + 150 + 1, and where the town gives its full
            // 80 the tower gives 0. Stronger factors need this checked again.
            Line(canvas, $"M{x - half} {y} Q{x} {y - 0.6f - near * 1.6f} {x + half} {y}", 0.5f + near * 1.1f, color.WithAlpha((byte)(random.Next(24, 80) + town * 80 + tower * 150)));
        }
    }

    /// <summary>The bay's two arms come nearer towards the edges, and the houses on them climb a hill.</summary>
    public void Shore(SKCanvas canvas, int side)
    {
        // Seeds 6 and 8, so the two arms don't mirror each other.
        var random = new Random(side + 7);
        // inner is how far from the middle the arm begins, hill how high it climbs. The right arm
        // starts farther out and stays lower.
        var (inner, hill) = side < 0 ? (98, 136) : (136, 96);
        // Height of the ridge at a distance from the arm's inner end. The ground sinks by 0.13 a
        // step as it comes nearer, the hill rises quickly and levels off, and the sine makes it
        // uneven. On the left at 150: 34 + 19.5 - 86 + 6.9, about -26.
        float Top(float away) => 34 + away * 0.13f - hill * (1 - MathF.Exp(-away / 150)) - 7 * MathF.Sin(away / 33);
        // These firs stand behind the ridge: their feet are a little below its line, and the hill
        // painted next covers them.
        for (var away = 70f; away < 540; away += 5 + random.Next(15))
            Foliage.Firs(canvas, random, 1, Top(away) + 4, 0.08f + away * 0.0002f, Tone(new(0x3c, 0x48, 0x74), 0.5f), side * (inner + away), side * (inner + away));
        Shape(canvas, "M" + string.Join(" L", Enumerable.Range(0, 56).Select(i => $"{side * (inner - 12 + i * 10)} {Top(i * 10) + 2 - i * 0.1f}")) + $" V110 H{side * (inner + 160)} L{side * (inner - 14)} 38 Z",
            Tone(new(0x58, 0x5c, 0x88)), Tone(new(0x2c, 0x24, 0x48)), 0);
        if (areHousesLit) canvas.Glow(side * 260, 10, 220, Palette.Flame, 0.34f);
        // Row 0 is the highest and farthest, row 5 stands at the water with no climb at all.
        // Painting in this order lets lower houses cover the feet of those above.
        for (var row = 0; row < 6; row++)
        {
            var low = row / 5f;
            // Higher rows begin farther out, at 55 for row 0 and 0 for row 5, so the town's inner
            // end slopes like the hill. The step at the end of the loop scales with the house: at
            // 100 in row 5 the size is 0.88 and the next house follows 24 to 30 further on.
            for (var away = (5 - row) * 11f; away < 540;)
            {
                var size = 0.42f + low * 0.3f + away * 0.0016f;
                var climb = (hill - 16) * (1 - MathF.Exp(-away / 150)) * (1 - low);
                var (x, y) = (side * (inner + away), 34 + away * 0.13f + low * 5 - climb);
                if (random.Next(7) == 0) Foliage.Firs(canvas, random, 1, y + 4 * size, size * 0.2f, Tone(new(0x34, 0x54, 0x68), 0.4f), x, x);
                else House(canvas, random, x, y, size);
                away += (27 + random.Next(8)) * size;
            }
        }

        // The houses by the water stand on a wall.
        Shape(canvas, $"M{side * (inner - 12)} 38 L{side * 620} {38 + 0.13f * (620 - inner)} v40 L{side * (inner - 12)} 43 Z", Tone(new(0x90, 0x7c, 0x90)), Tone(new(0x38, 0x34, 0x5c)), 0.8f);
        // Joints in the wall, spaced wider as they come nearer. In a lit town each also places six
        // streaks of light on the water below, fading from alpha 150 to 50 and narrowing
        // downwards, and one in five on average gets a walker on top.
        for (var away = 0f; away < 330; away += 7 + away * 0.05f)
        {
            var (x, y) = (side * (inner + away), 38 + away * 0.13f);
            Line(canvas, $"M{x} {y + 1} v{4 + away * 0.05f}", 0.8f, s_edge.WithAlpha(120));
            if (!areHousesLit) continue;

            if (random.Next(5) == 0) Walker.Draw(canvas, x, y - 1, 0.13f + away * 0.0005f, lantern: true, staff: false);
            for (var i = 0; i < 6; i++)
            {
                var half = (7 - i) * (0.4f + away * 0.004f) * (0.6f + random.NextSingle());
                Line(canvas, $"M{x - half} {y + 8 + away * 0.06f + i * 2.6f} h{half * 2}", 1 + away * 0.003f, Palette.Mix(Palette.Flame, Palette.FlameHeart, random.NextSingle()).WithAlpha((byte)(150 - i * 20)));
            }
        }
    }

    /// <summary>
    /// Draws one house standing at (x, y), taking its shape and colours from the caller's random.
    /// Walls reach 6 below the origin, so no gap opens on sloping ground. The number of draws
    /// depends on the house and on whether the town is lit, so whatever the caller draws next
    /// depends on it too.
    /// </summary>
    void House(SKCanvas canvas, Random random, float x, float y, float size)
    {
        var (half, high, gable) = (11 + random.Next(4), 20 + random.Next(14), 9 + random.Next(5));
        var (wall, roof) = (Tone(s_walls[random.Next(s_walls.Length)]), Tone(s_roofs[random.Next(s_roofs.Length)]));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        // One in three has a straight upper edge and a broad tiled roof, the others a pointed
        // gable.
        var isWide = random.Next(3) == 0;
        Shape(canvas, isWide ? $"M{-half} 6 V{-high} H{half} V6 Z" : $"M{-half} 6 V{-high} L0 {-high - gable} L{half} {-high} V6 Z", wall.Darker(0.12f), wall.Darker(0.5f), 1.4f);
        // Must come between wall and roof: the roof then hides the chimney's foot.
        if (random.Next(3) == 0) Shape(canvas, $"M{half * 0.4f} {-high - 2} v-14 h5 v16 Z", wall.Darker(0.3f), wall.Darker(0.6f), 1);
        if (isWide)
        {
            Shape(canvas, $"M{-half - 4} {-high + 3} L{-half + 3} {-high - gable - 1} H{half - 3} L{half + 4} {-high + 3} Z", roof.Lighter(0.16f), roof.Darker(0.3f), 1);
            for (var tile = -half + 3; tile < half; tile += 4) Line(canvas, $"M{tile * 0.8f} {-high - gable} L{tile * 1.16f} {-high + 2}", 0.7f, roof.Darker(0.5f));
        }
        else Shape(canvas, $"M0 {-high - gable - 4} L{half + 4} {-high + 1} L{half + 1} {-high + 4} L0 {-high - gable + 2} L{-half - 1} {-high + 4} L{-half - 4} {-high + 1} Z", roof.Lighter(0.16f), roof.Darker(0.2f), 1);
        // Whole-number division: a height of 20 to 25 gives one floor, 26 to 33 gives two. At 30
        // the windows begin at -27 and -15, and the lower ones end at -8, above the ground.
        for (var floor = 0; floor < high / 13; floor++)
            foreach (var window in new[] { -half * 0.5f, half * 0.5f })
            {
                // In a lit town four windows in five shine; in a dark one the draw is skipped.
                var isLit = areHousesLit && random.Next(5) > 0;
                var top = -high + 3 + floor * 12;
                if (isLit) canvas.Glow(window, top + 3, 13, Palette.Flame, 0.55f);
                using var glass = Brush.Box(new(window - 2.6f, top, window + 2.6f, top + 7), 0.6f);
                canvas.Fill(glass, isLit ? Palette.Mix(Palette.Flame, Palette.FlameHeart, random.NextSingle()) : s_edge.Lighter(0.06f));
            }

        canvas.Restore();
    }

    /// <summary>On its rock.</summary>
    public void Tower(SKCanvas canvas)
    {
        var random = new Random(3);
        // Later stones lie lower and so in front of earlier ones. Those farther from the middle
        // sit up to 6 deeper, which rounds the rock.
        for (var i = 0; i < 34; i++)
        {
            var spread = random.NextSingle() * 2 - 1;
            var (x, y, half) = (s_lamp.X + spread * 62, 28 + i * 0.5f + 6 * MathF.Abs(spread), 8 + random.NextSingle() * 9);
            var rock = Tone(new(0x80, 0x74, 0x94), 0.4f).Lighter(random.NextSingle() * 0.08f);
            Shape(canvas, $"M{x - half} {y + 5} L{x - half * 0.7f} {y - half * 0.5f} L{x - 1} {y - half * 0.8f} L{x + half * 0.8f} {y - half * 0.3f} L{x + half} {y + 5} Z", rock, rock.Darker(0.6f), 0.8f);
        }

        // Painted before the tower and outside its layer, since House already tones its own
        // colours. It shares the random, so the joints in the tower's wall depend on what it
        // draws.
        House(canvas, random, s_lamp.X + 44, 30, 0.8f);
        // The filter multiplies each colour channel and adds nothing, which dims the finished
        // tower as a whole; its own colours don't go through Tone. The paint has to live until the
        // Restore below, where the layer is laid onto the canvas.
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(areHousesLit ? new(0x90, 0x88, 0xb0) : new(0x68, 0x78, 0xac), SKColors.Black) };
        // Both branches push exactly one state, so the single Restore fits either. A lit tower
        // needs no layer and keeps its full colours.
        if (isTowerLit) canvas.Save();
        else canvas.SaveLayer(dark);
        // Inside, the lamp is the origin and everything is scaled by 0.91: the door's foot at 181
        // lands at 181 * 0.91 - 138, about 27, on the rock.
        canvas.At(s_lamp.X, s_lamp.Y, 0.91f, tower =>
        {
            TitleHarbour.Lighthouse(tower, 0, 0, 1, isTowerLit);
            for (var y = 31; y < 178; y += 8)
            {
                var half = 20 + 0.09f * (y - 22);
                Line(tower, $"M{-half} {y} Q0 {y + 5} {half} {y}", 0.7f, s_edge.WithAlpha(80));
                // The joints start on the curved line above them. A quadratic curve with its
                // control point 5 lower dips by half of that, so at x it lies 2.5 * (1 - x²/half²)
                // below its ends: 2.5 in the middle, 0 at the rims.
                for (var x = -half + random.Next(12); x < half; x += 10 + random.Next(5)) Line(tower, $"M{x} {y + 2.5f * (1 - x * x / half / half)} v8", 0.7f, s_edge.WithAlpha(70));
            }

            foreach (var (x, y) in new[] { (-6, 52), (7, 92), (-8, 128) })
                Shape(tower, $"M{x - 4} {y + 12} V{y + 3} Q{x} {y - 4} {x + 4} {y + 3} V{y + 12} Z", isTowerLit ? Palette.FlameHeart : s_night, isTowerLit ? Palette.Flame : s_edge, 1.6f);
            Shape(tower, "M-9 181 V160 Q0 148 9 160 V181 Z", new(0x8c, 0x58, 0x48), new(0x44, 0x28, 0x38), 1.8f);
        });
        canvas.Restore();
        // Drawn after the Restore, so the pale line where the rock meets the water isn't dimmed
        // with the tower.
        Line(canvas, $"M{s_lamp.X - 60} 50 H{s_lamp.X + 62}", 3, new(0xd8, 0xe4, 0xff, 0x90), 1.4f);
    }

    /// <summary>
    /// Paints a cone of light from the lamp to the edge between two far points. high must be the
    /// upper one, or the outline crosses itself. Alpha falls from strength through a third of it to
    /// 0 at a distance of 620, so the left beam has faded before its end, 686 away.
    /// </summary>
    static void Beam(SKCanvas canvas, SKPoint high, SKPoint low, byte strength)
    {
        using var cone = Brush.Polygon(s_lamp + new SKPoint(0, -5), high, low, s_lamp + new SKPoint(0, 5));
        using var light = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(s_lamp, 620, [Palette.FlameHeart.WithAlpha(strength), Palette.Flame.WithAlpha((byte)(strength / 3)), Palette.Flame.WithAlpha(0)], SKShaderTileMode.Clamp),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3),
        };
        canvas.DrawPath(cone, light);
    }

    /// <summary>A fishing boat at its rope, with its sail rolled up.</summary>
    public void Boat(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Boats on the right are mirrored, so the end with the lamp, at -48, points away from the
        // middle on both sides.
        canvas.Scale(x < 0 ? size : -size, size);
        var (wood, rope) = (Tone(new(0xa0, 0x60, 0x48)), Tone(new(0xc8, 0xa8, 0x88)).WithAlpha(180));
        FlatGlow(canvas, 0, 12, 70, 0.16f, s_edge, 0.9f);
        Line(canvas, "M0 0 V-112 M-30 -88 H26", 3, wood.Darker(0.45f));
        Line(canvas, "M0 -110 L-48 -12 M0 -110 L54 -16 M0 -110 L-22 -8 M0 -110 L24 -8 M-16 -36 H14 M-10 -62 H8 M-30 -88 L0 -104 L26 -88", 0.9f, rope);
        Shape(canvas, "M-33 -91 H29 C31 -87 29 -84 26 -84 C20 -80 14 -84 8 -82 C2 -79 -4 -83 -10 -81 C-16 -79 -22 -84 -30 -84 C-34 -85 -35 -88 -33 -91 Z", Tone(new(0xf0, 0xdc, 0xc4)), Tone(new(0x98, 0x80, 0x98)), 1);
        Line(canvas, "M-22 -92 V-83 M-10 -92 V-81 M3 -92 V-81 M16 -92 V-83", 1.3f, wood.Darker(0.3f));
        // The hull follows the mast and covers its foot, which ends at 0, inside the boat.
        Shape(canvas, "M-54 -16 C-30 -6 30 -6 60 -20 C56 2 44 12 34 14 H-32 C-44 10 -52 -2 -54 -16 Z", wood, wood.Darker(0.6f), 1.6f);
        Line(canvas, "M-52 -12 C-30 -2 30 -2 58 -16", 2, Tone(new(0xe8, 0xb0, 0x70)));
        Line(canvas, "M-48 -2 C-30 5 30 5 53 -6 M-42 6 C-28 10 28 10 46 3", 0.9f, wood.Darker(0.6f));
        if (areHousesLit)
        {
            canvas.Glow(-48, -28, 34, Palette.Flame, 0.9f);
            canvas.Glow(-48, -28, 6, Palette.FlameHeart);
        }

        canvas.Restore();
    }

    void Stones(SKCanvas canvas)
    {
        // This dark ground shows through between the stones as their joints, so it has to come
        // first.
        Shape(canvas, $"M-620 {Quay} H620 V330 H-620 Z", s_edge, s_edge, 0);
        var random = new Random(9);
        var top = Quay;
        for (var row = 0; row < 8; row++)
        {
            // Stones grow with each row towards the viewer, from 8 by 34 to 43 by 90.
            var (high, wide) = (8 + row * 5f, 34 + row * 8f);
            for (var i = -20; i < 20; i++)
            {
                // Odd rows shift by half a stone, so the joints don't line up. Wide rows would run
                // far past the picture, hence the skip beyond 640, which also takes no number from
                // random.
                var from = (i + row % 2 * 0.5f) * wide;
                if (MathF.Abs(from) > 640) continue;

                var tone = Tone(new(0x98, 0x7c, 0x84), 0.25f + 0.05f * row).Lighter(random.NextSingle() * 0.07f);
                // Lower edges spread away from the middle as if seen in perspective. In row 0 the
                // factor is 1.24: a stone from 69 to 101 at its top reaches from 85 to 125 at its
                // bottom.
                var lean = 1 + 8 / wide;
                Shape(canvas, $"M{from + 1} {top + 1} H{from + wide - 1} L{(from + wide) * lean - 1} {top + high} H{from * lean + 1} Z", tone, tone.Darker(0.25f), 0);
            }

            top += high;
        }

        Line(canvas, $"M-620 {Quay} H620", 2, Tone(new(0xff, 0xd0, 0xa0)));
    }

    void Goods(SKCanvas canvas)
    {
        var (wood, rope) = (Tone(new(0x98, 0x64, 0x4c)), Tone(new(0xd0, 0xb0, 0x88)));
        // Only a lit town under a dark tower cooks here. The fire and the dish then take the place
        // of the post and lantern at 30 and of one gull.
        var isSupper = areHousesLit && !isTowerLit;
        // One would peep out from behind the dish.
        int[] posts = isSupper ? [-176, -106, -34, 108, 180] : [-176, -106, -34, 30, 108, 180];
        // Pairs each post with the next, so there is one rope fewer than posts. They are painted
        // first so that the posts cover their ends, and sag from 84 to 94 halfway.
        foreach (var (from, to) in posts.Zip(posts[1..])) Line(canvas, $"M{from} 84 Q{(from + to) / 2} 104 {to} 84", 3.4f, rope.Darker(0.3f));
        foreach (var x in posts)
        {
            Shape(canvas, $"M{x - 8} 108 V74 H{x + 8} V108 Z M{x - 12} 76 V67 H{x + 12} V76 Z", wood.Lighter(0.1f), wood.Darker(0.6f), 1.4f);
            Line(canvas, $"M{x - 9} 84 Q{x} 88 {x + 9} 84 M{x - 9} 89 Q{x} 93 {x + 9} 89", 2.6f, rope);
        }

        Gull(canvas, -104, 67, -0.9f);
        if (isSupper) Supper(canvas);
        else Gull(canvas, -37, 67, 1);
        // These positions have to be among the posts, as the lanterns stand on them.
        foreach (var x in isSupper ? [108] : new[] { 30, 108 })
        {
            if (areHousesLit) FlatGlow(canvas, x, Quay + 12, 120, 0.22f, Palette.Flame, 0.7f);
            Lantern(canvas, x, 35, 0.62f);
        }
    }

    /// <summary>澪's soup, and the tower's dish: there is oil in it, but no flame. Both are seen between two speakers.</summary>
    static void Supper(SKCanvas canvas)
    {
        // Plain colours without Tone are enough, because Goods calls this only when the houses are
        // lit.
        SKColor iron = new(0x58, 0x54, 0x78), brass = new(0xf0, 0xb8, 0x60), wood = new(0x98, 0x64, 0x4c);
        canvas.Glow(-32, 96, 90, Palette.Flame, 0.7f);
        canvas.At(-32, 104, 0.7f, static fire => Camping.Fire(fire, 0, 0));
        canvas.At(-32, 0, 1, pot =>
        {
            // It hangs between two poles.
            foreach (var side in new[] { -1, 1 }) Rod(pot, $"M{side * 38} 116 L{side * -6} -18", 3.8f, wood, s_edge);
            Line(pot, "M0 -4 V20", 1.6f, s_edge);
            // A wide dark stroke with a thinner light one on top gives the handle an outline; the
            // wick in the dish is made the same way.
            Line(pot, "M-27 46 C-27 10 27 10 27 46", 3.4f, s_edge);
            Line(pot, "M-27 46 C-27 10 27 10 27 46", 1.6f, iron.Lighter(0.3f));
            Shape(pot, "M-31 44 C-36 72 -22 90 0 90 C22 90 36 72 31 44 Z", iron.Lighter(0.2f), iron.Darker(0.6f), 2);
            Shape(pot, "M-33 44 C-22 36 22 36 33 44 C22 53 -22 53 -33 44 Z", iron.Lighter(0.4f), iron, 2);
            Shape(pot, "M-27 44 C-18 39 18 39 27 44 C18 49 -18 49 -27 44 Z", new(0xf4, 0xc8, 0x88), new(0xc8, 0x88, 0x50), 0);
            Line(pot, "M-10 38 c-10 -12 6 -20 -4 -36 M10 38 c-8 -14 8 -22 0 -42", 5, new(0xff, 0xf0, 0xe8, 0x80), 2.4f);
        });
        canvas.At(39, 0, 1, dish =>
        {
            Shade(dish, 0, 118, 34, s_edge);
            Shape(dish, "M-12 74 C-8 92 -12 106 -24 116 C-14 123 14 123 24 116 C12 106 8 92 12 74 Z", wood, wood.Darker(0.6f), 2);
            Line(dish, "M-10 88 Q0 92 10 88 M-15 107 Q0 113 15 107", 1.6f, wood.Darker(0.7f));
            Shape(dish, "M-34 54 C-30 74 -14 80 0 80 C14 80 30 74 34 54 Z", brass, brass.Darker(0.5f), 2);
            Shape(dish, "M-36 54 C-24 45 24 45 36 54 C24 63 -24 63 -36 54 Z", brass.Lighter(0.4f), brass, 2);
            Shape(dish, "M-30 54 C-20 48 20 48 30 54 C20 60 -20 60 -30 54 Z", new(0xa8, 0x68, 0x38), new(0x68, 0x38, 0x38), 0);
            Line(dish, "M-20 53 C-12 50 0 50 6 51", 1.4f, Palette.FlameHeart);
            Line(dish, "M2 55 C6 48 2 44 6 38", 3.4f, s_edge);
            Line(dish, "M2 55 C6 48 2 44 6 38", 1.8f, SKColors.White);
        });
    }

    void Lantern(SKCanvas canvas, float x, float y, float size)
    {
        if (areHousesLit) Wayside.Lantern(canvas, x, y, size);
        else canvas.At(x, y, size, Wayside.DarkLantern);
    }

    /// <summary>The lights that ももか has gathered for those who have none. It fits between two speakers.</summary>
    static void Sack(SKCanvas canvas)
    {
        SKColor linen = new(0xe8, 0xc8, 0x9c), shade = new(0x8c, 0x5c, 0x58);
        canvas.Glow(0, 30, 210, Palette.Flame, 0.5f);
        FlatGlow(canvas, 0, 150, 200, 0.3f, Palette.Flame, 0.8f);
        Shade(canvas, 0, 168, 96, s_edge);
        // Order makes the sack look full: first the back of its opening, then the lanterns, then
        // the front, which hides their lower parts, and last the rolled collar.
        Shape(canvas, "M-58 44 C-52 26 52 26 58 44 C50 60 -50 60 -58 44 Z", shade, s_edge, 2);
        foreach (var (x, y, size) in new[] { (-32f, -20f, 0.84f), (30, -24, 0.88f), (-2, -36, 0.94f), (-42, 2, 0.8f), (42, 0, 0.8f), (-16, 0, 0.96f), (18, 4, 0.92f) }) Wayside.Lantern(canvas, x, y, size);
        Shape(canvas, "M-60 42 C-40 56 40 56 60 42 C82 84 92 140 74 164 C60 176 -60 176 -74 164 C-92 140 -82 84 -60 42 Z", linen, shade, 2.4f);
        Line(canvas, "M-36 62 C-46 90 -52 120 -50 160 M-8 64 C-12 90 -10 120 -14 160 M28 64 C38 90 36 120 42 160", 3, shade.WithAlpha(130), 1);
        Shape(canvas, "M-62 38 C-40 54 40 54 62 38 C68 46 68 52 64 58 C40 72 -40 72 -64 58 C-68 52 -68 46 -62 38 Z", linen.Lighter(0.2f), linen.Darker(0.14f), 2);
        foreach (var (name, x, y, lean) in new[] { ("米屋", -40f, 60f, 9f), ("橋", -2, 66, -3), ("井戸", 38, 61, -10) })
        {
            Line(canvas, $"M{x} {y - 24} Q{x + 3} {y - 10} {x} {y + 3}", 1.2f, s_edge);
            canvas.Save();
            canvas.Place(x, y, lean);
            Shape(canvas, "M-9 4 L-5 0 H5 L9 4 V34 H-9 Z", SKColors.White, new(0xf0, 0xdc, 0xc4), 1.4f);
            // Writes downwards, one character at a time: a single one sits at 19, the middle of
            // the tag, two sit at 12 and 25.
            for (var i = 0; i < name.Length; i++) Writing.Write(canvas, name[i..(i + 1)], 0, name.Length == 1 ? 19 : 12 + i * 13, 12, s_edge, SKColors.Transparent);
            canvas.Restore();
        }
    }

    /// <summary>What stands about on the quay, so near that the picture's edges cut it off.</summary>
    void Near(SKCanvas canvas)
    {
        var (wood, rope) = (Tone(new(0x98, 0x64, 0x4c)), Tone(new(0xd8, 0xc0, 0xa0)));
        foreach (var side in new[] { -1, 1 })
        {
            // A post at 336 on each side with an arm reaching inwards to 296; the lantern hangs
            // below it at 302.
            Shape(canvas, $"M{side * 336 - 5} 190 V-52 H{side * 336 + 5} V190 Z M{side * 340} -42 H{side * 296} V-36 H{side * 340} Z", wood, wood.Darker(0.6f), 1.6f);
            Lantern(canvas, side * 302, -36, 0.9f);
        }

        if (areHousesLit)
            foreach (var x in new[] { -300, 300 }) FlatGlow(canvas, x, 170, 130, 0.4f, Palette.Flame, 0.5f);

        // A net hangs to dry.
        for (var i = 0; i < 13; i++)
        {
            Line(canvas, $"M{-334 - i * 9} {-20 + i % 2 * 2} q{-14 + i} 60 {-30 + i * 4} {126 + i * 3}", 0.9f, rope.WithAlpha(190));
            Line(canvas, $"M-334 {-18 + i * 11} q-40 {14 + i} -130 {4 + i}", 0.9f, rope.WithAlpha(190));
        }

        for (var i = 0; i < 7; i++)
        {
            using var cork = Brush.Circle(-338 - i * 13, -16 + 7 * MathF.Sin(i * 0.6f), 4.6f);
            canvas.Fill(cork, Brush.Down(cork.Bounds, Tone(new(0xf0, 0x90, 0x58)), Tone(new(0x90, 0x3c, 0x40))));
            canvas.Stroke(cork, 1, s_edge);
        }

        // Sorted by y, so nearer barrels cover farther ones.
        foreach (var (x, y, size) in new[] { (362f, 150f, 1f), (316, 166, 1.06f), (-304, 176, 1.1f), (372, 196, 1.24f) })
            canvas.At(x, y, size, barrel =>
            {
                FlatGlow(barrel, 0, 0, 40, 0.3f, s_edge, 0.9f);
                Shape(barrel, "M-18 0 C-25 -18 -25 -36 -18 -54 H18 C25 -36 25 -18 18 0 C8 5 -8 5 -18 0 Z", wood.Lighter(0.08f), wood.Darker(0.5f), 1.8f);
                Line(barrel, "M-10 2 C-14 -18 -14 -36 -10 -54 M0 3 V-54 M10 2 C14 -18 14 -36 10 -54", 1, wood.Darker(0.7f));
                Line(barrel, "M-22 -14 C-8 -9 8 -9 22 -14 M-22 -41 C-8 -36 8 -36 22 -41", 3.4f, Tone(new(0x70, 0x70, 0x8c)));
                Shape(barrel, "M-18 -54 C-10 -60 10 -60 18 -54 C10 -49 -10 -49 -18 -54 Z", wood.Lighter(0.2f), wood, 1.4f);
            });
        // Sits on the barrel at 316, whose lid is at 166 - 54 * 1.06, about 109. Move the two
        // together, and keep the cat after the barrels.
        TitleHarbour.Cat(canvas, 316, 108);
        // The cat's eyes shine only in a dark town. They are placed by hand and must move with it.
        if (!areHousesLit) Line(canvas, "M314.4 88 v2.6 M320.4 88 v2.6", 2.4f, new(0xd8, 0xf0, 0x78));
        // Stacks the rope from the bottom up, 6 higher each time. Every ring is filled dark and
        // then stroked 8 wide in dark and 6 in rope colour, which leaves a rim of 1 on either
        // side. The short marks follow a sine 9.5 deep, close to the 9.75 by which the ring's
        // front edge dips.
        for (var ring = 0; ring < 5; ring++)
        {
            var coil = $"M-356 {190 - ring * 6} c0 -13 52 -13 52 0 c0 13 -52 13 -52 0 Z";
            Shape(canvas, coil, s_edge, s_edge, 0);
            Line(canvas, coil, 8, s_edge);
            Line(canvas, coil, 6, Palette.Mix(rope, wood, 0.3f));
            Line(canvas, string.Concat(Enumerable.Range(0, 13).Select(i => $"M{-356 + i * 4.4f} {189 - ring * 6 + 9.5f * MathF.Sin(MathF.PI * i / 12)} l3 4")), 1, s_edge.WithAlpha(170));
        }
    }

    /// <summary>It sleeps with its beak in its feathers. A negative size looks the other way.</summary>
    public void Gull(SKCanvas canvas, float x, float y, float size)
    {
        var (white, grey) = (Tone(new(0xff, 0xf4, 0xf0), 0.06f), Tone(new(0x90, 0x98, 0xb8)));
        canvas.Save();
        canvas.Translate(x, y);
        // Only x takes the sign, so a negative size mirrors the bird without turning it upside
        // down.
        canvas.Scale(size, MathF.Abs(size));
        Shape(canvas, "M14 -6 L27 -3 L15 0 Z", s_edge.Lighter(0.2f), s_edge, 0.8f);
        Shape(canvas, "M-12 -5 C-14 -13 -6 -17 4 -15 C12 -13 17 -8 19 -4 C12 1 -8 3 -12 -5 Z", white, white.Darker(0.32f), 1.2f);
        Shape(canvas, "M-2 -12 C8 -15 14 -9 22 -4 C12 0 0 -2 -2 -12 Z", grey.Lighter(0.15f), grey.Darker(0.3f), 0.9f);
        Shape(canvas, "M-13 -14 C-14 -22 -3 -24 -1 -16 C0 -11 -4 -9 -7 -9 C-11 -9 -13 -11 -13 -14 Z", white, white.Darker(0.16f), 1.2f);
        Shape(canvas, "M-2 -14 L5 -11 L-3 -10 Z", Tone(Palette.Flame), Tone(Palette.FlameEdge), 0.6f);
        Line(canvas, "M-8 -16 Q-6 -14 -4 -16", 1, s_edge);
        canvas.Restore();
    }
}
