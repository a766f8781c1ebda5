/*
 * Drives the memoria room through its buttons, as a tester would, for both feeding cards and
 * evolving them. The constructor starts the engine, sets up the shipped tables and an offline
 * player, and only then loads the room, which works on that player's cards. Tests then follow one
 * path: pick a base card, open the material list, tap cards, decide, and look at the panels, the
 * player's cards or the cache.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MemoriaRoomTests : IDisposable
{
    /// <summary>
    /// Taken before the room opens, because the very same array has to be back once the room is
    /// left.
    /// </summary>
    readonly Memorial[] _own;
    readonly MemoriaRoom _room;

    public MemoriaRoomTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Player.Debug_OfflineSetupForBattleTest();
        _own = Player.memorias!;
        Scenes.Load(MemoriaRoom.SceneName);
        Frames.Run(3);
        _room = Node.FindComponent<MemoriaRoom>()!;
    }

    /// <summary>
    /// Looked up at each use, so it finds the page that is there after another ShowEvolve.
    /// </summary>
    static MemoriaFusionView Page => Node.FindComponent<MemoriaFusionView>()!;

    static MenuGameData Cache => MenuGameData.Instance!;

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void BackFromAListLeadsToTheResultOnlyIfOneHasBeenThere()
    {
        var hasLeft = false;
        _room.ShowEvolve();
        Page.Left.Add(() => hasLeft = true);
        Page._SelectBasePanel.OnButtonSelect(Fresh(static card => MemoriaEvolveMenuView.CanEvolve(card)));
        Assert.True(Page._MenuPanel.Node.Active);
        Page.OnButton_BaseSelect();
        Page.OnBackMenu();
        // A base card had been chosen, so going back from the list shows the menu panel again and
        // Left stays silent.
        Assert.Equal((true, false, false), (Page._MenuPanel.Node.Active, Page._SelectBasePanel.Node.Active, hasLeft));

        _room.ShowEvolve();
        Frames.Run(1);
        Page.Left.Add(() => hasLeft = true);
        // No card has been chosen this time, so there is no result to go back to and the page is
        // left.
        Page.OnBackMenu();
        Assert.True(hasLeft);
    }

    [Fact]
    public void CardsArePickedFromAllUntilThereIsNoRoomAndThenFed()
    {
        var card = Fresh(static card => !MemoriaManager.IsMaterial(card));
        Page._SelectBasePanel.OnButtonSelect(card);
        Page.OnButton_MaterialSelect();
        var picker = Page._SelectMaterialPanel;
        // Equipped cards are listed as well; here two of them come first.
        Assert.Equal([true, true, false], picker.List.Items.Take(3).Select(MemoriaManager.IsEquippedMemoria));

        var locked = Array.Find(Player.memorias!, static card => card.protect > 0)!;
        var others = Player.memorias!.Where(other => other.protect < 1 && other.id != card.id).Take(11).ToArray();
        // Thirteen taps: the base card, a locked one and eleven others. The first two take no
        // place, so others[0] gets number 1 and others[9] number 10, while others[10] finds no
        // room and stays at 0.
        foreach (var other in others.Prepend(locked).Prepend(card)) picker.OnButtonSelect(other);
        Assert.Equal([0, 1, 10, 0], new[] { locked, others[0], others[9], others[10] }.Select(other => picker.MarkOf(other).Number));

        var count = Player.memorias!.Length;
        picker.OnButton_Decision();
        Page.OnButton_Fusion();
        Node.FindComponent<MemoriaFusionCheckDialog>()!.OnButton_Ok();
        Frames.Run(1);
        Assert.NotNull(Node.FindComponent<MemoriaFusionResultDialog>());
        Assert.Equal(count - 10, Player.memorias!.Length);
        // The grown card is fetched by its id, since card still has the level from before.
        Assert.True(MemoriaManager.GetMemoria(card.id)!.level > card.level);

        Scenes.Load(TestMenu.SceneName);
        Frames.Run(3);
        Assert.Same(_own, Player.memorias);
    }

    [Fact]
    public void AnEvolutionTakesOneCardOfItsKind()
    {
        _room.ShowEvolve();
        Frames.Run(1);
        var card = Fresh(static card => MemoriaEvolveMenuView.CanEvolve(card));
        Page._SelectBasePanel.OnButtonSelect(card);
        Page.OnButton_MaterialSelect();
        var picker = Page._SelectMaterialPanel;
        // Every card is tapped, the base card included, yet just one may end up selected.
        foreach (var other in Player.memorias!) picker.OnButtonSelect(other);
        picker.OnButton_Decision();
        Assert.True(MemoriaManager.IsEvolveMaterial(card, Assert.Single(Cache.SelectedMaterialMemoriaList)));
        Assert.Equal(FusionAvailableType.OK, Page._MenuPanel.CheckFusionAvailable());
    }

    [Fact]
    public void RareCardsAndGrownOnesAreWarnedOfTogether()
    {
        var rare = MstEquipment.instance.list.Find(static row => row.rarity == 4)!.id;
        var plain = MstEquipment.instance.list.Find(static row => row.rarity == 3)!.id;
        Assert.Equal("", MemoriaFusionView.WarningFor([new() { mst_id = plain, level = 1 }]));
        // Each reason adds its own line with a line break before it. Here they come from different
        // cards, one rare at level 1 and one plain at level 2.
        Assert.Equal(
            "\n★4以上の翠環録が含まれています\nLv２以上の翠環録が含まれています",
            MemoriaFusionView.WarningFor([new() { mst_id = rare, level = 1 }, new() { mst_id = plain, level = 2 }]));
    }

    /// <summary>
    /// The first unlocked card of level 1 that also passes isIt. The player's cards must include
    /// one, as the callers don't check for null.
    /// </summary>
    static Memorial Fresh(Predicate<Memorial> isIt) => Array.Find(Player.memorias!, card => card.level == 1 && card.protect < 1 && isIt(card))!;
}
