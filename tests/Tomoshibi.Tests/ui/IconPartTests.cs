/*
 * Checks icon components by what they hold: a test puts one on a shared canvas with Show, gives it
 * data or a loaded picture, and reads back material, textures, overrides and texts. Numbered marks
 * fill the lists of the frame master, and MarkOf turns a texture found in a material back into its
 * number. Tests that load call SetRules for the master data and Publish for the pictures, then run
 * frames, because a picture that is not yet cached does not arrive within the call that asks for
 * it.
 */
using Tomoshibi.Engine;
using TYPE = Tomoshibi.UIIconData.TYPE;

namespace Tomoshibi.Tests;

/// <summary>The icon and what stands around it on the screens.</summary>
public sealed class IconPartTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly TestClock _clock = TestClock.Start("2026-05-01 12:00:00");
    /// <summary>
    /// Mark i has a texture i wide and sits at place i - 1, so the numbers read back count from 1.
    /// </summary>
    readonly IconLayer[] _marks = [.. Enumerable.Range(1, 15).Select(i => new IconLayer { Texture = new Texture(i, 1) })];
    readonly UIIconFrameMaster _frames;
    readonly UINode _canvas;

    public IconPartTests()
    {
        GameParts.Register();
        _canvas = new UINode("Canvas") { Components = { new Canvas() } };
        _frames = new()
        {
            UnitFrames = _marks, UnitClasses = _marks, UnitRarities = _marks, UnitOverTalents = _marks, UnitAwakes = _marks,
            ItemFrames = _marks, ItemClasses = _marks, ItemRarities = _marks, MemoriaFrames = _marks, PlayerIconScale = new(3),
        };
    }

    public void Dispose()
    {
        UIIconFrameMaster.instance = null!;
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void AMarkIsThePicturesOwnUnlessTheIconNamesAnotherOrNone()
    {
        var icon = Show(IconTemplate.Icon(80));
        Assert.Same(UISA.Icon.DefaultMaterial, icon.Material);
        Assert.Same(_frames.None, icon.MainTexture);

        icon.IconData = new UIIconData { TextureRGB = new Texture(4, 4), SrcSize = new(127.6f, 64.4f), FrameIndex = 2, AwakeIndex = 3 };
        Assert.Equal((2, 0, 3), (MarkOf(icon, "_FrameTex"), MarkOf(icon, "_Layer1Tex"), MarkOf(icon, "_Layer2Tex")));
        // An override below zero takes the mark away, one above zero replaces the one in the data,
        // and 0 hands the choice back to the data, so 3 shows again.
        icon.overrideAwakeIndex = -1;
        icon.overrideFrameIndex = 5;
        Assert.Equal((5, 0), (MarkOf(icon, "_FrameTex"), MarkOf(icon, "_Layer2Tex")));
        icon.overrideAwakeIndex = 0;
        Assert.Equal(3, MarkOf(icon, "_Layer2Tex"));

        // The size comes from SrcSize, not from the 4 by 4 texture, and is rounded: 127.6 by 64.4
        // gives 128 by 64.
        icon.SetNativeSize();
        Assert.Equal(new(128, 64), icon.UINode.Size);
    }

    [Fact]
    public void ALoadedPictureTakesThePlaceOfTheOneInTheTemplate()
    {
        var icon = Show(IconTemplate.Icon(80));
        // This texture is 9 wide and the published one 4, so the width tells which of them is
        // shown. The scale of 3 is the master's PlayerIconScale.
        icon.IconData = new UIIconData { TextureRGB = new Texture(9, 9), IconType = TYPE.PLAYER };
        Assert.Equal(3, icon.Material.GetVector("_Tex_ST").X);

        var waiting = icon.m_ObjectDisActiveOnLoadComplete!;
        Publish("PlayerIcon007");
        icon.IconDataRef = Load("PlayerIcon007");
        Assert.Equal((4, false), (icon.MainTexture.Width, waiting.Active));
        // Without a reference the icon falls back to None, not to the 9 wide picture, and the
        // waiting object returns.
        icon.IconDataRef = null;
        Assert.Equal((_frames.None, true), (icon.MainTexture, waiting.Active));
    }

    [Fact]
    public void AnIconKeepsItsPictureInTheCacheOnlyWhileItShowsIt()
    {
        Publish("Held");
        var icon = Show(IconTemplate.Icon(80));
        icon.IconDataRef = Load("Held");
        Frames.Run(5);
        Assert.True(IsCached("Held"));

        icon.Node.Destroy();
        Frames.Run(5);
        Assert.False(IsCached("Held"));
    }

    [Fact]
    public void ABadgeWearsNothingButTheStars()
    {
        SetRules();
        // Unit 301 is of series 300, yet only number 0 is published: the badge has to ask for that
        // one, whatever the unit.
        Publish("UnitIcon000000");
        var badge = Show(RarityBadge.Build<UnitRarityIcon>(100, Point.Top, 0, 0));
        badge.SetItemData(301);
        Frames.Until(() => badge.Icon.IconDataRef is not null);
        Assert.Equal((0, 0, 8), (MarkOf(badge.Icon, "_FrameTex"), MarkOf(badge.Icon, "_Layer3Tex"), MarkOf(badge.Icon, "_Layer4Tex")));
        // The rules know no unit 999, so the picture of the unit before has to go at once, without
        // a frame in between.
        badge.SetItemData(999);
        Assert.Null(badge.Icon.IconDataRef);
    }

    [Fact]
    public void RewardsWearTheMarksOfTheirKind()
    {
        SetRules();
        // Picture names carry six digits: item 5 uses its own id, unit 301 that of its series,
        // 300.
        Publish("ItemIcon000005", "UnitIcon000300");
        var icon = Show(IconTemplate.Common(80));
        icon.SetItemData(new UserItem { mst_item_id = 5, amount = 1200 }, index: 4);
        Frames.Until(() => icon.Icon.IconDataRef is not null);
        Assert.Equal(("×1200", 4, 3, 3, -1),
            (icon._Amount!.Value, icon.Index, icon.Icon.overrideFrameIndex, icon.Icon.overrideRarityIndex, icon.Icon.overrideAwakeIndex));

        icon.LoadIcon(RewardType.Unit, 301);
        Frames.Until(() => icon.Icon.IconDataRef is not null);
        // The same part now turns to a unit, so the values left by the item must give way: rarity
        // 4 with grade 2 gives mark 8, and the awake override is no longer -1.
        Assert.Equal((1, 8, 1), (icon.Icon.overrideFrameIndex, icon.Icon.overrideRarityIndex, icon.Icon.overrideAwakeIndex));

        icon.Release();
        Assert.Equal(("", null), (icon._Amount.Value, icon.Icon.IconDataRef));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AThingWithoutAPictureShowsTheUnknownOneOrStaysEmpty(bool isThere)
    {
        SetRules();
        // The picture of item 5 itself is missing in both cases; ItemIcon999999 is what may stand
        // in for it.
        Publish(isThere ? "ItemIcon999999" : "Other");
        var icon = Show(IconTemplate.Common(80));
        icon.LoadItemIcon(5);
        // One case ends without a reference, so the wait is for the empty queue and not for a
        // picture.
        Frames.Until(() => IconManager.QueueingCount == 0);
        Assert.Equal(isThere, icon.Icon.IconDataRef is not null);
    }

    [Fact]
    public void AnIconThatIsEmptiedStaysEmpty()
    {
        SetRules();
        Publish("ItemIcon000005");
        var icon = Show(IconTemplate.Common(80));
        icon.LoadItemIcon(5);
        // This comes before the first picture has arrived and leaves nothing to show, so the late
        // answer for item 5 must be dropped.
        icon.LoadIcon(RewardType.Weapon, 1);
        Frames.Until(() => IconManager.QueueingCount == 0);
        Assert.Null(icon.Icon.IconDataRef);
    }

    /// <summary>Lists use their icons again.</summary>
    [Fact]
    public void AnIconDoesNotShowTheLastUnitUntilTheNextOnesPictureIsThere()
    {
        SetRules();
        Publish("UnitIcon000302");
        var icon = Show(UnitIcon.Build(80));
        icon.LoadUnitIcon(301);
        icon.OnLoadIcon(new(new() { Data = new() }));
        icon.LoadUnitIcon(302);
        // No frame has run since the call for 302: the old picture has to go when the new load
        // begins, not when it ends.
        Assert.Null(icon.Icon.IconDataRef);
    }

    [Theory]
    [InlineData(5, 2, "Gold_L Gold_L Gold_S Gold_S Gold_S")]
    [InlineData(3, 0, "Silver_S Silver_S Silver_S")]
    [InlineData(2, 9, "Copper_L Copper_L")]
    [InlineData(0, 3, "")]
    public void StarsShowRarityAndGrade(int rarity, int grade, string expected)
    {
        var icon = Show(IconTemplate.Rarity());
        // Six stars are lit first, so that any left over from a higher rarity would show up in the
        // result.
        icon.SetIcon(6, 6);
        icon.SetIcon(rarity, grade);
        // Every public field of RarityIcon must be a Node array with at least six places, or this
        // throws. Two sets lit at one place would give two words.
        var sets = typeof(RarityIcon).GetFields().Select(field => (field.Name, Stars: (Node[])field.GetValue(icon)!)).ToArray();
        var shown = Enumerable.Range(0, 6).SelectMany(place => sets.Where(set => set.Stars[place].Active).Select(set => set.Name[1..]));
        Assert.Equal(expected, string.Join(' ', shown));
    }

    [Theory]
    [InlineData("2026-05-03 11:00:00", "あと1日")]
    [InlineData("2026-05-01 12:59:59", "あと59分")]
    [InlineData("2026-05-01 12:00:30", "終了間近")]
    [InlineData("2026-05-01 11:59:59", null)]
    [InlineData("0000-00-00 00:00:00", null)]
    [InlineData("", null)]
    public void ACampaignCountsDownAndLeaves(string endAt, string? expected)
    {
        var icon = Show(IconTemplate.Campaign());
        icon.Set(endAt);
        Assert.Equal(expected, icon.Node.Active ? icon._RemainingTime.Value : null);

        // The home page asks every frame.
        var before = GC.GetAllocatedBytesForCurrentThread();
        // The text has to be kept while it still fits, since building it again would allocate.
        icon.Set(endAt);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        // Three days go past the latest end, 47 hours away. The date given is the same, so a kept
        // text must still be checked against the clock.
        _clock.Pass(3 * 86400);
        icon.Set(endAt);
        Assert.False(icon.Node.Active);
    }

    static void SetRules() => TestRules.Set(new()
    {
        mst_items = [new() { id = 5, rarity = 3 }],
        mst_units = [new() { id = 301, unitSeriesId = 300, rarity = 4, grade = 2 }, new() { id = 302, unitSeriesId = 302 }],
    });

    static void Publish(params string[] icons)
    {
        foreach (var name in icons) TestContent.AddIcon(name);
        TestContent.Publish();
    }

    static AssetRef<UIIconData> Load(string name)
    {
        AssetRef<UIIconData>? loaded = null;
        IconManager.LoadIcon(name, icon => loaded = icon);
        Frames.Until(() => loaded is not null);
        return loaded!;
    }

    /// <summary>
    /// Disposes the reference at once, or the question itself would keep the picture in the cache.
    /// </summary>
    static bool IsCached(string name) => IconManager.LoadIcon(name, icon => icon!.Dispose());

    /// <summary>
    /// FindIndex gives -1 for a texture that is no mark, so 0 means that the layer wears none.
    /// </summary>
    int MarkOf(UISA.Icon icon, string layer) => Array.FindIndex(_marks, mark => mark.Texture == icon.Material.GetTexture(layer)) + 1;

    T Show<T>(T part) where T : Component
    {
        _canvas.Children.Add(part.Node);
        return part;
    }
}
