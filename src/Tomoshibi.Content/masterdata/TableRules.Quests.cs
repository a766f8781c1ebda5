namespace Tomoshibi.Content.MasterData;

/// <summary>Where the player goes and what happens there.</summary>
static partial class TableRules
{
    static IEnumerable<string> Worlds()
    {
        var stages = MstStage.instance.list;
        var open = MstWorld.instance.list.Where(world => $"{world.id}" != ConstantValue(MstConstantType.DUMMY_WORLD_ID));
        return
        [
            .. Each(open, "the world has sections", world => MstSection.instance.list.Exists(section => section.worldId == world.id)),
            .. Each(MstWorld.instance.list.Where(world => world.worldType == WorldType.FreeQuest), "a free quest belongs to a story chapter",
                world => MstWorld.instance.Search(world.requireWorlds)?.worldType == WorldType.Normal),
            .. Each(MstSection.instance.list, "the section has a world and stages",
                section => Has(MstWorld.instance, section.worldId) && stages.Exists(stage => stage.mstSectionId == section.id)),
            .. Each(MstSection.instance.list, "the section to clear before exists",
                section => section.requireSections == 0 || Has(MstSection.instance, section.requireSections)),
            .. Each(stages, "the stage has a section and a map", stage => Has(MstSection.instance, stage.mstSectionId) && Has(MstMap.instance, stage.mapId)),
            .. Each(stages, "the stage to clear before exists", stage => stage.requireStage == 0 || Has(MstStage.instance, stage.requireStage)),
            .. Each(stages, "the entry limit exists", stage => stage.stageLimitsId == 0 || Has(MstStageLimit.instance, stage.stageLimitsId)),
            .. Each(stages, "a scenario has its file name",
                stage => stage.prologueScenario > 0 == (stage.prologueScenarioFileName != "") && stage.epilogueScenario > 0 == (stage.epilogueScenarioFileName != "")),
            .. Each(stages, "each analytics category has its name", stage => stage.telemetryCategory.Split(',').Length == stage.telemetrySubCategory.Split(',').Length),
            .. Each(MstStageLimit.instance.list, "the limit's tags exist", limit => MstUnitTagGroup.instance.list.Exists(row => row.groupId == limit.mstUnitTagGroupsId)),
        ];
    }

    static IEnumerable<string> Battles()
    {
        var enemies = MstMapEnemy.instance.list;
        return
        [
            .. Whole(nameof(MstMapEnemy), "ids and maps rise together: readers stop at the first higher map",
                enemies.Zip(enemies.Skip(1)).All(pair => pair.First.mapId <= pair.Second.mapId)),
            .. Each(enemies, "the enemy exists and stands on the grid of a wave of its map",
                enemy => Has(MstUnit.instance, enemy.unitId)
                    && enemy is { level: > 0, posX: >= 1 and <= 5, posZ: >= 1 and <= 5, wave: > 0 }
                    && enemy.wave <= MstMap.instance.Search(enemy.mapId)?.waveNum),
            .. Whole(nameof(MstMapEnemy), "a place holds one enemy",
                enemies.DistinctBy(enemy => (enemy.mapId, enemy.wave, enemy.posX, enemy.posZ)).Count() == enemies.Count),
            .. Each(MstMap.instance.list.Where(map => map.mapType == MapType.Normal), "every wave has enemies",
                map => map.waveNum > 0 && Enumerable.Range(1, map.waveNum).All(wave => enemies.Exists(enemy => enemy.mapId == map.id && enemy.wave == wave))),
            .. Each(MstBattleStageChat.instance.list, "the stage and the action exist",
                chat => Has(MstStage.instance, chat.stageId) && Has(MstBattleChatAction.instance, chat.actionId)),
        ];
    }

    static IEnumerable<string> Tutorials()
    {
        string help = ConstantValue(MstConstantType.BATTLE_TUTORIAL_STANDARD_MESSAGE_ID);
        return
        [
            .. Chain(nameof(MstHomeTutorial), MstHomeTutorial.instance.list.Select(row => (row.id, row.prev))),
            .. from stage in MstBattleTutorial.instance.list.GroupBy(row => row.stageId)
               where $"{stage.Key}" != help
               from fault in Chain(nameof(MstBattleTutorial), stage.Select(row => (row.id, row.prev)))
               select fault,
        ];
    }

    /// <summary>Each step follows the one before it; a step that nothing leads to never runs.</summary>
    static IEnumerable<string> Chain(string table, IEnumerable<(int id, int prev)> steps)
    {
        int before = 0;
        foreach (var (id, prev) in steps)
        {
            if (before != 0 && prev != before) yield return $"{table} {id}: the step follows {before}";
            before = id;
        }
    }

    static IEnumerable<string> Missions() =>
    [
        .. Each(MstMission.instance.list, "there is something to reach", mission => mission.threshold > 0),
        .. Each(MstMission.instance.list, "the mission before it exists", mission => mission.requireId == 0 || Has(MstMission.instance, mission.requireId)),
        .. Each(MstMission.instance.list, "the event exists", mission => mission.eventId == 0 || Has(MstEvent.instance, mission.eventId)),
        .. Each(MstMissionNote.instance.list, "the mission exists", note => Has(MstMission.instance, note.mstMissionId)),
        .. Each(MstEventPanel.instance.list, "the event exists", panel => Has(MstEvent.instance, panel.eventId)),
        .. Each(MstEventPanel.instance.list, "a tab has at most three panels, and they have missions",
            panel => panel is { param4: 0, param5: 0 }
                && new[] { panel.param1, panel.param2, panel.param3 }.All(group => group == 0 || MstMission.instance.list.Exists(mission => mission.groupId == group))),
        .. Whole(nameof(MstLoginBonus), "sheets have 15 days", MstLoginBonus.instance.list is { Count: > 0 and var days } && days % 15 == 0),
        .. Each(MstLoginSpecialBonusList.instance.list, "the campaign exists and the day has rewards",
            day => Has(MstLoginSpecialBonus.instance, day.mstLoginSpecialId)
                && MstLoginSpecialBonusReward.instance.list.Exists(reward => reward.groupId == day.rewardGroupId)),
    ];

    static IEnumerable<string> Arena()
    {
        var grades = MstArenaRankList.instance.list;
        var places = MstArenaRankReward.instance.list;
        return
        [
            .. Whole(nameof(MstArenaRankList), "grades count from 1 and leave no points between them",
                HasRun(MstArenaRankList.instance, 1, grades.Count)
                    && grades is [{ minRange: 0 }, ..]
                    && grades.Zip(grades.Skip(1)).All(pair => pair.First.maxRange + 1 == pair.Second.minRange)),
            .. Whole(nameof(MstArenaRankReward), "places count from 1 and leave no gap",
                places is [{ minAreneRank: 1 }, ..] && places.Zip(places.Skip(1)).All(pair => pair.First.maxAreneRank + 1 == pair.Second.minAreneRank)),
        ];
    }
}
