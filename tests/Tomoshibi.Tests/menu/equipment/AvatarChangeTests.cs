using Tomoshibi.Engine;
using Page = Tomoshibi.AvatarChangeMenuView.Page;

namespace Tomoshibi.Tests;

/// <summary>The page on which units change their clothes, with the testers' bag.</summary>
public sealed class AvatarChangeTests : OpenDressingRoom
{
    readonly AvatarChangeMenuView page;

    public AvatarChangeTests()
    {
        Node.FindComponent<DressingRoom>()!.ShowChange();
        Frames.Run(1);
        page = Node.FindComponent<AvatarChangeMenuView>()!;
    }

    static List<EquipmentCommon> Offered => AvatarChangeMenuView.Candidates.Items;

    [Fact]
    public void OnlyWhatIsDecidedLasts()
    {
        page.Open(EquipmentPosition.Weapon);
        Assert.Equal(("-", "-", ""), (page._Before._ItemName.Value, page._After._ItemName.Value, page._EquipmentDifference.Value));
        var (weak, strong) = (Offered.MinBy(static piece => piece.base_attack)!, Offered.MaxBy(static piece => piece.base_attack)!);
        page.TryOn(strong);
        page.OnBackMenu();
        Assert.Equal((Page.Default, "", 0L), (page.NowPage, page._Status._HP._Add.Value, MenuGameData.Instance!.SelectedEquipment.id));

        page.Open(EquipmentPosition.Weapon);
        page.TryOn(strong);
        page.OnButtonDecide();
        Assert.Equal($"(+{strong.base_attack})", page._Status._HP._Add.Value);

        // The difference is that from what was decided, also after something else was tried.
        page.Open(EquipmentPosition.Weapon);
        Assert.Equal((strong.name, strong.name, ""), (page._Before._ItemName.Value, page._After._ItemName.Value, page._EquipmentDifference.Value));
        page.TryOn(weak);
        Assert.Equal($"{weak.base_attack - strong.base_attack}", page._EquipmentDifference.Value);
        Assert.Equal(weak.id, MenuGameData.Instance.SelectedEquipment.id);
        page.TryOn(null);
        Assert.Equal(("-", $"-{strong.base_attack}"), (page._After._ItemName.Value, page._EquipmentDifference.Value));
    }

    [Fact]
    public void APieceThatWasOnlyTriedStaysAtItsOldPlace()
    {
        page.Open(EquipmentPosition.Weapon);
        var (other, one) = (Offered[0], Offered[1]);
        page.Open(EquipmentPosition.SubWeapon1);
        page.TryOn(one);
        page.OnButtonDecide();

        page.Open(EquipmentPosition.Weapon);
        Assert.True(page.IsWorn(one));
        page.TryOn(one);
        page.TryOn(other);
        page.OnButtonDecide();
        page.Open(EquipmentPosition.SubWeapon1);
        Assert.Equal(one.name, page._Before._ItemName.Value);
        // A weapon counts on both hands, anything else only on its own side.
        Assert.False(page.IsWorn(other));
    }

    [Fact]
    public void TheOrderOfThePiecesIsRemembered()
    {
        page.Open(EquipmentPosition.SubWeapon1);
        page.SortTypeCallBack((int)EquipmentSort.Type.Attack);
        page.OnButtonOrder();
        Assert.Equal(Offered.Max(static piece => piece.base_attack), Offered[0].base_attack);
        Assert.Equal("攻撃力順", page._SortTypeText.Value);

        TestFolders.Restart();
        var next = new EquipmentFilterList();
        next.LoadUserSetting("ChangeCloseList");
        Assert.Equal((EquipmentSort.Type.Attack, GameSort.OrderType.DESC), (next.Index, next.Order));
    }

    [Theory]
    [InlineData(Page.Default)]
    [InlineData(Page.EquipSelect)]
    public void TheViewOfTheFigureLeadsBackToWhereOneWas(Page before)
    {
        if (before == Page.EquipSelect) page.Open(EquipmentPosition.Whole);
        page.OnButtonUnitOnlyView();
        Assert.Equal(Page.UnitOnlyView, page.NowPage);
        page.OnButtonUnitOnlyViewOff();
        Assert.Equal(before, page.NowPage);

        page.OnButtonUnitOnlyView();
        Keys.PressBack();
        Assert.Equal(before, page.NowPage);
    }

    [Fact]
    public void PlacesForWhichThereIsNothingAreCovered()
    {
        Assert.DoesNotContain(page._Places._Places, static place => place._Mask.Active);
        Player.equipments!.cloths = [];
        Node.FindComponent<DressingRoom>()!.ShowChange();
        var places = Node.FindComponent<AvatarChangeMenuView>()!._Places._Places;
        Assert.Equal([EquipmentPosition.Weapon, EquipmentPosition.SubWeapon1, EquipmentPosition.SubWeapon2], places.Where(static place => !place._Mask.Active).Select(static place => place._Position));
    }
}
