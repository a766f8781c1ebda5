namespace Tomoshibi;

/// <summary>
/// Somebody on the stage, in the light of the place. Another face or pose doesn't jump into the place of the last one: one turns
/// into the other.
/// </summary>
public sealed class ScenarioFigure : Graphic
{
    /// <summary>The shader while one picture turns into another.</summary>
    public const string Turning = "UI/StoryFigureTurning";

    const string Still = "UI/StoryFigure";
    const float FadeSeconds = 0.2f;

    // How far the light reaches, as parts of the figure: it comes from where people look, a little from above.
    static readonly Vector2 s_light = new(-0.024f, 0.018f);

    // All scenes play at night.
    static readonly Color s_dusk = new(0.82f, 0.73f, 0.93f);

    readonly Material _look = new(Still);
    View _shown;
    View _last;
    View _next;
    float _part = 1;

    public override Texture? MainTexture => _shown.Picture;

    /// <summary>Pictures look to the left.</summary>
    public bool LooksRight => _shown.LooksRight;

    public bool IsTurning => _part < 1;

    /// <summary>What the place shines on them with; black for nothing.</summary>
    public Color Light
    {
        set
        {
            // Dim light colours less, and leaves less of a shade.
            var strength = Math.Max(value.R, Math.Max(value.G, value.B));
            _look.SetColor("_Light", value);
            _look.SetColor("_Lit", Color.Lerp(Color.White, value, 0.35f * strength));
            _look.SetColor("_Shaded", Color.Lerp(Color.White, Color.Lerp(s_dusk, value, 0.2f), strength));
        }
    }

    protected override Material UsualMaterial => _look;

    /// <summary>May be called at any time: what comes during a fade waits for its end, and only the newest is shown then.</summary>
    public void Show(Texture picture, bool looksRight) => _next = new(picture, looksRight);

    public override void FillMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        if (_shown.Picture is null) return;

        var rect = GetPixelAdjustedRect();
        Add(Vector2.Zero);
        Add(Vector2.UnitY);
        Add(Vector2.One);
        Add(Vector2.UnitX);
        mesh.CloseQuad();

        void Add(Vector2 corner) => mesh.AddVertex(new(rect.Min + rect.Size * corner, 0), Color, _shown.PlaceOf(corner), _last.PlaceOf(corner));
    }

    protected override void OnFrame()
    {
        if (IsTurning) _part = Math.Min(1, _part + Time.UnscaledDelta / FadeSeconds);
        else if (_next != _shown) Turn();
        else return;

        _look.Shader = Shader.Find(IsTurning ? Turning : Still);
        _look.SetFloat("_Part", _part);
    }

    void Turn()
    {
        (_last, _shown) = (_shown, _next);
        _part = _last.Picture is null ? 1 : 0;
        _look.SetTexture("_LastTex", _last.Picture);
        _look.SetVector("_From", new(_shown.LightFrom, 0, 0));
        _look.SetVector("_LastFrom", new(_last.LightFrom, 0, 0));
        _look.SetVector("_Across", new(_shown.Across, 0));
        _look.SetVector("_LastAcross", new(_last.Across, 0));
        SetVerticesDirty();
        SetMaterialDirty();
    }

    readonly record struct View(Texture? Picture, bool LooksRight)
    {
        // Whose clothes are crossed on the chest has a picture for each side, beside each other: turned round, they would be closed the wrong way.
        bool HasBothSides => Picture is { } picture && picture.Width > picture.Height;

        public Vector2 LightFrom => PlaceOf(new(LooksRight ? -s_light.X : s_light.X, s_light.Y)) - PlaceOf(Vector2.Zero);

        /// <summary>Its product with a place in the picture, and 1, tells how far that lies towards the light: from 0 to 1 on the body.</summary>
        public Vector3 Across
        {
            get
            {
                var (x, from) = HasBothSides ? LooksRight ? (2, -1) : (-2, 1) : (-1, 1);
                return new(1.4f * x, 0.3f, 1.4f * from - 0.2f);
            }
        }

        /// <summary>Where a point of the figure, from (0, 0) to (1, 1), lies in the picture.</summary>
        public Vector2 PlaceOf(Vector2 point)
        {
            if (HasBothSides) return new((point.X + (LooksRight ? 1 : 0)) / 2, point.Y);

            return LooksRight ? new(1 - point.X, point.Y) : point;
        }
    }
}
