/*
 * Checks how pieces are tried on, decided or dropped on the page for changing clothes. The
 * constructor opens the page in the dressing room and runs frames until it can be found. A test
 * then opens a place, which fills the shared candidate list, tries pieces from it and either
 * decides or goes back. A choice is kept only by OnButtonDecide.
 */
using Tomoshibi.Engine;
using Page = Tomoshibi.AvatarChangeMenuView.Page;

namespace Tomoshibi.Tests;

/// <summary>The page on which units change their clothes, with the testers' bag.</summary>
public sealed class AvatarChangeTests : OpenDressingRoom
{
    readonly AvatarChangeMenuView _page;

    public AvatarChangeTests()
    {
        Node.FindComponent<DressingRoom>()!.ShowChange();
        Frames.Run(1);
        _page = Node.FindComponent<AvatarChangeMenuView>()!;
    }

    /// <summary>
    /// The list belongs to the place opened last, so it has to be read after Open.
    /// </summary>
    static List<EquipmentCommon> Offered => AvatarChangeMenuView.Candidates.Items;

    [Fact]
    public void OnlyWhatIsDecidedLasts()
    {
        _page.Open(EquipmentPosition.Weapon);
        Assert.Equal(("-", "-", ""), (_page._Before._ItemName.Value, _page._After._ItemName.Value, _page._EquipmentDifference.Value));
        var (weak, strong) = (Offered.MinBy(static piece => piece.base_attack)!, Offered.MaxBy(static piece => piece.base_attack)!);
        _page.TryOn(strong);
        // Going back without deciding must leave no trace: no added value in the status and no
        // selected piece.
        _page.OnBackMenu();
        Assert.Equal((Page.Default, "", 0L), (_page.NowPage, _page._Status._HP._Add.Value, MenuGameData.Instance!.SelectedEquipment.id));

        _page.Open(EquipmentPosition.Weapon);
        _page.TryOn(strong);
        _page.OnButtonDecide();
        Assert.Equal($"(+{strong.base_attack})", _page._Status._HP._Add.Value);

        // The difference is that from what was decided, also after something else was tried.
        _page.Open(EquipmentPosition.Weapon);
        Assert.Equal((strong.name, strong.name, ""), (_page._Before._ItemName.Value, _page._After._ItemName.Value, _page._EquipmentDifference.Value));
        _page.TryOn(weak);
        // The weaker piece gives a negative difference, measured against the decided one.
        Assert.Equal($"{weak.base_attack - strong.base_attack}", _page._EquipmentDifference.Value);
        Assert.Equal(weak.id, MenuGameData.Instance.SelectedEquipment.id);
        // Null takes the piece off, so its whole attack is lost.
        _page.TryOn(null);
        Assert.Equal(("-", $"-{strong.base_attack}"), (_page._After._ItemName.Value, _page._EquipmentDifference.Value));
    }

    [Fact]
    public void APieceThatWasOnlyTriedStaysAtItsOldPlace()
    {
        _page.Open(EquipmentPosition.Weapon);
        // Two weapons are picked here that can go on either hand. The first test of the page
        // follows with one of them decided for SubWeapon1.
        var (other, one) = (Offered[0], Offered[1]);
        _page.Open(EquipmentPosition.SubWeapon1);
        _page.TryOn(one);
        _page.OnButtonDecide();

        _page.Open(EquipmentPosition.Weapon);
        Assert.True(_page.IsWorn(one));
        // The piece worn on the other hand is tried here and replaced before deciding. If trying
        // alone moved it, SubWeapon1 would be empty afterwards.
        _page.TryOn(one);
        _page.TryOn(other);
        _page.OnButtonDecide();
        _page.Open(EquipmentPosition.SubWeapon1);
        Assert.Equal(one.name, _page._Before._ItemName.Value);
        // A weapon counts on both hands, anything else only on its own side.
        Assert.False(_page.IsWorn(other));
    }

    [Fact]
    public void TheOrderOfThePiecesIsRemembered()
    {
        _page.Open(EquipmentPosition.SubWeapon1);
        _page.SortTypeCallBack((int)EquipmentSort.Type.Attack);
        // This turns the order to descending, so the strongest piece comes first.
        _page.OnButtonOrder();
        Assert.Equal(Offered.Max(static piece => piece.base_attack), Offered[0].base_attack);
        Assert.Equal("攻撃力順", _page._SortTypeText.Value);

        TestFolders.Restart();
        // A new list after the restart can know type and order only from the stored settings,
        // which are kept under this key.
        var next = new EquipmentFilterList();
        next.LoadUserSetting("ChangeCloseList");
        Assert.Equal((EquipmentSort.Type.Attack, GameSort.OrderType.DESC), (next.Index, next.Order));
    }

    [Theory]
    [InlineData(Page.Default)]
    [InlineData(Page.EquipSelect)]
    public void TheViewOfTheFigureLeadsBackToWhereOneWas(Page before)
    {
        if (before == Page.EquipSelect) _page.Open(EquipmentPosition.Whole);
        _page.OnButtonUnitOnlyView();
        Assert.Equal(Page.UnitOnlyView, _page.NowPage);
        _page.OnButtonUnitOnlyViewOff();
        Assert.Equal(before, _page.NowPage);

        // The back key must lead to the same page as the button, not out of the menu.
        _page.OnButtonUnitOnlyView();
        Keys.PressBack();
        Assert.Equal(before, _page.NowPage);
    }

    [Fact]
    public void PlacesForWhichThereIsNothingAreCovered()
    {
        Assert.DoesNotContain(_page._Places._Places, static place => place._Mask.Active);
        Player.equipments!.cloths = [];
        Node.FindComponent<DressingRoom>()!.ShowChange();
        // The page is looked up again, since _page was found before the second ShowChange. Without
        // clothes just the three weapon places stay uncovered.
        var places = Node.FindComponent<AvatarChangeMenuView>()!._Places._Places;
        Assert.Equal(
            [EquipmentPosition.Weapon, EquipmentPosition.SubWeapon1, EquipmentPosition.SubWeapon2],
            places.Where(static place => !place._Mask.Active).Select(static place => place._Position));
    }
}
