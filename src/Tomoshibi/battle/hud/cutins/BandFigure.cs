namespace Tomoshibi;

/// <summary>The person on a skill's band, or their outline in one colour.</summary>
public sealed class BandFigure : Graphic
{
    // Where the picture lies: it reaches beyond the screen by what may come into sight while it slides.
    const float Left = 460, Top = -60, Right = 1440, Bottom = 520;

    const int Columns = 8;

    /// <summary>One colour in place of the picture's own.</summary>
    public bool IsFlat;

    /// <summary>How many times it is drawn, each time further to the right and fainter.</summary>
    public int Trail = 1;

    /// <summary>Nothing of it is seen left of here.</summary>
    public float From = Left;

    UIIconData? _picture;
    Vector2 _offset;
    Slant _upper;
    Slant _lower;

    public override Texture? MainTexture => IsFlat ? null : _picture?.TextureRGB;

    protected override Material UsualMaterial => Image.SplitAlphaMaterial;

    /// <param name="upper">Nothing is seen above that line,</param>
    /// <param name="lower">and nothing below that one.</param>
    public void Show(UIIconData? picture, Vector2 offset, Slant upper, Slant lower)
    {
        (_picture, _offset, _upper, _lower) = (picture, offset, upper, lower);
        SetAllDirty();
    }

    public override void UpdateMaterial()
    {
        base.UpdateMaterial();
        CanvasRenderer.SetAlphaTexture(_picture?.TextureAAA);
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        const float Apart = 46;

        mesh.Clear();
        if (_picture is null || Color.A <= 0) return;

        for (var i = Trail - 1; i >= 0; i--) AddCopy(mesh, _offset + new Vector2(i * Apart, i * Apart * BandShape.Lower.Fall), Color.WithAlpha(Color.A * (Trail - i) / Trail));
    }

    // In columns, as the lines that cut it are slanted.
    void AddCopy(MeshBuilder mesh, Vector2 offset, Color color)
    {
        var (left, right) = (Math.Max(Left + offset.X, From), Right + offset.X);
        for (var i = 0; i < Columns; i++)
        {
            var (x, next) = (float.Lerp(left, right, (float)i / Columns), float.Lerp(left, right, (i + 1f) / Columns));
            Add(x, _lower);
            Add(x, _upper);
            Add(next, _upper);
            Add(next, _lower);
            mesh.CloseQuad();
        }

        void Add(float x, Slant edge)
        {
            var y = Math.Clamp(edge.At(x), Top + offset.Y, Bottom + offset.Y);
            var place = new Vector2((x - Left - offset.X) / (Right - Left), 1 - (y - Top - offset.Y) / (Bottom - Top));
            mesh.AddVertex(BandShape.ToCanvas(x, y), color, place, place);
        }
    }
}
