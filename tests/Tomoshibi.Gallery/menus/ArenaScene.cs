using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>An arena battle from the lanterns to the result, without a server: the company against itself, the other way round.</summary>
static class ArenaScene
{
    const int Stage = 8010100;

    [Scene("An arena battle")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return [.. Page.Of(new(290, 64), [ListScene.MakeButton("闘う", Fight)]), new Node("Events") { Components = { new EventSystem() } }];
    }

    static void Fight()
    {
        Player.Debug_OfflineSetupForBattleTest();
        if (MenuGameData.Instance is null) new Node(nameof(MenuGameData)).Add<MenuGameData>();
        var menu = MenuGameData.Instance!;
        (menu.ArenaPoint, menu.ArenaResultPoint) = (10380, 10380);
        menu.ArenaEnemyUser = new() { name = "宵の旅団", arena_point = 10820, selected_usericon = 5 };
        menu.ArenaEnemyTeam = [.. Player.units!.Skip(5).Take(5).Select(static unit => new TeamSupportUnitSlot { unit = unit })];
        var team = new UserParty { seq = 1 }.Copy();
        foreach (var (i, unit) in Player.units!.Take(5).Index()) team.Slots[i]!.unit_id = unit.id;
        BattleStartManager.InitArenaGameStart(Stage, team, menu.ArenaEnemyTeam, questCode: 1);
        Scenes.Load(BattleStartManager.BattleScene);
    }
}
