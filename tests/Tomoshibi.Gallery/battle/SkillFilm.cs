/*
 * Sets up an offline battle around the owner of one skill, has that skill used once and shows the
 * number of the timeline's frame meanwhile. Shoot fills both rows, hands the battle to
 * StageLoader's static fields, puts up the film's node and only then loads the battle scene. From
 * there OnFrame does the work: it waits for a normal wave in combat, reserves the skill through
 * Reserve and holds the other cooldowns up. Time.Steady is static, so it is set on start and put
 * back to 0 when the film is hidden.
 */
using Tomoshibi.Content;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Gallery;

/// <summary>
/// Starts a battle, lets somebody use a skill, and counts its frames on the screen: "f 033". However slow the machine draws, each picture
/// is a frame later than the last.
/// </summary>
sealed class SkillFilm : Component
{
    const int Stage = 8010100;
    const int Level = 40;

    static readonly Character[] s_friends = [Cast.Akari, Cast.Gen, Cast.Mio, Cast.Suzu, Cast.Seika];
    static readonly Character[] s_enemies = [Cast.SootMouse, Cast.RustyArmour, Cast.ShadowWolf, Cast.NightMoth, Cast.InkGhost];

    // Row and column of each place.
    static readonly (int X, int Z)[] s_places = [(2, 1), (1, 1), (3, 1), (1, 2), (3, 2)];

    readonly Text _counter = new() { Color = Page.Lamp, Alignment = Alignment.Center };
    int _series;
    int _number;
    bool _isReserved;

    public static bool IsPlaying => TimelineBridge.instance?.mainPlayableDirector is { IsPlaying: true };

    public bool IsDouble { get; init; }

    /// <param name="number">Of the skill's motions.</param>
    /// <returns>Null where there is no content: then nobody fights.</returns>
    public static SkillFilm? Shoot(int series, int number, bool isDouble = false)
    {
        if (!AssetBundleController.ExistAsset("unitdbt")) return null;

        Player.Debug_OfflineSetupForBattleTest();
        var info = new GameInfo { stageId = Stage, mapId = Stage, formationId = 101 };
        // A comrade leads the company. If a companion or an enemy owns the skill, the first friend
        // leads instead.
        var company = Row(Cast.Find(series) is Comrade ? series : s_friends[0].Series, s_friends, isPlayerSide: true);
        info.units = Array.ConvertAll(company, unit => unit!.id);
        info.posIdx = Array.ConvertAll(company, unit => unit!.posIdx);
        info.posXs = Array.ConvertAll(company, unit => unit!.posX);
        info.posZs = Array.ConvertAll(company, unit => unit!.posZ);
        info.memoria1s = info.memoria2s = new long[company.Length];
        info.supportUnit = Companion(series);
        // The owner leads the enemies only when neither comrade nor companion; otherwise the first
        // enemy does.
        var isFriend = Cast.Find(series) is Comrade || info.supportUnit is not null;
        info.BuildGameInfoDebugBattleTool(company, null, 0, [Row(isFriend ? s_enemies[0].Series : series, s_enemies, isPlayerSide: false)]);
        (StageLoader.NoDebug, StageLoader.NoDebugBattleTestTool, StageLoader.gameInfo, StageLoader.gameUnitInfo) = (true, false, info, null);

        var film = new SkillFilm { _series = series, _number = number, IsDouble = isDouble };
        _ = new UINode("Counter").Add(film._counter).Sized(140, 40).At(Point.TopRight, 0, -90);
        _ = new UINode("Film") { Persistent = true, Components = { new Canvas { SortingOrder = 900 }, film }, Children = { film._counter.UINode } };
        Scenes.Load(BattleStartManager.BattleScene);
        return film;
    }

    /// <summary>Whoever is first, and four of the others.</summary>
    static GameEntryUnit?[] Row(int first, Character[] others, bool isPlayerSide) =>
        [.. others.Select(other => other.Series).Where(other => other != first).Take(4).Prepend(first)
            .Select((series, i) => Entry(MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)!, i, isPlayerSide))];

    /// <summary>
    /// Index 0 to 3 gives posIdx 1 to 4, but index 4 gives 6, not 5. Ids start from 1 in either
    /// row, so an id alone does not tell the sides apart.
    /// </summary>
    static GameEntryUnit? Entry(MstUnit.Param unit, int index, bool isPlayerSide) => GameInfo.MakeEntryUnit(unit, new GameEntryUnit
    {
        id = index + 1,
        unit_level = Level,
        weapon_level = 1,
        posIdx = index < 4 ? index + 1 : 6,
        posX = s_places[index].X,
        posZ = s_places[index].Z,
        isPlayerSide = isPlayerSide,
    });

    /// <summary>The companion, with enough power for every skill from the start.</summary>
    static SupportInfo? Companion(int series)
    {
        if (MstSupportchar.instance.list.Find(row => MstUnit.instance.Search(row.charUnitId)?.unitSeriesId == series) is not { } row) return null;

        // Player.SupportChars must hold this companion by now, or reading its id throws. Shoot has
        // done the offline setup before it calls this.
        var support = GameInfo.MakeSupportEntryUnit(Array.Find(Player.SupportChars!, known => known.mst_id == row.id)!.id);
        support?.max_cost = 99;
        return support;
    }

    protected override void OnStarted() => Time.Steady = 1 / 30.0;

    protected override void OnHidden() => Time.Steady = 0;

    protected override void OnFrame()
    {
        if (Battlefield.instance is not { } field || field.GetGameWave() is not NormalGameWave wave || wave.WaveStatus() != GameWaveBase.WAVESTATUS.INCOMBAT) return;

        var units = field.GetPlayers().Concat(field.GetEnemies(field.waveIndex)).ToArray();
        // All are put at 99 in each frame, the hero too. The next step brings the hero back to 0
        // only while the skill is still reserved, so the order of the two matters.
        foreach (var unit in units) (unit.skill1CoolDown, unit.skill2CoolDown) = (99, 99);
        if (!_isReserved) Reserve(field, wave, units);
        if (Array.Find(units, unit => unit.entryUnit.unitSeriesId == _series) is { } hero && wave.SkillRsvrIndex(hero, Skill) >= 0)
            (hero.skill1CoolDown, hero.skill2CoolDown) = (0, 0);

        // At 1.1 seconds this gives 33, shown as "f 033". The factor is the same thirtieth that
        // OnStarted sets as the steady step.
        _counter.Value = IsPlaying ? $"f {Math.Round(TimelineBridge.instance!.mainPlayableDirector!.Time * 30):000}" : "";
    }

    /// <summary>
    /// The battle counts reserved skills from 0: number 11 becomes 0, and 12 becomes 1.
    /// </summary>
    int Skill => _number - 11;

    void Reserve(Battlefield field, NormalGameWave wave, UnitController[] units)
    {
        _isReserved = true;
        if (IsDouble) GameController.instance!.DoubleSpeed();
        else GameController.instance!.OneSpeed();
        // Friends start at two thirds, which leaves room for healing, and enemies at three thirds:
        // of 900, a friend gets 600 and an enemy 900.
        foreach (var unit in units) unit.hp = unit.maxHP * (unit.entryUnit.isPlayerSide ? 2 : 3) / 3;
        // Some skills only cure ailments, so the others get one.
        var poison = MstBuff.instance.list.Find(buff => buff.buffFuntion == BuffFuntion.AddPoison)!;
        // Null for an owner who stands in neither row, such as a companion. Then all players are
        // poisoned and the skill is asked for by its number below: 1 and 11 have requests of their
        // own, and the rest share the third.
        var hero = Array.Find(units, unit => unit.entryUnit.unitSeriesId == _series);
        foreach (var friend in field.GetPlayers().Where(unit => unit != hero)) friend.FireBuff(friend, 1, poison, null);
        if (hero is not null) wave.SkillRsvrSet(hero, Skill);
        else if (_number == 1) wave.RequestFireServantSkill1 = 1;
        else if (_number == 11) wave.RequestFireServantSkill2 = 1;
        else wave.RequestFireServantSkill3 = 1;
    }
}
