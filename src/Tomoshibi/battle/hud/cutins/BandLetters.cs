namespace Tomoshibi;

/// <summary>
/// Writes a skill's name on its band: kanji large and kana small, the first letter largest, each struck a moment after the
/// last. White, with the person's light at their feet and around them.
/// </summary>
public sealed class BandLetters : Component, IMeshEffect
{
    // Shares of the size of a kanji.
    const float First = 1.2f, Kana = 0.74f;

    const float Unit = 138;
    const float Lean = 0.14f;
    const float Turn = 4.2f * MathF.PI / 180;
    const float Left = 58;

    // Frames from one letter to the next, and until one has come to rest.
    const float Pace = 0.45f, Strike = 1.75f;

    // From below: how far each rim reaches, and in how many copies of the letter.
    static readonly (float Reach, int Copies)[] s_rims = [(0.125f, 14), (0.083f, 12), (0.055f, 10), (0.025f, 6)];

    static readonly Color s_dark = Color.FromHex("#1c0c28");

    public Text Text = null!;

    UIVertex[] _letters = [];
    int _count;
    float[] _cells = [];
    float[] _sizes = [];
    float _width;
    Color _light;
    float _frame;
    float _slide;
    float _flare;
    Slant _upper;
    Slant _lower;

    /// <param name="width">What the whole name may take.</param>
    public void Write(string name, Color light, float width)
    {
        (Text.Value, _light) = (name, light);
        _cells = [.. Enumerable.Range(0, name.Length).Select(i => Text.GetCaret(i).X)];
        _sizes = [.. name.Select(static (letter, i) => i == 0 ? First : letter is >= '\u3040' and <= '\u30ff' or '、' or '！' or '・' ? Kana : 1)];
        var unit = Math.Min(Unit, width / _sizes.Sum());
        _sizes = Array.ConvertAll(_sizes, size => size * unit);
        _width = _sizes.Sum();
    }

    /// <param name="frame">Since the first letter was struck.</param>
    /// <param name="slide">To the right.</param>
    /// <param name="flare">1 turns all into light.</param>
    public void Show(float frame, float slide, float flare, Slant upper, Slant lower)
    {
        (_frame, _slide, _flare, _upper, _lower) = (frame, slide, flare, upper, lower);
        Text.SetVerticesDirty();
    }

    public void ChangeMesh(MeshBuilder mesh)
    {
        _count = mesh.VertexCount / 4;
        if (_letters.Length < mesh.VertexCount) _letters = new UIVertex[mesh.VertexCount];
        mesh.Vertices.CopyTo(_letters);
        mesh.Clear();
        for (var rim = 0; rim < s_rims.Length; rim++)
        {
            var (reach, copies) = s_rims[rim];
            for (var copy = 0; copy < copies; copy++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * copy / copies);
                AddLetters(mesh, new Vector2(cos, sin) * reach, rim);
            }
        }

        AddLetters(mesh, Vector2.Zero, s_rims.Length - 1);
    }

    /// <param name="offset">In sizes of the letter.</param>
    void AddLetters(MeshBuilder mesh, Vector2 offset, int rim)
    {
        var pen = -_width / 2;
        for (var i = 0; i < Math.Min(_sizes.Length, _count); i++)
        {
            var struck = Math.Clamp((_frame - i * Pace) / Strike, 0, 1);
            if (struck > 0) AddLetter(mesh, i, Place(i, pen, offset, struck), rim);
            pen += _sizes[i];
        }
    }

    /// <summary>Takes a letter from its cell in the text to the band, where kana stand on the same line as kanji.</summary>
    Matrix3x2 Place(int index, float pen, Vector2 offset, float struck)
    {
        const float FromSize = 2.1f;

        var (size, centre) = (_sizes[index], Left + _width / 2);
        var grown = Maths.Lerp(FromSize, 1, 1 - (1 - struck) * (1 - struck));
        return Matrix3x2.CreateTranslation(-_cells[index], Text.FontSize / 2)
            * Matrix3x2.CreateScale(size / Text.FontSize)
            * Matrix3x2.CreateTranslation(offset * size)
            * Matrix3x2.CreateScale(grown, new Vector2(size / 2))
            * Matrix3x2.CreateTranslation(pen, -Unit / 2)
            * new Matrix3x2(1, 0, Lean, 1, 0, 0)
            * Matrix3x2.CreateRotation(Turn)
            * Matrix3x2.CreateScale(1, -1)
            * Matrix3x2.CreateTranslation(centre + _slide, BandShape.Between(0.5f).At(centre));
    }

    void AddLetter(MeshBuilder mesh, int index, Matrix3x2 place, int rim)
    {
        var (upper, lower) = Colours(rim);
        var corners = _letters.AsSpan(index * 4, 4);
        if (rim < s_rims.Length - 1)
        {
            AddPart(mesh, corners, place, 0, 1, lower, upper);
            return;
        }

        // White down to its middle.
        AddPart(mesh, corners, place, 0, 0.5f, lower, upper);
        AddPart(mesh, corners, place, 0.5f, 1, upper, upper);
    }

    /// <summary>The part of a letter from one height to another, as far as it lies between the two lines.</summary>
    void AddPart(MeshBuilder mesh, ReadOnlySpan<UIVertex> corners, Matrix3x2 place, float from, float to, Color low, Color high)
    {
        AddSide(corners[0], corners[1], isUpwards: true);
        AddSide(corners[3], corners[2], isUpwards: false);
        mesh.CloseQuad();

        void AddSide(in UIVertex below, in UIVertex above, bool isUpwards)
        {
            var (foot, head) = (Transform(below), Transform(above));
            var start = Math.Clamp(Crossing(_lower, foot, head), from, to);
            var end = Math.Clamp(Crossing(_upper, foot, head), start, to);
            var (first, last) = isUpwards ? (start, end) : (end, start);
            foreach (var part in (ReadOnlySpan<float>)[first, last])
            {
                var point = Vector2.Lerp(foot, head, part);
                mesh.AddVertex(BandShape.ToCanvas(point.X, point.Y), part == start ? low : high, Vector2.Lerp(below.Uv0, above.Uv0, part));
            }
        }

        Vector2 Transform(in UIVertex corner) => Vector2.Transform(new(corner.Position.X, corner.Position.Y), place);
    }

    static float Crossing(Slant line, Vector2 foot, Vector2 head) => (foot.Y - line.At(foot.X)) / Math.Max(0.01f, foot.Y - head.Y);

    (Color Upper, Color Lower) Colours(int rim)
    {
        var (upper, lower) = rim switch
        {
            0 or 2 => (s_dark, s_dark),
            1 => (_light, _light),
            _ => (Color.White, _light),
        };
        return (Color.Lerp(upper, Color.White, _flare), Color.Lerp(lower, Color.White, _flare));
    }
}
