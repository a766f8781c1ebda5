using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Battles from the real tables, from the loading screen to their end, without a window.</summary>
public sealed class WholeBattleTests : IDisposable
{
    /// <summary>In place of a place: the unit waits beside the field.</summary>
    const int Substitute = -1;

    readonly TestFolders _folders = new();
    readonly List<string> _errors = [];

    public void Dispose()
    {
        StageLoader.DebugUnitIds = null;
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void ABattleIsFoughtToItsEnd()
    {
        Start(seed: 1);
        Open(10100);
        Fight();
        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, Battlefield.instance!.GetGameStatus());
        // Models are missing in the test's folder. That is logged, and the battle goes on.
        Assert.DoesNotContain(_errors, static error => !error.Contains("odel"));
    }

    /// <summary>The first time takes the device a quarter of a second, which would be seen in a fight.</summary>
    [Fact]
    public void ThePartyIsDrawnSeeThroughWhileTheBattleLoads()
    {
        Start(seed: 1);
        Open(10203);
        FightUntil(static () => Battlefield.instance?.GetPlayers() is [var first, ..] && first.SheerOverride() < 1);
        var camera = CameraController.instance!.CurrentCamera()!;
        Assert.All(Battlefield.instance!.GetPlayers(), unit => Assert.True(camera.WorldToViewport(unit.boneTarget!.Position) is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 }));
    }

    /// <summary>From the test menu. Testers see how long both sides wait, when everybody acts again, and the picture of who attacks; or fold it all away.</summary>
    [Fact]
    public void TestersSeeMoreAndCanWinAtOnce()
    {
        (ServerAddress.noDebug, StageLoader.DebugTestWave) = (false, true);
        try
        {
            Begin(10203);
            var panel = Node.FindComponent<BattleDebugPanel>()!;
            var friend = Battlefield.instance!.GetPlayers()[0];
            var gauge = $"{friend.baseAgility} / {friend.turnAgility} / {friend._Agility} / {friend.vitality}";
            FightUntil(() => Node.FindComponents<UnitHUD>().Exists(plate => plate.m_DebugText!.Value == gauge));
            panel.OnSwitchDebugPlate();
            Assert.False(panel.m_TestAreaPlate.Active);

            Fight();
            Assert.Equal(Battlefield.GAMESTATUS.VICTORY, Battlefield.instance.GetGameStatus());
            Assert.DoesNotContain(Battlefield.instance.GetEnemies(0), static enemy => enemy.isDead);
        }
        finally
        {
            (ServerAddress.noDebug, StageLoader.DebugTestWave) = (true, false);
        }
    }

    [Fact]
    public void TheWaitOfASideIsRoundedUp()
    {
        Start(seed: 1);
        Open(10203);
        var line = new UINode("Line") { Persistent = true }.Add(new Text());
        line.Node.Add(new TeamCoolTimeText { m_Text = line, m_PlayerSide = true });
        FightUntil(IsInWave);
        Assert.Equal("P\n0", line.Value);

        StageInterfaceController.instance!.m_AutoSkill.SetSwitchOn(true);
        FightUntil(static () => Battlefield.instance!.GetGameWave() is NormalGameWave { PlayersCoolDown: > 0.1f and < 0.5f });
        Assert.Equal("P\n1", line.Value);
    }

    /// <summary>The battle stands still for each lesson, and goes on when the player has done what it says.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFirstBattleTeachesOneThingAfterTheOther(bool isNewPlayer)
    {
        var said = new List<string>();
        StartFirstBattle(firstPlace: 0, isNewPlayer);
        FightUntil(Listen);
        var tutorial = BattleTutorialController.Instance!;
        FightUntil(() => tutorial._RestrictCanvas.Active);
        var (skill, other) = (Skill(1), Skill(2));
        Assert.Equal((false, true), (skill.ClickIgnore, other.ClickIgnore));
        for (var i = 0; i < 30; i++) Runtime.Step(1 / 30.0);
        Assert.Equal(0, Time.Scale);

        skill.Clicked.Invoke();
        for (var i = 0; i < 4; i++) Runtime.Step(1 / 30.0);
        // A second tap must not take the reservation back.
        if (!skill.ClickIgnore) skill.Clicked.Invoke();
        FightUntil(() => !skill.ClickIgnore);
        Assert.False(other.ClickIgnore);
        // The button answers again only after the skill has been used.
        Assert.True(Battlefield.instance!.GetPlayers()[0].skill1CoolDown > 0);
        StageInterfaceController.instance!.m_AutoSkill.SetSwitchOn(true);
        FightUntil(() =>
        {
            Listen();
            return Battlefield.instance!.IsOver;
        });

        // A lesson after the skill might come too late: the skill can end the fight.
        Assert.Single(said.Distinct());
        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, Battlefield.instance!.GetGameStatus());

        bool Listen()
        {
            if (Node.FindComponent<TutorialMessageDialog>() is not { } message) return false;

            said.Add(message._MessageText.Value);
            message.OnClickClose();
            return true;
        }

        static UISA.ButtonSA Skill(int tag) =>
            (UISA.ButtonSA)Node.FindComponents<BattleTutorialTag>(includeInactive: true).Find(part => part.TagId == tag)!.TargetButton!;
    }

    /// <summary>With automatic skills on, the pupil's first skill waits until the lesson has had it pressed. Then it fires by itself again.</summary>
    [Fact]
    public void WhoeverLetsSkillsGoOffByThemselvesIsTaughtAllTheSame()
    {
        StartFirstBattle(firstPlace: 0);
        FightUntil(IsInWave);
        StageInterfaceController.instance!.m_AutoSkill.SetSwitchOn(true);
        var pupil = Battlefield.instance!.GetPlayers()[0];
        FightUntil(() =>
        {
            Node.FindComponent<TutorialMessageDialog>()?.OnClickClose();
            return BattleTutorialController.Instance!._RestrictCanvas.Active;
        });
        Assert.True(pupil.skill1CoolDown <= 0);

        ((UISA.ButtonSA)Node.FindComponents<BattleTutorialTag>().Find(static part => part.TagId == 1)!.TargetButton!).Clicked.Invoke();
        FightUntil(() => pupil.skill1CoolDown > 0);
        Assert.Null(BattleTutorialController.Instance!.Pupil);
    }

    /// <summary>The attack under way can fell two enemies. If no other was left, the skill that the lesson asks for would seem to do nothing.</summary>
    [Fact]
    public void TheLessonOfTheSkillWaitsForThreeEnemies()
    {
        StartFirstBattle(firstPlace: 0);
        var field = Battlefield.instance!;
        field.GetPlayers()[0].skill1CoolDown = 0;

        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is not null);
        Assert.Equal((1, false), (field.waveIndex, field.GetEnemies(1).Exists(static enemy => enemy.isDead)));
    }

    /// <summary>If the pupil had just used the skill, the lesson would call a dark button shining, and ask for a skill that holds up all others.</summary>
    [Fact]
    public void TheLessonOfTheSkillWaitsForWhomItSpeaksOf()
    {
        StartFirstBattle(firstPlace: 0, isNewPlayer: false);
        var field = Battlefield.instance!;
        var friends = field.GetPlayers();
        // The list has a guest last, whatever their place: the pupil need not be the first.
        friends.Reverse();
        foreach (var friend in friends) friend.skill1CoolDown = 1000;
        FightUntil(() => field.waveIndex == 1 && IsInWave());
        (friends[^1].skill1CoolDown, friends[0].skill1CoolDown) = (1, 0);
        var wave = (NormalGameWave)field.GetGameWave()!;
        wave.SkillRsvrSet(friends[1], 0);

        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is not null);
        Assert.True(friends[^1].skill1CoolDown <= 0);

        // What is asked for comes at once, though a skill that isn't ready was reserved before.
        PressAsTold();
        Assert.Equal(0, wave.SkillRsvrIndex(friends[^1], 0));
    }

    /// <summary>The companion's help can win the fight before any first skill is ready, and new players tap buttons that are still dark.</summary>
    [Fact]
    public void TheLessonOfTheSkillComesHoweverQuickTheFightIsAndWhateverWasPressed()
    {
        StartFirstBattle(firstPlace: 0);
        var field = Battlefield.instance!;
        var (pupil, other) = (field.GetPlayers()[0], field.GetPlayers()[1]);
        pupil.skill1CoolDown = other.skill1CoolDown = 1000;
        Wave().SkillRsvrSet(pupil, 0);
        FightUntil(() => pupil.skill1CoolDown <= 0);
        // The message takes a few frames to open.
        Wave().SkillRsvrSet(other, 0);

        FightUntil(() => Node.FindComponent<TutorialMessageDialog>() is not null || field.IsOver);
        Assert.False(field.IsOver);
        PressAsTold();
        Assert.Equal(0, Wave().SkillRsvrIndex(pupil, 0));
        FightUntil(() => pupil.skill1CoolDown > 0 || field.IsOver);
        Assert.False(field.IsOver);

        NormalGameWave Wave() => (NormalGameWave)field.GetGameWave()!;
    }

    /// <summary>Who comes back in the last wave has read nothing yet, and may tap skills all the time. While one is due, lessons wait.</summary>
    [Fact]
    public void TheLessonOfTheSkillComesThoughOthersAreDueFromTheStart()
    {
        OpenFirstBattle(firstPlace: 0);
        FightUntil(static () => Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.WAVESETUP);
        var field = Battlefield.instance!;
        foreach (var enemy in field.GetEnemies(0))
        {
            enemy.Damage(enemy.hp, noFlinch: true, skillKnockdown: false);
            enemy.CommitDamage();
        }

        FightUntil(() => field.waveIndex == 1);
        Assert.Null(Node.FindComponent<TutorialMessageDialog>());
        var frames = 0;
        FightUntil(() =>
        {
            if (Node.FindComponent<TutorialMessageDialog>() is { } message) message.OnClickClose();
            else if (frames++ % 10 == 0) TapSkills();
            return BattleTutorialController.Instance is { _RestrictCanvas.Active: true } || field.IsOver;
        });
        Assert.False(field.IsOver);

        void TapSkills()
        {
            foreach (var friend in field.GetPlayers().Skip(1))
            {
                friend.skill1CoolDown = 0;
                if (field.GetGameWave() is NormalGameWave wave && wave.SkillRsvrIndex(friend, 0) < 0) wave.SkillRsvrSet(friend, 0);
            }
        }
    }

    /// <summary>Reads the lesson of the skill, and does what it says.</summary>
    void PressAsTold()
    {
        Node.FindComponent<TutorialMessageDialog>()!.OnClickClose();
        FightUntil(static () => BattleTutorialController.Instance!._RestrictCanvas.Active);
        Node.FindComponents<BattleTutorialTag>().Find(static part => part.TagId == 1)!.TargetButton!.Clicked.Invoke();
    }

    /// <summary>Whoever comes back later may have left the first place empty: there is nothing to press, and nothing to say.</summary>
    [Fact]
    public void ALessonAboutNobodyIsLeftOut()
    {
        StartFirstBattle(firstPlace: 1);
        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is not null || Battlefield.instance is { IsOver: true });
        Assert.Null(Node.FindComponent<TutorialMessageDialog>());
    }

    /// <summary>The first lesson, on whom to aim at, has been heard.</summary>
    void StartFirstBattle(int firstPlace, bool isNewPlayer = true)
    {
        OpenFirstBattle(firstPlace, isNewPlayer);
        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is not null);
        Node.FindComponent<TutorialMessageDialog>()!.OnClickClose();
        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is null);
    }

    /// <summary>Three of the party stand in the formation, from a place on.</summary>
    void OpenFirstBattle(int firstPlace, bool isNewPlayer = true)
    {
        Start(seed: 1, isTaught: true);
        Player.Debug_OfflineSetupForBattleTest();
        // Both sides last until the first skill is ready.
        foreach (var unit in Player.units!) unit.level = 1;
        foreach (var enemy in MstMapEnemy.instance.list) enemy.level = 8;
        SetParty([firstPlace, firstPlace + 1, firstPlace + 2]);
        if (isNewPlayer) TestTutorial.Begin((TutorialCommandType.WaitQuestFinish, ""));
        Load(10100);
    }

    /// <param name="places">Where the player's first units stand in the formation, from 0, or <see cref="Substitute"/>.</param>
    static void SetParty(int[] places)
    {
        var formation = MstFormation.instance.list[0];
        StageLoader.DebugUnitIds = [.. Player.units!.Take(places.Length).Select(static unit => unit.id)];
        StageLoader.DebugUnitPosIdx = Array.ConvertAll(places, static place => place + 1);
        StageLoader.DebugUnitPosXs = Array.ConvertAll(places, place => BattleStartManager.GetFormationX(formation, place));
        StageLoader.DebugUnitPosZs = Array.ConvertAll(places, place => BattleStartManager.GetFormationZ(formation, place));
    }

    /// <summary>A battle killed in its second wave goes on there, with everybody as they entered it.</summary>
    [Fact]
    public void AnInterruptedBattleGoesOnAtItsLastWave()
    {
        Start(seed: 1);
        Player.Debug_OfflineSetupForBattleTest();
        SetParty([0, 1, 2, Substitute]);
        Load(10110);
        FightUntil(static () => StageLoader.gameInfo is not null);
        var info = JsonMapper.FromJson<GameInfo>(JsonMapper.ToJson(StageLoader.gameInfo));
        FightUntil(IsInWave);
        ((NormalGameWave)Battlefield.instance!.GetGameWave()!).RequestSummonFriend = false;
        StageInterfaceController.instance!.m_SkillButtonFrames[0].OnButtonUnitChange();
        var fallen = Battlefield.instance.GetPlayers()[^1];
        fallen.Damage(fallen.hp, noFlinch: true, skillKnockdown: false);
        fallen.CommitDamage();
        FightUntil(IsInSecondWave);
        var party = Party();
        Runtime.Stop();

        Start(seed: 2);
        Player.Debug_OfflineSetup();
        (StageLoader.NoDebug, StageLoader.gameInfo, StageLoader.gameUnitInfo) = (true, info, GameUnitStateSave.LoadState(info));
        Scenes.Load(BattleStartManager.BattleScene);
        FightUntil(IsInWave);
        StageLoader.Clear();

        Assert.Equal(1, Battlefield.instance!.waveIndex);
        Assert.Equal(party, Party());
        // Who had fallen is off the field, and doesn't fall again.
        var dead = Battlefield.instance.GetPlayers().Single(static unit => unit.isDead);
        Assert.Equal((UnitControllerBase.State.Dead, true, 0), (dead.state, dead.DeadRetire, dead.VisibleOverride()));
        // The substitute had come in: it is seen, and whoever waits in its stead is not.
        Assert.All(Battlefield.instance.GetPlayers(), static unit => Assert.Equal(unit.isDead ? 0 : 1, unit.VisibleOverride()));
        Assert.Equal(0, Battlefield.instance.GetSupporter()!.VisibleOverride());

        static bool IsInSecondWave() =>
            Battlefield.instance is { waveIndex: 1 } field && field.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE;

        static List<(long, int)> Party() => Battlefield.instance!.GetPlayers().ConvertAll(static unit => (unit.entryUnit.id, unit.hp));
    }

    /// <summary>The fields lie far apart, and nobody shall wait before an empty one.</summary>
    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(1 / 8.0)]
    public void ThePartyLeapsToTheNextWaveUnseen(double frame)
    {
        Start(seed: 1);
        Open(10110);
        FightUntil(static () => Battlefield.instance is { waveIndex: 1 });
        var party = Battlefield.instance!.GetPlayers().FindAll(static unit => !unit.isDead);
        var leaps = 0;
        for (var time = 0.0; time < 2; time += frame)
        {
            var before = party.ConvertAll(static unit => (Place: unit.Node.Position, IsSeen: IsSeen(unit)));
            Runtime.Step(frame);
            foreach (var (unit, (place, wasSeen)) in party.Zip(before))
            {
                if (Vector3.Distance(place, unit.Node.Position) < 15) continue;

                leaps++;
                Assert.False(wasSeen);
            }
        }

        Assert.Equal(party.Count, leaps);

        static bool IsSeen(UnitController unit) =>
            CameraController.instance!.CurrentCamera()!.WorldToViewport(unit.Node.Position) is { Z: > 0, X: > 0 and < 1 };
    }

    [Fact]
    public void ATapOnAnEnemyChoosesIt()
    {
        Begin(10100);
        var enemy = Battlefield.instance!.GetEnemies(0)[0];
        var point = CameraController.instance!.CurrentCamera()!.WorldToScreen(enemy.Node.Position + new Vector3(0, 0.7f, 0));

        // Twice, as impatient fingers do.
        Tap(new(point.X, point.Y));
        Tap(new(point.X, point.Y));
        Assert.Equal(enemy, StageInterfaceController.instance!.GetDirectAttackTarget());

        Frames.Run(0.2);
        Tap(new(point.X, point.Y));
        Assert.Null(StageInterfaceController.instance.GetDirectAttackTarget());
    }

    [Fact]
    public void ADoubleTapOnASkillAsksForItOnce()
    {
        Begin(10203);
        var overlay = StageInterfaceController.instance!;
        var place = overlay.m_SkillButtonFrames.First(static frame => frame.GetUnit() is not null);
        var (unit, button) = (place.GetUnit()!, overlay.m_XSkill1Buttons[Array.IndexOf(overlay.m_SkillButtonFrames, place)].m_Button.UINode);
        unit.skill1CoolDown = 100;
        var point = button.GetInParents<Canvas>()!.WorldToScreen(button.Position);
        Tap(point);
        Tap(point);
        Assert.Equal(0, ((NormalGameWave)Battlefield.instance!.GetGameWave()!).SkillRsvrIndex(unit, 0));
    }

    /// <summary>Blows and seconds have their numbers. In the frames between them nothing is new.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MostFramesOfABattleAllocateNothing(bool isArena)
    {
        Start(seed: 1);
        if (isArena) OpenArena();
        else Open(10203);
        FightUntil(IsInWave);

        var frames = Enumerable.Range(0, 1000).Select(static _ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Runtime.Step(1 / 60.0);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }).ToArray();

        Assert.InRange(frames.Count(static bytes => bytes == 0), 700, 1000);
    }

    /// <summary>Some bosses are taller than the picture.</summary>
    [Fact]
    public void HowABossStandsIsAlwaysInThePicture()
    {
        Begin(10203);
        var plates = Node.FindComponents<UnitHUD>(includeInactive: true);
        var root = GameController.instance!.m_UnitHUDRoot!;

        foreach (var enemy in Battlefield.instance!.GetEnemies(0)) (enemy.entryUnit.boss, enemy.modelSize) = (true, 100);
        Runtime.Step(Frames.Length);

        Assert.All(plates, plate => Assert.True(plate.Node.LocalPosition.Y < root.Rect.Max.Y));
        Assert.Contains(plates, plate => plate.Node.LocalPosition.Y > root.Rect.Max.Y / 2);
    }

    /// <summary>They begin at the middle of the plate, and reach towards the other side.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, -1)]
    public void AllSignsOfWhoeverStandsAtTheEdgeAreInThePicture(bool isFriend, int side)
    {
        Begin(10203);
        GameController.instance!.OnPauseWithoutMenu();
        var unit = isFriend ? Battlefield.instance!.GetPlayers()[0] : Battlefield.instance!.GetEnemies(0)[0];
        var plate = Node.FindComponents<UnitHUD>().Find(plate => plate.m_HPBar.Color.G > 0 == isFriend)!;
        BuffFuntion[] functions = [BuffFuntion.Agility, BuffFuntion.BeTargeted, BuffFuntion.ReflectionDamage, BuffFuntion.AddPoison];
        unit.GetCurrentBuff().AddRange(functions.Select(static function => new UnitController.BuffData { buffFuntion = function }));
        var camera = CameraController.instance!.CurrentCamera()!;
        while (side * (camera.WorldToScreen(unit.Node.Position).X - camera.PixelRect.Center.X) < camera.PixelRect.Width / 2 - 60) unit.Node.Position += side * camera.Node.Right * 0.1f;
        Runtime.Step(Frames.Length);
        Runtime.Step(Frames.Length);

        // Each sign is 32 wide.
        Assert.InRange(side * plate.Node.LocalPosition.X, 200, GameController.instance.m_UnitHUDRoot!.Rect.Max.X - 4 * 32);
    }

    [Fact]
    public void OverAHeadStandsWhatMattersMost()
    {
        Start(seed: 1);
        Open(10203);
        FightUntil(static () => Node.FindComponents<UnitHUD>().Exists(static plate => plate.m_Root.Active));
        GameController.instance!.OnPauseWithoutMenu();
        var buffs = Battlefield.instance!.GetPlayers()[0].GetCurrentBuff();
        buffs.Clear();
        BuffFuntion[] functions = [BuffFuntion.Agility, BuffFuntion.WithstandHp, BuffFuntion.BeTargeted, BuffFuntion.ReflectionDamage, BuffFuntion.Agility, BuffFuntion.AddPoison];
        buffs.AddRange(functions.Select(static function => new UnitController.BuffData { buffFuntion = function }));
        buffs[3].cycleType = CycleType.Turn;
        Runtime.Step(Frames.Length);

        var signs = Node.FindComponents<UnitHUD>()[0].m_StateRoot.Children.Where(static sign => sign.Active).ToArray();
        var plate = Node.FindComponents<UnitHUD>()[0];
        string[] wanted =
        [
            .. new[] { BuffFuntion.AddPoison, BuffFuntion.ReflectionDamage, BuffFuntion.Agility, BuffFuntion.WithstandHp }
                .Select(function => Look(plate.m_StatePrefabs[(int)function]!)),
        ];
        Assert.Equal(wanted, signs.Select(Look));
        Assert.Equal(["", "", "2", ""], signs.Select(static sign => sign.GetInChildren<Text>()!.Value));

        static string Look(Node sign) => $"{sign.Get<UISA.ImageSA>()!.Color}";
    }

    [Fact]
    public void TheMenuShowsConditionsAlsoWhileASkillHidesThePlates()
    {
        Start(seed: 1);
        Open(10203);
        FightUntil(static () => Node.FindComponents<UnitHUD>().Exists(static plate => plate.m_Root.Active));
        StageInterfaceController.instance!.HUDDisable = true;
        GameController.instance!.OnButton_Pause();
        for (var frame = 0; frame < 5; frame++) Runtime.Step(Frames.Length);

        Assert.True(Node.FindComponent<BattleMenuTeamDetail>()!._UnitHUD.m_Root.Active);
    }

    [Fact]
    public void WhatManyGetAtOnceIsSaidOnce()
    {
        Start(seed: 1);
        Open(10203);
        FightUntil(static () => Node.FindComponents<UnitHUD>().Exists(static plate => plate.m_Root.Active));
        GameController.instance!.OnPauseWithoutMenu();
        var (overlay, friends) = (StageInterfaceController.instance!, Battlefield.instance!.GetPlayers());
        foreach (var popup in Node.FindComponents<DamagePopup>()) popup.Node.Destroy();
        Runtime.Step(Frames.Length);

        // After three words, a fourth is left out if the unit has a sign for it. A shorter cooldown has no sign, so its word is shown.
        foreach (var friend in friends) friend.GetCurrentBuff().Add(new() { buffFuntion = BuffFuntion.ReflectionDamage });
        BuffFuntion[] functions =
            [BuffFuntion.DefensePower, BuffFuntion.Agility, BuffFuntion.BeTargeted, BuffFuntion.ReflectionDamage, BuffFuntion.CoolTimeA, BuffFuntion.AddPoison];
        foreach (var function in functions)
            foreach (var friend in friends) overlay.ShowStatePopup(friend, function);
        overlay.ShowStatePopup(friends[0], BuffFuntion.AddPoison);
        Assert.Equal(5 * friends.Count, Node.FindComponents<StatePopup>().Count);
        Assert.Equal(["防御上昇", "速さ上昇", "挑発", "スキル加速", "猛毒"], Words());

        // Once the word has gone, the next popup of its kind has it again, though others still show their signs.
        Node.FindComponents<StatePopup>().Find(static popup => popup is { Word: "猛毒", Letters.Active: true })!.Node.Destroy();
        overlay.ShowStatePopup(friends[^1], BuffFuntion.AddPoison);
        Assert.Equal(["防御上昇", "速さ上昇", "挑発", "スキル加速", "猛毒"], Words());

        static IEnumerable<string> Words() => Node.FindComponents<StatePopup>().Where(static popup => popup.Letters.Active).Select(static popup => popup.Word);
    }

    /// <summary>Each is read, however close their units stand, and none trembles.</summary>
    [Fact]
    public void PlatesKeepApart()
    {
        Begin(10203);
        GameController.instance!.OnPauseWithoutMenu();
        var friends = Battlefield.instance!.GetPlayers();
        foreach (var friend in friends) friend.Node.Position = friends[0].Node.Position;
        Step(150);
        var plates = Node.FindComponents<UnitHUD>().Where(static plate => plate.m_Root.Active).ToArray();
        var heights = Heights();
        Step(1);

        Assert.True(plates.Length > 2);
        Assert.All(Heights().Zip(heights), static pair => Assert.Equal(pair.First, pair.Second, 0.5f));
        foreach (var (one, other) in plates.SelectMany((one, index) => plates.Skip(index + 1).Select(other => (one, other))))
        {
            var apart = one.Node.LocalPosition - other.Node.LocalPosition;
            Assert.True(Math.Abs(apart.X) > 100 || Math.Abs(apart.Y) > 30, $"{apart}");
        }

        float[] Heights() => [.. plates.Select(static plate => plate.Node.LocalPosition.Y)];

        static void Step(int frames)
        {
            for (var i = 0; i < frames; i++) Runtime.Step(1 / 30.0);
        }
    }

    /// <summary>Also when everybody is struck at one spot that lies behind the controls.</summary>
    [Fact]
    public void NumbersCanBeReadWhereverTheyFall()
    {
        Begin(10203);
        var (overlay, friends) = (StageInterfaceController.instance!, Battlefield.instance!.GetPlayers());
        var camera = CameraController.instance!.CurrentCamera()!;
        var low = 10 * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        foreach (var friend in friends)
        {
            friend.Node.Position = camera.Node.Position + Vector3.Transform(new(0, -low, 10), camera.Node.Rotation);
            overlay.ShowCriticalPopup(friend, 1234);
            overlay.ShowTagAttackPopup(friend, 1234);
        }

        Runtime.Step(1 / 30.0);

        var rooms = Node.FindComponents<DamagePopup>().ConvertAll(static popup =>
            new Rect(new Vector2(popup.Node.LocalPosition.X, popup.Node.LocalPosition.Y) - popup.Room / 2, popup.Room));
        Assert.True(rooms.Count >= 2 * friends.Count);
        var screen = overlay.m_DamagePopupRoot.Rect;
        Assert.All(rooms, room => Assert.True(room.Y > screen.Y + 150 && room.Max.Y < screen.Max.Y && room.X > screen.X && room.Max.X < screen.Max.X, $"{room}"));
        Assert.All(rooms.Index(), one => Assert.DoesNotContain(rooms.Take(one.Index), one.Item.Overlaps));
    }

    /// <summary>"有利" over one of their own people who is hurt would puzzle players.</summary>
    [Fact]
    public void WhoseClassIsStrongerIsSaidFromThePlayersSide()
    {
        Begin(10203);
        var overlay = StageInterfaceController.instance!;
        var (friend, enemy) = (Battlefield.instance!.GetPlayers()[0], Battlefield.instance!.GetEnemies(0)[0]);

        overlay.ShowWeekPopup(enemy, 1);
        overlay.ShowWeekPopup(friend, 2);
        overlay.ShowResistPopup(enemy, 3);
        overlay.ShowResistPopup(friend, 4);

        var said = Node.FindComponents<DamagePopup>().ToDictionary(static popup => popup.m_Text!.Value, static popup => popup.Word!.Value);
        Assert.Equal(["有利", "不利", "不利", "有利"], new[] { "1", "2", "3", "4" }.Select(number => said[number]));
    }

    [Fact]
    public void PlatesAndNumbersFollowACutAtOnce()
    {
        Start(seed: 1);
        Open(10203);
        FightUntil(static () => Node.FindComponents<UnitHUD>().Exists(static plate => plate.m_Root.Active));
        var (overlay, camera) = (StageInterfaceController.instance!, CameraController.instance!);
        var friend = Battlefield.instance!.GetPlayers()[0];
        var plate = Node.FindComponents<UnitHUD>()[0];
        var eye = friend.Node.Position + new Vector3(0.5f, 1, 6);
        overlay.ShowDamagePopup(friend, 12);
        var number = Node.FindComponents<DamagePopup>().Single().Node;

        // Whoever isn't in the picture has no number there either.
        camera.ResetCameraPos(camera.GetCameraPos() with { Anchor = eye, Focus = friend.Node.Position + new Vector3(30, 0, 0) });
        Runtime.Step(1 / 30.0);
        Assert.Equal(Vector3.Zero, number.LocalScale);

        camera.ResetCameraPos(camera.GetCameraPos() with { Anchor = eye, Focus = friend.Node.Position });
        Runtime.Step(1 / 30.0);
        Assert.Equal(Vector3.One, number.LocalScale);

        var place = OverlayPlace.Find(overlay.m_DamagePopupRoot, Flat(camera.CurrentCamera()!.WorldToScreen(friend.Node.Position + new Vector3(0, friend.HeadHeight, 0))));
        Assert.Equal(place.X, plate.Node.LocalPosition.X, 1f);
        Assert.Equal(place.X, number.LocalPosition.X, 100f);

        static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
    }

    /// <summary>Those of others would hang over their heads.</summary>
    [Fact]
    public void InACloseUpOnlyWhoFightsHasAPlate()
    {
        Begin(10203);
        GameController.instance!.OnPauseWithoutMenu();
        var (friends, camera) = (Battlefield.instance!.GetPlayers(), CameraController.instance!);
        friends[1].Node.Position = friends[0].Node.Position + new Vector3(0.6f, 0, 0);
        var middle = friends[0].Node.Position + new Vector3(0.3f, 0.7f, 0);
        camera.ResetCameraPos(camera.GetCameraPos() with { Anchor = middle + new Vector3(0, 0, 5), Focus = middle });
        Assert.Equal(2, CountPlates());

        Battlefield.instance.BeginAttackTransaction(friends[0]);
        Assert.Equal(1, CountPlates());

        static int CountPlates()
        {
            for (var i = 0; i < 30; i++) Runtime.Step(1 / 30.0);
            return Node.FindComponents<UnitHUD>().Count(static plate => plate is { m_Root.Active: true, Shown.Alpha: > 0.5f });
        }
    }

    [Fact]
    public void AllWinnersAreInThePicture()
    {
        Begin(10203);
        GameController.instance!.StopAllRoutines();
        var winners = Battlefield.instance!.GetPlayers();
        winners.Add(Battlefield.instance.GetEnemies(0)[0]);

        Battlefield.instance.GameClear();
        for (var i = 0; i < 150; i++) Runtime.Step(1 / 30.0);

        Assert.Equal(5, winners.Count);
        var camera = CameraController.instance!.CurrentCamera()!;
        Assert.All(winners.SelectMany(static winner => new[] { -0.4f, 0.4f }.Select(side => winner.Node.Position + new Vector3(side, 0.6f, 0))),
            point => Assert.InRange(camera.WorldToScreen(point).X, 0, Screen.Width));
    }

    [Fact]
    public void TheFallenLeaveNoGapAmongTheWinners()
    {
        Begin(10203);
        GameController.instance!.StopAllRoutines();
        var party = Battlefield.instance!.GetPlayers();
        Battlefield.instance.GameClear();
        var (places, middle) = Places();

        party[0].hp = 0;
        Battlefield.instance.GameClear();
        var (left, stillMiddle) = Places();
        Assert.Equal(places.Length - 1, left.Length);
        Assert.True(Vector3.Distance(middle, stillMiddle) < 0.01f);
        Assert.Equal(places[1] - places[0], left[1] - left[0]);

        (Vector3[] Places, Vector3 Middle) Places()
        {
            Vector3[] places = [.. party.Where(static unit => !unit.isDead).Select(static unit => unit.Node.Position)];
            return (places, (places.Aggregate(Vector3.Min) + places.Aggregate(Vector3.Max)) / 2);
        }
    }

    /// <summary>In the arena nobody stands at the fifth place, and other parties have gaps.</summary>
    [Fact]
    public void CommandsStandAroundTheMiddle()
    {
        Start(seed: 1);
        OpenArena();
        FightUntil(IsInWave);

        var overlay = StageInterfaceController.instance!;
        var places = overlay.m_SkillButtonFrames.Index().Where(static frame => frame.Item.GetUnit() is not null)
            .Select(frame => overlay.UnitCommands[frame.Index].AnchoredPosition.X).ToArray();
        Assert.Equal(Battlefield.instance!.GetPlayers().Count, places.Length);
        Assert.Equal(0, places.Average(), 0.01f);
        Assert.Equal(places.Distinct().Order(), places);
    }

    /// <summary>Its first picture must not show the whole name already.</summary>
    [Fact]
    public void ABosssNameIsWrittenFromItsFirstLetter()
    {
        Start(seed: 1);
        Open(10303);
        BossRoundSignName? sign = null;
        FightUntil(() => (sign = Node.FindComponent<BossRoundSignName>()) is not null);

        Assert.Equal("", sign!.m_Text!.Value);
        for (var i = 0; i < 30; i++) Runtime.Step(1 / 30.0);
        Assert.Equal("灯喰い", sign.m_Text.Value);
    }

    /// <summary>However long that takes: the lesson's window would cover it.</summary>
    [Fact]
    public void TalkWaitsUntilALessonHasBeenRead()
    {
        Start(seed: 1, isTaught: true);
        Player.Debug_OfflineSetupForBattleTest();
        Load(10100);
        FightUntil(static () => Node.FindComponent<TutorialMessageDialog>() is not null);
        for (var i = 0; i < 600; i++) Runtime.Step(1 / 30.0);
        Assert.Null(Node.FindComponent<BattleChat>()?.Shown);

        Node.FindComponent<TutorialMessageDialog>()!.OnClickClose();
        FightUntil(static () => Node.FindComponent<BattleChat>()?.Shown is not null || Battlefield.instance!.waveIndex > 0);
        Assert.Equal(0, Battlefield.instance!.waveIndex);
    }

    /// <summary>Talk would lie on the band's portrait.</summary>
    [Fact]
    public void TalkMakesWayForASkillsBandAndComesBack()
    {
        Start(seed: 1);
        Open(10100);
        FightUntil(static () => Alpha() == 1);

        StageInterfaceController.instance!.ShowCutin(0);
        Runtime.Step(1 / 30.0);
        Assert.Equal(0, Alpha());

        for (var i = 0; i < 24; i++) Runtime.Step(1 / 30.0);
        Assert.Equal(1, Alpha());

        static float? Alpha() => Node.FindComponent<BattleChat>()?.m_LText.Color.A;
    }

    /// <summary>From either side, for as long as it slides.</summary>
    [Fact]
    public void TalkLiesOnNoControl()
    {
        Start(seed: 1);
        Open(10100);
        FightUntil(static () => Node.FindComponent<BattleChat>() is not null);

        var controls = Node.FindComponent<Overheads>()!.Controls.Where(static control => control.ActiveInHierarchy).Select(RoomOf).ToArray();
        var sides = new HashSet<string>();
        for (var frame = 0; frame < 240; frame++)
        {
            Runtime.Step(1 / 30.0);
            foreach (var talk in Node.FindComponents<BattleChat>())
            {
                var (row, icon, side) = talk.m_Left.Active ? (talk.m_Left, talk.m_LIcon, "left") : (talk.m_Right, talk.m_RIcon, "right");
                sides.Add(side);
                Assert.DoesNotContain(controls, control => control.Overlaps(RoomOf((UINode)row)) || control.Overlaps(RoomOf(icon.UINode)));
            }
        }

        Assert.Equal(2, sides.Count);
    }

    /// <summary>In a close-up, heads reach up to where it lies.</summary>
    [Fact]
    public void TalkLiesOnNoLifeBar()
    {
        Begin(10100);
        FilmHead(0.8f);
        FightUntil(static () => Node.FindComponent<BattleChat>()?.Shown is not null);
        Runtime.Step(1 / 30.0);
        var talk = RoomOf(Node.FindComponent<BattleChat>()!.Shown!);
        var bar = RoomOf((UINode)Node.FindComponents<UnitHUD>().Find(static plate => plate is { m_Root.Active: true, Shown.Alpha: > 0.5f })!.m_HPBarRoot);
        Assert.InRange(bar.Center.X, talk.Min.X, talk.Max.X);
        Assert.True(bar.Max.Y <= talk.Min.Y, $"The bar at {bar} lies under the line at {talk}.");
    }

    /// <summary>Who leaps out of the picture has no other room for it.</summary>
    [Fact]
    public void NoLifeBarLiesOnAFace()
    {
        Begin(10203);
        Assert.Equal(1, CountBars(0.7f));
        Assert.Equal(0, CountBars(1.2f));

        static int CountBars(float height)
        {
            FilmHead(height);
            for (var i = 0; i < 30; i++) Runtime.Step(1 / 30.0);
            return Node.FindComponents<UnitHUD>().Count(static plate => plate is { m_Root.Active: true, Shown.Alpha: > 0.5f });
        }
    }

    /// <summary>A close-up of the first friend, who attacks.</summary>
    /// <param name="height">Where the top of the head is: 0 in the middle of the picture, 1 at its upper edge.</param>
    static void FilmHead(float height)
    {
        const float Distance = 3;

        GameController.instance!.OnPauseWithoutMenu();
        var (friend, camera) = (Battlefield.instance!.GetPlayers()[0], CameraController.instance!);
        var view = camera.GetCameraPos();
        var below = friend.Node.Position + new Vector3(0, friend.HeadHeight - height * Distance * MathF.Tan(view.Fov * MathF.PI / 360), 0);
        camera.ResetCameraPos(view with { Anchor = below + new Vector3(0, 0, Distance), Focus = below });
        Battlefield.instance.BeginAttackTransaction(friend);
    }

    /// <summary>The name is struck letter by letter, and stands whole at once where there is no time for that. Nothing moves behind the pause menu.</summary>
    [Fact]
    public void ASkillsBandGoesByTheBattlesTime()
    {
        Begin(10203);
        var friend = Battlefield.instance!.GetPlayers()[0];
        Battlefield.instance.BeginAttackTransaction(friend);
        friend.state = UnitControllerBase.State.Skill1;
        StageInterfaceController.instance!.ShowCutin(0);
        var band = Node.FindComponent<SkillBand>()!;
        Assert.Equal(friend.UsedSkillName, band.Skill.Text.Value);

        int[] letters = [.. new[] { 3, 5, 9 }.Select(frame => Letters(frame))];
        Assert.Equal((0, true, true), (letters[0], letters[1] > 0, letters[2] > letters[1]));
        GameController.instance!.OnPauseWithoutMenu();
        Runtime.Step(1 / 30.0);
        Assert.Equal(letters[2], band.Skill.Text.CanvasRenderer.Vertices.Length);

        GameController.instance.OnResumeWithoutMenu();
        GameController.instance.DoubleSpeed();
        Assert.Equal(letters[2], Letters(0));

        int Letters(int frame)
        {
            band.MoveTo(frame / 30f);
            Runtime.Step(1 / 30.0);
            return band.Skill.Text.CanvasRenderer.Vertices.Length;
        }
    }

    /// <summary>Nothing is called out that doesn't follow: neither by who can't act, nor against who has fallen by its own poison.</summary>
    [Theory]
    [InlineData(BuffFuntion.AddParalysis, true)]
    [InlineData(BuffFuntion.AddPoison, false)]
    public void OnlyBlowsThatFollowAreCalledOut(BuffFuntion ailment, bool hitsParty)
    {
        Begin(10100);
        var field = Battlefield.instance!;
        var (party, enemies) = (field.GetPlayers(), field.GetEnemies(0));
        foreach (var enemy in enemies) (enemy.doubleAttack, enemy.counterAttack) = (null, null);
        foreach (var friend in party)
        {
            (friend.baseCounterRate, friend.entryUnit.add_doubleattack_chance) = (1000, hitsParty ? 1000 : -1000);
            (friend.baseAttackPhysical, friend.baseAttackMagic) = (0, 0);
        }

        var illness = new MstBuff.Param
        {
            buffFuntion = ailment, param1Lv1 = 100, param1Lv10 = 100, param2Lv1 = 100, param2Lv10 = 100,
            cycleType = CycleType.Turn, cycleLv1 = 99, cycleLv10 = 99,
        };
        foreach (var unit in hitsParty ? party : enemies) unit.FireBuff(unit, 1, illness, null);

        var attackers = new HashSet<UnitController>();
        for (var i = 0; i < 1500 && field.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE; i++)
        {
            Runtime.Step(1 / 30.0);
            if (field.GetInAttackUnit() is { } attacker) attackers.Add(attacker);
            var words = StageInterfaceController.instance!.m_DamagePopupRoot.GetAllInChildren<Text>().Select(static text => text.Value);
            Assert.DoesNotContain(words, static word => word is "二回攻撃" or "反撃");
        }

        Assert.Contains(attackers, enemies.Contains);
    }

    /// <summary>Skills that only hasten others, or that fail to make them ill, would seem to do nothing.</summary>
    [Theory]
    [InlineData(BuffFuntion.CoolTimeA, "スキル加速")]
    [InlineData(BuffFuntion.AddFreeze, "抵抗")]
    public void WhatLeavesNothingOnAUnitIsCalledOut(BuffFuntion function, string word)
    {
        Begin(10203);
        var friend = Battlefield.instance!.GetPlayers()[0];
        friend.RemoveAllBuff();
        friend.BuildAttack(1, UnitController.AttackMode.Skill2);

        var chance = function == BuffFuntion.AddFreeze ? 0 : 5;
        friend.FireBuff(friend, 1, new() { buffFuntion = function, param1Lv1 = chance, param1Lv10 = chance }, null);
        Runtime.Step(1 / 30.0);

        Assert.Contains(word, StageInterfaceController.instance!.m_DamagePopupRoot.GetAllInChildren<Text>().Select(static text => text.Value));
    }

    /// <summary>Units then walk straight on.</summary>
    [Fact]
    public void AMapWhoseGroundIsUnreadableIsFoughtOnAllTheSame()
    {
        Start(seed: 1);
        var name = ResourceNames.MapScene(MstMap.instance.Search(10100)!.mapModel);
        var bundle = new BundleWriter();
        bundle.AddScene(name, () =>
        {
            var map = BattleMarks.Build();
            map.Get<MapNavMesh>()!.m_NavMeshData = [1, 2, 3];
            return [map];
        });
        Publish(name, bundle.ToArray());

        Open(10100);
        Fight();

        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, Battlefield.instance!.GetGameStatus());
    }

    /// <summary>An empty field must not count as won.</summary>
    [Fact]
    public void ABattleWhoseEnemiesCannotBeBuiltIsNotFought()
    {
        const int Nobody = 77;

        Start(seed: 1);
        foreach (var enemy in MstMapEnemy.instance.list.Where(static enemy => enemy.mapId == 10100)) enemy.unitId = Nobody;

        Open(10100);
        FightUntil(static () => StageLoader.gameInfo is not null);
        GameStateSave.SaveState("account", "", "1", "", StageLoader.gameInfo!, out _);
        FightUntil(static () => Says("戦う者がそろいません。"));

        Assert.Null(GameStateSave.LoadState("account", "", "1"));
        Assert.Equal(Battlefield.GAMESTATUS.IDLE, Battlefield.instance!.GetGameStatus());
    }

    /// <summary>What was won waits in the resume files, and the way to it is shown.</summary>
    [Fact]
    public void AVictoryThatTheServerDoesNotHearOfIsKept()
    {
        using var server = new GameServerDouble();
        OpenOnline(10100, level: 50);
        Fight();

        Frames.Until(static () => Says("再度通信を試みますか？"));
        ShownError.Answer(yes: false);
        Frames.Until(static () => Says("戦いの結果を届けられませんでした。"));

        Assert.Contains(server.Requests, static request => request.Path.EndsWith("quest/finish", StringComparison.Ordinal));
        Assert.NotNull(GameUnitStateSave.LoadState(StageLoader.gameInfo));
    }

    [Fact]
    public void AVictoryThatTheServerKnowsIsNotOfferedAgainAtTheTitle()
    {
        using var server = new GameServerDouble();
        server.Answer = _ => server.Session("""{"res":0}""");
        OpenOnline(10100, level: 50);
        Fight();
        Assert.NotNull(GameUnitStateSave.LoadState(StageLoader.gameInfo));
        FightUntil(static () => StageResultWindow.Instance is not null);
        Assert.Null(GameUnitStateSave.LoadState(StageLoader.gameInfo));
    }

    /// <summary>The player is led back to the title, where the battle can be resumed.</summary>
    [Fact]
    public void AVictoryIsKeptWhenTheSessionEndsBeforeTheServerHearsOfIt()
    {
        using var server = new GameServerDouble();
        server.Client.DefDuplicateLogin = server.Client.Node.Add<ForceDisconnection>();
        server.Answer = _ => GameServerDouble.Error(400, "8");
        OpenOnline(10100, level: 50);
        Fight();

        FightUntil(static () => Says("タイトル画面に戻ります。"));
        Frames.Run(60);

        Assert.NotNull(GameUnitStateSave.LoadState(StageLoader.gameInfo));
    }

    /// <summary>Who pays stands again; who doesn't has lost, and can't try the wave once more.</summary>
    [Fact]
    public void ADefeatCanBeBoughtOffAsOftenAsThePlayerWants()
    {
        using var server = new GameServerDouble();
        server.Answer = _ => server.Session("""{"res":0}""");
        OpenOnline(10303, level: 1);
        Fight();
        Assert.Equal(Battlefield.GAMESTATUS.DEFEAT, Battlefield.instance!.GetGameStatus());

        var overlay = StageInterfaceController.instance!;
        FightUntil(() => overlay._ContinueDlg!.Node.Active);
        GameController.instance!.OnButton_Pause();
        Assert.Null(Node.FindComponent<BattleMenuDialog>());

        // What was bought may come after the dialog that sells stones has been closed.
        Assert.False(overlay._ContinueDlg!._ButtonContinue!.Node.Active);
        Player.GetUser()!.vel = 100;
        FightUntil(() => overlay._ContinueDlg._ButtonContinue.Node.Active);

        // Without an answer nobody knows whether it is paid for: whoever gave up now could lose the stones.
        var answer = server.Answer;
        server.Answer = _ => GameServerDouble.Error(500);
        overlay.OnTestContinueDlgOk();
        FightUntil(static () => ShownError.Message is not null);
        ShownError.Answer(yes: false);
        FightUntil(() => !overlay._ContinueDlg!._ButtonGiveUp!.Node.Active);
        // If the game were closed now, the resumed battle would find the stones gone, and its next defeat paid for.
        var (quest, stones) = (StageLoader.gameInfo!.questCode, Player.GetUser()!.vel);
        Assert.Equal(
            (false, true, false),
            (UnansweredContinue.IsPaid(quest, stones), UnansweredContinue.IsPaid(quest, stones - 50), UnansweredContinue.IsPaid(quest + 1, stones - 50)));
        server.Answer = answer;
        overlay.OnTestContinueDlgOk();
        FightUntil(() => !overlay._ContinueDlg!.Node.Active);
        // The payment is remembered until the battle is saved: the game could be closed before that.
        Assert.True(UnansweredContinue.IsPaid(quest, stones - 50));
        FightUntil(IsInWave);
        Assert.DoesNotContain(Battlefield.instance.GetPlayers(), static unit => unit.isDead);
        Assert.False(UnansweredContinue.IsPaid(quest, stones - 50));

        Fight();
        Assert.NotNull(GameUnitStateSave.LoadState(StageLoader.gameInfo));
        FightUntil(() => overlay._ContinueDlg!.Node.Active);
        Assert.True(overlay._ContinueDlg!._ButtonGiveUp!.Node.Active);
        overlay.OnTestContinueDlgNG();
        FightUntil(() => server.Requests[^1].Path.EndsWith("quest/finish", StringComparison.Ordinal));
        Assert.Contains("\"cleared\":0", server.Requests[^1].Body);
        Assert.Null(GameUnitStateSave.LoadState(StageLoader.gameInfo));
    }

    /// <summary>Figures in the menus would shine as they do in a dark place.</summary>
    [Fact]
    public void TheLightOfAPlaceStaysThere()
    {
        Begin(10203);
        Surroundings.Ambient = Color.White.WithAlpha(2.6f);

        GameController.instance!.GameRetire();
        FightUntil(static () => GameController.instance is null);

        Assert.Equal(Color.White, Surroundings.Ambient);
    }

    /// <summary>Nobody waits for a start that doesn't come: the player gets out, whether the party has come up yet or not.</summary>
    [Theory]
    [InlineData(Battlefield.GAMESTATUS.IDLE)]
    [InlineData(Battlefield.GAMESTATUS.WAVESETUP)]
    public void WhoRetiresBeforeTheFirstBlowGetsOut(Battlefield.GAMESTATUS moment)
    {
        using var server = new GameServerDouble();
        server.Answer = _ => server.Session("""{"res":0}""");
        OpenOnline(10100, level: 50);
        FightUntil(() => Battlefield.instance is { gameInfo: not null, nowRoundSign: false } field && field.GetGameStatus() == moment);

        GameController.instance!.GameRetire();
        FightUntil(() => server.Requests is [.., var last] && last.Path.EndsWith("quest/finish", StringComparison.Ordinal));

        // The game says that it waits for a slow server.
        Assert.True(InputLock.IsLock);
        Assert.Equal(Battlefield.GAMESTATUS.DEFEAT, Battlefield.instance!.GetGameStatus());
        Assert.Contains("\"cleared\":0", server.Requests[^1].Body);
    }

    static Rect RoomOf(UINode node)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        node.GetWorldCorners(corners);
        return Rect.FromCorners(new(corners[0].X, corners[0].Y), new(corners[2].X, corners[2].Y));
    }

    static void Tap(Vector2 point)
    {
        Input.PointerDown(point);
        Runtime.Step(Frames.Length);
        Input.PointerUp(point);
        Runtime.Step(Frames.Length);
    }

    /// <summary>Both sides stand in their places, and the first wave is fought.</summary>
    void Begin(int stage)
    {
        Start(seed: 1);
        Open(stage);
        FightUntil(IsInWave);
    }

    static bool IsInWave() => Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.INWAVE;

    void OpenOnline(int stage, int level)
    {
        Prepare();
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        Player.ReceivePlayerCommon(new() { update_data = new() { units = [new() { id = 7, mst_id = 100101, level = level }] } });
        StageLoader.DebugUnitIds = [7];
        StageLoader.Clear();
        Load(stage);
        FightUntil(static () => StageLoader.gameInfo is not null);
        StageLoader.gameInfo!.questCode = 1;
    }

    void Start(int seed, bool isTaught = false)
    {
        Runtime.Start(new() { Random = new(seed) });
        Prepare(isTaught);
    }

    void Prepare(bool isTaught = false)
    {
        GameParts.Register();
        Log.Write = (level, text) =>
        {
            if (level >= LogLevel.Error) _errors.Add(text);
        };
        MasterDecoder.SetupMaster(ShippedTables.Read());
        if (!isTaught) MstBattleTutorial.instance.list.Clear();
        // The marks are all that a battle needs of a map without a picture, and the rest takes long to make.
        foreach (var (name, _) in MapBundles.All)
        {
            var bundle = new BundleWriter();
            bundle.AddScene(name, static () => [BattleMarks.Build()]);
            File.WriteAllBytes(Path.Combine(TestContent.MainFolder, name.ToLowerInvariant()), bundle.ToArray());
        }

        TestContent.Publish();
    }

    static void Publish(string name, byte[] bundle)
    {
        File.WriteAllBytes(Path.Combine(TestContent.MainFolder, name.ToLowerInvariant()), bundle);
        TestContent.Publish();
    }

    static bool Says(string error) => ShownError.Message?.Contains(error) == true;

    static void Open(int stage)
    {
        Player.Debug_OfflineSetupForBattleTest();
        Load(stage);
    }

    static void OpenArena()
    {
        Player.Debug_OfflineSetupForBattleTest();
        var units = Player.units!;
        var party = new UserParty { slot1 = new() { unit_id = units[0].id }, slot2 = new() { unit_id = units[1].id } };
        BattleStartManager.InitArenaGameStart(8010100, party, [new() { unit = units[2] }, new() { unit = units[3] }], 1);
        Scenes.Load(BattleStartManager.BattleScene);
    }

    static void Load(int stage)
    {
        (StageLoader.DebugStageId, StageLoader.DebugMapId) = (stage, stage);
        Scenes.Load(BattleStartManager.BattleScene);
    }

    void Fight() => FightUntil(static () => Battlefield.instance is { IsOver: true });

    void FightUntil(Func<bool> condition)
    {
        for (var i = 0; !condition(); i++)
        {
            Assert.True(i < 20000 && Battlefield.instance is not { HasFailed: true }, "The battle never ends:\n" + string.Join('\n', _errors.Take(40)));
            Runtime.Step(1 / 30.0);
            // Loading goes on in real time.
            if (Battlefield.instance?.GetGameStatus() is null or Battlefield.GAMESTATUS.IDLE) Thread.Sleep(1);
        }
    }
}
