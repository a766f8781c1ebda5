namespace Tomoshibi.Engine;

public enum ImageKind
{
    Simple,

    /// <summary>The sprite's border keeps its size, the rest stretches.</summary>
    Sliced,

    /// <summary>The border keeps its size, the rest repeats.</summary>
    Tiled,

    /// <summary>Only a share of the sprite shows: gauges, cool-down clocks.</summary>
    Filled,
}

public enum FillMethod
{
    Horizontal,
    Vertical,
    Radial90,
    Radial180,
    Radial360,
}

/// <summary>Shows a sprite in the node's rectangle; without one, a plain coloured rectangle.</summary>
public partial class Image : Graphic, ILayoutElement
{
    static Material? s_splitAlphaMaterial;

    [Saved] Sprite? _sprite;
    [Saved] Sprite? _alphaSprite;
    [Saved] ImageKind _kind;
    [Saved] bool _preserveAspect;
    [Saved] bool _fillCenter = true;
    [Saved] FillMethod _fillMethod = FillMethod.Radial360;
    [Saved] float _fillAmount = 1;
    [Saved] bool _fillClockwise = true;
    [Saved] int _fillOrigin;
    Sprite? _overrideSprite;
    Sprite? _overrideAlphaSprite;

    /// <summary>Draws images whose transparency comes from a sprite of its own.</summary>
    public static Material SplitAlphaMaterial =>
        s_splitAlphaMaterial.OrNull() ?? (s_splitAlphaMaterial = new Material("UI/DefaultSplitAlpha"));

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (Change(ref _sprite, value)) SetAllDirty();
        }
    }

    /// <summary>Shown in place of <see cref="Sprite"/> while set; reads as the sprite that is shown.</summary>
    public Sprite? OverrideSprite
    {
        get => _overrideSprite.OrNull() ?? _sprite.OrNull();
        set
        {
            if (Change(ref _overrideSprite, value)) SetAllDirty();
        }
    }

    /// <summary>Carries the transparency of <see cref="Sprite"/>, laid out like it in a texture of its own.</summary>
    public Sprite? AlphaSprite
    {
        get => _alphaSprite;
        set
        {
            if (Change(ref _alphaSprite, value)) SetAllDirty();
        }
    }

    /// <summary>Counts in place of <see cref="AlphaSprite"/> while set; reads as the sprite that counts.</summary>
    public Sprite? OverrideAlphaSprite
    {
        get => _overrideAlphaSprite.OrNull() ?? _alphaSprite.OrNull();
        set
        {
            if (Change(ref _overrideAlphaSprite, value)) SetAllDirty();
        }
    }

    public ImageKind Kind
    {
        get => _kind;
        set => SetShape(ref _kind, value);
    }

    /// <summary>Simple and filled images keep the sprite's proportions inside the rectangle.</summary>
    public bool PreserveAspect
    {
        get => _preserveAspect;
        set => SetShape(ref _preserveAspect, value);
    }

    /// <summary>Off: a sliced or tiled image is only a frame.</summary>
    public bool FillCenter
    {
        get => _fillCenter;
        set => SetShape(ref _fillCenter, value);
    }

    public FillMethod FillMethod
    {
        get => _fillMethod;
        set => SetShape(ref _fillMethod, value);
    }

    /// <summary>The shown share of a filled image, 0 to 1.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set => SetShape(ref _fillAmount, Math.Clamp(value, 0, 1));
    }

    public bool FillClockwise
    {
        get => _fillClockwise;
        set => SetShape(ref _fillClockwise, value);
    }

    /// <summary>
    /// Where filling starts. Horizontal: left, right. Vertical: bottom, top. Radial90: the corners clockwise from the
    /// bottom left. Radial180: bottom, left, top, right. Radial360: bottom, right, top, left.
    /// </summary>
    public int FillOrigin
    {
        get => _fillOrigin;
        set => SetShape(ref _fillOrigin, value);
    }

    public float PixelsPerUnit => OverrideSprite?.PixelsPerUnit ?? 1;

    public bool HasBorder => OverrideSprite is { HasBorder: true };

    public override Texture? MainTexture => OverrideSprite?.Texture;

    protected override Material UsualMaterial => HasSplitAlpha ? SplitAlphaMaterial : base.UsualMaterial;

    bool HasSplitAlpha => OverrideSprite is not null && OverrideAlphaSprite is not null;

    public override void UpdateMaterial()
    {
        base.UpdateMaterial();
        if (HasSplitAlpha) CanvasRenderer.SetAlphaTexture(OverrideAlphaSprite!.Texture);
    }

    /// <summary>Gives the node the size at which the picture is shown pixel by pixel.</summary>
    public void SetNativeSize()
    {
        if (OverrideSprite is not { } sprite) return;

        UINode.AnchorMax = UINode.AnchorMin;
        UINode.SizeDelta = sprite.Rect.Size / sprite.PixelsPerUnit;
    }

    LayoutSize ILayoutElement.Measure(Axis axis)
    {
        if (OverrideSprite is not { } sprite) return new(0, 0);

        var size = Kind is ImageKind.Sliced or ImageKind.Tiled ? sprite.Border.Size : sprite.Rect.Size;
        return new(0, size[(int)axis] / sprite.PixelsPerUnit);
    }

    void SetShape<T>(ref T field, T value)
    {
        if (Change(ref field, value)) SetVerticesDirty();
    }
}
