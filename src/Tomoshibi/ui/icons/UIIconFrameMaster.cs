/*
 * Turns an icon's mark numbers into a material that draws the picture and its marks together. The
 * Get methods each take one kind's placement and layer tables, look the numbers up with Pick and
 * hand the layers to GetIconMaterial, which fills the shader's slots through SetLayer. Nothing is
 * cached here: each call makes a new material, and Icon keeps it until something about the icon
 * changes. Icons reach the tables through the shared instance, which the constructor sets.
 */
namespace Tomoshibi;

/// <summary>
/// What icons are dressed in: for each kind the place of the picture and the frames and marks to choose from. Makes the
/// materials that icons are drawn with.
/// </summary>
public sealed class UIIconFrameMaster : EngineObject
{
    public const string AssetName = "IconFrames";

    static UIIconFrameMaster? s_instance;

    /// <summary>Shown by layers that have nothing to show.</summary>
    public Texture None = new(1, 1);

    /// <summary>The mask that hides nothing.</summary>
    public Texture Some = Texture.White;

    /// <summary>
    /// Scale and offset place the picture; the arrays hold what can be laid over it. Entries are
    /// chosen by position, counting from 1, so inserting one at the front shifts the marks of all
    /// icons of that kind.
    /// </summary>
    public Vector2 UnitIconScale = Vector2.One;
    public Vector2 UnitIconOffset;
    public IconLayer[] UnitFrames = [];
    public IconLayer[] UnitClasses = [];
    public IconLayer[] UnitRarities = [];
    public IconLayer[] UnitOverTalents = [];
    public IconLayer[] UnitAwakes = [];

    /// <summary>
    /// The large form has tables of its own but takes the same numbers, so an index has to mean the
    /// same rank in both sets.
    /// </summary>
    public Vector2 UnitIconScaleLarge = Vector2.One;
    public Vector2 UnitIconOffsetLarge;
    public IconLayer[] UnitFramesLarge = [];
    public IconLayer[] UnitClassesLarge = [];
    public IconLayer[] UnitRaritiesLarge = [];
    public IconLayer[] UnitOverTalentsLarge = [];
    public IconLayer[] UnitAwakesLarge = [];

    public Vector2 WeaponIconScale = Vector2.One;
    public Vector2 WeaponIconOffset;
    public IconLayer[] WeaponFrames = [];
    public IconLayer[] WeaponClasses = [];
    public IconLayer[] WeaponRarities = [];

    public Vector2 AvatarIconScale = Vector2.One;
    public Vector2 AvatarIconOffset;
    public IconLayer[] AvatarFrames = [];
    public IconLayer[] AvatarClasses = [];
    public IconLayer[] AvatarRarities = [];

    public Vector2 ItemIconScale = Vector2.One;
    public Vector2 ItemIconOffset;
    public IconLayer[] ItemFrames = [];
    public IconLayer[] ItemClasses = [];
    public IconLayer[] ItemRarities = [];

    public Vector2 SoulPieceIconScale = Vector2.One;
    public Vector2 SoulPieceIconOffset;
    /// <summary>
    /// The base is chosen by the icon's frame number and the frame by its rarity number. Of the
    /// masks, only the first entry is used.
    /// </summary>
    public IconLayer[] SoulPieceBases = [];
    public IconLayer[] SoulPieceFrames = [];
    public IconLayer[] SoulPieceMasks = [];

    public Vector2 MemoriaIconScale = Vector2.One;
    public Vector2 MemoriaIconOffset;
    public IconLayer[] MemoriaFrames = [];
    public IconLayer[] MemoriaClasses = [];
    public IconLayer[] MemoriaRarities = [];

    public Vector2 MemoriaIconScaleLarge = Vector2.One;
    public Vector2 MemoriaIconOffsetLarge;
    public IconLayer[] MemoriaFramesLarge = [];
    public IconLayer[] MemoriaClassesLarge = [];
    public IconLayer[] MemoriaRaritiesLarge = [];

    public Vector2 ExpeditionIconScale = Vector2.One;
    public Vector2 ExpeditionIconOffset;
    public IconLayer[] ExpeditionFrames = [];
    public IconLayer[] ExpeditionClasses = [];
    public IconLayer[] ExpeditionRarities = [];

    // Pictures of these kinds fill their whole icon.
    public Vector2 SupportcharIconScale = Vector2.One;
    public Vector2 SupportcharIconOffset;
    public Vector2 PlayerIconScale = Vector2.One;
    public Vector2 PlayerIconOffset;
    public Vector2 BannerIconScale = Vector2.One;
    public Vector2 BannerIconOffset;
    public Vector2 PanelParentIconScale = Vector2.One;
    public Vector2 PanelParentIconOffset;
    public Vector2 PanelChildIconScale = Vector2.One;
    public Vector2 PanelChildIconOffset;
    public Vector2 MissionDetailIconScale = Vector2.One;
    public Vector2 MissionDetailIconOffset;

    /// <summary>The shine of rare things, by rarity.</summary>
    public IconLayer[] HoloMasks = [];

    /// <summary>The one that icons use: the last that was made or read. The shipped one comes by itself.</summary>
    public static UIIconFrameMaster instance
    {
        // The last resort has empty tables: Pick then finds nothing, and pictures are drawn
        // without frames, marks or shine. It registers itself in the constructor, so the next call
        // finds it instead of trying to read the asset again.
        get => s_instance.OrNull() ?? ShippedAsset.Read<UIIconFrameMaster>(AssetName) ?? new();
        set => s_instance = value;
    }

    /// <summary>
    /// Making a master is enough to put it in use. Icons that build their material afterwards take
    /// it from the new one, while materials already made keep their look.
    /// </summary>
    public UIIconFrameMaster() => instance = this;

    /// <summary>
    /// Units fill all four layers: over-talent, awake, class and rarity, in this order. The
    /// position of an argument decides which shader slot its texture lands in, so two swapped
    /// arguments still compile but change the drawing.
    /// </summary>
    public Material GetUnitIconMaterial(
        int frameIndex, int classIndex, int rarityIndex, int overTalentIndex, int awakeIndex, in IconLook look) =>
        GetIconMaterial(
            UnitIconScale, UnitIconOffset, rarityIndex, look, Pick(UnitFrames, frameIndex),
            Pick(UnitOverTalents, overTalentIndex), Pick(UnitAwakes, awakeIndex),
            Pick(UnitClasses, classIndex), Pick(UnitRarities, rarityIndex));

    public Material GetUnitLargeIconMaterial(
        int frameIndex, int classIndex, int rarityIndex, int overTalentIndex, int awakeIndex, in IconLook look) =>
        GetIconMaterial(
            UnitIconScaleLarge, UnitIconOffsetLarge, rarityIndex, look, Pick(UnitFramesLarge, frameIndex),
            Pick(UnitOverTalentsLarge, overTalentIndex), Pick(UnitAwakesLarge, awakeIndex),
            Pick(UnitClassesLarge, classIndex), Pick(UnitRaritiesLarge, rarityIndex));

    /// <summary>
    /// Icon passes its frame number as baseIndex and its rarity number as frameIndex. A piece of
    /// rarity 4 with frame number 1 gets SoulPieceBases[0], SoulPieceFrames[3] and, because
    /// frameIndex also stands in for the rarity, the shine HoloMasks[3].
    /// </summary>
    public Material GetSoulPieceIconMaterial(int baseIndex, int frameIndex, in IconLook look) =>
        GetIconMaterial(
            SoulPieceIconScale, SoulPieceIconOffset, frameIndex, look, Pick(SoulPieceFrames, frameIndex),
            layer1: Pick(SoulPieceBases, baseIndex), mask: Pick(SoulPieceMasks, 1));

    /// <summary>
    /// Class and rarity go into layers 1 and 2 here, as for avatars and items, and not into 3 and 4
    /// as for units.
    /// </summary>
    public Material GetWeaponIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            WeaponIconScale, WeaponIconOffset, rarityIndex, look, Pick(WeaponFrames, frameIndex),
            layer1: Pick(WeaponClasses, classIndex), layer2: Pick(WeaponRarities, rarityIndex));

    public Material GetAvatarIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            AvatarIconScale, AvatarIconOffset, rarityIndex, look, Pick(AvatarFrames, frameIndex),
            layer1: Pick(AvatarClasses, classIndex), layer2: Pick(AvatarRarities, rarityIndex));

    public Material GetItemIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            ItemIconScale, ItemIconOffset, rarityIndex, look, Pick(ItemFrames, frameIndex),
            layer1: Pick(ItemClasses, classIndex), layer2: Pick(ItemRarities, rarityIndex));

    /// <summary>
    /// Memoria and expedition icons leave layers 1 and 2 empty and use 3 and 4, the slots where
    /// units have class and rarity.
    /// </summary>
    public Material GetMemoriaIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            MemoriaIconScale, MemoriaIconOffset, rarityIndex, look, Pick(MemoriaFrames, frameIndex),
            layer3: Pick(MemoriaClasses, classIndex), layer4: Pick(MemoriaRarities, rarityIndex));

    public Material GetMemoriaLargeIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            MemoriaIconScaleLarge, MemoriaIconOffsetLarge, rarityIndex, look, Pick(MemoriaFramesLarge, frameIndex),
            layer3: Pick(MemoriaClassesLarge, classIndex), layer4: Pick(MemoriaRaritiesLarge, rarityIndex));

    public Material GetExpeditionIconMaterial(int frameIndex, int classIndex, int rarityIndex, in IconLook look) =>
        GetIconMaterial(
            ExpeditionIconScale, ExpeditionIconOffset, rarityIndex, look, Pick(ExpeditionFrames, frameIndex),
            layer3: Pick(ExpeditionClasses, classIndex), layer4: Pick(ExpeditionRarities, rarityIndex));

    /// <summary>
    /// This kind and the ones below pass no frame or marks; the rarity only picks the shine.
    /// </summary>
    public Material GetSupportcharIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(SupportcharIconScale, SupportcharIconOffset, rarityIndex, look);

    public Material GetPlayerIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(PlayerIconScale, PlayerIconOffset, rarityIndex, look);

    public Material GetBannerIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(BannerIconScale, BannerIconOffset, rarityIndex, look);

    public Material GetPanelMissionParentIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(PanelParentIconScale, PanelParentIconOffset, rarityIndex, look);

    public Material GetPanelMissionChildIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(PanelChildIconScale, PanelChildIconOffset, rarityIndex, look);

    public Material GetMissionDetailIconMaterial(int rarityIndex, in IconLook look) =>
        GetIconMaterial(MissionDetailIconScale, MissionDetailIconOffset, rarityIndex, look);

    /// <summary>
    /// With six layers, index 3 gives layers[2], while 0, -1 and 7 give null. Numbers outside the
    /// table therefore hide a mark instead of throwing.
    /// </summary>
    static IconLayer? Pick(IconLayer[] layers, int index) => index > 0 && index <= layers.Length ? layers[index - 1] : null;

    Material GetIconMaterial(
        Vector2 iconScale, Vector2 iconOffset, int rarityIndex, in IconLook look, IconLayer? frame = null,
        IconLayer? layer1 = null, IconLayer? layer2 = null, IconLayer? layer3 = null, IconLayer? layer4 = null, IconLayer? mask = null)
    {
        // The shadow decides first: a look with both a shadow and split alpha gets the shadow
        // shader, and splitAlpha counts only without one.
        var material = new Material(look.isDropShadow ? "UI/IconShadowShaderSA" : look.splitAlpha ? "UI/IconShaderSA" : "UI/IconShader");
        if (look.isDropShadow)
        {
            material.SetColor("_ShadowColor", look.shadowcolor);
            material.SetFloat("_ShadowOffsetX", look.shadowX);
            material.SetFloat("_ShadowOffsetY", look.shadowY);
        }

        SetLayer(material, "MARKS", "_FrameTex", frame, None);
        SetLayer(material, "MARKS", "_Layer1Tex", layer1, None);
        SetLayer(material, "MARKS", "_Layer2Tex", layer2, None);
        SetLayer(material, "MARKS", "_Layer3Tex", layer3, None);
        SetLayer(material, "MARKS", "_Layer4Tex", layer4, None);
        SetLayer(material, "MARKS", "_MaskTex", mask, Some);
        // The shine has its own keyword, so it can be on without marks. It follows the same rarity
        // number as the stars, so an icon whose rarity is overridden with -1 loses both.
        SetLayer(material, "HOLO", "_HoloTex", Pick(HoloMasks, rarityIndex), None);
        // One vector carries both: scale in the first two components, offset in the last two. A
        // scale of (1, 1) with offset (0, 0) gives (1, 1, 0, 0), the whole picture.
        material.SetVector("_Tex_ST", new(iconScale, iconOffset.X, iconOffset.Y));
        material.SetFloat("_Monochrome", Math.Clamp(look.monochrome, 0, 1));
        // An icon without any layer, such as a player icon, would otherwise not have this keyword
        // on, and greying is tied to it just as the marks are.
        if (look.monochrome > 0) material.EnableKeyword("MARKS");
        return material;
    }

    // The keyword has the shader look at the layer.
    static void SetLayer(Material material, string keyword, string name, IconLayer? layer, Texture otherwise)
    {
        // Several layers share MARKS, so one texture among them is enough to turn it on. It is
        // never turned off here, which works because the material is new.
        if (layer?.Texture is not null) material.EnableKeyword(keyword);
        // Empty slots are filled as well, so the shader finds a defined texture in each of them
        // when another layer has turned the keyword on. A layer without a texture gets the
        // substitute but keeps its own scale and offset.
        material.SetTexture(name, layer?.Texture ?? otherwise);
        material.SetTextureScale(name, layer?.Scale ?? Vector2.One);
        material.SetTextureOffset(name, layer?.Offset ?? Vector2.Zero);
    }
}
