namespace Tomoshibi;

// From the loading screen to the first wave.
public sealed partial class GameController
{
    // Messages about downloads that fail.
    const int AskForRetry = 10801;
    const int AskForTitle = 10802;

    /// <summary>The layer whose things cast shadows.</summary>
    const int ShadowLayer = 8;

    /// <summary>The plate over a unit's head.</summary>
    public Node? m_UnitHUD;

    public UINode? m_UnitHUDRoot;
    public Light? m_ShadowLight;

    enum LoadingStep
    {
        Effects,
        MapBundle,
        MapScene,
        Units,
    }

    IEnumerator _Initialize(GameInfo gi, GameUnitInfo? gui)
    {
        Overlay?.SetBackMaskAlpha(1);
        Overlay?.SetLoadingAlpha(1);
        Progress(LoadingStep.Effects, 0);
        if (MstStage.instance.Search(gi.stageId) is { } stage) SoundManager.PlayBGM(stage.bgmId);
        if (BattleTutorialController.IsNeedCreateBattleTutorial(gi.stageId)) BattleTutorialController.Create();

        yield return WatchDownloads(this, LoadEffects());
        if (gi.map is not null) yield return WatchDownloads(this, LoadMap(gi.map.mapModelId, static progress => Progress(LoadingStep.MapBundle, progress * 2)));
        if (Node.FindComponent<Map>() is not { } map || map.m_WaveSetups.Length < gi.map?.waves?.Length)
        {
            GiveUp("戦いの場が見つかりません。");
            yield break;
        }

        WaveSigns.AddTo(map, gi.map?.waves?.Length ?? 0);
        map.m_OpeningCamera?.ResetCamera();
        var units = new BattleUnits(gi, map);
        yield return WatchDownloads(this, units.Build(gui is not null, progress => Progress(LoadingStep.Units, progress)));
        yield return Scenes.ReleaseUnused();

        Field!.InitializeMap(map);
        if (gui is not null) units.Restore(gui);
        if (IsIncomplete(gi, units))
        {
            // A resumed battle would only fail here again.
            DeleteSaves();
            GiveUp("戦う者がそろいません。");
            yield break;
        }

        foreach (var unit in units.All) AddPlate(unit);
        Field.Initialize(gi, gui, units.Players, units.Supporter, units.Servant, units.WaveEnemies, SwapCooldown());
        Overlay?.Initialize(gi, IsDoubleSpeed);
        Overlay?.SetLoadingAlpha(0);
        LightShadows();
        yield return DrawPartyOnce();
        yield return _WeAreMissionLaunch(map);
    }

    /// <summary>
    /// Draws the party behind the loading picture, whole and see-through. The device makes the shaders when it first draws with them: at the
    /// first unit that fades in a fight, the picture would stop.
    /// </summary>
    static IEnumerator DrawPartyOnce()
    {
        if (CameraController.instance?.CurrentCamera() is not { } camera) yield break;

        var party = Field!.GetPlayers().ConvertAll(static unit => (Unit: unit, unit.Node.Position));
        foreach (var (unit, _) in party)
        {
            // From where it waits, the camera wouldn't see it.
            unit.Node.Position = camera.Node.Position + 4 * camera.Node.Forward;
            unit.SheerOverride(0.99f);
        }

        for (var frame = 0; frame < 2; frame++) yield return null;
        foreach (var (unit, place) in party)
        {
            unit.Node.Position = place;
            unit.SheerOverride(1);
        }
    }

    static void Progress(LoadingStep step, float progress) => Overlay?.LoadingProgress(((int)step + progress) / 4);

    static IEnumerator LoadEffects()
    {
        var isDone = false;
        EffectDatabase.Initialize(() => isDone = true, static progress => Progress(LoadingStep.Effects, progress));
        yield return Wait.Until(() => isDone);
    }

    /// <summary>Brings a map's scene beside the one that is there.</summary>
    /// <param name="onProgress">Gets a number from 0 to 1.</param>
    internal static IEnumerator LoadMap(int mapModelId, Action<float> onProgress)
    {
        yield return AssetBundleController.LoadLevel(
            ResourceNames.MapScene(mapModelId).ToLowerInvariant(), name => name is null ? null : AddScene(name, onProgress), progress => onProgress(progress / 2));
    }

    static IEnumerator AddScene(string name, Action<float> onProgress)
    {
        var loading = Scenes.Load(name, additive: true);
        while (!loading.IsDone)
        {
            onProgress((1 + loading.Progress) / 2);
            yield return null;
        }
    }

    /// <summary>Asks the player what to do when a download gets nowhere, as long as the loading lasts.</summary>
    internal static IEnumerator WatchDownloads(Component owner, IEnumerator loading)
    {
        var watch = owner.StartRoutine(AssetBundleErrorCheck());
        try
        {
            yield return loading;
        }
        finally
        {
            watch.Stop();
        }
    }

    static IEnumerator AssetBundleErrorCheck()
    {
        while (true)
        {
            yield return Wait.Until(AssetBundleController.IsDownloadError);

            var isRetry = false;
            yield return ErrorDialog.Ask(MessageManager.GetTitle(AskForRetry, null), MessageManager.GetMessage(AskForRetry), yes => isRetry = yes);
            if (!isRetry)
            {
                bool? isLeaving = null;
                ConfirmDialog.OpenReply(MessageManager.GetTitle(AskForTitle, null), MessageManager.GetMessage(AskForTitle), yes => isLeaving = yes);
                yield return Wait.Until(() => isLeaving is not null);
                if (isLeaving == true)
                {
                    ErrorBackToTitleManager.Instance.ErrorBackToTitle();
                    yield break;
                }
            }

            // Whoever stays is only asked again when more tries have failed.
            AssetBundleController.ResetRetryCount();
        }
    }

    /// <summary>A battle that can't be fought must not count as won or lost: the title offers to take it up again.</summary>
    static void GiveUp(string reason)
    {
        Log.Error(reason);
        ErrorDialog.Open("戦闘エラー", reason + "\nタイトルへ戻ります。", static () => ErrorBackToTitleManager.Instance.ErrorBackToTitle());
    }

    /// <summary>None of the party on the field could be built, or none of a wave's enemies.</summary>
    static bool IsIncomplete(GameInfo gi, BattleUnits units) =>
        units.Players.TrueForAll(static unit => unit is null)
        || units.WaveEnemies.Index().Any(wave => gi.map!.waves![wave.Index]?.enemyUnits?.Length > 0 && wave.Item.TrueForAll(static unit => unit is null));

    /// <summary>Seconds between two substitutions, as the server wants it.</summary>
    static int SwapCooldown() => Player.GetUser()?.battle_change_cool_time ?? 0;

    void AddPlate(UnitController unit)
    {
        if (m_UnitHUD is null || m_UnitHUDRoot is null) return;

        m_UnitHUD.Copy(m_UnitHUDRoot).Get<UnitHUD>()?.Init(CameraController.instance?.CurrentCamera(), m_UnitHUDRoot, unit);
    }

    void LightShadows()
    {
        foreach (var renderer in Node.FindComponents<Renderer>())
            if (renderer.Node.Layer != ShadowLayer) renderer.CastsShadows = false;
        if (m_ShadowLight is not null) (m_ShadowLight.CastsShadows, m_ShadowLight.Enabled) = (true, true);
    }
}
