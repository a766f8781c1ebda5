/*
 * Checks the choice of a piece and its materials, the confirmation and the result view. The
 * constructor opens the enhancement page, and the tests tap icons through OnButtonSelect, where
 * the first tap chooses the piece and later ones its materials. The choice lives in the shared
 * MenuGameData.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>A piece and its materials are chosen, and the result is shown. Nothing of it is stored.</summary>
public sealed class EquipmentEnhanceTests : OpenDressingRoom
{
    readonly EquipmentEnhanceView _page;

    public EquipmentEnhanceTests()
    {
        Node.FindComponent<DressingRoom>()!.ShowEnhancement();
        Frames.Run(2);
        _page = Node.FindComponent<EquipmentEnhanceView>()!;
    }

    static List<EquipmentCommon> Materials => MenuGameData.Instance!.SelectedMaterialList;

    /// <summary>
    /// Icons are collected anew at each call and sorted by Index, so that the order does not hang
    /// on the node tree.
    /// </summary>
    EquipmentEnhanceItemIcon[] Icons => [.. _page.Node.GetAllInChildren<EquipmentEnhanceItemIcon>().Where(static icon => icon.Item is not null).OrderBy(static icon => icon.Index)];

    EquipmentEnhanceItemIcon Weapon => Icons.First(static icon => icon.Item is { filterType: EquipmentFilterType.Weapon, level: 1 });

    /// <summary>
    /// Leaves out the piece itself and protected ones, which cannot serve as material.
    /// </summary>
    EquipmentEnhanceItemIcon[] Free => [.. Icons.Where(icon => icon.Item!.id != Weapon.Item!.id && !icon.Item.IsProtected)];

    [Fact]
    public void ThePieceIsDarkAndItsMaterialsAreNumbered()
    {
        var free = Free;
        _page.OnButtonSelect(Weapon);
        foreach (var icon in free.Take(4)) _page.OnButtonSelect(icon);
        // The fourth tap was refused, as three materials are the limit. A second tap on free[0]
        // takes it out again and the others move up, so free[1] shows 1 and free[2] shows 2. The
        // protected piece tapped next is not taken.
        _page.OnButtonSelect(free[0]);
        _page.OnButtonSelect(Icons.First(static icon => icon.Item!.IsProtected));
        Frames.Run(1);

        Assert.Equal([Weapon], Icons.Where(static icon => icon._MaskFillter!.Node.Active));
        Assert.Equal(["", "1", "2", ""], free.Take(4).Select(static icon => icon._MaskSelectNum.Value));

        // What is locked later on can't be used up either.
        free[1].OnLongPressIcon();
        Node.FindComponent<EquipmentDetailDialog>()!.OnButton_Lock();
        Assert.Equal([free[2].Item!], Materials);
    }

    [Fact]
    public void TheResultIsShownAndLeavesThePieceAsItWas()
    {
        var piece = Weapon.Item!;
        _page.OnButtonSelect(Weapon);
        foreach (var icon in Free.Take(2)) _page.OnButtonSelect(icon);
        _page.OnButton_Enhance();
        var check = Node.FindComponent<EquipmentEnhanceCheck>()!;
        Assert.Equal([Materials[0].name!, Materials[1].name!, "-"], check._SelectedEnhanceMaterialInfoList.Select(static view => view._EquipmentName.Value));
        // Read before confirming, while the materials are still chosen; closing the result empties
        // the list.
        var gained = EquipmentEnhancement.GetExp(Materials);
        check.OnButtonYes();

        var result = Node.FindComponent<EquipmentEnhanceResult>()!;
        var level = MstEquipmentLevelExp.instance.list.LevelAfter(1, piece.exp + gained, 30);
        // Makes sure that the materials suffice for a new level, without which the arrow would
        // have no reason to show.
        Assert.True(level > 1);
        Assert.Equal(($"{level}", "30", true), (result._LevelBaseText.Value, result._LevelMaxText.Value, result._EnhancedLvArrowIcon.Node.Active));
        // The player's own piece stays at level 1; the result is a separate object.
        Assert.Equal(1, Player.SearchWeapon(piece.id)!.level);

        result.OnButton_Close();
        Assert.Equal((0, 0), ((int)MenuGameData.Instance!.SelectedEquipment.id, Materials.Count));
    }

    [Fact]
    public void AtTheHighestLevelTheBarIsFull()
    {
        // Far more experience than needed stops at level 30, with nothing missing to a next level.
        var result = EquipmentEnhancement.Of(Weapon.Item!, 1_000_000);
        Assert.Equal((30, 0), (result.Piece.level, result.MissingExp));
        EquipmentEnhanceResult.Open(Weapon.Item!, result.Piece, result.MissingExp, _page.Node, "");
        // Long enough for the bar to finish its run. The widths may then differ by 1 at most.
        Frames.Run(200);
        var bar = Node.FindComponent<EquipmentEnhanceResult>()!._ExpBar;
        Assert.Equal(bar._BaseGauge!.Size.X, bar._ActiveGauge!.Size.X, 1f);
    }
}
