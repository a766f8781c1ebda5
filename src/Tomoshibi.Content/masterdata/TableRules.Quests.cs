/*
 * Checks the way from worlds through sections and stages to maps and enemies, and with it
 * tutorials, missions and the arena. Worlds and Battles share that path: a stage names its section
 * and its map, a section its world, and an enemy its map. Tutorials uses Chain and Pictured, as
 * its steps are tied to the row before. Many rules compare neighbouring rows, so the order of rows
 * in a table is part of what is checked. Besides tables, the rules ask the classes that hold
 * songs, films, portraits and fields whether what a row names is there.
 */
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Places;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Stories;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Content.MasterData;

/// <summary>Where the player goes and what happens there.</summary>
static partial class TableRules
{
    /// <summary>Missions that ask how far the player has come. All others count deeds.</summary>
    static readonly MissionType[] s_standings =
    [
        MissionType.LoginTotal, MissionType.UserLevel, MissionType.UserMyFavorite, MissionType.FriendNumber,
        MissionType.IllustrationUnit, MissionType.IllustrationMemorial, MissionType.UnitLevel, MissionType.UnitContribution,
    ];

    /// <summary>
    /// Mixes two kinds of rules: Each tests rows one by one, while the queries between them compare
    /// pairs of rows or build a message with names in it. A query selects what breaks the rule, so
    /// its condition is the opposite of its sentence.
    /// </summary>
    static IEnumerable<string> Worlds()
    {
        // Chapters form a chain in table order: if the worlds 1, 2 and 3 are of the type Normal, 3
        // must have 2 in requireWorlds. The first is not tested, as nothing stands before it. In
        // the hours the leading zero matters: as text, "9:00:00" comes after "10:00:00".
        var worlds = MstWorld.instance.list;
        // A section stands between two tables and is checked both ways: its world must exist, and
        // some stage must name it.
        var sections = MstSection.instance.list;
        // With a normalLevel of 10 and a hardLevelOffset of 5, the hardLevel must be 15; a
        // normalLevel of 0 skips that rule. A scenario's number and its file name must be there
        // together or not at all. The two analytics columns are lists with commas, so "a,b" needs
        // two names beside it. Only maps of the type Movie must name a film, have a mapModel and
        // come with a prologue or an epilogue.
        var stages = MstStage.instance.list;
        // Constants are text, so ids are turned into text to compare them. The world with this id
        // may be without sections, and is left out of the chain of chapters.
        string announced = ConstantValue(MstConstantType.DUMMY_WORLD_ID);
        return
        [
            .. Each(worlds, "the world has sections",
                world => $"{world.id}" == announced || sections.Exists(section => section.worldId == world.id)),
            .. Each(worlds, "its hours exist, or only a key opens it",
                world => world.intervalGroupId == 0 || MstWorldInterval.instance.list.Exists(hours => hours.groupId == world.intervalGroupId)),
            .. Each(MstWorldInterval.instance.list, "hours are written as 09:00:00, as they are compared letter by letter",
                hours => IsWritten(hours.startTime, TimeUtil.TIMESTAMP_FORMAT) && IsWritten(hours.endTime, TimeUtil.TIMESTAMP_FORMAT)),
            .. Each(worlds.Where(world => world.worldType == WorldType.FreeQuest), "a free quest belongs to a story chapter",
                world => MstWorld.instance.Search(world.requireWorlds)?.worldType == WorldType.Normal),
            .. from pair in Neighbours(worlds.Where(world => world.worldType == WorldType.Normal && $"{world.id}" != announced))
               where pair.Second.requireWorlds != pair.First.id
               select $"{NameOf(pair.Second)}: a chapter opens after the one before it",

            .. Each(sections, "the section has a world and stages",
                section => Has<MstWorld>(section.worldId) && stages.Exists(stage => stage.mstSectionId == section.id)),
            .. Each(sections, "the section to clear before exists", section => HasOrNone<MstSection>(section.requireSections)),

            .. Each(stages, "the section and the map exist",
                stage => Has<MstSection>(stage.mstSectionId) && Has<MstMap>(stage.mapId)),
            .. Each(stages, "the stage to clear before exists", stage => HasOrNone<MstStage>(stage.requireStage)),
            .. from pair in Neighbours(stages.Where(IsOfEvent))
               where pair.First.mstSectionId == pair.Second.mstSectionId && pair.Second.requireStage != pair.First.id
               select $"{NameOf(pair.Second)}: it requires the one before it, without which the server opens no stage of an event",
            .. Each(stages, "the entry limit exists", stage => HasOrNone<MstStageLimit>(stage.stageLimitsId)),
            .. Each(stages, "somebody reaches the level that it recommends",
                stage => Math.Max(Math.Max(stage.normalLevel, stage.hardLevel), Math.Max(stage.veryHardLevel, stage.ultraHardLevel))
                    <= MstUnitLevel.instance.list.Max(row => row.maxLevel)),
            .. Each(stages, "each difficulty recommends as much more as its enemies are stronger",
                stage => stage.normalLevel == 0 || (stage.hardLevel, stage.veryHardLevel, stage.ultraHardLevel) ==
                    (stage.normalLevel + stage.hardLevelOffset, stage.normalLevel + stage.veryHardLevelOffset, stage.normalLevel + stage.ultraHardLevelOffset)),
            .. Each(stages, "its music exists", stage => new[] { stage.bgmId, stage.afterBgmId }.All(static song => song == 0 || SoundBundles.HasSong(song))),
            .. Each(stages, "a scenario has its file name",
                stage => stage.prologueScenario > 0 == (stage.prologueScenarioFileName != "")
                    && stage.epilogueScenario > 0 == (stage.epilogueScenarioFileName != "")),
            .. Each(stages, "a stage without a battle tells a story, and its map names a film that there is",
                stage => MstMap.instance.Search(stage.mapId) is not { mapType: MapType.Movie } map
                    || map.mapModel > 0 && Films.Has(map.movieId) && stage.prologueScenario + stage.epilogueScenario > 0),
            .. Each(stages, "each analytics category has its name",
                stage => stage.telemetryCategory.Count(',') == stage.telemetrySubCategory.Count(',')),
            .. Each(MstStageLimit.instance.list, "the limit's tags exist",
                limit => MstUnitTagGroup.instance.list.Exists(row => row.groupId == limit.mstUnitTagGroupsId)),
            .. from limit in MstStageLimit.instance.list
               let people = $"（{string.Join('、', Tagged(limit))}）"
               where limit.limitDescription.Contains('（') && !limit.limitDescription.Contains(people)
               select $"{NameOf(limit)}: the limitDescription names the people whose tags it means: {people}",
        ];
    }

    /// <summary>
    /// Finds the people a limit is about, whichever way it works. If the type is Passing, they are
    /// those who may enter; otherwise they are those who may not. Forms of one person share a name,
    /// hence Distinct. The names come in the order of PlayerUnits, and a description with the
    /// bracket （ must list them in just that order, joined by 、.
    /// </summary>
    static IEnumerable<string> Tagged(MstStageLimit.Param limit) => PlayerUnits
        .Where(unit => StageManager.GetIsUnitAbleToEntry(limit, unit) == (limit.limitType == LimitType.Passing)).Select(unit => unit.name).Distinct();

    /// <summary>
    /// Goes from the stage to its section and on to the world. Where a link is missing the search
    /// goes on with 0, and a stage that leads to no world does not count as one of an event.
    /// </summary>
    static bool IsOfEvent(MstStage.Param stage) =>
        MstWorld.instance.Search(MstSection.instance.Search(stage.mstSectionId)?.worldId ?? 0)?.worldType == WorldType.SPEvent;

    /// <summary>
    /// Several tests compare with a value that is null when a row is missing, as in wave &lt;=
    /// waveNum. Such a comparison is false, so an enemy on an unknown map and a line of talk for an
    /// unknown stage are reported and not passed over.
    /// </summary>
    static IEnumerable<string> Battles()
    {
        // Places are told apart by map, wave, posX and posZ, so the same spot may be taken again
        // in the next wave. For the level, levelOffset is added and normalLevel taken away: an
        // enemy of level 12 with an offset of 3 fits a stage that recommends 18, as 12 + 3 - 18 is
        // -3, but not one that recommends 19.
        var enemies = MstMapEnemy.instance.list;
        // Maps of other types have no fight, so they need no waves, fields or enemies. Within a
        // section of a story chapter, fights are grouped by the first field of their way. Two in
        // one group break the rule, and the last of them is named. Maps without any way have no
        // key and are left out there; the rule on the number of fields finds them.
        var battles = MstMap.instance.list.Where(map => map.mapType == MapType.Normal);
        return
        [
            .. Whole<MstMapEnemy>("ids and maps rise together: readers stop at the first higher map",
                Neighbours(enemies).All(pair => pair.First.mapId <= pair.Second.mapId)),
            .. Each(enemies, "the unit exists and has a level", enemy => Has<MstUnit>(enemy.unitId) && enemy.level > 0),
            .. Each(enemies, "it stands on the grid, in a wave of its map",
                enemy => enemy is { posX: >= 1 and <= 5, posZ: >= 1 and <= 5, wave: > 0 }
                    && enemy.wave <= MstMap.instance.Search(enemy.mapId)?.waveNum),
            .. Whole<MstMapEnemy>("a place holds one enemy",
                enemies.DistinctBy(enemy => (enemy.mapId, enemy.wave, enemy.posX, enemy.posZ)).Count() == enemies.Count),
            .. Whole<MstMapEnemy>("some stand in the second and third row: skills reach behind the first, and weapons prefer a row",
                Enumerable.Range(1, 3).All(row => enemies.Exists(enemy => enemy.posZ == row))),
            .. Each(enemies.Where(enemy => enemy is { posX: 2, posZ: 2 } && battles.Any(map => map.id == enemy.mapId)),
                "in the middle of the second row stands a boss: the first row hides anybody smaller", enemy => enemy.boss),
            .. Each(enemies.Where(enemy => enemy.displayEnemiesFlag == 1), "of its kind it is the strongest there: the stage's list tells its level",
                enemy => !enemies.Exists(other => other.mapId == enemy.mapId && other.unitId == enemy.unitId && other.level > enemy.level)),
            .. Each(battles, "the stage's list has room for four kinds of enemies",
                map => enemies.Count(enemy => enemy.mapId == map.id && enemy.displayEnemiesFlag == 1) <= 4),
            .. from stage in MstStage.instance.list
               from enemy in enemies
               where enemy.mapId == stage.mapId && battles.Any(map => map.id == stage.mapId)
                   && enemy.level + stage.levelOffset - stage.normalLevel is < -3 or > 2
               select $"{NameOf(enemy)}: its level is at most 3 below the one that the stage recommends, and at most 2 above",
            .. Each(battles, "every wave has enemies",
                map => map.waveNum > 0 && Enumerable.Range(1, map.waveNum).All(
                    wave => enemies.Exists(enemy => enemy.mapId == map.id && enemy.wave == wave))),
            .. Each(battles, "its place has a field for every wave", map => map.waveNum <= MapBundles.WayOf(map.mapModel).Length),
            .. from section in MstSection.instance.list
               where MstWorld.instance.Search(section.worldId)?.worldType == WorldType.Normal
               from field in battles.Where(map => MstStage.instance.list.Exists(stage => stage.mapId == map.id && stage.mstSectionId == section.id))
                   .GroupBy(map => MapBundles.WayOf(map.mapModel).FirstOrDefault())
               where field.Key is not null && field.Count() > 1
               select $"{NameOf(field.Last())}: it begins where another fight of its section did; MapBundles has other ways through each place",
            .. Each(MstBattleStageChat.instance.list, "the stage and the action exist",
                chat => Has<MstStage>(chat.stageId) && Has<MstBattleChatAction>(chat.actionId)),
            .. Each(MstBattleStageChat.instance.list, "it is said in a wave of its stage",
                chat => chat.wave > 0 && chat.wave <= MstMap.instance.Search(MstStage.instance.Search(chat.stageId)?.mapId ?? 0)?.waveNum),
            .. Each(MstBattleStageChat.instance.list, "whoever speaks has a portrait", chat => Portraits.All.Any(who => who.Series == chat.iconId)),
            .. Each(MstBattleStageChat.instance.list, "its balloon has room for 22 letters", chat => chat.text.Length <= 22),
        ];
    }

    /// <summary>
    /// Steps are linked by prev, which must be the id of the row before. For a QuestStart the prev
    /// is followed back to its QuestWorld, whose arg must be the id of the world that SPQuestCommon
    /// finds for the quest. The arg of a QuestStart is read with int.Parse, so it has to be a whole
    /// number.
    /// </summary>
    static IEnumerable<string> Tutorials()
    {
        // The pages of the battle help are in the same table, under a stage id of their own.
        string help = ConstantValue(MstConstantType.BATTLE_TUTORIAL_STANDARD_MESSAGE_ID);
        // Each stage is a chain of its own, so its first step need not follow the last of another
        // stage. The help pages are left out here, but Pictured still looks at them.
        var battles = MstBattleTutorial.instance.list.GroupBy(row => row.stageId).Where(stage => $"{stage.Key}" != help);
        return
        [
            .. Whole<MstHomeTutorial>("two steps are kept: one behind the first fight, one behind the first summons",
                MstHomeTutorial.instance.list.Count(row => row.command == TutorialCommandType.SetProgress && int.TryParse(row.arg, out _)) == 2),
            .. Chain<MstHomeTutorial>(MstHomeTutorial.instance.list.Select(row => (row.id, row.prev))),
            .. Each(MstHomeTutorial.instance.list.Where(row => row.command == TutorialCommandType.QuestStart),
                "the step before chooses the quest's world: its page is what the player comes back to",
                row => MstHomeTutorial.instance.Search(row.prev) is { command: TutorialCommandType.QuestWorld } world
                    && world.arg == $"{SPQuestCommon.GetWorldParam(int.Parse(row.arg))?.id}"),
            .. battles.SelectMany(stage => Chain<MstBattleTutorial>(stage.Select(row => (row.id, row.prev)))),
            .. Pictured<MstHomeTutorial>(MstHomeTutorial.instance.list.Select(row => $"{row.command}")),
            .. Pictured<MstBattleTutorial>(MstBattleTutorial.instance.list.Select(row => $"{row.command}")),
        ];
    }

    // A message has as many pages as pictures; an empty name makes a page of text.
    static IEnumerable<string> Pictured<TTable>(IEnumerable<string> commands)
    {
        // Only message commands are kept, so other steps may stand between a picture and its text.
        // They are then taken two by two over the whole table.
        var pages = commands.Where(command => command.StartsWith("AddMessage")).Chunk(2);
        // The order within a pair counts, and a single one at the end fails too: after Image,
        // Text, Image the last chunk has one entry and does not fit the pattern. One line is given
        // for the table, however many pages are wrong.
        return pages.All(page => page is ["AddMessageImage", "AddMessageText"])
            ? []
            : [$"{typeof(TTable).Name}: before the text of each page comes its picture"];
    }

    /// <summary>
    /// Expects the steps in table order. For the ids 1, 2 and 3 with prev 0, 1 and 1, step 3 is
    /// reported, as it should follow 2. The prev of the first step is not looked at.
    /// </summary>
    static IEnumerable<string> Chain<TTable>(IEnumerable<(int Id, int Prev)> steps) =>
        from pair in Neighbours(steps)
        where pair.Second.Prev != pair.First.Id
        select $"{typeof(TTable).Name} {pair.Second.Id}: the step follows {pair.First.Id}, or it never runs";

    /// <summary>
    /// What the param columns mean depends on the row: for QuestNormalClear, param1 is the stage to
    /// clear. A mission that starts afresh by day, week or loop must not be of a type in
    /// s_standings, since a standing such as the user's level does not begin again with it. A new
    /// type that asks for a standing belongs in that list.
    /// </summary>
    static IEnumerable<string> Missions()
    {
        // Missions are tied to other rows in two ways: requireId and mstMissionId name a single
        // mission, while groupId gathers several for a sheet or a panel. The days of the login
        // bonus must fill whole sheets: 30 rows pass, 20 do not, and an empty table fails by its
        // Count.
        var missions = MstMission.instance.list;
        // The params 1 to 3 of a panel are groupIds of missions, with 0 for an empty place. Params
        // 4 and 5 must stay 0, which keeps a tab at three.
        var panels = MstEventPanel.instance.list;
        return
        [
            .. Each(missions, "there is something to reach", mission => mission.threshold > 0),
            .. Each(missions.Where(mission => mission.missionCategory is MissionCategory.Day or MissionCategory.Week or MissionCategory.Loop),
                "what begins again counts deeds, or nobody ever achieves it", mission => !s_standings.Contains(mission.missionType)),
            .. Each(missions, "the mission before it and the event exist",
                mission => HasOrNone<MstMission>(mission.requireId) && HasOrNone<MstEvent>(mission.eventId)),
            .. Each(missions.Where(mission => mission.missionType == MissionType.QuestNormalClear), "the stage to clear exists",
                mission => HasOrNone<MstStage>(mission.param1)),
            .. Each(MstMissionNote.instance.list, "the mission exists", note => Has<MstMission>(note.mstMissionId)),
            .. Each(missions.Where(static mission => mission.groupId > 0), "its sheet and its note have a picture in MissionPictures", MissionPictures.Has),

            .. Each(MstExpedition.instance.list, "its event is a world of events that says when it begins, and its group exists",
                way => Has<MstExpedition>(way.groupId)
                    && (way.eventId == 0 || MstWorld.instance.Search(way.eventId) is { worldType: WorldType.SPEvent, startAt: not "" })),
            .. Each(MstExpedition.instance.list.Where(static way => way.IsRare), "the description says what is to be seen", way => way.description != ""),
            .. Each(panels, "the event exists", panel => Has<MstEvent>(panel.eventId)),
            .. Each(panels, "a tab has at most three panels", panel => panel is { param4: 0, param5: 0 }),
            .. Each(panels, "its panels have missions",
                panel => new[] { panel.param1, panel.param2, panel.param3 }.All(
                    group => group == 0 || missions.Exists(mission => mission.groupId == group))),

            .. Whole<MstLoginBonus>("sheets have 15 days",
                MstLoginBonus.instance.list is { Count: > 0 and var days } && days % 15 == 0),
            .. Each(MstLoginSpecialBonusList.instance.list, "the campaign exists and the day has rewards",
                day => Has<MstLoginSpecialBonus>(day.mstLoginSpecialId)
                    && MstLoginSpecialBonusReward.instance.list.Exists(reward => reward.groupId == day.rewardGroupId)),
        ];
    }

    /// <summary>
    /// Both tables are read as ranges that include their ends, so the next one begins 1 higher:
    /// after a maxRange of 99 comes a minRange of 100. Beginning at 100 leaves no gap and no
    /// overlap. The upper end of the last row is not checked, and an empty table fails the pattern
    /// for the first row.
    /// </summary>
    static IEnumerable<string> Arena()
    {
        // The ids are asked for up to the number of rows, so a grade added at the end needs the
        // next number and the next range together.
        var grades = MstArenaRankList.instance.list;
        // Places count from 1, while points count from 0; hence the different start in the two
        // patterns.
        var places = MstArenaRankReward.instance.list;
        return
        [
            .. Whole<MstArenaRankList>("grades count from 1", HasRun<MstArenaRankList>(1, grades.Count)),
            .. Whole<MstArenaRankList>("grades begin at 0 points and leave no gap",
                grades is [{ minRange: 0 }, ..]
                    && Neighbours(grades).All(pair => pair.First.maxRange + 1 == pair.Second.minRange)),
            .. Whole<MstArenaRankReward>("places begin at 1 and leave no gap",
                places is [{ minAreneRank: 1 }, ..]
                    && Neighbours(places).All(pair => pair.First.maxAreneRank + 1 == pair.Second.minAreneRank)),
        ];
    }
}
