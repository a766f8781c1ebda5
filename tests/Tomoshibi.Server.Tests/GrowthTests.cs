/*
 * Plays the growth of units and cards through the game's own client against a running server, and
 * compares what the client then shows with the master tables. Each test signs up a new player,
 * logs in, and sends the calls of Player through GameClient.Call, which waits for the answer. What
 * a player would need long to earn is written straight into the server's database by Give and
 * Change, which log in again so that the client sees it. Amounts to compare must therefore be read
 * after the last Give.
 */
using Tomoshibi.Tests;

namespace Tomoshibi.Server.Tests;

public sealed class GrowthTests(RunningServer server) : IClassFixture<RunningServer>, IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test, so each has its own client, while the server is
    /// shared through the fixture.
    /// </summary>
    readonly GameClient _game = new(server.Process, server.ClientFolder());

    /// <summary>
    /// The client runs on static state, so it has to stop before the next test starts one.
    /// </summary>
    public void Dispose() => _game.Dispose();

    [Fact]
    public void AUnitGrowsInEachWayAndIsStillSoAfterBothSidesRestarted()
    {
        _game.SignUp("トモ");
        _game.LogIn();
        // Serves as the picture of the unit before it grew: the last checks need it to keep the
        // old level.
        var unit = Player.units![0];
        var panels = UnitBoardManager.GetSphereBoardPanelMstFromUnit(unit.mst_id)!;
        var evolution = MstUnitEvolution.instance.Search(unit.mst_id)!;
        var awake = panels.Find(static panel => panel.panelType == SpherePanelType.Awake)!;
        var pieces = UnitBoardManager.GetBoardMaterialList(unit, UnitBoardManager.GetSphereBoardsFromPanel(awake)[0].id)[0];
        Give([.. evolution.Materials.Select(static item => (RewardType.Item, item.Item1, item.Item2)), (RewardType.Item, pieces.MstItemID, pieces.Use)]);

        // The first awakening needs no level.
        Open(awake, cell: 0);
        var quartz = MstItem.instance.list.FindLast(static item => item.subType == ItemSubType.Quartz)!;
        Give((RewardType.Item, quartz.id, 3));
        // Read only now, because Give also adds gold each time.
        var (gold, held) = (Player.GetUser()!.zec, ItemManager.GetHavingAmount(quartz.id));
        _game.Call<JsonRpc.UnitFusionRes>((success, error) => Player.UnitFusion(unit.id, [quartz.id, quartz.id, quartz.id], success.Invoke, error));
        // The client's own formula gives the expected price, so client and server must agree on
        // it.
        Assert.Equal((gold - UserManager.GetEnhanceCost(unit, [quartz, quartz, quartz]), held - 3), (Player.GetUser()!.zec, ItemManager.GetHavingAmount(quartz.id)));
        Open(panels[0], cell: 0);
        var stones = Player.GetUser()!.vel;
        var answer = _game.Call<JsonRpc.Fusion_unitStartRes>((success, error) => Player.Fusion_unitStart(unit.id, success.Invoke, error));
        // The answer names the stones that the evolution brings, and the client must have added
        // exactly those to its own count.
        Assert.Equal(stones + answer.reward_list!.vel, Player.GetUser()!.vel);

        server.Restart();
        // The server goes first, since the client takes its address and certificate from
        // server.Process when it connects.
        _game.Restart(server.Process);
        _game.LogIn();

        var grown = Player.SearchUnit(unit.id)!;
        Assert.True(grown.level > unit.level);
        Assert.Equal((evolution.newUnitId, 1), (grown.mst_id, grown.awake_level));
        // The panels are listed in the order in which they were opened, the awakening first.
        Assert.Equal([awake.panelIndex, panels[0].panelIndex], grown.sphere_panels!.Select(static panel => panel.panel_index));

        void Open(MstSphereBoardPanel.Param panel, int cell) => _game.Call<JsonRpc.UnitOpen_sphereboardRes>((success, error) =>
            Player.UnitOpen_sphereboard(unit.id, UnitBoardManager.GetSphereBoardsFromPanel(panel)[cell].id, panel.panelIndex, success.Invoke, error));
    }

    [Fact]
    public void TheLastCellOfTheBoardCompletesAUnit()
    {
        _game.SignUp("トモ");
        _game.LogIn();
        var id = Player.units![0].id;
        // The last row of the series is taken as its final form, so no evolution is left to do.
        var form = MstUnit.instance.list.FindLast(row => row.unitSeriesId == UnitManager.GetSeriesID(Player.units[0].mst_id))!;
        var panels = UnitBoardManager.GetSphereBoardPanelMstFromUnit(form.id)!;
        var last = UnitBoardManager.GetSphereBoardsFromPanel(panels[^1])[^1];
        // Everything is at its end except one cell, so that opening this cell alone decides
        // whether the unit is complete.
        Change(player =>
        {
            var unit = player.OwnUnit(id);
            (unit.mst_id, unit.level, unit.favorite_level, unit.awake_level, unit.sphere_board_level) = (form.id, form.levelCap, 5, 5, 4);
            unit.sphere_panels =
            [
                .. panels.Select(panel => new UnitSphereBoardPanel
                {
                    panel_index = panel.panelIndex,
                    panel_mst_id = panel.id,
                    mst_sphere_board_ids = [.. UnitBoardManager.GetSphereBoardsFromPanel(panel).Where(cell => cell != last).Select(static cell => cell.id)],
                }),
            ];
        });
        Give([.. UnitBoardManager.GetBoardMaterialList(Player.SearchUnit(id)!, last.id).Select(static line => (RewardType.Item, line.MstItemID, line.Use))]);
        // Guards the setup: had the filter above not left the last cell out, the unit would be
        // complete already and the test would prove nothing.
        Assert.False(UnitManager.GetCompleted(Player.SearchUnit(id)!));

        var answer = _game.Call<JsonRpc.UnitOpen_sphereboardRes>((success, error) =>
            Player.UnitOpen_sphereboard(id, last.id, panels[^1].panelIndex, success.Invoke, error));
        Assert.True(UnitManager.GetCompleted(Player.SearchUnit(id)!));
        Assert.All([answer.rewards_rank, answer.rewards_panel], Assert.NotEmpty!);
    }

    [Fact]
    public void ACardEvolvesAtTheShownPriceAndItsMaterialLeavesTheParty()
    {
        _game.SignUp("トモ");
        _game.LogIn();
        var kind = MstEquipment.instance.list.Find(static row => row is { evolveAvatarsId: > 0, equipmentType: EquipmentType.Attacker })!;
        // Two cards of one kind, the base and its material. They are added at the end of the list,
        // where the next line picks them up.
        Give((RewardType.Memoria, kind.id, 1), (RewardType.Memoria, kind.id, 1));
        var (card, material) = (Player.memorias![^2], Player.memorias[^1]);
        // Copies, so that the client's own parties change only through the server's answer.
        UserParty[] parties = [.. Player.TeamData!.Select(static party => party.Copy())];
        (parties[0].slot1!.memoria_id1, parties[0].slot2!.memoria_id1) = (card.id, material.id);
        _game.Call<JsonRpc.TeamEntry_allRes>((success, error) =>
            Player.TeamEntry(parties[0], parties[1], parties[2], parties[3], parties[4], parties[5], success.Invoke, error));

        // The price must be worked out before the call, because the material is gone afterwards.
        var (gold, price) = (Player.GetUser()!.zec, GameCalculation.GetEvolutionCost(material));
        _game.Call<JsonRpc.Fusion_memoriaStartRes>((success, error) =>
            Player.Fusion_MemoriaStart((int)MemoriaFusionMode.Evolution, card.id, [material.id], success.Invoke, error));
        Assert.Equal((kind.evolveAvatarsId, gold - price), (Player.SearchMemoria(card.id)!.mst_id, Player.GetUser()!.zec));
        Assert.Null(Player.SearchMemoria(material.id));
        // The base keeps its id and its place although its kind changes; the place of the material
        // falls back to 0, which means empty.
        Assert.Equal((card.id, 0), (Player.TeamData![0].slot1!.memoria_id1, Player.TeamData[0].slot2!.memoria_id1));
    }

    /// <summary>
    /// Gives everything in one change, so there is one login for all of it, and adds 100,000 gold
    /// so that prices don't stand in the way.
    /// </summary>
    void Give(params (RewardType Type, int Id, int Amount)[] goods) => Change(player =>
    {
        foreach (var (type, thing, amount) in goods) Goods.Give(player, type, thing, amount, default);
        Goods.Give(player, RewardType.Gold, Goods.GoldItem, 100_000, default);
    });

    /// <summary>
    /// Edits the saved state of the player who is logged in. The store is closed before the login,
    /// which then loads the edited state into the client; without it the client would go on showing
    /// the old one.
    /// </summary>
    void Change(Action<PlayerState> change)
    {
        using (var store = new Store(server.Database))
        {
            var id = Player.GetUser()!.id;
            var player = ServerJson.Read<PlayerState>(store.LoadPlayer(id)!);
            change(player);
            store.SavePlayer(id, player);
        }

        _game.LogIn();
    }
}
