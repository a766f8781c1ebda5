/*
 * Lists the stages whose map is a film, one button each. A press hands the stage and map to
 * `StageLoader` and loads the movie scene.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The films of the story, each by its stage.</summary>
static class FilmScene
{
    [Scene("Films")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        // The pattern also passes over stages whose map isn't in the table, since null doesn't
        // match it.
        var films = MstStage.instance.list.Where(static stage => MstMap.instance.Search(stage.mapId) is { mapType: MapType.Movie });
        return
        [
            .. Page.Of(new(290, 64), films.Select(static stage => ListScene.MakeButton(stage.title, () => Play(stage)))),
            new Node("Events") { Components = { new EventSystem() } },
        ];
    }

    static void Play(MstStage.Param stage)
    {
        // Tests open the scene without any content.
        if (!MovieController.HasFilm(stage.mapId)) return;

        (StageLoader.NoDebug, StageLoader.DebugStageId, StageLoader.DebugMapId) = (false, stage.id, stage.mapId);
        // Comes after the ids are set, for the new scene to find them.
        Scenes.Load(BattleStartManager.MovieScene);
    }
}
