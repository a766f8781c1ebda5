/*
 * Tests how a ClipPlayer poses a small body, from single clips to cross fades under random calls.
 * The constructor builds Body, Hip and Hand. Walk makes a clip whose hip position equals its time
 * in seconds, so tests read the time off the pose, while Hold sets up constant poses with chosen
 * weights. Add registers a clip under a key, PlayNow or CrossFade starts it, and Step moves the
 * frames. The random test compares the player with Rule, which computes state, weight and time
 * from when things began.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class ClipPlayerTests : EngineTest
{
    // Every length and time below is a whole number of these, so that sums are exact.
    const float Frame = 1 / 32f;

    readonly Node _hip;
    readonly Node _hand;
    readonly ClipPlayer _player;

    public ClipPlayerTests()
    {
        _hand = new Node("Hand");
        _hip = new Node("Hip") { Children = { _hand } };
        _player = new Node("Body") { Children = { _hip } }.Add<ClipPlayer>();
    }

    [Fact]
    public void AClipMovesWhatItFindsByNameAndNumbersOfComponents()
    {
        var eye = _hand.Add<Eye>();
        // Keys lie 1/30 second apart, so the time 0.05 is place 1.5: the value is halfway between
        // 3 and 5. The shorter tracks have ended and hold their last key. Tail matches no node and
        // is passed over, and the track without a node name moves the player's own node.
        var clip = new Clip
        {
            Length = 0.1f,
            Tracks =
            [
                new() { Node = "Tail", Positions = [Vector3.One] },
                new() { Node = "Hand", Values = [1, 3, 5, 7], ValueName = "width" },
                new() { Node = "Hand", Scales = [new(4)] },
                new() { Node = "Hip", Rotations = [Turn(170), Turn(190)] },
                new() { Positions = [new(0), new(3)] },
            ],
        };

        clip.Sample(_player.Node, 0.05f);

        Assert.Equal(("width", 4), (eye.Name, MathF.Round(eye.Value, 3)));
        Assert.Equal(new Vector3(4), _hand.LocalScale);
        Assert.Equal(190, _hip.LocalEulerAngles.Y, 0.01f);
        Assert.Equal(new Vector3(3), _player.Node.LocalPosition);
        clip.Sample(_player.Node, 1 / 60f);
        Assert.Equal(180, _hip.LocalEulerAngles.Y, 0.01f);
    }

    /// <summary>
    /// The routine puts the hip at -1, the pose overwrites that, and OnLateFrame sees the pose
    /// before it sets 99. Any other order would leave another number in Seen or in the hip.
    /// </summary>
    [Fact]
    public void RoutinesComeBeforeThePoseAndLateCallsAfterIt()
    {
        Play(Walk("walk"));
        var head = _hip.Add<Head>();
        head.StartRoutine(head.Look());
        Step(seconds: Frame);
        Step(seconds: Frame);
        Assert.Equal((2 * Frame, 99), (MathF.Round(head.Seen, 5), _hip.LocalPosition.X));
    }

    [Fact]
    public void WalkingAsksForTheSameCrossFadeEveryFrame()
    {
        Play(Walk("idle"));
        _player.Add(Walk("run", 1), "run");
        for (var frame = 1; frame <= 60; frame++)
        {
            // Asking again must restart neither the fade nor the clip. The weight grows by 1/8 a
            // frame, so from frame 8 on run has all of it and idle has stopped.
            _player.CrossFade("run", 0.25f);
            Step(seconds: Frame);
            Assert.Equal(Math.Min(frame * Frame / 0.25f, 1), _player["run"]!.Weight);
            Assert.Equal(frame * Frame % 1, _player["run"]!.Time);
            Assert.Equal(frame < 8, _player.IsPlaying("idle"));
        }

        // Back on the way: the fade turns round where it stands.
        _player.CrossFade("idle", 0.25f);
        // Four frames bring both weights to 0.5. One frame back the other way adds 1/8 to run:
        // 0.625 and 0.375.
        Step(4, Frame);
        _player.CrossFade("run", 0.25f);
        Step(seconds: Frame);
        Assert.Equal((0.625f, 0.375f), (_player["run"]!.Weight, _player["idle"]!.Weight));
    }

    [Fact]
    public void WeightsCountByTheirShareAndWithoutAnyThePoseStays()
    {
        // The weights add up to 0.76 only, so the result is divided by that sum: 11.6 / 0.76 is
        // about 15.26.
        Hold("left", at: 10, weight: 0.36f);
        Hold("right", at: 20, weight: 0.4f);
        _player.Sample();
        Assert.Equal((3.6f + 8) / 0.76f, _hip.LocalPosition.X, 0.001f);

        // The same turn has two signs: mixed, limbs would turn the long way round.
        Hold("ahead", Turn(10));
        Hold("aside", -Turn(20));
        _player.Sample();
        Assert.Equal(15, _hip.LocalEulerAngles.Y, 0.1f);

        // With no weight at all there is no share to count by. The hip must keep the 5 set by hand
        // and not fall to zero, and the same goes for a stopped player.
        foreach (var state in _player.States) state.Weight = 0;
        _hip.LocalPosition = new(5, 0, 0);
        Step();
        Assert.Equal(5, _hip.LocalPosition.X);
        _player.Stop();
        Step();
        Assert.Equal(5, _hip.LocalPosition.X);
    }

    [Fact]
    public void AStateSetByHandStandsStillAtItsTime()
    {
        Play(Walk("idle"));
        // Even after this call, the zero weight set by hand below mustn't rise again. With speed 0
        // the skill stays at 0.5 through all five frames.
        _player.CrossFade("idle", 1);
        var state = _player.Add(Walk("skill"), "skill");
        (state.Enabled, state.Time, state.Speed, state.Weight) = (true, 0.5f, 0, 1);
        _player["idle"]!.Weight = 0;
        Step(5);
        Assert.Equal(0.5f, _hip.LocalPosition.X);
        Assert.Equal(0, _player["idle"]!.Weight);
    }

    [Fact]
    public void AtItsEndAClipStopsOrHolds()
    {
        _player.Add(Walk("once", 1, ClipWrap.Once), "once");
        _player.Add(Walk("hold", 1, ClipWrap.Hold), "hold");
        _player.PlayNow("once");
        // 32 frames make up the whole second. The frame that reaches the end stops the clip and
        // resets its time without posing, so the hip stays where frame 31 put it.
        Step(32, Frame);
        Assert.Equal((false, 0), (_player.IsPlaying("once"), _player["once"]!.Time));
        Assert.Equal(1 - Frame, _hip.LocalPosition.X, 0.001f);

        _player.PlayNow("hold");
        Step(50, Frame);
        Assert.True(_player.IsPlaying("hold"));
        Assert.Equal(1, _hip.LocalPosition.X, 0.001f);
    }

    /// <summary>
    /// The key identifies a state, not the clip's name. The same clip under the same key gives back
    /// the state it already has, and asking for the bare name finds nothing and logs an error.
    /// </summary>
    [Fact]
    public void TwoClipsOfOneNameNeedTwoKeys()
    {
        var (first, second) = (Walk("attack"), Walk("attack"));
        var state = _player.Add(first, "attack_1");
        state.Time = 0.5f;
        Assert.Same(state, _player.Add(first, "attack_1"));
        Assert.NotSame(state, _player.Add(second, "attack_2"));
        Assert.Equal([first, second], _player.States.Select(state => state.Clip));
        _player.CrossFade("attack", 0.2f);
        Assert.Equal(1, Errors);
    }

    [Fact]
    public void ACopyPlaysItsOwnClipFromTheFirstPictureOn()
    {
        var template = Templates.Build(() =>
        {
            var node = new Node("Bird") { Children = { new Node("Hip") } };
            node.Add(new ClipPlayer { Clip = Walk("fly", 1) });
            return node;
        });
        var copy = template.Copy();
        Step(seconds: Frame);
        Assert.Equal(Frame, copy.FindBelow("Hip")!.LocalPosition.X, 0.001f);
    }

    [Fact]
    public void AClipKeepsItsMotionInABundleUnlessItIsDamaged()
    {
        var clip = Walk("walk", 1);
        var copy = Store(clip)!;
        copy.Sample(_player.Node, 0.5f);
        Assert.Equal((0.5f, ClipWrap.Loop, 1), (_hip.LocalPosition.X, copy.Wrap, copy.Length));
        // One NaN among the positions, or an endless length, is enough for reading to give null
        // instead of a clip.
        clip.Tracks[0].Positions![7].Y = float.NaN;
        Assert.Null(Store(clip));
        Assert.Null(Store(new() { Length = float.PositiveInfinity }));

        static Clip? Store(Clip clip)
        {
            var bundle = new BundleWriter();
            bundle.Add("clip", clip);
            return Bundle.ReadOne<Clip>("clip", bundle.ToArray());
        }
    }

    /// <summary>
    /// Three numbers in twenty call the player, and each call is mirrored in the rules; the other
    /// frames only let time pass. The fixed seed makes a failing run repeatable. Comparing for
    /// equality works because frames and fade times of 0, 0.25 and 0.5 are exact binary fractions.
    /// </summary>
    [Fact]
    public void WhateverIsCalledTheWeightsFollowTheRules()
    {
        var random = new Random(3);
        string[] keys = ["a", "b", "c", "d"];
        ClipWrap[] wraps = [ClipWrap.Loop, ClipWrap.Once, ClipWrap.Hold, ClipWrap.Loop];
        for (var i = 0; i < keys.Length; i++) _player.Add(Walk(keys[i], 1 + i, wraps[i]), keys[i]);
        var rules = keys.Select((_, i) => new Rule(1 + i, wraps[i])).ToArray();

        for (var (frame, now) = (0, 0f); frame < 5000; frame++, now += Frame)
        {
            var (i, seconds) = (random.Next(4), random.Next(3) / 4f);
            switch (random.Next(20))
            {
                case 0:
                    _player.CrossFade(keys[i], seconds);
                    for (var other = 0; other < 4; other++) rules[other].Fade(now, other == i, seconds);
                    break;
                case 1:
                    _player.PlayNow(keys[i]);
                    for (var other = 0; other < 4; other++) rules[other] = rules[other].From(now, other == i);
                    break;
                case 2:
                    _player[keys[i]]!.Stop();
                    rules[i] = rules[i].From(now, false);
                    break;
            }

            Step(seconds: Frame);
            // Step has moved the player to now + Frame, so the rules are settled and asked for
            // that same moment.
            foreach (var rule in rules) rule.Settle(now + Frame);
            for (var other = 0; other < 4; other++)
            {
                var (state, rule) = (_player[keys[other]]!, rules[other]);
                Assert.Equal((rule.IsOn, rule.WeightAt(now + Frame), rule.TimeAt(now + Frame)), (state.Enabled, state.Weight, state.Time));
            }
        }
    }

    static Quaternion Turn(float degrees) => Maths.FromEuler(new(0, degrees, 0));

    // The hip's place tells the time within the clip.
    static Clip Walk(string name, float length = 2, ClipWrap wrap = ClipWrap.Loop) => new()
    {
        Name = name,
        Length = length,
        Wrap = wrap,
        Tracks = [new() { Node = "Hip", Positions = [.. Enumerable.Range(0, (int)length * 30 + 1).Select(i => new Vector3(i / 30f, 0, 0))] }],
    };

    void Play(Clip clip)
    {
        _player.Add(clip, clip.Name);
        _player.PlayNow(clip.Name);
    }

    /// <summary>
    /// A single key holds the pose at any time. Enabled and Weight are set directly, so no fade
    /// alters the chosen weight.
    /// </summary>
    void Hold(string key, float at, float weight)
    {
        var state = _player.Add(new Clip { Length = 1, Tracks = [new() { Node = "Hip", Positions = [new(at, 0, 0)] }] }, key);
        (state.Enabled, state.Weight) = (true, weight);
    }

    void Hold(string key, Quaternion turn)
    {
        var state = _player.Add(new Clip { Length = 1, Tracks = [new() { Node = "Hip", Rotations = [turn] }] }, key);
        (state.Enabled, state.Weight) = (true, 1);
    }

    /// <summary>What a clip should do, told by when things began instead of step by step.</summary>
    sealed class Rule(float length, ClipWrap wrap)
    {
        float _start, _fadeStart, _fadeFrom, _fadeSpeed;

        public bool IsOn { get; private set; }

        public Rule From(float now, bool isOn) => new(length, wrap) { IsOn = isOn, _start = now, _fadeFrom = isOn ? 1 : 0 };

        public float WeightAt(float now) => !IsOn ? 0 : Math.Clamp(_fadeFrom + (now - _fadeStart) * _fadeSpeed, 0, 1);

        /// <summary>
        /// Only Loop wraps: 2.25 seconds into a clip of 1 are 0.25. Hold counts on beyond its
        /// length.
        /// </summary>
        public float TimeAt(float now) => !IsOn ? 0 : wrap == ClipWrap.Loop ? (now - _start) % length : now - _start;

        public void Fade(float now, bool isIn, float seconds)
        {
            if (!IsOn && !isIn) return;

            // A state that is on keeps its start, so its time runs on through the fade.
            if (!IsOn) _start = now;
            (_fadeFrom, _fadeStart) = (seconds == 0 ? 1 : IsOn ? WeightAt(now) : 0, now);
            // Set only now, since WeightAt above still needed the old speed. Fading out over 0.5
            // seconds gives -2 a second.
            _fadeSpeed = seconds == 0 ? 0 : (isIn ? 1 : -1) / seconds;
            IsOn = isIn || seconds > 0;
        }

        public void Settle(float now)
        {
            // Two ways to end: faded out to zero, or a Once clip that has run its length. A Hold
            // clip stays on until it is faded out or stopped.
            if (_fadeSpeed < 0 && WeightAt(now) == 0 || wrap == ClipWrap.Once && now - _start >= length) IsOn = false;
        }
    }

    sealed class Eye : Component, IClipTarget
    {
        public float Value;

        public void SetClipValue(string name, float value) => (Name, Value) = (name, value);
    }

    sealed class Head : Component
    {
        public float Seen;

        public System.Collections.IEnumerator Look()
        {
            while (true)
            {
                Node.LocalPosition = new(-1, 0, 0);
                yield return null;
            }
        }

        protected override void OnLateFrame()
        {
            Seen = Node.LocalPosition.X;
            Node.LocalPosition = new(99, 0, 0);
        }
    }
}
