using System.Globalization;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Gallery;

/// <summary>
/// Starts a battle, lets somebody use a skill, and counts its frames on the screen: "f 033". However slow the machine draws, each picture
/// is a frame later than the last. So a script can wait for a count, and a strip of pictures shows the skill as it is.
/// </summary>
sealed class SkillFilm : Component
{
    const int Stage = 8010100;
    const int Level = 40;

    // The count goes up in steps, as the machine may leave a frame out.
    const int Step = 3;

    static readonly int[] s_friends = [100100, 100200, 100400, 100700, 101200];
    static readonly int[] s_enemies = [3000100, 3000500, 3000200, 3000300, 3000400];

    // Row and column of each place.
    static readonly (int X, int Z)[] s_places = [(2, 1), (1, 1), (3, 1), (1, 2), (3, 2)];

    readonly Text _counter = new() { Color = Page.Lamp, Alignment = Alignment.Center };
    int _series;
    int _skill;
    bool _isReserved;

    /// <param name="skill">0 or 1.</param>
    public static void Shoot(int series, int skill)
    {
        // Tests open the scenes without any content: then nobody fights.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        Player.Debug_OfflineSetupForBattleTest();
        var info = new GameInfo { stageId = Stage, mapId = Stage, formationId = 101 };
        var isFriend = Character.Known.ContainsKey(series);
        var company = isFriend ? Row(series, s_friends, isPlayerSide: true) : Row(s_friends[0], s_friends, isPlayerSide: true);
        info.units = Array.ConvertAll(company, unit => unit!.id);
        info.posIdx = Array.ConvertAll(company, unit => unit!.posIdx);
        info.posXs = Array.ConvertAll(company, unit => unit!.posX);
        info.posZs = Array.ConvertAll(company, unit => unit!.posZ);
        info.memoria1s = info.memoria2s = new long[company.Length];
        info.BuildGameInfoDebugBattleTool(company, null, 0, [Row(isFriend ? s_enemies[0] : series, s_enemies, isPlayerSide: false)]);
        (StageLoader.NoDebug, StageLoader.NoDebugBattleTestTool, StageLoader.gameInfo, StageLoader.gameUnitInfo) = (true, false, info, null);

        var film = new SkillFilm { _series = series, _skill = skill };
        var label = new UINode("Counter") { Size = new(140, 40), Components = { film._counter } };
        _ = new UINode("Film") { Persistent = true, Components = { new Canvas { SortingOrder = 900 }, film }, Children = { label } };
        Scenes.Load(BattleStartManager.BattleScene);
    }

    /// <summary>Whoever is first, and four of the others.</summary>
    static GameEntryUnit?[] Row(int first, int[] others, bool isPlayerSide) =>
        [.. others.Where(other => other != first).Take(4).Prepend(first).Select((series, i) => Entry(MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)!, i, isPlayerSide))];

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

    protected override void OnFrame()
    {
        if (Battlefield.instance is not { } field || field.GetGameWave() is not NormalGameWave wave || wave.WaveStatus() != GameWaveBase.WAVESTATUS.INCOMBAT) return;

        Time.MaxDelta = 1 / 30f;
        var units = field.GetPlayers().Concat(field.GetEnemies(field.waveIndex)).ToArray();
        foreach (var unit in units) (unit.skill1CoolDown, unit.skill2CoolDown) = (99, 99);
        var hero = Array.Find(units, unit => unit.entryUnit.unitSeriesId == _series)!;
        if (!_isReserved)
        {
            GameController.instance!.OneSpeed();
            foreach (var unit in units) unit.hp = unit.maxHP * (unit.entryUnit.isPlayerSide ? 2 : 3) / 3;
            // Some skills only help the sick.
            var poison = MstBuff.instance.list.Find(buff => buff.buffFuntion == BuffFuntion.AddPoison)!;
            foreach (var friend in field.GetPlayers().Where(unit => unit != hero)) hero.FireBuff(friend, 1, poison, null);
            (hero.skill1CoolDown, hero.skill2CoolDown) = (0, 0);
            wave.SkillRsvrSet(hero, _skill);
            _isReserved = true;
        }
        else if (wave.SkillRsvrIndex(hero, _skill) >= 0) (hero.skill1CoolDown, hero.skill2CoolDown) = (0, 0);

        var director = TimelineBridge.instance?.mainPlayableDirector;
        _counter.Value = director is { IsPlaying: true } ? string.Create(CultureInfo.InvariantCulture, $"f {(int)Math.Round(director.Time * 30) / Step * Step:000}") : "";
    }
}
