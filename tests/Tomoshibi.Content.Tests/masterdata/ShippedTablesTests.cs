/*
 * Holds the shipped tables against TableRules, and shows that the rules notice what is broken on
 * purpose. The theories read the tables, let an action spoil them in place and look for a message
 * among the faults that Check returns. Further tests run the pack and show commands on an archive
 * in a temporary folder, and give small YAML files to TableFile.Read to see its rows or its
 * complaints. The folder and the saved log level belong to one test, as xunit makes a new instance
 * for each; Dispose deletes the one and puts back the other.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class ShippedTablesTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tomoshibi").FullName;
    /// <summary>
    /// Log.Minimum is static and outlives the test, so its value is taken when the instance is made
    /// and written back in Dispose, whatever a command has set in between.
    /// </summary>
    readonly LogLevel _minimum = Log.Minimum;

    public void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        Log.Minimum = _minimum;
    }

    /// <summary>
    /// The ground for the theories below: as the untouched tables give no fault at all, a fault
    /// found after a change comes from that change.
    /// </summary>
    [Fact]
    public void TheShippedTablesKeepAllRules() => Assert.Empty(TableRules.Check(ShippedTables.Read()));

    /// <summary>
    /// Each case pairs a part of the expected message, mostly the table, the row's id and the first
    /// words of the rule, with the change that has to provoke it. The row that is named need not be
    /// the row that is changed: MstUnitText 100500 is at fault when MstBuff 1005030 gets a 9 that
    /// its text doesn't tell. Single throws when an id is missing or occurs twice, so a case whose
    /// row was renumbered fails loudly. After a change to the shipped numbers, check that the new
    /// value here still breaks the rule.
    /// </summary>
    public static TheoryData<string, Action<JsonRpc.MasterDownloadRes>> Faults => new()
    {
        { "MstUnit 100101: the job", tables => tables.mst_units!.First(unit => unit.id == 100101).jobId1 = 102 },
        { "MstUnit 100402: who strikes", tables => tables.mst_units!.First(unit => unit.id == 100402).strengthLv50 = 480 },
        { "MstUnitAttackSet 100100: both skills", tables => tables.mst_attacks!.Single(hit => hit.id == 1001010).id = 1 },
        { "MstUnitLevelExp: curve 2", tables => tables.mst_unit_level_exps!.First(row => row.type == 2).exp = 5 },
        { "MstMapEnemy: ids and maps", tables => tables.mst_map_enemies!.Last().mapId = 10100 },
        { "MstLoginBonus: sheets", tables => tables.mst_login_bonuses = tables.mst_login_bonuses![1..] },
        { "MstHomeTutorial 3: the step", tables => tables.mst_home_tutorials!.Single(step => step.id == 3).prev = 1 },
        { "MstConstant 17: the name", tables => tables.mst_constants!.Single(row => row.id == 17).name = "" },
        { "MstStage 10100: each analytics", tables => tables.mst_stages!.First(stage => stage.id == 10100).telemetryCategory = "a,b" },
        { "MstWorld 2: a chapter", tables => tables.mst_worlds!.Single(world => world.id == 2).requireWorlds = 0 },
        { "MstItemshopList 401: it shows", tables => tables.mst_itemshop_lists!.Single(offer => offer.id == 401).paymentAmount = 1 },
        { "MstItemshopList 501: the item", tables => tables.mst_items!.Single(item => item.id == 501).param2 = 301 },
        { "MstPassiveSkill 9010: it fires", tables => tables.mst_passive_skills!.Single(skill => skill.id == 9010).trigger = PassiveSkillTrigger.GameInit },
        { "MstPassiveSkill 1003031: it changes", tables => tables.mst_buffs!.Single(buff => buff.id == 1003031).buffFuntion = BuffFuntion.CoolTimeB },
        { "MstEquipment 100101: the levelCap is 40", tables => tables.mst_equipments!.Single(card => card.id == 100101).levelCap = 20 },
        { "MstWeapon 1001: it becomes", tables => tables.mst_weapons!.Single(weapon => weapon.id == 1001).evolveWeaponsId = 1022 },
        { "MstExpedition 6: its event", tables => tables.mst_expeditions!.Single(way => way.id == 6).eventId = 1 },
        { "MstUnitVoiceText: parties", tables => tables.mst_unit_voice_texts = tables.mst_unit_voice_texts![..^1] },
        { "MstStage 10200: a stage without", tables => tables.mst_stages!.Single(stage => stage.id == 10200).epilogueScenario = 0 },
        { "MstUnitAttack 1008010: the later", tables => tables.mst_unit_attacks!.Single(attack => attack.id == 1008010).attackProbability2 = 0 },
        { "MstUnitAttack 1008010: its skillModelId", tables => tables.mst_unit_attacks!.Single(attack => attack.id == 1008010).skillModelId = 13 },
        { "MstBuff 1001010: what lasts", tables => tables.mst_buffs!.Single(buff => buff.id == 1001010).effectId = 0 },
        { "MstMapEnemy 2020320: of its kind", tables => tables.mst_map_enemies!.Single(enemy => enemy.id == 2020311).level = 20 },
        { "MstMapEnemy 1020321: its level", tables => tables.mst_map_enemies!.Single(enemy => enemy.id == 1020321).level = 12 },
        { "MstMap 20303: the stage's list", tables => tables.mst_map_enemies!.Single(enemy => enemy.id == 2030323).displayEnemiesFlag = 1 },
        { "MstMapEnemy: some stand", tables => Array.ForEach(tables.mst_map_enemies!, enemy => enemy.posZ = 1) },
        { "MstStage 10100: its music", tables => tables.mst_stages!.Single(stage => stage.id == 10100).bgmId = 99 },
        { "MstStage 4010103: it requires", tables => tables.mst_stages!.Single(stage => stage.id == 4010103).requireStage = 0 },
        {
            "MstItem 3013: something brings",
            tables =>
            {
                // The rule is content with anything that brings the item, so one change isn't
                // enough: the goods with 3013 leave the shop, and the stage below exhibits 3012.
                tables.mst_itemshop_items = [.. tables.mst_itemshop_items!.Where(goods => goods.mstId != 3013)];
                tables.mst_stages!.Single(stage => stage.id == 6010101).exhibitId1 = 3012;
            }
        },
        { "MstMap 10100: its place has a field for every wave", tables => tables.mst_maps!.Single(map => map.id == 10100).mapModel = 77 },
        { "MstMap 10105: it begins where", tables => tables.mst_maps!.Single(map => map.id == 10105).mapModel = 8 },
        { "MstBattleStageChat 1: it is said", tables => tables.mst_battle_stage_chats!.Single(line => line.id == 1).wave = 3 },
        { "MstItem 599: it has a painting", tables => tables.mst_items!.Single(item => item.id == 501).id = 599 },
        { "MstItem 5: it is good", tables => Array.ForEach(tables.mst_itemshop_lists!, offer => offer.paymentMstId = 4) },
        { "MstWorld 31: endAt is written", tables => tables.mst_worlds!.Single(world => world.id == 31).endAt = "2037-1-1 00:00:00" },
        { "MstWorldInterval 1: hours", tables => tables.mst_world_intervals!.Single(hours => hours.id == 1).startTime = "9:00:00" },
        { "MstStage 10200: a stage without a battle tells a story, and its map names", tables => tables.mst_maps!.Single(map => map.id == 10200).movieId = 99 },
        { "MstUnlock: these pages", tables => tables.mst_unlocks = [.. tables.mst_unlocks!.Where(row => row.viewType != ViewType.ArenaMain)] },
        { "MstHomeTutorial: two steps", tables => tables.mst_home_tutorials!.Single(step => step.id == 3).arg = "" },
        { "MstMission 201: what begins", tables => tables.mst_missions!.Single(mission => mission.id == 201).missionType = MissionType.UserLevel },
        { "MstMission 20105: its sheet", tables => tables.mst_missions!.Single(mission => mission.id == 20105).name = "新しい任務" },
        { "MstStageLimit 4: the limitDescription names the people whose tags it means: （", tables => tables.mst_units!.Single(unit => unit.id == 101101).unitTagId = 12 },
        { "MstBuff 30001020: param2", tables => tables.mst_buffs!.Single(buff => buff.id == 30001020).param2Lv10 = 0 },
        { "MstSupportchar 2: the gaugeLevel", tables => tables.mst_supportchars!.Single(row => row.id == 2).skill2Cost = 4 },
        { "MstUnitText 100500: passiveText tells the numbers of the passive skills (none of them is 8)", tables => tables.mst_buffs!.Single(buff => buff.id == 1005030).param1Lv1 = 9 },
        { "MstUnitText 100300: weapon1SkillTextA", tables => tables.mst_unit_attacks!.Single(attack => attack.id == 1003010).targetNumLv1 = 2 },
        { "MstUnitText 100200: weapon1SkillTextA tells the numbers of the skill (none of them is #{cycle})", tables => tables.mst_buffs!.Single(buff => buff.id == 1002010).cycleLv1 = 0 },
        { "MstEquipment 100101: disp2", tables => tables.mst_buffs!.Single(buff => buff.id == 9010).param1Lv1 = 5 },
        { "MstUnit 100101: fifty cells", tables => tables.mst_sphere_boards = [.. tables.mst_sphere_boards!.Where(cell => cell.id != 10410)] },
        { "MstUnit 100104: the last form can open every cell of its board (cell 10402 stays closed)", tables => tables.mst_sphere_boards!.Single(cell => cell.id == 10402).requireBoardId1 = 10404 },
        { "MstUnit 100204: the last form can open every cell of its board (cell 20410 stays closed)", tables => tables.mst_sphere_boards!.Single(cell => cell.id == 20410).requireUnitLevel = 51 },
        { "MstSphereBoard 10401: it gives one thing", tables => tables.mst_sphere_boards!.Single(cell => cell.id == 10401).addHp = 10 },
        { "MstSphereReward 100100: the rewards", tables => tables.mst_sphere_rewards!.Single(row => row.id == 100100).awakeRewardId = 7 },
        { "MstEquipmentLevelExp: there is a row", tables => tables.mst_equipment_level_exps = tables.mst_equipment_level_exps![..^1] },
        { "MstItem 4005: a shop sells", tables => tables.mst_itemshop_lists!.Single(offer => offer.id == 338).intervalValue = 5 },
        { "MstItem: the id 1 has", tables => tables.mst_items![1].id = 1 },
    };

    /// <summary>
    /// A new rule in TableRules needs a row in Faults to show that it can fail; the test of the
    /// shipped tables only shows that it can pass.
    /// </summary>
    [Theory, MemberData(nameof(Faults))]
    public void ABrokenRuleIsNamedWithItsRow(string fault, Action<JsonRpc.MasterDownloadRes> spoil)
    {
        // The tables are read again for each case, because spoil changes them in place and a
        // shared copy would carry one case's fault into the next.
        var tables = ShippedTables.Read();
        spoil(tables);
        // One matching message is enough. A single change may break several rules, for example
        // when other rows refer to the id that was changed, and those further faults are of no
        // interest here.
        Assert.Contains(TableRules.Check(tables), found => found.Contains(fault));
    }

    /// <summary>What one forgets to change in a copied folder: the files that have it now, and the words that tell.</summary>
    public static TheoryData<string, string, Action<JsonRpc.MasterDownloadRes>> ForgottenNumbers => new()
    {
        { "gen", "MstUnit: the id 100201 has", tables => tables.mst_units!.Single(unit => unit.id == 100101).id = 100201 },
        { "gen", "the series' own (first mend the ids that it shares with cast/akari/tables.yaml)", tables => tables.mst_jobs!.Single(job => job.id == 101).id = 102 },
        { "gen", "MstUnit 100201: the job exists", tables => tables.mst_units!.Single(unit => unit.id == 100201).jobId1 = 101 },
        { "gen", "MstUnit 100201: its group has tags (the group 1 belongs to", tables => tables.mst_units!.Single(unit => unit.id == 100201).unitTagId = 1 },
        { "gen", "MstUnitTagGroup: the groupId 1 can only be one character's (13 is free)", tables => tables.mst_unit_tag_groups!.First(tag => tag.groupId == 2).groupId = 1 },
        { "gen", "MstUnit: the dictionaryId 1 has to be above 0 and occur once (5 is free)", tables => tables.mst_units!.Single(unit => unit.id == 100201).dictionaryId = 1 },
        { "gen", "MstUnit 100201: its texts have the same name", tables => tables.mst_unit_texts!.Single(texts => texts.id == 100200).fullname = "緋咲 灯" },
        { "gen", "MstJob 102: the passive skills exist (MstPassiveSkill 1001030 belongs to", tables => tables.mst_jobs!.Single(job => job.id == 102).passiveSkillId1 = 1001030 },
        { "gen", "MstSoulpieceSummon 2: it calls", tables => tables.mst_soulpiece_summons!.Single(row => row.id == 2).summonUnitId = 100101 },
        { "gen", "MstAvatar: the avatarId 100100 can only be one", tables => tables.mst_avatars!.Single(piece => piece.avatarId == 100200).avatarId = 100100 },
        { "sota", "MstAvatar 2032: its wearer's class has a picture", tables => tables.mst_avatars!.Single(piece => piece.id == 2032).avatarId = 100340 },
        { "sota", "MstAvatar 2032: its wearer's Looks have a piece", tables => tables.mst_avatars!.Single(piece => piece.id == 2032).avatarId = 100730 },
        { "sora", "MstSupportchar: the voiceSkill1 v_support02_01 can only be one", tables => tables.mst_supportchars!.Single(row => row.id == 3).voiceSkill1 = "v_support02_01" },
    };

    /// <summary>
    /// Each case leaves one number as it would be after copying a character's folder. For example,
    /// unit 100101 gets the id 100201, which another unit has, and the message must lead to the
    /// tables.yaml in "gen".
    /// </summary>
    [Theory, MemberData(nameof(ForgottenNumbers))]
    public void ANumberForgottenInACopiedFolderIsNamedWithItsFile(string folder, string fault, Action<JsonRpc.MasterDownloadRes> forget)
    {
        var tables = ShippedTables.Read();
        forget(tables);
        // File and fault have to stand in the same message; two messages with one half each don't
        // count. Path.Combine gives the separator of the platform, as the message is expected to
        // do.
        Assert.Contains(TableRules.Check(tables), found => found.Contains(Path.Combine("cast", folder, "tables.yaml")) && found.Contains(fault));
    }

    /// <summary>
    /// The whole list is compared, so the shared Shadow has to be the one fault: the tables stay as
    /// shipped, and the fox's borrowed body and blow must raise nothing. The message calls the
    /// files by the names of the classes, so renaming ShadowWolf or ShadowFox changes the expected
    /// text.
    /// </summary>
    [Fact]
    public void AShadowsNumberForgottenInACopiedClassIsNamedWithItsFile() => Assert.Equal(
        ["ShadowWolf.cs and ShadowFox.cs: the series or Shadow 3000290 can only be one character's"],
        TableRules.Check(ShippedTables.Read(), [.. Cast.All, new ShadowFox()]));

    /// <summary>
    /// A creature as it looks when its class was copied and one number forgotten. Its own number,
    /// 3001300, and its own name keep it from clashing with the wolf in anything but Shadow.
    /// </summary>
    sealed class ShadowFox() : Creature(3001300, "影狐")
    {
        public override CreatureBody Body => Cast.ShadowWolf.Body;

        public override Blow Blow => Cast.ShadowWolf.Blow;

        /// <summary>
        /// This is the forgotten number: it gives the wolf's 3000290 a second time.
        /// </summary>
        public override int? Shadow => Cast.ShadowWolf.Shadow;
    }

    [Fact]
    public void ACommandPrintsAnyRowOfThePackedArchive()
    {
        string archive = Path.Combine(_folder, "master.zip");
        // The archive is packed first, as every later command reads it. Zero is the exit code of
        // success.
        Assert.Equal(0, Run("pack", archive).Code);

        var (code, text) = Run("show", archive, "MstUnit", "100101");
        Assert.Equal(0, code);
        // The line breaks can be compared as "\n" on any platform, because Run gives its writer
        // that NewLine.
        Assert.StartsWith("- id: 100101\n", text);
        // An enum is printed by its name, as it is written in the tables, and not by its number.
        Assert.Contains("\n  weaponType1: Sword\n", text);
        // Without an id, show is asked for a whole table. Going through MasterTables.All brings a
        // newly added table under this test by itself; just the exit code is checked, not the
        // text.
        foreach (var table in MasterTables.All) Assert.Equal(0, Run("show", archive, table.TableType.Name).Code);
        // No unit has the id 7. A missing row must end in the exit code 1 and not in an exception,
        // which would pass through Run and fail the test.
        Assert.Equal(1, Run("show", archive, "MstUnit", "7").Code);
    }

    /// <summary>
    /// Runs a command inside the test's process and gives back its exit code with what it wrote to
    /// the standard output. What it writes as an error is dropped, so a test can tell a failure by
    /// the code alone.
    /// </summary>
    static (int Code, string Text) Run(params string[] command)
    {
        // Both writers belong to the whole process. They are kept here and put back in finally, so
        // that a command that throws doesn't leave the console redirected for later tests.
        var (output, error) = (Console.Out, Console.Error);
        var text = new StringWriter { NewLine = "\n" };
        Console.SetOut(text);
        Console.SetError(TextWriter.Null);
        try
        {
            // The parts of a tuple are evaluated from left to right, so the command has ended
            // before its text is taken. The other way round, the text would be empty.
            return (TableCommands.Run(command), text.ToString());
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(error);
        }
    }

    [Theory]
    [InlineData("- { id: 1, tagName: 火 }\n- { id: 2, tagname: 水 }", ":2: there is no column 'tagname', but tagName, ")]
    [InlineData("- id: 1\n- id: many", ":2: 'many' is no value of id")]
    [InlineData("- id: [1]", ":1: a column holds one value")]
    [InlineData("- id: 1\n -", ":2: ")]
    [InlineData("- { id: 1 }\n- { id: 2\n- { id: 3 }", ":1: below this line a brace isn't closed")]
    [InlineData("MstTag:\n- id: 1\nMstTags:\n- id: 1", ":3: there is no table 'MstTags'")]
    [InlineData("MstTag:\nMstUrl:\n- id: 1", ":1: a table is a list of rows")]
    public void AnUnreadableFileNamesTheLineToMend(string yaml, string fault)
    {
        // The file's name matters: the cases that begin with a row name no table, so it is
        // MstTag.yaml that makes them rows of MstTag. The cases with a heading name their tables
        // themselves.
        string file = Path.Combine(_folder, "MstTag.yaml");
        File.WriteAllText(file, yaml);
        // Assert.Throws accepts this very type and no derived one, so an error of the YAML parser
        // that slipped through unwrapped would fail the test.
        Assert.Contains(fault, Assert.Throws<TableException>(() => TableFile.Read(file)).Message);
    }

    [Fact]
    public void ARowTakesOverAnotherAndChangesWhatItNames()
    {
        string file = Path.Combine(_folder, "MstUrl.yaml");
        // The quotes keep the colon in 'a: b' from being read as the start of a mapping. The
        // second row merges the first one through its anchor, and what it writes itself wins over
        // what it takes over.
        File.WriteAllText(file, """
            # help
            - &help { id: 1, urlType: Help, isActive: true, title: 'a: b' }
            - { <<: *help, id: 2, title: c }
            """);
        // The rows come without their type. The cast throws if the file's name has led to another
        // table than MstUrl.
        var rows = TableFile.Read(file).Cast<MstUrl.Param>().ToArray();
        Assert.Equal([(1, "a: b"), (2, "c")], rows.Select(row => (row.id, row.title)));
        // The second row names neither of these columns, so Help and true can only have come from
        // the first.
        Assert.All(rows, row => Assert.True(row is { urlType: UrlType.Help, isActive: true }));
    }
}
