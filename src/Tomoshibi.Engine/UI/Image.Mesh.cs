/*
 * Builds the mesh of an image from its sprite: `FillMesh` picks a generator by `Kind`, and each
 * works out corner positions and matching texture coordinates. Positions are held in the same
 * four-part vectors as the coordinates, so the same helpers can interpolate, combine and cut both,
 * which keeps the picture undistorted where a quad is cut short. Everything the generators make
 * ends in the last `AddQuad`, which splits the vectors and writes four vertices. The generators
 * only append, so `FillMesh` clears the mesh before it calls one.
 */
namespace Tomoshibi.Engine;

// Texture coordinates travel as pairs in one vector: x and y point into the main texture, z and w into the alpha one.
public partial class Image
{
    const int MaxVertices = 65000;

    public override void FillMesh(MeshBuilder mesh)
    {
        if (OverrideSprite is null)
        {
            base.FillMesh(mesh);
            return;
        }

        mesh.Clear();
        switch (Kind)
        {
            case ImageKind.Simple: GenerateSimpleSprite(mesh, PreserveAspect); break;
            case ImageKind.Sliced: GenerateSlicedSprite(mesh); break;
            case ImageKind.Tiled: GenerateTiledSprite(mesh); break;
            case ImageKind.Filled: GenerateFilledSprite(mesh, PreserveAspect); break;
        }
    }

    /// <summary>The part of the rectangle that the sprite covers without its cut-off margins: left, bottom, right, top.</summary>
    protected Vector4 GetDrawingDimensions(bool preserveAspect)
    {
        var rect = GetPixelAdjustedRect();
        if (OverrideSprite is not { } sprite) return new(rect.Min, rect.Max.X, rect.Max.Y);

        // The margins are scaled from sprite size to rectangle size: with a sprite 100 wide, a
        // left margin of 10 and a rectangle 200 wide, drawing starts 20 from the left edge.
        var size = sprite.Rect.Size;
        if (preserveAspect && size != Vector2.Zero) rect = FitInside(rect, size.X / size.Y, UINode.Pivot);

        var margins = sprite.Margins;
        var (width, height) = (MathF.Round(size.X), MathF.Round(size.Y));
        return new(
            rect.X + rect.Width * margins.Left / width,
            rect.Y + rect.Height * margins.Bottom / height,
            rect.X + rect.Width * (width - margins.Right) / width,
            rect.Y + rect.Height * (height - margins.Top) / height);
    }

    (Vector4 Min, Vector4 Max) OuterUv => Pair(OverrideSprite!.OuterUv, OverrideAlphaSprite?.OuterUv ?? default);

    (Vector4 Min, Vector4 Max) InnerUv => Pair(OverrideSprite!.InnerUv, OverrideAlphaSprite?.InnerUv ?? default);

    /// <summary>
    /// Shrinks one side until the rectangle has the aspect, and shares out the space left over by
    /// the pivot. A rectangle of 200 by 100 with aspect 1 becomes 100 wide, and with a pivot of 0.5
    /// it moves 50 to the right.
    /// </summary>
    static Rect FitInside(Rect rect, float aspect, Vector2 pivot)
    {
        if (aspect > rect.Width / rect.Height)
        {
            var height = rect.Width / aspect;
            return rect with { Y = rect.Y + (rect.Height - height) * pivot.Y, Height = height };
        }

        var width = rect.Height * aspect;
        return rect with { X = rect.X + (rect.Width - width) * pivot.X, Width = width };
    }

    /// <summary>Borders that do not fit into the rectangle together shrink alike.</summary>
    protected static Edges GetAdjustedBorders(Edges border, Rect rect)
    {
        // The sum is taken once from the unshrunk borders, so both sides scale by one factor: 30
        // and 10 in a width of 20 become 15 and 5.
        var sum = border.Size;
        if (sum.X != 0 && rect.Width < sum.X)
            border = border with { Left = border.Left * rect.Width / sum.X, Right = border.Right * rect.Width / sum.X };
        if (sum.Y != 0 && rect.Height < sum.Y)
            border = border with { Bottom = border.Bottom * rect.Height / sum.Y, Top = border.Top * rect.Height / sum.Y };
        return border;
    }

    void GenerateSimpleSprite(MeshBuilder mesh, bool preserveAspect)
    {
        var area = GetDrawingDimensions(preserveAspect);
        var (outerMin, outerMax) = OuterUv;
        AddQuad(mesh, new(area.X, area.Y), new(area.Z, area.W), outerMin, outerMax);
    }

    void GenerateSlicedSprite(MeshBuilder mesh)
    {
        // Without borders the nine parts would come down to the middle one, so a single quad does.
        if (!HasBorder)
        {
            GenerateSimpleSprite(mesh, preserveAspect: false);
            return;
        }

        var rect = GetPixelAdjustedRect();
        var border = GetAdjustedBorders(OverrideSprite!.Border / PixelsPerUnit, rect);
        var margins = OverrideSprite.Margins / PixelsPerUnit;
        var (outerMin, outerMax) = OuterUv;
        var (innerMin, innerMax) = InnerUv;
        // Four coordinates and four lines per axis, in the same order, bound a grid of three by
        // three. Entry i of one has to belong to entry i of the other. The outer lines are moved
        // in by the cut-off margins, while the border lines are measured from the rectangle
        // itself.
        ReadOnlySpan<Vector4> uvs = [outerMin, innerMin, innerMax, outerMax];
        ReadOnlySpan<Vector2> lines =
        [
            rect.Min + new Vector2(margins.Left, margins.Bottom),
            rect.Min + new Vector2(border.Left, border.Bottom),
            rect.Max - new Vector2(border.Right, border.Top),
            rect.Max - new Vector2(margins.Right, margins.Top),
        ];

        for (var x = 0; x < 3; x++)
        {
            for (var y = 0; y < 3; y++)
            {
                if (x == 1 && y == 1 && !FillCenter) continue;

                AddQuad(
                    mesh,
                    new(lines[x].X, lines[y].Y),
                    new(lines[x + 1].X, lines[y + 1].Y),
                    Corner(uvs[x], uvs[y]),
                    Corner(uvs[x + 1], uvs[y + 1]));
            }
        }
    }

    void GenerateTiledSprite(MeshBuilder mesh)
    {
        var sprite = OverrideSprite!;
        var rect = GetPixelAdjustedRect();
        var border = GetAdjustedBorders(sprite.Border / PixelsPerUnit, rect);
        var min = rect.Min + new Vector2(border.Left, border.Bottom);
        var max = rect.Max - new Vector2(border.Right, border.Top);
        // Only the middle of the sprite repeats, so the borders are taken off its size.
        var tile = (sprite.Rect.Size - sprite.Border.Size) / PixelsPerUnit;
        // Borders that use up the sprite leave no middle to repeat. One tile then takes the whole
        // length, and the tile counts below aren't divided by zero.
        if (tile.X <= 0) tile.X = max.X - min.X;
        if (tile.Y <= 0) tile.Y = max.Y - min.Y;
        var (uvMin, uvMax) = InnerUv;

        if (!HasBorder && !FillCenter) return;

        // The texture can repeat by itself here, so one quad is enough. This works only for a
        // sprite outside an atlas, because wrapping repeats the whole texture and not a part of
        // it. An area of 250 by 100 with tiles of 100 by 50 scales the coordinates by 2.5 and 2.
        if (!HasBorder && !sprite.IsPacked && sprite.Texture.Wrap == TextureWrap.Repeat)
        {
            var repeats = (max - min) / tile;
            var scale = new Vector4(repeats, repeats.X, repeats.Y);
            AddQuad(mesh, min, max, uvMin * scale, uvMax * scale);
            return;
        }

        // This may enlarge `tile`, so it has to run before any tile is placed; the centre and the
        // border both use the changed size to stay aligned.
        var (columns, rows) = CountTiles(max - min, ref tile);
        if (FillCenter)
        {
            for (var row = 0; row < rows; row++)
            {
                var (y1, y2, partY) = Tile(row, tile.Y, min.Y, max.Y);
                for (var column = 0; column < columns; column++)
                {
                    var (x1, x2, partX) = Tile(column, tile.X, min.X, max.X);
                    // A cut tile shows only the beginning of the sprite's middle, in the same
                    // share as its size, instead of squeezing all of it in.
                    var end = Corner(Vector4.Lerp(uvMin, uvMax, partX), Vector4.Lerp(uvMin, uvMax, partY));
                    AddQuad(mesh, new(x1, y1), new(x2, y2), uvMin, end);
                }
            }
        }

        if (HasBorder) AddTiledBorder(mesh, rect, min, max, tile, columns, rows);
    }

    void AddTiledBorder(MeshBuilder mesh, Rect rect, Vector2 min, Vector2 max, Vector2 tile, int columns, int rows)
    {
        var (outerMin, outerMax) = OuterUv;
        var (uvMin, uvMax) = InnerUv;
        // Each row adds one piece at the left and one at the right. Across the border the
        // coordinates run between the outer and inner edge; along it they repeat with the rows,
        // and the last piece is cut like the centre's last tile.
        for (var row = 0; row < rows; row++)
        {
            var (y1, y2, part) = Tile(row, tile.Y, min.Y, max.Y);
            var end = Vector4.Lerp(uvMin, uvMax, part);
            AddQuad(mesh, new(rect.X, y1), new(min.X, y2), Corner(outerMin, uvMin), Corner(uvMin, end));
            AddQuad(mesh, new(max.X, y1), new(rect.Max.X, y2), Corner(uvMax, uvMin), Corner(outerMax, end));
        }

        for (var column = 0; column < columns; column++)
        {
            var (x1, x2, part) = Tile(column, tile.X, min.X, max.X);
            var end = Vector4.Lerp(uvMin, uvMax, part);
            AddQuad(mesh, new(x1, rect.Y), new(x2, min.Y), Corner(uvMin, outerMin), Corner(end, uvMin));
            AddQuad(mesh, new(x1, max.Y), new(x2, rect.Max.Y), Corner(uvMin, uvMax), Corner(end, outerMax));
        }

        // The corners don't repeat: bottom left, bottom right, top left and top right, one quad
        // each.
        AddQuad(mesh, rect.Min, min, outerMin, uvMin);
        AddQuad(mesh, new(max.X, rect.Y), new(rect.Max.X, min.Y), Corner(uvMax, outerMin), Corner(outerMax, uvMin));
        AddQuad(mesh, new(rect.X, max.Y), new(min.X, rect.Max.Y), Corner(outerMin, uvMax), Corner(uvMin, outerMax));
        AddQuad(mesh, max, rect.Max, uvMax, outerMax);
    }

    // Tiles grow where there would be more than a mesh can hold.
    (int Columns, int Rows) CountTiles(Vector2 area, ref Vector2 tile)
    {
        // The counts stay floats until the limit has been checked, since a tiny tile can give more
        // than an int holds.
        var columns = MathF.Ceiling(area.X / tile.X);
        var rows = MathF.Ceiling(area.Y / tile.Y);
        var rim = HasBorder ? 2 : 0;
        // With a filled centre, the border adds two columns and two rows to the grid. Without one,
        // only the rim counts: two pieces for each column and row, and four corners. Three columns
        // and two rows give 14 quads.
        var quads = FillCenter ? (columns + rim) * (rows + rim) : (columns + rows + 2) * 2;
        var isTooMany = quads * 4 > MaxVertices;
        if (!isTooMany) return ((int)columns, (int)rows);

        Log.Error($"Too many sprite tiles on Image \"{Name}\". The tile size is increased.");
        const float most = MaxVertices / 4;
        if (FillCenter)
        {
            var ratio = (columns + rim) / (rows + rim);
            var targetColumns = MathF.Sqrt(most / ratio);
            (columns, rows) = (targetColumns - rim, targetColumns * ratio - rim);
        }
        else
        {
            var ratio = columns / rows;
            // Solves the rim's count for the columns: twice the columns and rows together, plus
            // the four corners taken off here, comes to `most`.
            var targetColumns = (most - 4) / (2 * (1 + ratio));
            (columns, rows) = (targetColumns, targetColumns * ratio);
        }

        (columns, rows) = (MathF.Floor(columns), MathF.Floor(rows));
        // Rounding down left whole counts, so the tile is stretched until they fill the area
        // exactly: 100 columns over 1000 units make it 10 wide.
        tile = area / new Vector2(columns, rows);
        return ((int)columns, (int)rows);
    }

    // The last tile of a row or column is cut where the area ends.
    static (float From, float To, float Part) Tile(int index, float size, float min, float max)
    {
        // With tiles of 100 in an area from 0 to 250, index 2 would reach from 200 to 300; it ends
        // at 250 with a part of 0.5.
        var from = min + index * size;
        var to = min + (index + 1) * size;
        return to > max ? (from, max, (max - from) / (to - from)) : (from, to, 1);
    }

    void GenerateFilledSprite(MeshBuilder mesh, bool preserveAspect)
    {
        var amount = FillAmount;
        if (amount < 0.001f) return;

        var area = GetDrawingDimensions(preserveAspect);
        var (uvMin, uvMax) = OuterUv;
        var pane = new Pane(new(area.X, area.Y, 0, 0), new(area.Z, area.W, 0, 0), uvMin, uvMax);
        if (FillMethod is FillMethod.Horizontal or FillMethod.Vertical)
        {
            var share = FillMethod == FillMethod.Horizontal ? new Vector2(amount, 1) : new Vector2(1, amount);
            // Origin 1 fills from the right or the top. A horizontal amount of 0.25 then covers
            // the fractions 0.75 to 1, and otherwise 0 to 0.25.
            if (FillOrigin == 1) AddPart(mesh, pane, Vector2.One - share, Vector2.One);
            else AddPart(mesh, pane, Vector2.Zero, share);
            return;
        }

        if (amount >= 1)
        {
            AddPart(mesh, pane, Vector2.Zero, Vector2.One);
            return;
        }

        switch (FillMethod)
        {
            case FillMethod.Radial90: AddPart(mesh, pane, Vector2.Zero, Vector2.One, amount, FillOrigin); break;
            case FillMethod.Radial180: AddHalves(mesh, pane, amount); break;
            case FillMethod.Radial360: AddQuarters(mesh, pane, amount); break;
        }
    }

    /// <summary>
    /// Splits the pane into two halves that both turn about the middle of one edge: bottom, left,
    /// top or right for origins 0 to 3. Each half takes up to a quarter turn, one after the other.
    /// Clockwise with an amount of 0.75, the shares are 1.5, clamped to 1, and 0.5.
    /// </summary>
    void AddHalves(MeshBuilder mesh, in Pane pane, float amount)
    {
        for (var side = 0; side < 2; side++)
        {
            var isFirst = side == (FillOrigin > 1 ? 1 : 0);
            var (from, to) = (Vector2.Zero, Vector2.One);
            if (FillOrigin is 0 or 2) (from.X, to.X) = isFirst ? (0f, 0.5f) : (0.5f, 1f);
            else (from.Y, to.Y) = isFirst ? (0.5f, 1f) : (0f, 0.5f);
            var share = amount * 2 - (FillClockwise ? side : 1 - side);
            // Picks the corner of this half that touches the middle of the edge. For origin 0 that
            // is 3, bottom right, in the left half and 0, bottom left, in the right one.
            AddPart(mesh, pane, from, to, share, (side + FillOrigin + 3) % 4);
        }
    }

    /// <summary>
    /// Each quarter turns about its corner at the pane's centre, which lies diagonally across from
    /// its own number. Clockwise from origin 0 with an amount of 0.6, the shares are 2.4, 1.4, 0.4
    /// and -0.6: two full quarters, one cut and one left out.
    /// </summary>
    void AddQuarters(MeshBuilder mesh, in Pane pane, float amount)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var from = new Vector2(corner < 2 ? 0 : 0.5f, corner is 0 or 3 ? 0 : 0.5f);
            var turn = (corner + FillOrigin) % 4;
            var share = amount * 4 - (FillClockwise ? turn : 3 - turn);
            AddPart(mesh, pane, from, from + new Vector2(0.5f), share, (corner + 2) % 4);
        }
    }

    // Adds the part of the pane between two fractions of it, cut to a share of a quarter turn when a corner is given.
    void AddPart(MeshBuilder mesh, in Pane pane, Vector2 from, Vector2 to, float share = 1, int corner = -1)
    {
        Span<Vector4> places = stackalloc Vector4[4];
        Span<Vector4> uvs = stackalloc Vector4[4];
        SetCorners(places, pane.Min, pane.Max, from, to);
        SetCorners(uvs, pane.UvMin, pane.UvMax, from, to);
        if (corner >= 0 && !RadialCut(places, uvs, Math.Clamp(share, 0, 1), FillClockwise, corner)) return;

        AddQuad(mesh, places, uvs);
    }

    static void SetCorners(Span<Vector4> corners, Vector4 min, Vector4 max, Vector2 from, Vector2 to)
    {
        // Linear interpolation runs over all four parts, so one call moves the coordinates of the
        // main and the alpha texture together.
        var (left, right) = (Vector4.Lerp(min, max, from.X), Vector4.Lerp(min, max, to.X));
        var (bottom, top) = (Vector4.Lerp(min, max, from.Y), Vector4.Lerp(min, max, to.Y));
        SetCorners(corners, Corner(left, bottom), Corner(right, top));
    }

    // Bottom left, top left, top right, bottom right.
    static void SetCorners(Span<Vector4> corners, Vector4 min, Vector4 max)
    {
        corners[0] = min;
        corners[1] = Corner(min, max);
        corners[2] = max;
        corners[3] = Corner(max, min);
    }

    // Cuts a quad to a share of a quarter turn about one of its corners; false when nothing is left to draw.
    static bool RadialCut(Span<Vector4> places, Span<Vector4> uvs, float fill, bool invert, int corner)
    {
        if (fill < 0.001f) return false;

        // Neighbouring corners are mirror images, so at odd ones the same turning direction starts
        // from the other axis.
        if (corner % 2 == 1) invert = !invert;
        if (!invert && fill > 0.999f) return true;

        // An inverted cut measures the angle from the other side, so the drawn part is what lies
        // beyond it.
        var (sin, cos) = MathF.SinCos((invert ? 1 - fill : fill) * MathF.PI / 2);
        RadialCut(places, cos, sin, invert, corner);
        RadialCut(uvs, cos, sin, invert, corner);
        return true;
    }

    /// <summary>
    /// Moves up to three corners onto the cut line and leaves the pivot corner alone. At corner 0
    /// of a unit square, not inverted, a fill of 0.25 gives 22.5 degrees: `cutX` is 1 and `cutY`
    /// about 0.41. The opposite and the next corner both land on (1, 0.41), which leaves a triangle
    /// along the bottom. At 0.75 only the next corner moves, to (0.41, 1).
    /// </summary>
    static void RadialCut(Span<Vector4> points, float cos, float sin, bool invert, int corner)
    {
        var start = points[corner];
        var end = points[(corner + 2) % 4];
        ref var next = ref points[(corner + 1) % 4];
        ref var opposite = ref points[(corner + 2) % 4];
        ref var last = ref points[(corner + 3) % 4];

        // The cut meets the side that lies across the steeper axis; the corners beyond it move there.
        var most = MathF.Max(cos, sin);
        var cutX = Vector4.Lerp(start, end, cos / most);
        var cutY = Vector4.Lerp(start, end, sin / most);
        var isOdd = corner % 2 == 1;
        // In these two cases less than half of the quad is left, so the opposite corner has to
        // move as well. At exactly 45 degrees neither applies, since the cut runs through that
        // corner.
        if (invert && sin > cos)
        {
            SetX(ref opposite, cutX);
            SetX(ref isOdd ? ref next : ref last, cutX);
        }
        else if (!invert && cos > sin)
        {
            SetY(ref opposite, cutY);
            SetY(ref isOdd ? ref last : ref next, cutY);
        }

        if (invert) SetY(ref isOdd ? ref next : ref last, cutY);
        else SetX(ref isOdd ? ref last : ref next, cutX);
    }

    static void SetX(ref Vector4 point, Vector4 source) => (point.X, point.Z) = (source.X, source.Z);

    static void SetY(ref Vector4 point, Vector4 source) => (point.Y, point.W) = (source.Y, source.W);

    // The point with the x values of one corner and the y values of another.
    static Vector4 Corner(Vector4 x, Vector4 y) => new(x.X, y.Y, x.Z, y.W);

    void AddQuad(MeshBuilder mesh, Vector2 min, Vector2 max, Vector4 uvMin, Vector4 uvMax)
    {
        Span<Vector4> places = stackalloc Vector4[4];
        Span<Vector4> uvs = stackalloc Vector4[4];
        SetCorners(places, new(min, 0, 0), new(max, 0, 0));
        SetCorners(uvs, uvMin, uvMax);
        AddQuad(mesh, places, uvs);
    }

    void AddQuad(MeshBuilder mesh, ReadOnlySpan<Vector4> places, ReadOnlySpan<Vector4> uvs)
    {
        // Converted once for all four vertices. Their order matters beyond this class:
        // `CropToParent` reads the first and third of each four as opposite corners.
        Color32 color = Color;
        for (var i = 0; i < 4; i++)
            mesh.AddVertex(new(places[i].X, places[i].Y, 0), color, new(uvs[i].X, uvs[i].Y), new(uvs[i].Z, uvs[i].W));
        mesh.CloseQuad();
    }

    /// <summary>
    /// Regroups two rectangles, each given as left, bottom, right and top, into one vector per
    /// corner. A main of (0, 0, 0.5, 0.5) and an alpha of (0.5, 0, 1, 0.5) give the minimum (0, 0,
    /// 0.5, 0) and the maximum (0.5, 0.5, 1, 0.5).
    /// </summary>
    static (Vector4 Min, Vector4 Max) Pair(Vector4 main, Vector4 alpha) =>
        (new(main.X, main.Y, alpha.X, alpha.Y), new(main.Z, main.W, alpha.Z, alpha.W));

    /// <summary>
    /// The full area of a filled image with its coordinates, from which the parts are taken as
    /// fractions. The positions use only x and y; z and w stay 0.
    /// </summary>
    readonly record struct Pane(Vector4 Min, Vector4 Max, Vector4 UvMin, Vector4 UvMax);
}
