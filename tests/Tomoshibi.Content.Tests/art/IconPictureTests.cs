/*
 * Holds the painted pictures against whatever asks for them: master tables, news pages, button
 * looks, soul piece rarities, and the icon component read back out of a bundle. xUnit builds the
 * class anew for each test, so the constructor has registered the types and loaded the shipped
 * tables before a test body runs. The checks by name need no rendering: they compare the names
 * that are asked for with those in the picture lists.
 */
using System.Text.RegularExpressions;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class IconPictureTests
{
    public IconPictureTests()
    {
        ContentTypes.RegisterFrom(typeof(UIIconData).Assembly);
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    [Fact]
    public void EverythingThatTheTablesNameHasAPictureOfItsOwn()
    {
        var names = IconPictures.All.Select(icon => icon.Picture.Name).ToArray();
        // Compared in lower case, so names that differ only in case count as the same: "Icon" and
        // "icon" are two names but one distinct name, and the test fails.
        Assert.Equal(names.Length, names.Select(name => name.ToLowerInvariant()).Distinct().Count());

        // Names come from the helpers in ResourceNames and IconManager instead of being spelled
        // out. Attacks with an iconId of 0 ask for no picture, enemies go by the series of their
        // unit, and the tips run from LoadingTips_01 to LoadingTips_50.
        string[] wanted =
        [
            .. Named(MstUnit.instance.list, RewardType.Unit, row => row.id),
            .. Named(MstItem.instance.list, RewardType.Item, row => row.id),
            .. Named(MstWeapon.instance.list, RewardType.Weapon, row => row.id),
            .. Named(MstAvatar.instance.list, RewardType.Avatar, row => row.id),
            .. Named(MstEquipment.instance.list, RewardType.Memoria, row => row.id),
            .. Named(MstSupportchar.instance.list, RewardType.Supportchar, row => row.id),
            .. Named(MstUserIcon.instance.list, RewardType.PlayerIcon, row => row.id),
            .. MstUnitAttack.instance.list.Where(row => row.iconId > 0).Select(row => ResourceNames.SkillIcon(row.iconId)),
            .. MstBattleStageChat.instance.list.Select(row => ResourceNames.TalkUnitIcon(row.iconId)),
            .. MstLoginBonus.instance.list.Select(row => ResourceNames.LoginBonusChara("Nomal", row.charaId)),
            .. MstMapEnemy.instance.list.Select(row => ResourceNames.EnemyIcon(MstUnit.instance.Search(row.unitId)!.unitSeriesId)),
            .. Enumerable.Range(1, 50).Select(number => ResourceNames.DLImage($"LoadingTips_{number:00}")),
        ];
        // Works in one direction only: a picture that no table names is fine, while a missing one
        // is listed by name in the failure.
        Assert.Empty(wanted.Except(names));

        static IEnumerable<string> Named<T>(List<T> rows, RewardType type, Func<T, int> id) =>
            rows.Select(row => IconManager.GetResourceName(type, id(row)));
    }

    [Fact]
    public void EveryPictureInTheNewsIsPainted()
    {
        var pages = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "pages"), "*.html");
        var named = pages.SelectMany(static page => Regex.Matches(File.ReadAllText(page), @"banners/(\w+)\.png")).Select(static name => name.Groups[1].Value).ToArray();
        // Without this, pages in which the pattern finds nothing would let the next check pass
        // with nothing compared.
        Assert.NotEmpty(named);
        Assert.Empty(named.Except(HomePictures.Banners.Select(static banner => banner.Name)));
    }

    [Fact]
    public void ButtonsShowWhereTheMouseAndTheArrowKeysAre()
    {
        var names = InterfacePictures.All.Select(picture => picture.Name).ToHashSet();
        // "Round" is no value of ButtonLook and has to be added by hand.
        Assert.All(Enum.GetNames<ButtonLook>().Append("Round"), look => Assert.Contains($"Button{look}Highlighted", names));
    }

    [Fact]
    public void SoulPiecesOfEveryRarityAreCrystals()
    {
        var frames = IconFrames.Draw();
        // Compares references: a rarity fails if its material carries the very texture object in
        // frames.None.
        Assert.All(MstItem.instance.list.Where(item => item.subType == ItemSubType.SoulPiece).Select(item => item.rarity), rarity =>
            Assert.NotSame(frames.None, frames.GetSoulPieceIconMaterial(rarity, rarity, new()).GetTexture("_Layer1Tex")));
    }

    [Fact]
    public void AnIconsBundleIsWhatTheGameExpects()
    {
        var icon = IconPictures.All.First(icon => icon.Type == UIIconData.TYPE.PLAYER);
        var data = Bundle.ReadOne<Node>(icon.Picture.Name, IconBundle.Make(icon))!.Get<UIIconData>()!;
        Assert.Equal((UIIconData.TYPE.PLAYER, new Vector2(112)), (data.IconType, data.SrcSize));
        // The alpha texture is indexed with one value per pixel, row by row: 224 * 112 + 112 =
        // 25200 is column 112 of row 112.
        Assert.Equal((224, 224), (data.TextureRGB!.Width, data.TextureAAA!.Width));
        // Round: clear in the corner, solid in the middle.
        Assert.Equal((0, 255), (data.TextureAAA.Pixels[0], data.TextureAAA.Pixels[224 * 112 + 112]));
    }
}
