/*
 * Checks the meshes that images build for their simple, sliced, tiled and filled kinds. Fill puts
 * an image on the shared node and has it write straight into one mesh builder, so no canvas or
 * frame is needed. Bounds, Positions and Area then read that mesh. The node is 100 by 50 with its
 * pivot at the lower left, so positions run from (0, 0) to (100, 50). Quads list their corners
 * from the lower left by way of the upper left, which makes vertex 2 the upper right corner of the
 * first quad.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class ImageTests : EngineTest
{
    readonly MeshBuilder _mesh = new();
    readonly UINode _node;

    public ImageTests() => _node = new("Image") { Size = new(100, 50), Pivot = Vector2.Zero };

    [Fact]
    public void WithoutASpriteAnImageIsOneQuadOverItsRectangle()
    {
        Fill(new Image { Color = Color.Black });

        Assert.Equal([new(0, 0, 0), new(0, 50, 0), new(100, 50, 0), new(100, 0, 0)], Positions());
        Assert.Equal([0, 1, 2, 2, 3, 0], _mesh.Indices.ToArray());
        Assert.All(_mesh.Vertices.ToArray(), vertex => Assert.Equal(new Color32(0, 0, 0, 255), vertex.Color));
    }

    [Fact]
    public void ASimpleImageLeavesOutTheSpritesMarginsAndKeepsItsProportions()
    {
        // The margins are 10 on the left and 20 at the top, so 54 by 44 of the 64 by 64 pixels are
        // drawn. Texture places are still counted against the whole texture of 128 by 64.
        Fill(new Image { Sprite = MakeSprite(margins: new Edges(10, 0, 0, 20)), PreserveAspect = true });

        // 64 x 64 pixels become 50 x 50 units, placed by the pivot (0, 0).
        Assert.Equal((new Vector2(10, 0) * 50 / 64, new Vector2(50, 44 * 50 / 64f)), Bounds());
        Assert.Equal(new Vector2(10 / 128f, 0), _mesh.Vertices[0].Uv0);
        Assert.Equal(new Vector2(64 / 128f, 44 / 64f), _mesh.Vertices[2].Uv0);
    }

    [Fact]
    public void WhatReachesBeyondTheParentIsCutOffThePicture()
    {
        _ = new UINode("Window") { Size = new(40), Pivot = Vector2.Zero, Children = { _node } };
        // The window shows x 25 to 65 and y 0 to 30 of the image. The texture must be cut by the
        // same shares, 0.25 to 0.65 and 0 to 0.6, or the picture would be squeezed.
        _node.LocalPosition = new(-25, 10, 0);
        Fill(new Image { Sprite = MakeSprite() });
        _node.Add(new CropToParent()).ChangeMesh(_mesh);

        Assert.Equal((new Vector2(25, 0), new Vector2(65, 30)), Bounds());
        Assert.Equal(new Vector2(0.25f * 64 / 128f, 0), _mesh.Vertices[0].Uv0);
        Assert.Equal(new Vector2(0.65f * 64 / 128f, 0.6f), _mesh.Vertices[2].Uv0);
    }

    [Theory]
    [InlineData(true, 9)]
    [InlineData(false, 8)]
    public void ASlicedImageKeepsItsBorder(bool fillCenter, int quads)
    {
        Fill(new Image { Sprite = MakeSprite(new Edges(16)), Kind = ImageKind.Sliced, FillCenter = fillCenter });

        Assert.Equal(quads * 4, _mesh.VertexCount);
        Assert.Equal((Vector2.Zero, new Vector2(100, 50)), Bounds());
        // The first quad is the lower left corner, and it keeps its 16 by 16 pixels however large
        // the rectangle is.
        Assert.Equal(new Vector3(16, 16, 0), _mesh.Vertices[2].Position);
        Assert.Equal(new Vector2(16 / 128f, 16 / 64f), _mesh.Vertices[2].Uv0);
    }

    [Fact]
    public void BordersShrinkInARectangleThatIsTooSmall()
    {
        // Left and right borders need 24 + 8 = 32 but have 16, so both are halved and the left
        // becomes 12. The height is enough, so the lower border stays 8.
        _node.Size = new(16, 100);
        Fill(new Image { Sprite = MakeSprite(new Edges(24, 8, 8, 8)), Kind = ImageKind.Sliced });

        Assert.Equal(new Vector3(12, 8, 0), _mesh.Vertices[2].Position);
    }

    [Fact]
    public void ATiledImageCutsTheLastTiles()
    {
        // Tiles of 64 by 64 give two columns and one row. The second tile has 36 units left in
        // width and 50 in height, and its texture ends there too.
        Fill(new Image { Sprite = MakeSprite(), Kind = ImageKind.Tiled });

        Assert.Equal(2 * 4, _mesh.VertexCount);
        Assert.Equal((Vector2.Zero, new Vector2(100, 50)), Bounds());
        Assert.Equal(new Vector2(36 / 128f, 50 / 64f), _mesh.Vertices[6].Uv0);
    }

    [Fact]
    public void ARepeatingTextureTilesWithOneQuad()
    {
        // The sprite covers a whole repeating texture, so the repeating is left to the texture:
        // 100 / 20 and 50 / 10 are 5 each.
        var texture = new Texture(20, 10) { Wrap = TextureWrap.Repeat };
        Fill(new Image { Sprite = new Sprite(texture), Kind = ImageKind.Tiled });

        Assert.Equal(4, _mesh.VertexCount);
        Assert.Equal(new Vector2(5, 5), _mesh.Vertices[2].Uv0);
    }

    [Fact]
    public void ATiledImageMayBeNothingButBorder()
    {
        _node.Size = new(64, 64);
        // Borders of 32 on each side use up the 64 pixels, leaving a centre of no size. That must
        // not count as too many tiles.
        Fill(new Image { Sprite = MakeSprite(new Edges(32)), Kind = ImageKind.Tiled });

        Assert.Equal((Vector2.Zero, new Vector2(64, 64)), Bounds());
        Assert.Empty(Logged);
    }

    [Fact]
    public void TooManyTilesGrow()
    {
        _node.Size = new(300, 300);
        var sprite = new Sprite(new Texture(1, 1));
        Fill(new Image { Sprite = sprite, Kind = ImageKind.Tiled });

        // One tile per unit would take 90,000 quads. The tiles grow until 127 lie along each side,
        // which is 64,516 vertices.
        Assert.Equal(127 * 127 * 4, _mesh.VertexCount);
        Assert.Equal((Vector2.Zero, new Vector2(300, 300)), Bounds());
        Assert.Equal("Too many sprite tiles on Image \"Image\". The tile size is increased.", Assert.Single(Logged).Text);
    }

    /// <summary>
    /// Amounts below 0.001 count as empty and give no vertices.
    /// </summary>
    [Theory]
    [InlineData(0.0009f, 0)]
    [InlineData(0.001f, 4)]
    [InlineData(1f, 4)]
    public void AnEmptyGaugeHasNoMesh(float amount, int vertices)
    {
        Fill(new Image { Sprite = MakeSprite(), Kind = ImageKind.Filled, FillMethod = FillMethod.Horizontal, FillAmount = amount });

        Assert.Equal(vertices, _mesh.VertexCount);
    }

    // The filled area tells whether every corner was cut as it should be.
    [Theory]
    [InlineData(FillMethod.Horizontal)]
    [InlineData(FillMethod.Vertical)]
    [InlineData(FillMethod.Radial90)]
    [InlineData(FillMethod.Radial180)]
    [InlineData(FillMethod.Radial360)]
    public void AFilledImageGrowsSteadilyFromEveryOriginBothWaysRound(FillMethod method)
    {
        var origins = method is FillMethod.Horizontal or FillMethod.Vertical ? 2 : 4;
        for (var origin = 0; origin < origins; origin++)
        {
            foreach (var clockwise in new[] { true, false })
            {
                var image = new Image
                {
                    Sprite = MakeSprite(),
                    Kind = ImageKind.Filled,
                    FillMethod = method,
                    FillOrigin = origin,
                    FillClockwise = clockwise,
                };
                Fill(image);
                var last = 0f;
                for (var step = 1; step <= 16; step++)
                {
                    image.FillAmount = step / 16f;
                    image.FillMesh(_mesh);
                    // Scaled to a unit square, the full image has an area of 1.
                    var area = Area(vertex => new(vertex.Position.X / 100, vertex.Position.Y / 50));
                    Assert.True(area > last, $"{method} from {origin}, clockwise {clockwise}, step {step}: {last} to {area}");
                    // The sprite is the left half of the texture, so doubling u makes its full
                    // area 1 as well. Equal areas show that positions and texture were cut alike.
                    Assert.Equal(area, Area(vertex => vertex.Uv0 * new Vector2(2, 1)), 4);
                    if (step == 8) Assert.Equal(0.5f, area, 4);
                    last = area;
                }

                Assert.Equal(1, last, 4);
                // The node is shared, so each image has to go before the next is added.
                image.Destroy();
            }
        }
    }

    [Fact]
    public void RadialFillingFollowsTheClock()
    {
        var image = new Image { Sprite = MakeSprite(), Kind = ImageKind.Filled, FillOrigin = 2, FillAmount = 0.25f };
        Fill(image);
        // Origin 2 starts at the top, and a quarter turn clockwise from there fills the upper
        // right.
        Assert.Equal((new Vector2(50, 25), new Vector2(100, 50)), Bounds());

        image.FillClockwise = false;
        image.FillMesh(_mesh);
        Assert.Equal((new Vector2(0, 25), new Vector2(50, 50)), Bounds());
    }

    /// <summary>
    /// The sprite takes the left half of the texture, so a mix-up of sprite and texture sizes shows
    /// in the u coordinates.
    /// </summary>
    static Sprite MakeSprite(Edges border = default, Edges margins = default) =>
        new(new Texture(128, 64), new Rect(0, 0, 64, 64)) { Border = border, Margins = margins };

    void Fill(Image image)
    {
        _node.Add(image);
        image.FillMesh(_mesh);
    }

    Vector3[] Positions() => [.. _mesh.Vertices.ToArray().Select(vertex => vertex.Position)];

    (Vector2 Min, Vector2 Max) Bounds()
    {
        var positions = Positions();
        return (
            new(positions.Min(position => position.X), positions.Min(position => position.Y)),
            new(positions.Max(position => position.X), positions.Max(position => position.Y)));
    }

    /// <summary>
    /// Adds up the signed areas of the triangles. The place function chooses what is measured,
    /// positions or texture coordinates. For (0, 0), (0, 1), (1, 1) the cross product is -1, which
    /// counts as +0.5.
    /// </summary>
    float Area(Func<UIVertex, Vector2> place)
    {
        var sum = 0f;
        for (var i = 0; i < _mesh.IndexCount; i += 3)
        {
            var (a, b, c) = (At(i), At(i + 1), At(i + 2));
            // Clockwise triangles count up, turned over ones would count down.
            sum -= ((b - a).X * (c - a).Y - (b - a).Y * (c - a).X) / 2;
        }

        return sum;

        Vector2 At(int index) => place(_mesh.Vertices[_mesh.Indices[index]]);
    }
}
