/*
 * Draws up to 24 small quads from one sprite, whose colours and alpha come from two textures. Show
 * stores the sprites and the frame and marks everything dirty; UpdateMaterial then passes on the
 * alpha texture, and FillMesh works out each place from index and frame alone. As no shape keeps a
 * state, the same frame gives the same picture.
 */
namespace Tomoshibi;

/// <summary>Small shapes that drift by the person on a skill's band, though never before them.</summary>
public sealed class BandDrift : Graphic
{
    const int Count = 24;
    const int Large = 4; // every fourth

    static readonly Rect s_person = new(600, 96, 540, 624);

    Sprite? _sprite;
    Sprite? _alpha;
    float _frame;

    public override Texture? MainTexture => _sprite?.Texture;

    protected override Material UsualMaterial => Image.SplitAlphaMaterial;

    public void Show(string picture, float frame)
    {
        (_sprite, _alpha, _frame) = (Artwork.Sprite(picture), Artwork.Alpha(picture), frame);
        SetAllDirty();
    }

    public override void UpdateMaterial()
    {
        base.UpdateMaterial();
        CanvasRenderer.SetAlphaTexture(_alpha?.Texture);
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        const float Speed = 12;

        mesh.Clear();
        if (_sprite is null || _alpha is null) return;

        for (var i = 0; i < Count; i++)
        {
            var isLarge = i % Large == 0;
            var (from, width) = isLarge ? (1000, 560) : (BandShape.Left, BandShape.Right - BandShape.Left);
            // Drifts left and wraps around. Shape 1 at frame 10: 0.618 * 1680 - 120 = 918.24, so x
            // is 718.24.
            var x = from + Maths.Repeat(i * 0.618f * width - _frame * (isLarge ? 2 : 1) * Speed, width);
            // The part runs from -0.35 to just under 1.15, so some shapes drift outside the wedge.
            var way = BandShape.Between(i * 0.382f % 1 * 1.5f - 0.35f);
            var place = new Vector2(x, way.At(x));
            // Only the centre is tested, so a shape's rim may still reach into the rectangle.
            if (!s_person.Contains(place)) AddShape(mesh, place, isLarge ? 44 : 15 + i % 3 * 5, i * 2.4f + _frame * 0.06f);
        }
    }

    void AddShape(MeshBuilder mesh, Vector2 place, float size, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn);
        var (right, up) = (new Vector3(cos, sin, 0) * size / 2, new Vector3(-sin, cos, 0) * size / 2);
        var middle = BandShape.ToCanvas(place.X, place.Y);
        var (colors, alpha) = (_sprite!.OuterUv, _alpha!.OuterUv);
        mesh.AddVertex(middle - right - up, Color, new(colors.X, colors.Y), new(alpha.X, alpha.Y));
        mesh.AddVertex(middle - right + up, Color, new(colors.X, colors.W), new(alpha.X, alpha.W));
        mesh.AddVertex(middle + right + up, Color, new(colors.Z, colors.W), new(alpha.Z, alpha.W));
        mesh.AddVertex(middle + right - up, Color, new(colors.Z, colors.Y), new(alpha.Z, alpha.Y));
        mesh.CloseQuad();
    }
}
