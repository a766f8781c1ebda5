/*
 * Sets up the sound manager and a listener, then three cards: music with a volume slider, a grid
 * of effects, and a circling bell. Music and its volume go through the game's own manager and
 * options, so the slider changes the player's real setting. Effects share one player on their
 * card. The bell leads two lives, a dot on the card and a sound source in space, both placed from
 * the same angle and distance in each frame.
 */
namespace Tomoshibi.Gallery;

/// <summary>Music that fades out before the next, sounds over one another, and a bell that walks about the listener.</summary>
static class SoundScene
{
    [Scene("Sounds")]
    static IEnumerable<Node> Build() =>
    [
        SoundManager.Build(),
        new Node("Ear") { Components = { new AudioListener() } },
        .. Kit.Scene("音楽と効果音", Music(), Effects(), Walker()),
    ];

    static UINode Music()
    {
        (string Name, int Id)[] pieces = [("題名", BGM.TITLE), ("野営地", BGM.HOME), ("小さな戦い", BGM.BATTLE_EASY)];
        var card = Kit.Card("音楽", 48, 104, 560, 260);
        for (var i = 0; i < pieces.Length; i++) card.Children.Add(MusicButton(pieces[i].Name, pieces[i].Id, 28 + i * 130));
        // Fourth in the row, after buttons at 28, 158 and 288. BGM.NULL stands for no music and
        // gives the button its shaded look.
        card.Children.Add(MusicButton("止める", BGM.NULL, 418));

        // The 0 is only a start; KeptVolume puts in the stored volume.
        var volume = Kit.Slider("Volume", 120, 164, 412, 0);
        volume.Add(new KeptVolume());
        card.Children.Add(Kit.Label("音量", 28, 164, 90, 36));
        card.Children.Add(volume);
        return card;
    }

    static UINode MusicButton(string name, int id, float x)
    {
        var button = Kit.Button(name, x, 76, 120, 56, id == BGM.NULL ? Kit.Shade : null);
        button.Get<Button>()!.Clicked.Add(() => SoundManager.PlayBGM(id));
        return button;
    }

    static UINode Effects()
    {
        string[] files =
        [
            "SE_SYS_Tap01", "SE_SYS_Decide01", "SE_SYS_Cancel01", "SE_SYS_Open01", "SE_SYS_Close01", "SE_SYS_Error01",
            "SE_SYS_Notice01", "SE_SYS_GetExp01", "SE_SYS_Levelup01", "SE_SYS_GrowStart01", "SE_SYS_Evolution_End01",
            "SE_SYS_BattleStart01",
        ];
        var player = new SimpleSoundPlayer { m_IsStopOnPlay = false };
        var card = Kit.Card("効果音", 632, 104, 600, 548);
        card.Components.Add(player);
        for (var i = 0; i < files.Length; i++)
        {
            // A variable of its own for each round: the click runs later, when i has already
            // passed the end of the array.
            var file = files[i];
            // Two columns, filled row by row: i = 5 lands in the right column of the third row, at
            // 304, 228. The label drops the common prefix.
            var button = Kit.Button(file["SE_SYS_".Length..], 28 + i % 2 * 276, 76 + i / 2 * 76, 264, 60, Kit.Shade);
            button.Get<Button>()!.Clicked.Add(() => player.Play(file, SimpleSoundPlayer.SoundType.SE, null));
            card.Children.Add(button);
        }

        return card;
    }

    static UINode Walker()
    {
        var card = Kit.Card("まわりを歩く鈴", 48, 388, 560, 264, Kit.Label("あなた", 230, 140, 100, 32, 18, Alignment.Center));
        card.Children.Add(Kit.Box("Bell", 0, 0, 28, 28, Kit.Rounded(Page.Lamp, 14), new WalkingBell()));
        return card;
    }

    /// <summary>Shows the player's music volume, changes it, and keeps it when the finger lets go.</summary>
    sealed class KeptVolume : Component, IPointerUp
    {
        /// <summary>
        /// Moving the slider only changes the option; saving waits for the release, so a drag
        /// doesn't save at each step.
        /// </summary>
        public void OnPointerUp(PointerEvent e) => GameOptionManager.instance.SaveData();

        protected override void OnStarted()
        {
            var slider = Node.Get<Slider>()!;
            // Options count from 0 to 100, the slider from 0 to 1. Setting the value before
            // listening keeps this first step from being written back.
            slider.Value = GameOptionManager.VolumeBGM / 100f;
            slider.Changed.Add(value => GameOptionManager.VolumeBGM = (int)(value * 100));
        }

        /// <summary>
        /// Silences the music when the scene goes away.
        /// </summary>
        protected override void OnDestroyed() => SoundManager.PlayBGM(BGM.NULL);
    }

    /// <summary>Goes round the listener, now near, now far, and rings at every step.</summary>
    sealed class WalkingBell : Component
    {
        readonly AudioClip _ring = MakeRing();
        AudioSource _source = null!;
        /// <summary>
        /// Starts at 0, so the bell rings in its first frame.
        /// </summary>
        double _nextRing;

        protected override void OnCreated() =>
            _source = new Node("Bell").Add(new AudioSource { IsPositional = true, MinDistance = 2, MaxDistance = 14, Volume = 0.6f });

        protected override void OnFrame()
        {
            // The angle is the time in seconds, so a round takes about 6.3 seconds, while the
            // distance sways between 1 and 11 in about 17.
            var (sin, cos) = MathF.SinCos((float)Time.Now);
            var distance = 6 + 5 * MathF.Sin((float)Time.Now * 0.37f);
            _source.Node.Position = new(sin * distance, 0, cos * distance);
            // Draws the circle flattened, 20 units across and 9 up for each unit of distance: at
            // 11 that is 220 and 99. The middle is the centre of the listener's label less half
            // the bell, 280 - 14 and 156 - 14.
            UINode.AnchoredPosition = new(266 + sin * distance * 20, -142 + cos * distance * 9);
            if (Time.Now < _nextRing) return;

            _nextRing = Time.Now + 0.6;
            _source.PlayOneShot(_ring);
        }

        /// <summary>
        /// The source's node is no child of this one, so it has to be removed by hand.
        /// </summary>
        protected override void OnDestroyed() => _source.Node.Destroy();

        static AudioClip MakeRing()
        {
            // Half a second at 48000 samples a second, shorter than the 0.6 between rings. Two
            // sine waves fade to under a hundredth by the end, and their sum stays below 0.56.
            var samples = new float[24000];
            for (var i = 0; i < samples.Length; i++)
                samples[i] = 0.4f * MathF.Exp(-i / 5000f) * (MathF.Sin(i * 0.23f) + 0.4f * MathF.Sin(i * 0.61f));
            return AudioClip.FromSamples("Ring", samples, 1, 48000);
        }
    }
}
