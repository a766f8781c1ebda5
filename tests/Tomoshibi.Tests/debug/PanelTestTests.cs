/*
 * Opens the panels of the panel test scene one by one and checks what they show and how they
 * answer taps. The constructor sets up the tables and an offline player before it loads the scene,
 * since the panels are filled from both. Most tests call a method of PanelTest, let frames run so
 * that the panel can appear, and then search for its view under _Place or in the whole scene. A
 * few build their nodes by hand or ask the tables directly.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class PanelTestTests : IDisposable
{
    readonly PanelTest _test;

    public PanelTestTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        Scenes.Load(PanelTest.SceneName);
        Frames.Run(3);
        _test = Node.FindComponent<PanelTest>()!;
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void EveryPanelTakesThePlaceOfTheLast()
    {
        Action[] panels =
        [
            _test.ShowStageInfo, _test.ShowChapterInfo, _test.ShowItemUse, _test.ShowSoulPieceResult,
            _test.ShowUnitParam, _test.ShowUnitEasy, _test.ShowUnitStatus, _test.ShowUnitSelect, _test.ShowSoulPieces,
            _test.ShowFriendSort, _test.ShowEventPanel, _test.ShowFeatureUnlock, _test.ShowOptionFile,
        ];
        foreach (var show in panels)
        {
            show();
            Frames.Run(1);
            // One second after each call the former panel has to be gone, not just hidden, or it
            // would still count as a child.
            Assert.Single(_test._Place.Children);
        }
    }

    [Fact]
    public void APieceOfTheMadeUpEventSheetTurnsWithoutAServer()
    {
        _test.ShowEventPanel();
        var page = _test._Place.GetInChildren<EventPanelView>()!;
        var cell = page._Cells.First(static cell => cell.IsAchieved);
        cell.OnButton_Receive();
        // The answer comes at no fixed frame, so this waits until the piece is no longer due and
        // its outside shows.
        Frames.Until(() => !cell.IsAchieved && cell._Outside!.Node.Active);
        // The received piece no longer counts, so this finds another one that is still due.
        Assert.Contains(page._Cells, static cell => cell.IsAchieved);
    }

    [Fact]
    public void TheMainPiecesOfAUnitComeFirst()
    {
        _test.ShowUnitStatus();
        Frames.Run(1);
        var panel = _test._Place.GetInChildren<UnitStatusView>()!;
        Assert.Equal((true, true, false), (panel._MainButton.IsON, panel._MainEquipments.Active, panel._SubEquipments.Active));
    }

    [Fact]
    public void ThePresentOneLeadsThoseWhoCanTakeTheirPlace()
    {
        var (first, second) = (Player.units![0], Player.units[1]);
        _test.OpenUnitPicker();
        Frames.Run(1);
        var menu = Node.FindComponent<SupportSelectListMenu>()!;
        // The second unit holds the place at first and therefore leads, although the player's own
        // list has it after the first.
        Assert.Equal([second, first], menu._Picker.Request.UnitList.Items.Take(2));

        menu.OnButtonSelect(first);
        menu.OnButtonSelect(second); // too late
        Frames.Run(1);
        _test.OpenUnitPicker();
        // Only the first tap counted: the first unit now holds the place and leads the new list.
        Assert.Equal(first, Node.FindComponent<SupportSelectListMenu>()!._Picker.Request.UnitList.Items[0]);
    }

    [Fact]
    public void AnElementThatWasAskedForCannotBeSwitchedOff()
    {
        var request = new MenuUnitSelectData();
        request.SetListData(Player.units!, UnitElementType.Tricky);
        SupportSelectListMenu.Open(request, static _ => { });
        Frames.Run(1);
        var picker = Node.FindComponent<SupportSelectListMenu>()!._Picker;
        picker.OnButtonElement_Tricky();
        picker.OnButtonElement_Ten();
        // The second switch is Tricky's. Tapping it doesn't turn it off, and tapping Ten neither
        // turns Ten on nor replaces Tricky.
        Assert.Equal([false, true, false, false, false, false], picker._Switchs.Select(static tab => tab.IsON));
    }

    [Fact]
    public void FiguresTradePlacesAndLeaveAnEmptyOne()
    {
        var (left, right) = (new Node("Left").Add<ModelRoot>(), new Node("Right").Add<ModelRoot>());
        // A scale other than 1 shows whether the figure keeps its size when its parent changes.
        var figure = new Node("Figure") { LocalScale = new(2) };
        figure.SetParent(left.Node);
        left.Swap(right);
        // The right side had no figure, so the left one gets null in exchange.
        Assert.Equal((null, figure, new(2)), (left.Model, right.Model, figure.LocalScale));
    }

    [Fact]
    public void APlaceOfAPartyTellsWhoIsLentAndWhereNobodyIs()
    {
        var place = FormationUnitPosition.Build(5);
        new Node("Canvas").Add<Canvas>().Node.Children.Add(place.Node);
        place.SetPositionImage(isFront: false);
        place.SetUnitData(Player.units![0], 4, isSupport: true);
        Assert.Equal((false, true, Player.units[0]), (place.IsFront, place.IsSupport, place.UnitElement.Unit));

        // Without a unit the place shows its plus sign and turns the icon off.
        place.SetUnitData(null, 4, isSupport: false);
        Assert.True(place.UnitElement._PlusLabel.Active && !place.UnitElement._UnitIcon.IsEnabledIcon);
    }

    /// <summary>
    /// The "-" is what a job without a kind would give. Monsters are left out because they need
    /// none.
    /// </summary>
    [Fact]
    public void EverybodyHasAKindOfJob() => Assert.All(
        MstJob.instance.list.Where(static job => job.jobCategory != JobCategory.Monster), static job => Assert.NotEqual("-", UnitManager.GetJobType(job.id)));

    [Fact]
    public void APanelWithoutAUnitShowsDashes()
    {
        _test.ShowUnitEasy();
        var panel = _test._Place.GetInChildren<UnitViewEasy>()!;
        Assert.Equal($"Lv {Player.units![0].level}", panel._Level.Value);
        // The panel has shown a real unit before, so this also proves that null clears the old
        // values.
        panel.SetUnitData(null);
        Assert.Equal(["Lv -", "-", "-"], [panel._Level.Value, panel._HP.Value, panel._SPD.Value]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnEarlyReturnCostsTenItemsOnceThereAreAny(bool isThere)
    {
        // The cost is shown only if the item table has a row of this subtype; without one, the
        // icon is hidden and the amount is empty.
        if (isThere) MstItem.instance.list.Add(new() { id = 9999, subType = ItemSubType.Expedition });
        _test.AskForReturn();
        Frames.Run(0.5);
        var dialog = Node.FindComponent<ExpeditionForceReturnCheckDialog>()!;
        Assert.Equal((isThere, isThere ? "×10" : ""), (dialog.CostIcon.Node.Active, dialog.CostAmount.Value));

        dialog.OnButton_ExecForceReturn();
        Frames.Run(1);
        // The question closes itself, and a ConfirmDialog has to be there in its place.
        Assert.False(dialog.Alive());
        Assert.NotNull(Node.FindComponent<ConfirmDialog>());
    }
}
