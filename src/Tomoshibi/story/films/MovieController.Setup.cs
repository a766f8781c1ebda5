/*
 * Loads what a film needs, in an order that matters: effects, map, cast, then the film itself.
 * OnStarted runs Open, which moves the loading bar, places the actors unseen through BuildCast and
 * hands the film to Play. If the map, its row or the film is missing, it logs an error and calls
 * Leave.
 */
namespace Tomoshibi;

// From the loading screen to the first cue.
public sealed partial class MovieController
{
    const int MostPlayers = 5;

    /// <summary>The layer whose things cast shadows.</summary>
    const int ShadowLayer = 8;

    /// <summary>
    /// Open sets this once the map is loaded. The cast, the path queries and the cues that put
    /// actors on the ground need it.
    /// </summary>
    Map m_Map = null!;

    public Vector3 GetMapClosestPoint(Vector3 pos) => m_Map.StandAt(pos);

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void GetMapPath(Vector3 startpos, Vector3 endpos, List<Vector3> result) => m_Map.FindWay(startpos, endpos, result);

    IEnumerator Open(GameInfo info)
    {
        m_Loading.SetBackMaskAlpha(1);
        m_Loading.SetLoadingAlpha(1);
        m_Loading.LoadingProgress(0);
        var areEffectsThere = false;
        EffectDatabase.Initialize(() => areEffectsThere = true, static _ => { });
        yield return Wait.Until(() => areEffectsThere);

        // The map fills the first two thirds of the bar, the cast the last.
        yield return GameController.WatchDownloads(this, GameController.LoadMap(info.map?.mapModelId ?? 0, progress => m_Loading.LoadingProgress(progress * 2 / 3)));
        if (Node.FindComponent<Map>() is not { } map || MstMap.instance.Search(info.mapId) is not { } row)
        {
            Log.Error($"The film of the map {info.mapId} has no place.");
            yield return Leave();
            yield break;
        }

        // BuildCast reads the start lines from this field, so it has to be set first.
        m_Map = map;
        map.m_OpeningCamera?.ResetCamera();
        yield return GameController.WatchDownloads(this, BuildCast(info));
        StageMovie? movie = null;
        var name = ResourceNames.StageMovie(row.movieId);
        yield return GameController.WatchDownloads(this, LoadFilm(name, film => movie = film));

        m_Loading._LoadingTips!.Node.Active = false;
        m_Loading.SetLoadingAlpha(0);
        // The screen fade that OnStarted began waits for this flag.
        m_IsLoaded = true;
        foreach (var renderer in Node.FindComponents<Renderer>())
            if (renderer.Node.Layer != ShadowLayer) renderer.CastsShadows = false;
        (m_ShadowLight.CastsShadows, m_ShadowLight.Enabled) = (true, true);
        if (movie is not null)
        {
            Play(movie);
            yield break;
        }

        Log.Error($"There is no film {name}.");
        yield return Leave();
    }

    static IEnumerator LoadFilm(string name, Action<StageMovie?> take)
    {
        // The bundle is asked for in lower case, the asset inside by its name as it is. A missing
        // template passes null on, and Open then leaves.
        yield return AssetBundleController.LoadAsset<Node>(name.ToLowerInvariant(), name, template => take(template?.Copy().Get<StageMovie>()));
    }

    /// <summary>The party stands on the map's start line, everybody else on the lines of the waves; nobody is seen yet.</summary>
    IEnumerator BuildCast(GameInfo info)
    {
        var loads = new List<Routine>();
        var party = info.frontUnits?.OfType<GameEntryUnit>().Take(MostPlayers) ?? [];
        // Marks on the line count from 1, places in the list from 0.
        foreach (var (index, unit) in party.Index()) Add(m_PlayerUnits, unit, isPlayer: true, m_Map.m_StartLine.GetPos(index + 1));
        if (info.friendUnit is { } friend) Add(m_NPCUnits, friend, isPlayer: true, null);
        // Ids run on through the waves: after three enemies in the first, the second wave begins
        // with id 3. Empty entries take no place.
        foreach (var (wave, enemies) in (info.map?.waves ?? []).Index())
            foreach (var enemy in enemies?.enemyUnits ?? [])
                if (enemy is not null) Add(m_EnemyUnits, enemy, isPlayer: false, m_Map.m_WaveSetups[wave].m_EnemyStartLine.GetPos(m_EnemyUnits.Count + 1));

        // The loads are already running side by side; only the waiting goes in order. After the
        // second of four the bar stands at (2 + 0.5) / 3, about 0.83.
        foreach (var (index, load) in loads.Index())
        {
            yield return load;
            m_Loading.LoadingProgress((2 + (index + 1f) / loads.Count) / 3);
        }

        void Add(List<UnitControllerMovie?> list, GameEntryUnit entry, bool isPlayer, Node? mark)
        {
            // The place is taken before the actor exists, because loads may end in any order and
            // cues find actors by this index.
            var place = list.Count;
            list.Add(null);
            entry.isPlayerSide = isPlayer;
            var position = mark is null ? Vector3.Zero : m_Map.StandAt(mark.Position);
            loads.Add(UnitFactory.instance!.CreateUnitMovie(isPlayer, entry, position, mark?.Rotation ?? Quaternion.Identity, actor =>
            {
                actor.UseLightProbe(m_Map.UseLightProbe, m_Map.LightProbeBlendLevel, m_Map.LightProbeGain);
                actor.FaceFromAnim(true);
                // Unseen until a Visible cue.
                actor.AlphaOverride(0);
                list[place] = actor;
            }));
        }
    }
}
