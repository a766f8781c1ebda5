namespace Tomoshibi.Engine;

/// <summary>Writes text into the node's rectangle, sharp at every size of the screen.</summary>
public sealed class Text : Graphic, ILayoutElement
{
    // From the middle of a line down to its baseline, for text of size 1: centres kanji as well as digits.
    const float BaselineBelowMiddle = 0.38f;

    static readonly HashSet<Text> s_shown = [];

    readonly TextLayout _layout = new();
    [Saved] string _value = "";
    [Saved] Font? _font;
    [Saved] float _fontSize = 24;
    [Saved] bool _bold;
    [Saved] Alignment _alignment;
    [Saved] bool _wrap = true;
    [Saved] float _lineSpacing = 1;
    [Saved] bool _literal;
    [Saved] bool _bestFit;
    [Saved] float _smallestSize = 10;
    int _visibleCharacters = int.MaxValue;
    bool _isRead;

    public string Value
    {
        get => _value;
        set => SetText(ref _value, value);
    }

    public Font Font
    {
        get => _font.OrNull() ?? Font.Default;
        set => SetText(ref _font, value);
    }

    /// <summary>The height of a kanji, in units of the canvas.</summary>
    public float FontSize
    {
        get => _fontSize;
        set => SetText(ref _fontSize, value);
    }

    public bool Bold
    {
        get => _bold;
        set => SetText(ref _bold, value);
    }

    /// <summary>Shows tags as they are written. For names and comments that players typed.</summary>
    public bool Literal
    {
        get => _literal;
        set => SetText(ref _literal, value);
    }

    public Alignment Alignment
    {
        get => _alignment;
        set => SetPlacement(ref _alignment, value);
    }

    /// <summary>Starts a new line where the text would leave the rectangle; off, it runs on.</summary>
    public bool Wrap
    {
        get => _wrap;
        set => SetPlacement(ref _wrap, value);
    }

    /// <summary>Distance from line to line: 1 is the font's own.</summary>
    public float LineSpacing
    {
        get => _lineSpacing;
        set => SetPlacement(ref _lineSpacing, value);
    }

    /// <summary>Shrinks the text, down to <see cref="SmallestSize"/>, until the rectangle holds it.</summary>
    public bool BestFit
    {
        get => _bestFit;
        set => SetPlacement(ref _bestFit, value);
    }

    public float SmallestSize
    {
        get => _smallestSize;
        set => SetPlacement(ref _smallestSize, value);
    }

    /// <summary>Shows only the first characters, in the places that they have in the whole text: for texts that type themselves.</summary>
    public int VisibleCharacters
    {
        get => _visibleCharacters;
        set
        {
            if (Change(ref _visibleCharacters, value)) SetVerticesDirty();
        }
    }

    public override Texture? MainTexture => GlyphAtlas.Texture;

    internal override bool SnapsToPixels => true;

    /// <summary>The size that the whole text takes without wrapping.</summary>
    public Vector2 NaturalSize => Measure(float.PositiveInfinity);

    /// <summary>Where a caret stands before the character at an index of <see cref="Value"/>: a rectangle without width.</summary>
    public Rect GetCaret(int index)
    {
        var scale = Arrange();
        var (caret, top) = (default(Rect), GetTop(scale));
        foreach (var line in _layout.Lines)
        {
            var height = line.Height * scale;
            var x = GetLeft(line, scale);
            foreach (var character in _layout.Characters[line.Start..line.End])
                if (character.Index < index) x = GetLeft(line, scale) + (character.X + character.Width) * scale;
            if (line.Start > 0 && GetIndex(line.Start) > index) break;

            caret = new(x, top - height, 0, height);
            top -= height * LineSpacing;
        }

        return caret;
    }

    /// <summary>The index in <see cref="Value"/> at which a caret stands closest to a point of the node's own space.</summary>
    public int GetIndexAt(Vector2 point)
    {
        var scale = Arrange();
        var top = GetTop(scale);
        var lines = _layout.Lines;
        var row = 0;
        for (; row < lines.Length - 1; row++)
        {
            top -= lines[row].Height * LineSpacing * scale;
            if (point.Y >= top) break;
        }

        var line = lines[row];
        var x = (point.X - GetLeft(line, scale)) / scale;
        foreach (var character in _layout.Characters[line.Start..line.End])
            if (x < character.X + character.Width / 2) return character.Index;
        return GetIndex(line.End);
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        var scale = Arrange();
        var pixels = Canvas?.ScaleFactor ?? 1;
        var top = GetTop(scale);
        foreach (var line in _layout.Lines)
        {
            var baseline = top - (line.Height / 2 + line.TextSize * BaselineBelowMiddle) * scale;
            var pen = new Vector2(MathF.Round(GetLeft(line, scale) * pixels), MathF.Round(baseline * pixels));
            var end = Math.Min(line.End, VisibleCharacters);
            for (var i = line.Start; i < end; i++) AddCharacter(mesh, _layout.Characters[i], pen, scale * pixels, pixels);
            top -= line.Height * LineSpacing * scale;
        }
    }

    LayoutSize ILayoutElement.Measure(Axis axis)
    {
        if (axis == Axis.X) return new(null, NaturalSize.X);

        return new(null, Measure(Wrap ? UINode.Size.X : float.PositiveInfinity).Y);
    }

    /// <summary>Has all texts look up their glyphs again.</summary>
    internal static void RebuildAll()
    {
        foreach (var text in s_shown)
        {
            text.SetVerticesDirty();
            text.SetMaterialDirty();
        }
    }

    internal static void Reset() => s_shown.Clear();

    protected override void OnShown()
    {
        s_shown.Add(this);
        base.OnShown();
    }

    protected override void OnHidden()
    {
        s_shown.Remove(this);
        base.OnHidden();
    }

    void AddCharacter(MeshBuilder mesh, in TextCharacter character, Vector2 pen, float scale, float pixels)
    {
        var size = character.Style.Size * scale;
        var stretch = MathF.Max(1, size / GlyphAtlas.MaxGlyphSize);
        pen.X += character.X * scale;
        var start = MathF.Floor(pen.X);
        var step = (int)((pen.X - start) * GlyphAtlas.Steps);
        var picture = GlyphAtlas.Get(character.Glyph, size / stretch, character.Style.Bold, step);
        if (picture == default) return;

        pen.X = start;
        Color32 color = character.Style.Color is { } own ? own.WithAlpha(own.A * Color.A) : Color;
        mesh.AddQuad(
            (pen + picture.Min * stretch) / pixels,
            (pen + picture.Max * stretch) / pixels,
            color,
            picture.UvMin,
            picture.UvMax);
    }

    // Breaks the text for the rectangle; gives the part of the font size at which it is shown.
    float Arrange()
    {
        Read();
        var size = UINode.Size;
        if (!BestFit || Fits(size, 1)) return Break(size, 1);

        var (fitting, tooLarge) = (MathF.Min(SmallestSize, FontSize), FontSize);
        while (tooLarge - fitting > 0.5f)
        {
            var middle = (fitting + tooLarge) / 2;
            if (Fits(size, middle / FontSize)) fitting = middle;
            else tooLarge = middle;
        }

        return Break(size, MathF.Floor(fitting * 2) / 2 / FontSize);
    }

    bool Fits(Vector2 size, float scale)
    {
        Break(size, scale);
        var needed = _layout.Measure(LineSpacing) * scale;
        return needed.X <= size.X + 0.01f && needed.Y <= size.Y + 0.01f;
    }

    float Break(Vector2 size, float scale)
    {
        _layout.Break(Wrap ? size.X / scale : float.PositiveInfinity);
        return scale;
    }

    Vector2 Measure(float width)
    {
        Read();
        _layout.Break(width);
        return _layout.Measure(LineSpacing);
    }

    void Read()
    {
        if (_isRead) return;

        _isRead = true;
        _layout.SetText(Value, new(FontSize, Bold), Literal, Font);
    }

    float GetTop(float scale)
    {
        var rect = UINode.Rect;
        var spare = rect.Height - _layout.Measure(LineSpacing).Y * scale;
        return rect.Max.Y - spare * Alignment.Share(Axis.Y);
    }

    float GetLeft(in TextLine line, float scale) =>
        UINode.Rect.X + (UINode.Size.X - line.Width * scale) * Alignment.Share(Axis.X);

    int GetIndex(int character) =>
        character < _layout.Characters.Length ? _layout.Characters[character].Index : Value.Length;

    void SetText<T>(ref T field, T value)
    {
        if (!Change(ref field, value)) return;

        _isRead = false;
        SetLayoutDirty();
        SetVerticesDirty();
    }

    void SetPlacement<T>(ref T field, T value)
    {
        if (!Change(ref field, value)) return;

        SetLayoutDirty();
        SetVerticesDirty();
    }
}
