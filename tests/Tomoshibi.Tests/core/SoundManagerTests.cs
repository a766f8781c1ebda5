using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SoundManagerTests : IDisposable
{
    const double Frame = 0.05;

    readonly TestFolders folders = new();
    readonly Action<LogLevel, string> log = Log.Write;
    readonly SoundManager sound;

    public SoundManagerTests()
    {
        Runtime.Start();
        sound = SoundManager.Build().Get<SoundManager>()!;
        TestSounds.Ship("BGM000001", 2);
        TestSounds.Ship("BGM000002", 2);
        TestSounds.Ship("SE_Short", 0.3f);
        TestSounds.Ship("VO_Long", 1);
    }

    AudioSource Music => sound.m_BGMAudioSource;

    public void Dispose()
    {
        Log.Write = log;
        Runtime.Stop();
        folders.Dispose();
    }

    static void Run(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds / Frame); i++) Runtime.Step(Frame);
    }

    /// <summary>Loading takes real time on other threads.</summary>
    static void RunUntil(Func<bool> condition)
    {
        for (var end = DateTime.Now.AddSeconds(30); !condition(); Thread.Sleep(1))
        {
            Assert.True(DateTime.Now < end, "It never happened.");
            Runtime.Step(Frame);
        }
    }

    void Play(int id)
    {
        SoundManager.PlayBGM(id);
        RunUntil(() => sound.CurrentBGM == id && (id == BGM.NULL || Music.IsPlaying));
    }

    AudioDataRef Load(string name)
    {
        AudioDataRef? loaded = null;
        SoundManager.LoadAudioData(name, audio => loaded = audio);
        RunUntil(() => loaded is not null);
        return loaded!;
    }

    SimpleSoundPlayer NewPlayer() => new Node().Add<SimpleSoundPlayer>();

    [Fact]
    public void Music_starts_full_loops_and_fades_out_over_a_second_before_the_next()
    {
        sound.BGMVolume = 0.5f;
        Play(BGM.TITLE);
        Assert.Equal(0.5f, Music.Volume);
        Run(5);
        Assert.True(Music.IsPlaying);

        SoundManager.PlayBGM(BGM.HOME);
        Run(0.5);
        Assert.Equal((BGM.TITLE, 0.5f * 0.25f), (sound.CurrentBGM, MathF.Round(Music.Volume, 3)));
        RunUntil(() => sound.CurrentBGM == BGM.HOME && Music.IsPlaying);
        Assert.Equal("BGM000002", Music.Clip!.Name);
        Assert.Equal(0.5f, Music.Volume);

        sound.MuteBGM = true;
        Run(Frame);
        Assert.Equal((0, true), (Music.Volume, Music.IsPlaying));
    }

    [Fact]
    public void The_newest_music_wins_and_what_plays_is_not_asked_for_again()
    {
        SoundManager.PlayBGM(BGM.TITLE);
        Runtime.Step(Frame);
        Play(BGM.HOME);
        Assert.Equal("BGM000002", Music.Clip!.Name);

        var clip = Music.Clip;
        SoundManager.PlayBGM(BGM.HOME);
        SoundManager.PlayBGM(-1);
        Run(2);
        Assert.Same(clip, Music.Clip);

        Play(BGM.NULL);
        Assert.Null(Music.Clip);
        Assert.True(clip.IsDestroyed);
    }

    [Fact]
    public void Missing_music_is_silence_under_its_number()
    {
        SoundManager.PlayBGM(99);
        RunUntil(() => sound.CurrentBGM == 99);
        Assert.False(Music.IsPlaying);
        Play(BGM.TITLE);
    }

    [Fact]
    public void An_effect_is_not_doubled_within_a_thirtieth_of_a_second()
    {
        using var effect = Load("SE_Short");
        var heard = 0f;
        Runtime.Start(new() { Sound = new SilentOutput { Heard = part => heard = Math.Max(heard, part.ToArray().Max()) } });
        SoundManager.Build().Get<SoundManager>()!.SEVolume = 0.4f;

        SoundManager.PlaySE2D(effect);
        SoundManager.PlaySE2D(effect);
        Runtime.Step(Frame);
        Assert.InRange(heard, 0.3f, 0.5f);

        // Whole waves have passed, so the two add up.
        SoundManager.PlaySE2D(effect);
        Runtime.Step(Frame);
        Assert.InRange(heard, 0.7f, 0.9f);
    }

    [Fact]
    public void A_clip_stays_while_it_is_used_and_a_moment_longer()
    {
        var effect = Load("SE_Short");
        Run(5);
        var clip = effect.Data!;
        effect.Dispose();
        effect.Dispose();
        Run(Frame * 60);
        Assert.False(clip.IsDestroyed);

        Runtime.Step(Frame);
        Assert.True(clip.IsDestroyed);
        Assert.NotNull(Load("SE_Short").Data);
    }

    [Fact]
    public void Who_asks_again_is_called_for_the_newest_clip_only()
    {
        var names = new List<string?>();
        void OnLoad(AudioDataRef? audio) => names.Add(audio?.Data!.Name);

        Assert.False(SoundManager.LoadAudioData("SE_Short", OnLoad));
        SoundManager.LoadAudioData("SE_Missing", _ => throw new InvalidOperationException("a screen's fault"));
        SoundManager.LoadAudioData("VO_Long", OnLoad);
        SoundManager.LoadAudioData("VO_Long", audio => names.Add("other " + audio?.Data!.Name));
        RunUntil(() => names.Count == 2);
        Assert.Equal(["VO_Long", "other VO_Long"], names);
        Assert.True(SoundManager.LoadAudioData("VO_Long", OnLoad));

        SoundManager.LoadAudioData("../BGM000001", OnLoad);
        RunUntil(() => names.Count == 4);
        Assert.Null(names[^1]);
    }

    [Fact]
    public void A_voice_once_heard_is_remembered()
    {
        using var voice = Load("VO_Long");
        SoundManager.PlayVoice2D(voice);
        TestFolders.Restart();

        Assert.Equal("1", PPlayerPrefs.GetString("voicelist:VO_Long", ""));
    }

    [Fact]
    public void A_new_manager_takes_over_the_players_volumes()
    {
        GameOptionManager.VolumeSE = 30;
        GameOptionManager.MuteVoice = true;
        SoundManager.DestroyManager();
        Assert.Null(SoundManager.GetInstance());

        var next = SoundManager.Build().Get<SoundManager>()!;
        Assert.Equal((0.3f, true), (next.SEVolume, next.MuteVoice));
    }

    [Fact]
    public void A_player_tells_once_when_its_sound_ends_or_is_cut()
    {
        var player = NewPlayer();
        var ended = new List<string>();

        player.Play("VO_Long", SimpleSoundPlayer.SoundType.Voice, () => ended.Add("first"));
        RunUntil(() => sound.m_Voice2DAudioSource.IsPlaying);
        Run(0.5);
        player.Play("VO_Long", SimpleSoundPlayer.SoundType.Voice, () => ended.Add("second"));
        Assert.Equal(["first"], ended);

        Run(0.9);
        Assert.Equal(["first"], ended);
        RunUntil(() => ended.Count == 2);
        Run(1);
        Assert.Equal(["first", "second"], ended);
    }

    [Fact]
    public void A_finish_callback_may_play_the_next_sound()
    {
        var player = NewPlayer();
        var played = 0;
        Next();
        RunUntil(() => played == 4);

        void Next()
        {
            if (++played < 4) player.Play("SE_Short", SimpleSoundPlayer.SoundType.SE, Next);
        }
    }

    [Fact]
    public void A_director_plays_its_list_in_time()
    {
        Load("SE_Short");
        var started = new List<double>();
        Log.Write = (_, text) =>
        {
            if (text.StartsWith("再生ファイル名")) started.Add(Math.Round(Time.RealNow, 2));
        };
        var node = new Node { Active = false };
        var player = node.Add<SimpleSoundPlayer>();
        node.Add(new SimpleSoundPlayDirector
        {
            _Player = player,
            _PlayAutomatically = true,
            _Datas = [.. new[] { 0, 0, 1f }.Select(at => new SimpleSoundPlayDirectorData { fireTiming = at, soundName = "SE_Short", type = SimpleSoundPlayer.SoundType.SE })],
        });
        var start = Time.RealNow;

        node.Active = true;
        Run(2);

        Assert.Equal([0, Frame, 1], started.Select(at => Math.Round(at - start, 2)));
    }

    [Fact]
    public void Effects_of_a_scene_are_loaded_with_it_and_casters_remove_themselves()
    {
        Scenes.Register("camp", () => [new Node("fire") { Active = false, Components = { new SEAudioClip { m_ClipName = "SE_Short" } } }]);
        Scenes.Load("camp");
        Run(Frame);
        var kept = Node.FindComponent<PreloadAudioCache>()!.Node.Get<SEAudioClip>()!;
        RunUntil(() => kept.Loaded);

        var clip = new Node().Add(new SEAudioClip { m_ClipName = "SE_Short" });
        var caster = new Node().Add<SECaster>();
        caster.Init(threeD: true, clip);
        Assert.True(caster.Node.Get<AudioSource>()!.IsPlaying);
        Run(0.7);
        Assert.True(caster.Alive());
        Run(0.2);
        Assert.False(caster.Alive());
    }
}
