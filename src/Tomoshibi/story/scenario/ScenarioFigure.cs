namespace Tomoshibi;

/// <summary>Somebody's picture on the stage. Another face or pose doesn't jump into its place: one turns into the other.</summary>
public sealed class ScenarioFigure : Graphic
{
    const float FadeSeconds = 0.2f;

    readonly Material _turning = new("UI/Turning");
    View _shown;
    View _last;
    View _next;
    float _part = 1;

    public override Texture? MainTexture => _shown.Picture;

    /// <summary>Pictures look to the left.</summary>
    public bool LooksRight => _shown.LooksRight;

    // Reading the second picture costs time, so only while it is needed.
    protected override Material UsualMaterial => _part < 1 ? _turning : base.UsualMaterial;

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
        if (_part < 1) _part = Math.Min(1, _part + Time.UnscaledDelta / FadeSeconds);
        else if (_next != _shown) Turn();
        else return;

        _turning.SetFloat("_Part", _part);
        if (_part == 1) SetMaterialDirty();
    }

    void Turn()
    {
        (_last, _shown) = (_shown, _next);
        _part = _last.Picture is null ? 1 : 0;
        _turning.SetTexture("_LastTex", _last.Picture);
        SetVerticesDirty();
        SetMaterialDirty();
    }

    readonly record struct View(Texture? Picture, bool LooksRight)
    {
        /// <summary>Where a corner of the figure, from (0, 0) to (1, 1), lies in the picture.</summary>
        public Vector2 PlaceOf(Vector2 corner)
        {
            // Whose clothes are crossed on the chest has a picture for each side, beside each other: turned round, they would be closed the wrong way.
            if (Picture is { } picture && picture.Width > picture.Height) return new((corner.X + (LooksRight ? 1 : 0)) / 2, corner.Y);

            return LooksRight ? new(1 - corner.X, corner.Y) : corner;
        }
    }
}
