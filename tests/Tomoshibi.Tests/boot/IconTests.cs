/*
 * Checks how icons get their names, how they are loaded and how their layers are combined. Names
 * come from ResourceNames, or from IconManager, which looks rewards up in the rules first.
 * IconManager.LoadIcon then brings the picture, and UIIconFrameMaster chooses textures for the
 * material by index. Only the loading test publishes content and runs frames.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class IconTests : IDisposable
{
    readonly TestFolders _folders = new();

    public IconTests()
    {
        Runtime.Start();
        GameParts.Register();
    }

    public void Dispose()
    {
        // The instance is static and would otherwise live on into the next test.
        UIIconFrameMaster.instance = null!;
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void NamesAreThoseThatTheContentHas()
    {
        Assert.Equal("UnitIcon000123", ResourceNames.UnitIcon(123));
        // Six digits are the least, not the most: a longer number is kept whole.
        Assert.Equal("UnitIcon1234567", ResourceNames.UnitIcon(1234567));
        Assert.Equal("PlayerIcon005", ResourceNames.PlayerIcon(5));
        Assert.Equal("EventPanelIcon00000042", ResourceNames.EventPanelImage(42));
        Assert.Equal("SummonsPickupBanner_007_03", ResourceNames.SummonsPickupBanner(7, 3));
        // Number 0 adds nothing to the name, while 2 adds "_2".
        Assert.Equal("DLImg_LoginBonusBgdaily", ResourceNames.LoginBonusBG("daily", 0));
        Assert.Equal("DLImg_LoginBonusBgdaily_2", ResourceNames.LoginBonusBG("daily", 2));
        Assert.Equal("QuestBannerIconClose000015", ResourceNames.QuestBannerIcon(15, isOpen: false));
        Assert.Equal("QuestBannerIcon000015", ResourceNames.QuestBannerIcon(15, isOpen: true));
        Assert.Equal("ExpeditionMap004_R", ResourceNames.ExpeditionRareMaps(4));
    }

    [Fact]
    public void RewardsLeadToTheirPictures()
    {
        TestRules.Set(new()
        {
            mst_items =
            [
                new() { id = 2, subType = ItemSubType.Gold },
                new() { id = 4001, subType = ItemSubType.SoulPiece, param = 100100 },
            ],
            mst_units = [new() { id = 100101, unitSeriesId = 100100 }],
        });

        Assert.Equal("ItemIcon000002", IconManager.GetResourceName(RewardType.Gold, 2));
        // A soul piece takes its picture from param, not from its own id 4001. In the same way
        // unit 100101 uses its series, 100100.
        Assert.Equal("SoulIcon100100", IconManager.GetResourceName(RewardType.Item, 4001));
        Assert.Equal("UnitIcon100100", IconManager.GetResourceName(RewardType.Unit, 100101));
        // An unknown unit or a reward of no type gives an empty name, not an exception.
        Assert.Equal("", IconManager.GetResourceName(RewardType.Unit, 5));
        Assert.Equal("", IconManager.GetResourceName(RewardType.None, 2));
    }

    [Fact]
    public void APictureThatNobodyWaitsForAnyMoreIsNotLoaded()
    {
        foreach (var name in new[] { "A", "B", "C", "D", "Scrolled", "Shown" }) TestContent.AddIcon(name);
        TestContent.Publish();
        foreach (var name in new[] { "A", "B", "C", "D" }) IconManager.LoadIcon(name, _ => { });

        AssetRef<UIIconData>? shown = null;
        // Each use of this method makes a new delegate, but delegates with the same method and
        // target are equal. So LoadIcon can see that both requests come from the same place, and
        // the later one replaces the earlier.
        void OnLoadIcon(AssetRef<UIIconData>? icon) => shown = icon;
        IconManager.LoadIcon("Scrolled", OnLoadIcon);
        IconManager.LoadIcon("Shown", OnLoadIcon);
        Assert.Equal(4, IconManager.QueueingCount);
        Frames.Until(() => shown is not null);
        Assert.Equal("Shown", shown!.Data!.Node.Name);
        // The replaced request was dropped before its download began, not just ignored afterwards.
        Assert.False(BundleCache.Contains("scrolled", AssetBundleDB.MainAssetBundleManifest!.HashOf("scrolled")!.Value));
        // True tells that the icon was already loaded.
        Assert.True(IconManager.LoadIcon("Shown", OnLoadIcon));

        IconManager.LoadIcon("Scrolled", OnLoadIcon); // back in sight
        Frames.Until(() => shown.Data!.Node.Name == "Scrolled");
    }

    [Fact]
    public void IndexesPickTheLayersOfAnIcon()
    {
        // Each layer has its own width, scale and offset, so that a mix-up of two layers shows.
        var layers = Enumerable.Range(0, 4)
            .Select(i => new IconLayer { Texture = new Texture(i + 2, 1), Scale = new(i), Offset = new(-i) }).ToArray();
        var master = new UIIconFrameMaster
        {
            UnitFrames = layers, UnitAwakes = layers, UnitClasses = layers, UnitRarities = layers[..3], HoloMasks = layers,
            SoulPieceMasks = layers,
        };

        var unit = master.GetUnitIconMaterial(2, 3, 4, 0, 1, new(monochrome: 1.7f));
        Assert.Equal("UI/IconShader", unit.Shader.Name);
        Assert.Equal(
            [layers[1].Texture, master.None, layers[0].Texture, layers[2].Texture, master.None, master.Some, layers[3].Texture],
            new[] { "_FrameTex", "_Layer1Tex", "_Layer2Tex", "_Layer3Tex", "_Layer4Tex", "_MaskTex", "_HoloTex" }.Select(unit.GetTexture));
        // Scale and offset must come from the same layer as the texture: layers[2] has 2 and -2.
        Assert.Equal((new(2), new(-2)), (unit.GetTextureScale("_Layer3Tex"), unit.GetTextureOffset("_Layer3Tex")));
        // The 1.7 passed in is limited to 1.
        Assert.Equal(1, unit.GetFloat("_Monochrome"));

        var piece = master.GetSoulPieceIconMaterial(-1, 99, new(isDropShadow: true));
        Assert.Equal("UI/IconShadowShaderSA", piece.Shader.Name);
        // Neither -1 nor 99 is a valid index, yet nothing throws: the mask falls back to the first
        // layer and the frame to the empty texture.
        Assert.Same(layers[0].Texture, piece.GetTexture("_MaskTex"));
        Assert.Same(master.None, piece.GetTexture("_FrameTex"));
    }
}
