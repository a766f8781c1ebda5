using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>A whole battle without a server, from the loading screen on.</summary>
static class BattleScene
{
    const int Stage = 10203;

    [Scene("A battle")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        // Gives the player units: a battle without a set-up takes its party from them.
        Player.Debug_OfflineSetupForBattleTest();
        (StageLoader.NoDebug, StageLoader.DebugStageId, StageLoader.DebugMapId) = (false, Stage, Stage);
        // Each needs a place of the formation: the overlay has commands for those alone.
        var formation = MstFormation.instance.list[0];
        int[] places = [0, 1, 2, 3];
        StageLoader.DebugUnitIds = Array.ConvertAll(places, static place => Player.units![place].id);
        StageLoader.DebugUnitPosIdx = Array.ConvertAll(places, static place => place + 1);
        StageLoader.DebugUnitPosXs = Array.ConvertAll(places, place => BattleStartManager.GetFormationX(formation, place));
        StageLoader.DebugUnitPosZs = Array.ConvertAll(places, place => BattleStartManager.GetFormationZ(formation, place));
        return
        [
            .. Page.Of(new(290, 64),
            [
                ListScene.MakeButton("戦う", () => Scenes.Load(BattleStartManager.BattleScene)),
                ListScene.MakeButton("組み合わせて戦う", () => Scenes.Load(BattleTestScene.SceneName)),
            ]),
            new Node("Events") { Components = { new EventSystem() } },
        ];
    }
}
