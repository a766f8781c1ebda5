/*
 * Plays skills made of many tracks and effect components and checks that they act together, give
 * back what they changed and allocate nothing while running. The constructor gives the
 * surroundings and the line-up the same fog and lets the line-up note calls about the map, so a
 * test can compare the state after a skill with the state before. Two of the tests send their
 * timeline through LoadBack first, which writes it to a bundle and reads it again. The helpers at
 * the end build the camera shots and the effect database.
 */
using Tomoshibi.Engine;
using static Tomoshibi.Tests.SkillStage;

namespace Tomoshibi.Tests;

/// <summary>A skill that uses everything, loaded as the game loads it and played from its first frame to its last.</summary>
public sealed class WholeSkillTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly SkillStage _stage;
    /// <summary>
    /// Equal to what the line-up carries, so one comparison tells whether the fog has been
    /// restored.
    /// </summary>
    readonly Fog _fog = new(true, Color.White, FogMode.Linear, 0.1f, 5, 50);
    readonly List<string> _map = [];

    public WholeSkillTests()
    {
        Runtime.Start();
        _stage = new();
        Surroundings.Fog = _fog;
        (_stage.LineUp.fog, _stage.LineUp.fogColor, _stage.LineUp.fogMode) = (_fog.Enabled, _fog.Color, _fog.Mode);
        (_stage.LineUp.fogDensity, _stage.LineUp.fogStartDistance, _stage.LineUp.fogEndDistance) = (_fog.Density, _fog.Start, _fog.End);
        _stage.LineUp.supportSkillName = "灯の歌　Lv3";
        // Stands in for the map: notes each request, such as "hidden flat", and answers with the
        // visibility asked for.
        _stage.LineUp.mapVisible = (visible, flat) =>
        {
            _map.Add($"{(visible ? "shown" : "hidden")}{(flat ? " flat" : "")}");
            return visible;
        };
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void EverythingActsAndEverythingIsGivenBack()
    {
        // The friend is neither attacker nor target, which makes it the one that
        // NoneFocusAndTargetUnits fades.
        var (attacker, bystander) = (_stage.Attacker.Unit, new Actor("Friend", new(4, 0, -3)).Unit);
        _stage.LineUp.playerUnits = [attacker, bystander];
        TimelineBridge.SetCutinRoot(new Node("Cut-ins"));
        // The list holds one cut-in while the effect asks for type 99; Face is expected all the
        // same. Its TLTotalDamagePopup is what adds "total" to the attacker's calls.
        TimelineBridge.SetCutinList(new Node().Add(new CutinList { m_CutinPrefabs = [Template("Face", new TLTotalDamagePopup())] }));
        LoadDatabase();
        var name = new Text();
        var caption = new UINode("Caption") { Components = { name } };
        // Each component changes something that is checked below at 0.7, which is 0.2 into the
        // effect. The fade of 0.2 is then complete and that of 0.4 half done, hence 0 for the
        // friend and 0.5 for the attacker.
        var effect = Template("Light",
            new TLSetSupportSkillName { m_Text = name },
            new TLShowSkillDome { m_EffectId = 3, m_flatBase = true },
            new TLShowCutin { CutinTypeId = 99 },
            new TLUnitFadeOut { m_SelectType = TLUnitFadeOut.SelectType.NoneFocusAndTargetUnits, fadeOutTime = 0.2f, fadeInTime = 0.2f },
            new TLSubUnitSwitch { fadeOutTime = 0.4f },
            new TLFogColor { fog = true, fogColor = Color.Black },
            new TLGlobalColor { m_TargetColor = new(1, 0, 0), m_Power = Curve.Linear(0, 0, 1, 1) },
            new TLKnockback { m_KnockbackType = TLKnockback.KnockbackType.Flinch });
        // The caption has to hang below the effect before LoadBack, so that the text m_Text points
        // to is written and read along with it.
        effect.Children.Add(caption);
        // Only the tracks are taken from the timeline read back, as Play wraps them in a new one.
        _stage.Play(LoadBack(new Timeline
        {
            Tracks =
            [
                new SkillEffectTrack { Clips = [Clip(new SkillEffectAsset { effect = effect }, 0.5, 1)] },
                new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset(), 1, 0.5), Clip(new SkillAttackAsset(), 1.5, 0.5)] },
            ],
        }).Tracks);

        Frames.Run(0.7);
        Assert.Equal((1, 0.5f, 0), (_stage.Targets[0].Unit.SheerOverride(), attacker.VisibleOverride(), bystander.SheerOverride()), Near);
        Assert.Equal((Color.Black, "hidden flat"), (Surroundings.Fog.Color, _map.Single()));
        Assert.Equal(["enter", "total"], _stage.Attacker.Calls);
        // This text was read from the bundle, so it is looked up in the scene; the local variable
        // name still holds the one from before.
        Assert.Equal("灯の歌　Lv3", Node.FindComponent<Text>()!.Value);
        Assert.NotNull(Node.Find("Dome"));
        Assert.Equal("Cut-ins", Node.Find("Face")!.Parent!.Name);

        // Goes on to 2.7. The effect ends at 1.5 and the second attack at 2, so by then the skill
        // is over and the fades have been undone.
        Frames.Run(2);
        Assert.Equal((1, 1, 1), (_stage.Targets[0].Unit.SheerOverride(), attacker.VisibleOverride(), bystander.SheerOverride()), Near);
        Assert.Equal((_fog, "shown flat"), (Surroundings.Fog, _map[^1]));
        Assert.Equal(["enter", "total", "hit 0", "hit 0", "leave"], _stage.Attacker.Calls);
        // The chain is null only if none of the three is found.
        Assert.Null(Node.Find("Light") ?? Node.Find("Dome") ?? Node.Find("Face"));
        Assert.False(TimelineBridge.NowPlaying());
    }

    [Fact]
    public void TracksOfAllTenKindsPlayTogether()
    {
        var rig = CameraController.instance!;
        var camera = rig.CurrentCamera()!;
        var (attacker, beast) = (_stage.Attacker.Unit, new Actor("Beast", new(0, 0, -5)));
        attacker.subUnits = [beast.Unit];
        // Begins at 0.5 of an inner timeline that starts at 2, so its hit falls at 2.5, after the
        // attacker's own at 1.
        var bite = new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { damageEffectGroupId = 9 }, 0.5)] };
        var roar = new Timeline { Tracks = [bite] };
        var place = new SkillPositionAsset { skillType = UnitSkillMotionTemplate.SKILLTYPE.FaceToFace, escapeTime = 0.5f };
        var leap = new Clip { Length = 1, Tracks = [new() { Node = "Hip", Positions = [new(0, 4, 0)] }] };
        // The three camera clips overlap on purpose: the focus shot runs from 0 to 3, the path
        // shot from 0 to 1 and the prefab shot from 0.5 to 2. Which one films at a given moment
        // shows their order of precedence.
        var timeline = LoadBack(new Timeline
        {
            Tracks =
            [
                new SkillFrameTrack { Clips = [Clip(new SkillFrameAsset(), 0, 4)] },
                new SkillPositionTrack { Clips = [Clip(place, 0, 4)] },
                new SkillAnimationTrack { Clips = [Clip(new SkillAnimationAsset { animation = leap }, 0, 4)] },
                new SkillFocusCameraTrack { Clips = [Clip(new SkillFocusCameraAsset { focusCamera = FocusShot() }, 0, 3)] },
                new SkillPathCameraTrack { Clips = [Clip(new SkillPathCameraAsset { pathCamera = BattleCameraTests.Shot(new(5, 1, 0)) })] },
                new SkillPrefabCameraTrack { Clips = [Clip(new SkillPrefabCameraAsset { prefabCamera = AnimatedShot() }, 0.5, 1.5)] },
                new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { damageEffectGroupId = 1 }, 1)] },
                new SkillEffectTrack { Clips = [Clip(new SkillEffectAsset { effect = Template("Spark") }, 1)] },
                new SkillSubTimelineTrack { Clips = [Clip(new SkillSubTimelineAsset { timeline = roar }, 2, 1.5)] },
                new SkillTimeDilationTrack { Clips = [Clip(new SkillTimeDilationAsset { timeScale = 0.5f }, 3, 0.5)] },
            ],
        });
        Frames.Run(Frames.Length);
        TimelineBridge.Play(timeline, _stage.LineUp);

        // The rig moves the timeline on by itself. Each shot films until one above it begins.
        Frames.Run(0.3);
        // At 0.3 the path shot films rather than the focus shot that began with it, and its point
        // (5, 1, 0) is taken relative to the attacker.
        Assert.InRange(Vector3.Distance(attacker.Node.ToWorld(new(5, 1, 0)), camera.Node.Position), 0, 0.01f);
        Frames.Run(0.95);
        // At 1.25 the prefab shot is 0.75 into a clip of 1.5 seconds. Its one-second animation is
        // spread over the clip and so stands at its middle: 25 degrees and a height of 2, not the
        // 22.5 and 3 of unstretched time.
        Assert.Equal((25, 2), (MathF.Round(rig.GetCameraPos().Fov, 2), MathF.Round(camera.Node.Position.Y, 2)));
        Assert.InRange(Vector3.Distance(new(-1, 0, 2), attacker.Node.Position), 0, 0.01f);
        Assert.Equal(4, _stage.Attacker.Hip.LocalPosition.Y);
        Assert.NotNull(Node.Find("Spark"));
        Frames.Run(1);
        // At 2.25 the path and prefab shots are over, so the focus shot beneath them remains.
        Assert.IsType<CFFocusCamera>(rig.GetLayer(2));
        Assert.Null(rig.GetLayer(8));

        // Up to 4.75 altogether. The skill is 4 long, which leaves room even if the half-speed
        // clip, 0.5 long, takes a whole second.
        Frames.Run(2.5);
        Assert.False(TimelineBridge.NowPlaying());
        Assert.Equal(["enter", "hit 1", "hit 9", "leave"], _stage.Attacker.Calls);
        Assert.Equal(["enter", "leave"], beast.Calls);
        Assert.Equal(_stage.LineUp.attackPosture.basePosition, attacker.Node.Position);
        // Covers the layers 0 to 8, so no shot is left in the rig.
        Assert.All(Enumerable.Range(0, 9), layer => Assert.Null(rig.GetLayer(layer)));
    }

    [Fact]
    public void HoweverASkillIsPlayedAndCutOffNothingStaysBehind()
    {
        // Fixed, so a failing round comes up again at the same number.
        var random = new Random(8);
        var attacker = _stage.Attacker.Unit;
        attacker.subUnits = [new Actor("Beast", new(0, 0, -5)).Unit];
        var arrow = new JustInTimeBullet();
        Template("Arrow", arrow);
        var effect = Template("Light",
            new TLBulletEffect { bullet2 = arrow },
            new TLUnitFadeOut { m_SelectType = TLUnitFadeOut.SelectType.FocusAndTargetUnits, fadeOutTime = 0.3f },
            new TLSubUnitSwitch { fadeInTime = 0.3f },
            new TLFogColor { fogDensity = 9 });
        var inner = new Timeline { Tracks = [new SkillEffectTrack { Clips = [Clip(new SkillEffectAsset { effect = effect })] }] };
        // Functions rather than finished assets, so each clip drawn gets an asset of its own with
        // freshly drawn types.
        Func<ClipAsset>[] kinds =
        [
            () => new SkillAttackAsset { bullet = arrow },
            () => new SkillEffectAsset { effect = effect, type = (UnitMotionTemplate.EffectType)random.Next(11), id = "Hip" },
            () => new SkillPositionAsset { skillType = (UnitSkillMotionTemplate.SKILLTYPE)random.Next(8) },
            () => new SkillPathCameraAsset { pathCamera = BattleCameraTests.Shot(Vector3.One) },
            () => new SkillFocusCameraAsset { focusCamera = FocusShot() },
            () => new SkillSubTimelineAsset { timeline = inner },
        ];
        Frames.Run(0.1);
        // Counted after the set-up has settled; each round must come back to this number.
        var nodes = Scenes.Active.Roots.Count;
        var director = TimelineBridge.instance!.mainPlayableDirector!;
        for (var round = 0; round < 300; round++)
        {
            // The query is lazy and draws from random as it runs. It is spread once, on the next
            // line; reading it a second time would give other clips and shift the rounds that
            // follow.
            var clips = Enumerable.Range(0, 5)
                .Select(_ => Clip(kinds[random.Next(kinds.Length)](), random.Next(8) / 4.0, random.Next(1, 8) / 4.0));
            // Clips of every kind share one track here, so a clip's behaviour may not depend on
            // the type of its track.
            _stage.Play(new SkillEffectTrack { Clips = [.. clips] });
            // Between 0 and 7 jumps, forwards or backwards. About half of them are followed by a
            // real frame, so clips are also left and entered with no frame in between.
            for (var jump = random.Next(8); jump > 0; jump--)
            {
                director.Time = random.NextDouble() * director.Duration;
                director.Evaluate();
                if (random.Next(2) == 0) Frames.Run(Frames.Length);
            }

            // Cuts the skill off wherever it happens to be, also when it was never moved.
            director.Stop();
            // Gives nodes that are being destroyed the frames to disappear before the roots are
            // counted.
            Frames.Run(0.2);
            Assert.Equal(nodes, Scenes.Active.Roots.Count);
            Assert.Equal((1, 1, 1), (attacker.SheerOverride(), attacker.VisibleOverride(), _stage.Targets[0].Unit.SheerOverride()));
            Assert.Equal((_stage.LineUp.attackPosture.basePosition, _fog), (attacker.Node.Position, Surroundings.Fog));
            // The list is not cleared between rounds, so it must grow by exactly one "enter",
            // however often the time jumped.
            Assert.Equal(round + 1, _stage.Attacker.Calls.Count(call => call == "enter"));
        }
    }

    [Fact]
    public void AFrameOfASkillAllocatesNothing()
    {
        var spark = Template("Spark", new ParticleSystem(), new TLGlobalColor(), new TLIdleRelax(), new TLUnitFadeOut(), new TLFogColor());
        var bullet = new JustInTimeBullet();
        Template("Arrow", bullet);
        _stage.Play(
            new SkillEffectTrack { Clips = [Clip(new SkillEffectAsset { effect = spark, type = UnitMotionTemplate.EffectType.Targets })] },
            new SkillAttackTrack { Clips = [Clip(new SkillAttackAsset { bullet = bullet })] },
            new SkillAnimationTrack { Clips = [Clip(new SkillAnimationAsset { animation = new() { Length = 1 } })] },
            new SkillPositionTrack { Clips = [Clip(new SkillPositionAsset())] },
            new SkillTimeDilationTrack { Clips = [Clip(new SkillTimeDilationAsset())] },
            new SkillFrameTrack { Clips = [Clip(new SkillFrameAsset())] });
        // The first 0.2 seconds create the effect and the bullets and let methods be compiled,
        // which allocates and must not be measured.
        for (var i = 0; i < 20; i++) TimelineBridge.CameraUpdate(0.01f);

        // The measured steps run from 0.2 to 0.4, well inside the one-second clips, so none begins
        // or ends meanwhile. The counter covers this thread alone, so the work of others does not
        // disturb it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++) TimelineBridge.CameraUpdate(0.01f);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static CFFocusCamera FocusShot()
    {
        var shot = new CFFocusCamera();
        Template("Focus", shot);
        // The component serves as the reference to the template it has just been put on.
        return shot;
    }

    /// <summary>Rises from 0 to 4 in a second, and narrows from 30 to 20 degrees.</summary>
    static CFPrefabCamera AnimatedShot()
    {
        var (anchor, focus) = (new Node("Anchor"), new Node("Focus"));
        // 31 keys at 30 a second fill the one-second clip: key 15 gives a height of 15 × 4 / 30 =
        // 2 and a view of 30 - 15 / 3 = 25 degrees. The second track names a value of the shot
        // instead of a node.
        var shot = new CFPrefabCamera
        {
            m_Anchor = anchor,
            m_Focus = focus,
            m_Animation = new()
            {
                Length = 1,
                Tracks =
                [
                    new() { Node = "Anchor", Positions = [.. Enumerable.Range(0, 31).Select(i => new Vector3(0, i * 4 / 30f, -1))] },
                    new() { Values = [.. Enumerable.Range(0, 31).Select(i => 30 - i / 3f)], ValueName = "m_Fov" },
                ],
            },
        };
        var root = Template("Animated", shot);
        // The shot refers to both nodes, and its animation looks for "Anchor" by name, so they
        // have to lie below the template's root.
        root.Children.Add(anchor);
        root.Children.Add(focus);
        return shot;
    }

    /// <summary>
    /// Serves Assert.Equal as comparer: the differences of the three numbers together must stay
    /// below 0.01.
    /// </summary>
    static bool Near((float, float, float) left, (float, float, float) right) =>
        Math.Abs(left.Item1 - right.Item1) + Math.Abs(left.Item2 - right.Item2) + Math.Abs(left.Item3 - right.Item3) < 0.01f;

    /// <summary>
    /// Supplies the entry with id 3 that TLShowSkillDome asks for. The content has to be published
    /// before Initialize looks for it, and the answer may take some frames, so the skill must not
    /// be played earlier.
    /// </summary>
    static void LoadDatabase()
    {
        TestContent.Add("EffectDatabase", new EffectDatabase { effect = [new() { id = 3, effectPrefab = Template("Dome") }] });
        TestContent.Publish();
        var isLoaded = false;
        EffectDatabase.Initialize(() => isLoaded = true);
        Frames.Until(() => isLoaded);
    }

    static Timeline LoadBack(Timeline timeline)
    {
        // The reader has to know the types of tracks and assets by the time the bundle is read.
        ContentTypes.RegisterFrom(typeof(SkillAttackTrack).Assembly);
        var bundle = new BundleWriter();
        bundle.Add("Skill", timeline);
        return Bundle.ReadOne<Timeline>("Skill", bundle.ToArray())!;
    }
}
