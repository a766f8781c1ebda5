/*
 * Drives a film from the scene's start to the return to the quest. OnStarted runs Open, which
 * loads everything and calls Play; PlayToTheEnd then prepares sounds and clips, plays the cues in
 * order, darkens the screen and leaves. Start decides for a cue whether the film waits for it or
 * goes on beside it. Clicks and the skip dialog only set m_Tap and m_Skip, which the waiting
 * routines look at in each frame.
 */
using static Tomoshibi.MovieEvent;

namespace Tomoshibi;

/// <summary>Plays a film of the story with figures on a map. Whatever is missing, it ends, and the quest goes on.</summary>
public sealed partial class MovieController : Component
{
    /// <summary>Seconds of the last fade.</summary>
    const float FadeTime = 2;

    /// <summary>
    /// The controller created last.
    /// </summary>
    static MovieController? s_instance;

    // The cast; a place whose actor could not be built is empty.
    readonly List<UnitControllerMovie?> m_PlayerUnits = [];
    readonly List<UnitControllerMovie?> m_NPCUnits = [];
    readonly List<UnitControllerMovie?> m_EnemyUnits = [];

    /// <summary>
    /// One emitter for each sound name, filled by Prepare. The key is the cue's message, by which
    /// Start finds it again.
    /// </summary>
    readonly Dictionary<string, EventSEAudio> m_SEs = [];
    readonly Dictionary<string, EventVoiceAudio> m_Voices = [];

    public LoadingBackground m_Loading = null!;
    public Light m_ShadowLight = null!;

    MstStage.Param? m_MstStage;
    /// <summary>
    /// Raised by a click, cleared when a TapWait begins.
    /// </summary>
    bool m_Tap;
    /// <summary>
    /// Once set it stays set, and the waits and the remaining cues give way to it.
    /// </summary>
    bool m_Skip;
    bool m_IsLoaded;
    /// <summary>
    /// Unscaled seconds since the first cue, or since a StopWatch cue with value 0.
    /// </summary>
    float m_StopWatch;

    /// <summary>The film scene's, or null elsewhere.</summary>
    public static MovieController? instance => s_instance.OrNull();

    /// <summary>
    /// Leaves out the empty places, so an index here is not a cue's id.
    /// </summary>
    IEnumerable<UnitControllerMovie> Actors => m_PlayerUnits.Concat(m_NPCUnits).Concat(m_EnemyUnits).OfType<UnitControllerMovie>();

    /// <summary>Whether a stage has a film that can be played.</summary>
    public static bool HasFilm(int mapId) =>
        MstMap.instance.Search(mapId) is { mapType: MapType.Movie, mapModel: > 0, movieId: > 0 } map
        && AssetBundleController.ExistAsset(ResourceNames.StageMovie(map.movieId).ToLowerInvariant());

    public void Play(StageMovie movie) => StartRoutine(PlayToTheEnd(movie));

    /// <summary>
    /// One click does both: it completes the line being written and answers a TapWait. A TapWait
    /// that follows the line clears the flag first, so it needs a click of its own.
    /// </summary>
    public void OnBaseClick()
    {
        m_Tap = true;
        m_UITalkMessage.VisibleCharacters = int.MaxValue;
    }

    /// <summary>
    /// The film plays on behind the dialog, because the flag is set only after a yes.
    /// </summary>
    public void OnSkip()
    {
        if (m_Skip) return;

        Log.Info("OnSkip");
        ConfirmDialog.OpenReply("スキップ", "ストーリーをスキップしますか？", isYes =>
        {
            if (!isYes) return;

            m_UITalk.Node.Active = false;
            m_Skip = true;
        });
    }

    protected override void OnCreated()
    {
        s_instance = this;
        (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, Config.GAMEFRAMERATE, 1);
    }

    protected override void OnStarted()
    {
        // The screen stays covered until Open has raised m_IsLoaded.
        ScreenFade.Instance?.FadeIn(() => m_IsLoaded);
        if (!StageLoader.NoDebug) GameController.Debug1();
        var info = StageLoader.gameInfo!;
        m_MstStage = MstStage.instance.Search(info.stageId);
        SoundManager.PlayBGM(m_MstStage?.bgmId ?? 0);
        StartRoutine(Open(info));
    }

    protected override void OnFrame() => m_StopWatch += Time.UnscaledDelta;

    protected override void OnDestroyed()
    {
        // A newer controller may have taken the place already, and must keep it.
        if (s_instance == this) s_instance = null;
        EffectDatabase.Detatch();
        ReleaseTalk();
        Surroundings.Reset();
    }

    IEnumerator PlayToTheEnd(StageMovie movie)
    {
        m_Loading.SetBackMaskAlpha(1);
        // Needs the cast, whose shade it takes away, so it cannot run before BuildCast.
        ResetTalk();
        yield return Prepare(movie);
        yield return PlayCues(movie.elements);
        // No fade where the film has darkened the screen itself, or was skipped before it began.
        var dark = m_Loading.m_BackMask!.Color.A;
        // Starts from the darkness already there, so the screen does not jump. From a clear screen
        // it takes the full two seconds.
        if (dark < 0.99f) yield return Fade(dark, to: 1, FadeTime);
        yield return Leave();
    }

    /// <summary>
    /// Sounds and clips are made ready before the first cue, so that no cue has to load while the
    /// film runs. Clips load one after another.
    /// </summary>
    IEnumerator Prepare(StageMovie movie)
    {
        foreach (var cue in movie.GetAllElements())
        {
            switch (cue.function)
            {
                case Function.PlaySE: AddSE(cue.message); break;
                case Function.PlayVoice: AddVoice(cue.message); break;
                case Function.PlayAnimClip: yield return LoadClip(cue); break;
            }
        }
    }

    static IEnumerator LoadClip(MovieEvent cue)
    {
        var isDone = false;
        // The cue's value is the number of the clip. The answer ends the wait even when it brings
        // no clip; FuncPlayAnimClip then does nothing.
        AnimClipManager.LoadAnimClip((int)cue.value, clip => (cue.animClipCache, isDone) = (clip, true));
        while (!isDone) yield return null;
    }

    void AddSE(string name)
    {
        // Cues with the same name share one emitter, and an empty name gets none.
        if (name.Length > 0 && !m_SEs.ContainsKey(name))
            m_SEs[name] = Emitter(name, new SEAudioClip { m_ClipName = name }, new EventSEAudio { threeD = false });
    }

    void AddVoice(string name)
    {
        // Only the clip's name has the prefix. The key stays the bare message, as Start looks it
        // up.
        if (name.Length > 0 && !m_Voices.ContainsKey(name))
            m_Voices[name] = Emitter(name, new VoiceAudioClip { m_ClipName = "Voice_" + name }, new EventVoiceAudio { threeD = false });
    }

    T Emitter<T>(string name, Component clip, T emitter) where T : Component
    {
        Node.Children.Add(new Node(name) { Components = { clip, emitter } });
        return emitter;
    }

    IEnumerator PlayCues(MovieEvent[] cues)
    {
        // The time spent in Prepare must not count.
        m_StopWatch = 0;
        foreach (var cue in cues)
        {
            if (m_Skip) yield break;
            // A disabled cue loses its wait as well.
            if (cue.disable) continue;

            // The hold comes first and the cue's own wait is added to it. Without either, the next
            // cue starts in the same frame.
            if (Start(cue) is { } hold) yield return hold;
            if (cue.wait <= 0) continue;

            for (var left = cue.wait; left > 0 && !m_Skip; left -= Time.UnscaledDelta) yield return null;
        }
    }

    /// <summary>Most cues run beside the film.</summary>
    /// <returns>What the film has to wait for, or null.</returns>
    IEnumerator? Start(MovieEvent cue)
    {
        switch (cue.function)
        {
            case Function.TapWait: return FuncTapWait();
            case Function.Talk: return FuncTalk(cue);
            case Function.StopWatch: return FuncStopWatch(cue);
            case Function.TalkReset: ResetTalk(); break;
            case Function.Visible: Find(cue.visibleTarget, cue.id)?.AlphaOverride(1); break;
            case Function.Invisible: Find(cue.visibleTarget, cue.id)?.AlphaOverride(0); break;
            case Function.CharStockMotion: Find(cue.unitTarget, cue.id)?.PlayStockMotion(cue.stockMotion, cue.duration); break;
            // A negative id brings back the stage's own music.
            case Function.PlayBGM: SoundManager.PlayBGM(cue.id < 0 ? m_MstStage?.bgmId ?? 0 : cue.id); break;
            case Function.PlaySE: m_SEs.GetValueOrDefault(cue.message)?.RequestPlaySE(); break;
            case Function.PlayVoice: m_Voices.GetValueOrDefault(cue.message)?.RequestPlayVoice(); break;
            case Function.PlayAnimClip: FuncPlayAnimClip(cue); break;
            case Function.CameraPath: StartRoutine(FuncCameraPath(cue)); break;
            case Function.CharMove: StartRoutine(FuncCharMove(cue)); break;
            case Function.CharPath: StartRoutine(FuncCharPath(cue)); break;
            case Function.Forcus: StartRoutine(FuncForcus(cue)); break;
            case Function.Turn: StartRoutine(FuncTurn(cue)); break;
            case Function.ModelScale: StartRoutine(FuncModelScale(cue)); break;
            // Both screen cues start from a fixed darkness, whatever the screen shows at that
            // moment.
            case Function.OpeningScreen: StartRoutine(Fade(from: 1, to: 0, cue.duration)); break;
            case Function.EndingScreen: StartRoutine(Fade(from: 0, to: 1, cue.duration)); break;
        }

        return null;
    }

    /// <summary>1 is dark.</summary>
    IEnumerator Fade(float from, float to, float seconds)
    {
        // With zero seconds the loop is skipped and the final value is set at once, with no
        // division by zero.
        for (var t = 0f; t < seconds; t += GameTime.deltaTime)
        {
            m_Loading.SetBackMaskAlpha(Maths.Lerp(from, to, t / seconds));
            yield return null;
        }

        m_Loading.SetBackMaskAlpha(to);
    }

    /// <summary>Goes back to the quest, or to the testers' page when they have started the film.</summary>
    static IEnumerator Leave()
    {
        // The change of scenes that led here may not have ended.
        while (ScreenFade.Instance!.IsWorking) yield return null;

        ScreenFade.Instance.SwitchScene(StageLoader.NoDebug ? QuestSequenceController.SceneName : MovieResult.SceneName, userBar: false, useFadeMark: false);
    }
}
