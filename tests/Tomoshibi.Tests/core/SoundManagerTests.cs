/*
 * Checks music, effects, voices, clip loading and the sound players against a runtime that is
 * stepped by hand and makes no audible sound. The constructor starts the runtime, builds the
 * manager and publishes a few short test sounds; the output's callback keeps the loudest sample in
 * _loudest. Loading and fading take frames, so the tests give an order and then advance time with
 * Frames.Until or Frames.Run before they look at the result. Dispose puts the log back, stops the
 * runtime and then disposes the folders.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SoundManagerTests : IDisposable
{
    const double Frame = Frames.Length;

    readonly TestFolders _folders = new();
    /// <summary>
    /// One test replaces the static Log.Write; the former delegate is kept here so that Dispose can
    /// restore it for the tests that follow.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;
    readonly SoundManager _sound;
    float _loudest;

    public SoundManagerTests()
    {
        // The runtime has to run before the manager is built. The peak only grows, so a test that
        // wants a fresh measurement sets _loudest to 0 first.
        Runtime.Start(new() { Sound = new SilentOutput { Heard = part => _loudest = Math.Max(_loudest, part.ToArray().Max()) } });
        _sound = SoundManager.Build().Get<SoundManager>()!;
        TestSounds.Ship("BGM000001", 2);
        TestSounds.Ship("BGM000002", 2);
        TestSounds.Ship("SE_Short", 0.3f);
        TestSounds.Ship("VO_Long", 1);
        TestSounds.Ship("VO_Other", 1);
        TestContent.Publish();
    }

    AudioSource Music => _sound.m_BGMAudioSource;

    public void Dispose()
    {
        Log.Write = _log;
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// Waits until the manager reports the number and, unless it is BGM.NULL, until the source
    /// plays. Use it only for music that was shipped: a missing track changes CurrentBGM but never
    /// plays.
    /// </summary>
    void Play(int id)
    {
        SoundManager.PlayBGM(id);
        Frames.Until(() => _sound.CurrentBGM == id && (id == BGM.NULL || Music.IsPlaying));
    }

    /// <summary>
    /// Steps frames until the callback brings a clip. A missing sound is answered with null, which
    /// would not end the wait, so the name must be a shipped one. The caller disposes the
    /// reference.
    /// </summary>
    AssetRef<AudioClip> Load(string name)
    {
        AssetRef<AudioClip>? loaded = null;
        SoundManager.LoadAudioData(name, audio => loaded = audio);
        Frames.Until(() => loaded is not null);
        return loaded!;
    }

    SimpleSoundPlayer NewPlayer() => new Node().Add<SimpleSoundPlayer>();

    [Fact]
    public void MusicStartsFullLoopsAndFadesOutOverASecondBeforeTheNext()
    {
        _sound.BGMVolume = 0.5f;
        Play(BGM.TITLE);
        Assert.Equal(0.5f, Music.Volume);
        // The track is 2 seconds long, so music that still plays after 5 has looped.
        Frames.Run(5);
        Assert.True(Music.IsPlaying);

        SoundManager.PlayBGM(BGM.HOME);
        Frames.Run(0.5);
        // Halfway through the one-second fade a quarter of the volume is left, 0.5 * 0.25 = 0.125,
        // which fits (1 - 0.5) squared; a linear fade would leave half. CurrentBGM names the old
        // track until the fade is over.
        Assert.Equal((BGM.TITLE, 0.5f * 0.25f), (_sound.CurrentBGM, MathF.Round(Music.Volume, 3)));
        Frames.Until(() => _sound.CurrentBGM == BGM.HOME && Music.IsPlaying);
        Assert.Equal("BGM000002", Music.Clip!.Name);
        Assert.Equal(0.5f, Music.Volume);

        // Muting brings the volume to 0 but does not stop the source.
        _sound.MuteBGM = true;
        Frames.Run(Frame);
        Assert.Equal((0, true), (Music.Volume, Music.IsPlaying));
    }

    [Fact]
    public void TheNewestMusicWinsAndWhatPlaysIsNotAskedForAgain()
    {
        SoundManager.PlayBGM(BGM.TITLE);
        // One frame passes so that the first request is not simply overwritten in the same frame.
        Runtime.Step(Frame);
        Play(BGM.HOME);
        Assert.Equal("BGM000002", Music.Clip!.Name);

        var clip = Music.Clip;
        SoundManager.PlayBGM(BGM.HOME);
        SoundManager.PlayBGM(-1);
        Frames.Run(2);
        // Comparing the object, not the name, shows that the clip was not loaded a second time.
        Assert.Same(clip, Music.Clip);

        Play(BGM.NULL);
        Assert.Null(Music.Clip);
        // Going to silence also destroys the clip that was playing.
        Assert.True(clip.IsDestroyed);
    }

    [Fact]
    public void MissingMusicIsSilenceUnderItsNumber()
    {
        SoundManager.PlayBGM(99);
        // The number is taken over even though nothing plays. The Play afterwards shows that a
        // missing track does not block the next one.
        Frames.Until(() => _sound.CurrentBGM == 99);
        Assert.False(Music.IsPlaying);
        Play(BGM.TITLE);
    }

    [Fact]
    public void AnEffectIsNotDoubledWithinAThirtiethOfASecond()
    {
        using var effect = Load("SE_Short");
        var heard = 0f;
        // A second start gives this test its own output and peak. The manager is built again for
        // it and set to volume 0.4.
        Runtime.Start(new() { Sound = new SilentOutput { Heard = part => heard = Math.Max(heard, part.ToArray().Max()) } });
        SoundManager.Build().Get<SoundManager>()!.SEVolume = 0.4f;

        SoundManager.PlaySE2D(effect);
        SoundManager.PlaySE2D(effect);
        Runtime.Step(Frame);
        // Two calls at the same moment must sound like one, about 0.4; doubled they would reach
        // 0.8.
        Assert.InRange(heard, 0.3f, 0.5f);

        // Whole waves have passed, so the two add up.
        SoundManager.PlaySE2D(effect);
        Runtime.Step(Frame);
        Assert.InRange(heard, 0.7f, 0.9f);
    }

    [Fact]
    public void WhatRingsFollowsThePlayersVolumes()
    {
        using var voice = Load("VO_Long");
        SoundManager.PlayVoice2D(voice);
        Frames.Run(Frame * 2);
        Assert.True(_loudest > 0);

        _sound.MuteVoice = true;
        // The first two frames let sound from before the mute run out, and only then is the peak
        // cleared. The muted voice plays on, so all 8 frames of this test must fit into its 1
        // second.
        Frames.Run(Frame * 2);
        _loudest = 0;
        Frames.Run(Frame * 2);
        Assert.Equal((0, true), (_loudest, _sound.m_Voice2DAudioSource.IsPlaying));

        _sound.MuteVoice = false;
        Frames.Run(Frame * 2);
        Assert.True(_loudest > 0);
    }

    [Fact]
    public void AClipStaysWhileItIsUsedAndAMomentLonger()
    {
        var effect = Load("SE_Short");
        Frames.Run(5);
        effect.Dispose();
        // A second Dispose must not release the clip again.
        effect.Dispose();
        Frames.Run(Frame * 60);
        // True means the clip was still in memory. This load and its release start the waiting
        // time anew, so 60 frames after a release the clip is there and after 61 it is gone.
        Assert.True(SoundManager.LoadAudioData("SE_Short", audio => audio!.Dispose()));

        Frames.Run(Frame * 61);
        Assert.False(SoundManager.LoadAudioData("SE_Short", _ => { }));
    }

    [Fact]
    public void WhoAsksAgainIsCalledForTheNewestClipOnly()
    {
        var names = new List<string?>();
        void OnLoad(AssetRef<AudioClip>? audio) => names.Add(audio?.Data!.Name);

        // OnLoad asks for SE_Short and then for VO_Long before anything has loaded, so it hears
        // only of VO_Long. The lambda is a different callback and gets its own answer, and the one
        // that throws must not keep the others from theirs.
        Assert.False(SoundManager.LoadAudioData("SE_Short", OnLoad));
        SoundManager.LoadAudioData("SE_Missing", _ => throw new InvalidOperationException("a screen's fault"));
        SoundManager.LoadAudioData("VO_Long", OnLoad);
        SoundManager.LoadAudioData("VO_Long", audio => names.Add("other " + audio?.Data!.Name));
        Frames.Until(() => names.Count == 2);
        Assert.Equal(["VO_Long", "other VO_Long"], names);
        Assert.True(SoundManager.LoadAudioData("VO_Long", OnLoad));

        // A name that leads out of the folder is answered with null, although BGM000001 itself was
        // shipped.
        SoundManager.LoadAudioData("../BGM000001", OnLoad);
        Frames.Until(() => names.Count == 4);
        Assert.Null(names[^1]);
    }

    [Fact]
    public void AVoiceOnceHeardIsRemembered()
    {
        using var voice = Load("VO_Long");
        SoundManager.PlayVoice2D(voice);
        TestFolders.Restart();

        Assert.Equal("1", PPlayerPrefs.GetString("voicelist:VO_Long", ""));
    }

    [Fact]
    public void ANewManagerTakesOverThePlayersVolumes()
    {
        GameOptionManager.VolumeSE = 30;
        GameOptionManager.MuteVoice = true;
        SoundManager.DestroyManager();
        Assert.Null(SoundManager.GetInstance());

        var next = SoundManager.Build().Get<SoundManager>()!;
        // The option counts in percent: 30 becomes 0.3.
        Assert.Equal((0.3f, true), (next.SEVolume, next.MuteVoice));
    }

    [Fact]
    public void APlayerTellsOnceWhenItsSoundEndsOrIsCut()
    {
        var player = NewPlayer();
        var ended = new List<string>();

        player.Play("VO_Long", SimpleSoundPlayer.SoundType.Voice, () => ended.Add("first"));
        Frames.Until(() => _sound.m_Voice2DAudioSource.IsPlaying);
        Frames.Run(0.5);
        // Playing again cuts the first sound, whose callback runs before Play returns. The second
        // sound then gets its full second: no call after 0.9, one shortly after, and the extra
        // second shows that no further call follows.
        player.Play("VO_Long", SimpleSoundPlayer.SoundType.Voice, () => ended.Add("second"));
        Assert.Equal(["first"], ended);

        Frames.Run(0.9);
        Assert.Equal(["first"], ended);
        Frames.Until(() => ended.Count == 2);
        Frames.Run(1);
        Assert.Equal(["first", "second"], ended);
    }

    /// <summary>After a battle all bonds may rise in the same moment.</summary>
    [Fact]
    public void OfAllWhoBeginToSpeakTogetherOnlyOneIsHeard()
    {
        NewPlayer().Play("VO_Long", SimpleSoundPlayer.SoundType.Voice, null);
        Frames.Until(() => _sound.m_Voice2DAudioSource.IsPlaying);
        Frames.Run(2);
        // The peak of one voice alone is the measure for the next part, where voices that add up
        // would exceed it.
        var (alone, ended) = (_loudest, 0);

        _loudest = 0;
        foreach (var voice in new[] { "VO_Long", "VO_Other", "VO_Long" }) NewPlayer().Play(voice, SimpleSoundPlayer.SoundType.Voice, () => ended++);
        // All three callbacks must come, also for the voices that were not heard, or whoever waits
        // for them would hang.
        Frames.Until(() => ended == 3);
        Assert.Equal(alone, _loudest, 0.01f);
    }

    [Fact]
    public void AFinishCallbackMayPlayTheNextSound()
    {
        var player = NewPlayer();
        var played = 0;
        Next();
        Frames.Until(() => played == 4);

        // Runs inside the finish callback and starts the same player again. Calls one to three
        // each play a sound; the fourth only counts and ends the chain.
        void Next()
        {
            if (++played < 4) player.Play("SE_Short", SimpleSoundPlayer.SoundType.SE, Next);
        }
    }

    [Fact]
    public void ADirectorPlaysItsListInTime()
    {
        // Loaded ahead and not released, so that loading time does not shift the starts measured
        // below.
        Load("SE_Short");
        var started = new List<double>();
        Log.Write = (_, text) =>
        {
            if (text.StartsWith("再生ファイル名")) started.Add(Math.Round(Time.RealNow, 2));
        };
        // The node is inactive while it is put together, so automatic play begins only when it is
        // activated, right after the start time is noted.
        var node = new Node { Active = false };
        var player = node.Add<SimpleSoundPlayer>();
        node.Add(new SimpleSoundPlayDirector
        {
            _Player = player,
            _PlayAutomatically = true,
            _Datas = [.. new[] { 0, 0, 1f }.Select(
                at => new SimpleSoundPlayDirectorData { fireTiming = at, soundName = "SE_Short", type = SimpleSoundPlayer.SoundType.SE })],
        });
        var start = Time.RealNow;

        node.Active = true;
        Frames.Run(2);

        // Of the two entries due at 0 the second starts one frame later, so the player is not
        // asked for both in the same frame.
        Assert.Equal([0, Frame, 1], started.Select(at => Math.Round(at - start, 2)));
    }

    [Fact]
    public void EffectsOfASceneAreLoadedWithItAndCastersRemoveThemselves()
    {
        Scenes.Register("camp", () => [new Node("fire") { Active = false, Components = { new SEAudioClip { m_ClipName = "SE_Short" } } }]);
        Scenes.Load("camp");
        Frames.Run(Frame);
        // The sound sits on an inactive node of the scene, yet a copy on the cache's node gets it
        // loaded.
        var kept = Node.FindComponent<PreloadAudioCache>()!.Node.Get<SEAudioClip>()!;
        Frames.Until(() => kept.Loaded);

        var clip = new Node().Add(new SEAudioClip { m_ClipName = "SE_Short" });
        var caster = new Node().Add<SECaster>();
        caster.Init(threeD: true, clip);
        Assert.True(caster.Node.Get<AudioSource>()!.IsPlaying);
        // The sound lasts 0.3 seconds, but the caster is still there after 0.7 and gone by 0.9.
        Frames.Run(0.7);
        Assert.True(caster.Alive());
        Frames.Run(0.2);
        Assert.False(caster.Alive());
    }
}
