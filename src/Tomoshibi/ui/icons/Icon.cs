namespace Tomoshibi.UISA;

/// <summary>
/// A picture in its frame, with the marks of its class, rarity and growth: everything that can be collected is shown by one.
/// The picture lies in the template (<see cref="IconData"/>) or is loaded by name (<see cref="IconDataRef"/>).
/// </summary>
public sealed class Icon : Graphic
{
    /// <summary>Stands in the icon's place until a picture is loaded.</summary>
    public Node? m_ObjectDisActiveOnLoadComplete;

    public bool m_IsDropShadow;

    /// <summary>Shadow offsets are fractions of the icon's size.</summary>
    public float m_ShadowX;
    public float m_ShadowY;
    public Color m_ShadowColor = Color.White;

    [Saved] UIIconData? m_IconData;
    [Saved] int m_OverrideFrameIndex;
    [Saved] int m_OverrideClassIndex;
    [Saved] int m_OverrideRarityIndex;
    [Saved] int m_OverrideOverTalentIndex;
    [Saved] int m_OverrideAwakeIndex;
    [Saved] float m_Monochrome;
    IconDataRef? m_IconDataRef;
    Material? m_CreatedMaterial;

    /// <summary>A picture that is part of the template.</summary>
    public UIIconData? IconData
    {
        get => m_IconData;
        set => Show(value, null);
    }

    /// <summary>A loaded picture. The icon owns it from here on, and lets it go when it shows another or is destroyed.</summary>
    public IconDataRef? IconDataRef
    {
        get => m_IconDataRef;
        set
        {
            if (m_ObjectDisActiveOnLoadComplete.Alive()) m_ObjectDisActiveOnLoadComplete.Active = value is null;
            Show(null, value);
        }
    }

    // The marks count from 1. 0 leaves the picture's own, a negative one shows none.

    public int overrideFrameIndex
    {
        get => m_OverrideFrameIndex;
        set => Set(ref m_OverrideFrameIndex, value);
    }

    public int overrideClassIndex
    {
        get => m_OverrideClassIndex;
        set => Set(ref m_OverrideClassIndex, value);
    }

    public int overrideRarityIndex
    {
        get => m_OverrideRarityIndex;
        set => Set(ref m_OverrideRarityIndex, value);
    }

    public int overrideOverTalentIndex
    {
        get => m_OverrideOverTalentIndex;
        set => Set(ref m_OverrideOverTalentIndex, value);
    }

    public int overrideAwakeIndex
    {
        get => m_OverrideAwakeIndex;
        set => Set(ref m_OverrideAwakeIndex, value);
    }

    /// <summary>1 takes all colour away: things that can't be used.</summary>
    public float monochrome
    {
        get => m_Monochrome;
        set => Set(ref m_Monochrome, value);
    }

    /// <summary>Made of the picture and its marks; it can't be set.</summary>
    public override Material Material
    {
        get => m_CreatedMaterial ?? (Source is { } source ? m_CreatedMaterial = Dress(source) : DefaultMaterial);
        set { }
    }

    public override Texture MainTexture => Source?.TextureRGB.OrNull() ?? UIIconFrameMaster.instance.None;

    public Texture? alphaTexture => Source?.TextureAAA.OrNull();

    UIIconData? Source => m_IconData.OrNull() ?? m_IconDataRef?.Data;

    public override void SetAllDirty()
    {
        m_CreatedMaterial = null;
        base.SetAllDirty();
    }

    public override void UpdateMaterial()
    {
        base.UpdateMaterial();
        CanvasRenderer.SetAlphaTexture(alphaTexture);
    }

    public void SetNativeSize()
    {
        var size = Source?.SrcSize ?? new(MainTexture.Width, MainTexture.Height);
        UINode.AnchorMax = UINode.AnchorMin;
        UINode.SizeDelta = new(MathF.Round(size.X), MathF.Round(size.Y));
    }

    protected override void OnDestroyed() => m_IconDataRef?.Dispose();

    Material Dress(UIIconData source)
    {
        var frames = UIIconFrameMaster.instance;
        var look = new IconLook(source.TextureAAA.Alive(), m_Monochrome, m_IsDropShadow, m_ShadowX, m_ShadowY, m_ShadowColor);
        var frame = Choose(m_OverrideFrameIndex, source.FrameIndex);
        var ofClass = Choose(m_OverrideClassIndex, source.ClassIndex);
        var rarity = Choose(m_OverrideRarityIndex, source.RarityIndex);
        var overTalent = Choose(m_OverrideOverTalentIndex, source.OverTalentIndex);
        var awake = Choose(m_OverrideAwakeIndex, source.AwakeIndex);
        return source.IconType switch
        {
            UIIconData.TYPE.WEAPON => frames.GetWeaponIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.AVATAR => frames.GetAvatarIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.ITEM => frames.GetItemIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.SOULPIECE => frames.GetSoulPieceIconMaterial(frame, rarity, look),
            UIIconData.TYPE.MEMORIA => frames.GetMemoriaIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.MEMORIA_LARGE => frames.GetMemoriaLargeIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.EXPEDITION => frames.GetExpeditionIconMaterial(frame, ofClass, rarity, look),
            UIIconData.TYPE.SUPPORTCHAR => frames.GetSupportcharIconMaterial(rarity, look),
            // A loaded player icon can wear the frame and marks of a unit.
            UIIconData.TYPE.PLAYER when m_IconData.Alive() => frames.GetPlayerIconMaterial(rarity, look),
            UIIconData.TYPE.UNIT_LARGE => frames.GetUnitLargeIconMaterial(frame, ofClass, rarity, overTalent, awake, look),
            _ => frames.GetUnitIconMaterial(frame, ofClass, rarity, overTalent, awake, look),
        };
    }

    static int Choose(int index, int own) => index != 0 ? index : own;

    void Show(UIIconData? placed, IconDataRef? loaded)
    {
        if (placed == m_IconData && loaded == m_IconDataRef) return;

        if (loaded != m_IconDataRef) m_IconDataRef?.Dispose();
        (m_IconData, m_IconDataRef) = (placed, loaded);
        SetAllDirty();
    }

    void Set<T>(ref T field, T value)
    {
        if (Change(ref field, value)) SetAllDirty();
    }
}
