/*
 * Checks the loaded master tables against each other and against the cast, and returns the broken
 * rules as lines of text. Units, Attacks, Supportchars and Equipment read the shared table
 * instances and gather their lines while they are called, so the tables have to be filled before
 * that. Headgear and Skills take the characters as an argument and do their work only when the
 * result is enumerated. In a table rule the text says what should hold and the lambda returns true
 * when it does. Many rules lean on another one to report a missing row, so removing a rule can
 * hide faults elsewhere.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.MasterData;

/// <summary>Units with all that they fight, grow and dress with.</summary>
static partial class TableRules
{
    const int FirstSeries = 100100;
    /// <summary>
    /// The last id that still counts as a player's unit, inclusive: 2999999 falls under
    /// PlayerUnits, 3000000 under Enemies. Nothing but the id decides this, so the number given to
    /// a new unit also chooses which rules it has to meet.
    /// </summary>
    const int LastPlayerUnit = 2999999;

    /// <summary>
    /// Filters the table anew at each enumeration. Rules that use it cover what only playable units
    /// need, such as voices, level curves and a job ability; enemies may lack these without being
    /// reported.
    /// </summary>
    static IEnumerable<MstUnit.Param> PlayerUnits => MstUnit.instance.list.Where(unit => unit.id <= LastPlayerUnit);

    /// <summary>
    /// The exact complement of PlayerUnits, so a unit is in one of the two and never in both.
    /// Attacks uses it to ask whether at least one enemy answers to a tag or a kind of blow.
    /// </summary>
    static IEnumerable<MstUnit.Param> Enemies => MstUnit.instance.list.Where(unit => unit.id > LastPlayerUnit);

    /// <summary>
    /// Gives 0 for a unit that is not in the table. Callers that compare two series must therefore
    /// rule out 0 first, or two missing units would pass as members of the same series; the
    /// evolution rule in Units does so with "&gt; 0".
    /// </summary>
    static int SeriesOf(int unit) => MstUnit.instance.Search(unit)?.unitSeriesId ?? 0;

    /// <summary>
    /// Starts from the unit rows and follows their ids into jobs, weapons, texts, outfits and
    /// levels, then turns to avatar pieces, player units and evolutions. One rule runs the other
    /// way, from the cast to the table: a Creature, or a Human with a Bearing, needs at least one
    /// unit of its series. Where Has stands before Search in a condition, keep that order, since
    /// the "!" after Search relies on the row having been found.
    /// </summary>
    static IEnumerable<string> Units()
    {
        // Some numbers carry meaning. An avatar piece 500 forbids any piece 501, and a series
        // 100100 needs a unit 100101. A unitTagId of 0 means no tag group and passes. The quartz
        // sizes are sorted and must be exactly 1, 2, 3, so both a gap and a duplicate such as 1,
        // 2, 2, 3 are reported. The two headwear rules share the work: a piece whose wearer is no
        // Human, or lacks its picture, fails the first; one that is not apart from the hair fails
        // only the second.
        var units = MstUnit.instance.list;
        return
        [
            .. Each(units, "the job exists, and its weaponType is the unit's weaponType1",
                unit => Has<MstJob>(unit.jobId1) && MstJob.instance.Search(unit.jobId1)!.weaponType == unit.weaponType1),
            .. Each(units, "the weapon weaponId1 exists and is of the kind weaponType1",
                unit => Has<MstWeapon>(unit.weaponId1) && MstWeapon.instance.Search(unit.weaponId1)!.weaponType == unit.weaponType1),
            .. from who in Cast.All
               where who is Creature or Human { Bearing: not null } && !units.Exists(unit => unit.unitSeriesId == who.Series)
               select $"{FileOf(who)}: {nameof(MstUnit)} has a unit of the series {who.Series}",
            .. Each(units, "somebody in Cast.cs has the series that its modelId belongs to", unit => Cast.Find(ModelBundles.SeriesOf(unit.modelId)) is not null),
            .. Each(units, "the series has its texts", unit => Has<MstUnitText>(unit.unitSeriesId)),
            .. Each(units, "its texts have the same name, and the full name contains it",
                unit => MstUnitText.instance.Search(unit.unitSeriesId) is { } texts && texts.name == unit.name && texts.fullname.Contains(unit.name)),
            .. Each(units, "there is a default outfit", unit => Has<MstDefaultAvatar>(unit.id)),
            .. Each(units, "its group has tags",
                unit => unit.unitTagId == 0 || IsThere("the group", unit.unitTagId, MstUnitTagGroup.instance.list.Where(row => row.groupId == unit.unitTagId))),
            .. Each(units, "the rarity has its highest level", unit => Has<MstUnitLevel>(unit.rarity)),
            .. Each(units, "a unit has a size, and agility to ever have its turn",
                unit => unit is { size: > 0, agilityLv1: > 0 } && unit.minInitAgility <= unit.maxInitAgility),

            .. Each(MstAvatar.instance.list, "the next model number is free: it is for the piece as enemies wear it",
                piece => !MstAvatar.instance.list.Exists(other => other.avatarId == piece.avatarId + 1)),
            .. Each(MstAvatar.instance.list, "pieces of different kinds have different numbers: their icons are named by them",
                piece => !MstAvatar.instance.list.Exists(other => other.avatarId == piece.avatarId && other.avatarType != piece.avatarType)),
            .. Each(MstAvatar.instance.list.Where(piece => piece.avatarType is AvatarType.Head or AvatarType.Accessory),
                "its wearer's class has a picture for its avatarId in Headwear",
                piece => Cast.Find(ModelBundles.SeriesOf(piece.avatarId)) is Human wearer
                    && (wearer.Headwear.ContainsKey(piece.avatarId) || !HeadPiece.IsApart(wearer.Looks.Wears))),
            .. Each(MstAvatar.instance.list.Where(piece => piece.avatarType is AvatarType.Head or AvatarType.Accessory),
                "its wearer's Looks have a piece that others can put on: beards, hair ties and hairpins are made with the hair",
                piece => Cast.Find(ModelBundles.SeriesOf(piece.avatarId)) is not Human wearer || HeadPiece.IsApart(wearer.Looks.Wears)),

            .. Each(PlayerUnits, "menus and battle use the same attacks: the job's set is the series' own",
                unit => MstJob.instance.Search(unit.jobId1)?.unitAttackId1 == unit.unitSeriesId),
            .. Each(PlayerUnits, "the job has an ability of its own beside the person's",
                unit => MstJobText.instance.Search(unit.jobId1)?.abilityName is { Length: > 0 } ability
                    && ability != MstUnitText.instance.Search(unit.unitSeriesId)?.passive),
            .. Each(PlayerUnits, "who strikes with intelligence has as much strength: menus show that as ATK",
                unit => MstAttack.instance.Search(MstUnitAttackSet.instance.Search(unit.unitSeriesId)?.normalAtk ?? 0)?.powerSource != AttackPowerSource.MagicDamage
                    || (unit.strengthLv1, unit.strengthLv50) == (unit.intelligenceLv1, unit.intelligenceLv50)),
            .. Each(PlayerUnits, "the series has voices", unit => Has<MstUnitVoiceList>(unit.unitSeriesId)),
            .. Each(MstUnitVoiceList.instance.list, "they are a comrade's: nobody else has a cry for each skill", row => Cast.Find(row.id) is Comrade),
            .. Whole<MstUnitVoiceText>("parties that leave, search, train and return have voices",
                new[]
                {
                    UnitVoiceCategoryType.QuestStart, UnitVoiceCategoryType.ExpeditionStart, UnitVoiceCategoryType.ExpeditionSearch,
                    UnitVoiceCategoryType.ExpeditionTraining, UnitVoiceCategoryType.ExpeditionReturn,
                }.All(kind => MstUnitVoiceText.instance.list.Exists(entry => entry.voiceCategoryType == kind))),
            .. Each(PlayerUnits, "the first unit of a series follows the series' number",
                unit => Has<MstUnit>(unit.unitSeriesId + 1)),
            .. Each(PlayerUnits, "the level limit is that of the rarity",
                unit => MstUnitLevel.instance.Search(unit.rarity)?.maxLevel == unit.levelCap),
            .. Each(PlayerUnits, "both level curves exist",
                unit => MstUnitLevelExp.instance.list.Exists(row => row.type == unit.expTypeId)
                    && MstUnitFriendshipLevelExp.instance.list.Exists(row => row.type == unit.friendshipTypeId)),

            .. Each(MstUnitEvolution.instance.list, "it leads to a unit of the same series",
                row => SeriesOf(row.id) is var series and > 0 && series == SeriesOf(row.newUnitId)),
            .. Each(MstUnitEvolution.instance.list, "the new form has a model of its own, so that it can be seen",
                row => MstUnit.instance.Search(row.newUnitId)?.modelId == row.newUnitId),
            .. Each(MstUnitEvolution.instance.list, "the materials exist",
                row => Has<MstItem>(row.Materials.Select(material => material.Item))),
            .. Whole<MstItem>("there is one quartz of each size",
                MstItem.instance.list.Where(item => item.subType == ItemSubType.Quartz).Select(item => item.param3).Order().SequenceEqual([1, 2, 3])),
        ];
    }

    /// <summary>
    /// Follows the chain from job to attack set, from set to attacks, and from attacks to their
    /// hits and buffs, so a broken id is reported at the row that holds it. HasRun takes a first id
    /// and a count: 101 with 6 covers the formations 101 to 106, and in the same way a hit id 5000
    /// with a count of 3 needs 5000, 5001 and 5002.
    /// </summary>
    static IEnumerable<string> Attacks()
    {
        // A job brings three runs of passive skills, each with its own count. For player units,
        // Units also demands that unitAttackId1 equals the unitSeriesId, which is why its rule
        // about strength and intelligence can look the attack set up by series.
        var jobs = MstJob.instance.list;
        // The normal attack is required, while critical, double and counter attacks may be left
        // out. A skill's id is used in two tables at once: skill1Atk must be found in
        // MstUnitAttack and also in MstAttack, so renumbering a skill means changing both.
        var sets = MstUnitAttackSet.instance.list;
        // An attack has up to three stages of hits, buffs and sub-buffs. Stages 2 and 3 may have a
        // probability of 0 only if all three of their counts are 0; with buffIdNum2 at 1 and
        // attackProbability2 at 0, the buff could never come and the row is reported. Several
        // rules further down have the form "not this case, or the condition holds", so rows
        // outside the case pass. A passive skill whose buff is missing passes the cool time rule,
        // for instance, and is reported by the rule that its buff exists.
        var attacks = MstUnitAttack.instance.list;
        return
        [
            .. Each(jobs, "it has its texts", job => Has<MstJobText>(job.id)),
            .. Each(jobs, "the attack set exists", job => Has<MstUnitAttackSet>(job.unitAttackId1)),
            .. Each(jobs, "the passive skills exist",
                job => HasRun<MstPassiveSkill>(job.passiveSkillId1, job.passiveSkillId1Num)
                    && HasRun<MstPassiveSkill>(job.supportSkillId, job.supportSkillIdNum)
                    && HasRun<MstPassiveSkill>(job.deSupportSkillId, job.deSupportSkillIdNum)),

            .. Each(sets, "there is a normal attack, and its variants exist",
                set => Has<MstUnitAttack>(set.normalAtk) && HasOrNone<MstUnitAttack>(set.normalCri, set.doubleAtk, set.doubleCri, set.counterAtk)),
            .. Each(sets, "both skills exist as attack and as hit: texts show the numbers of that hit",
                set => Has<MstUnitAttack>(set.skill1Atk, set.skill2Atk) && Has<MstAttack>(set.skill1Atk, set.skill2Atk)),
            .. Each(sets, "skills take at least a second to come back",
                set => set is { skill1CoolDownLv1: > 0, skill1CoolDownLv10: > 0 }
                    && set is { skill2CoolDownLv1: > 0, skill2CoolDownLv10: > 0 }),

            .. Each(attacks, "its skillModelId has a motion", attack => MotionBundles.HasAttack(attack.skillModelId)),
            .. Each(attacks, "somebody is the target",
                attack => attack is { target: not AttackTarget.None, targetNumLv1: > 0, targetNumLv10: > 0 }),
            .. Each(attacks, "its hits exist",
                attack => HasRun<MstAttack>(attack.attackId1, attack.attackIdNum1)
                    && HasRun<MstAttack>(attack.attackId2, attack.attackIdNum2)
                    && HasRun<MstAttack>(attack.attackId3, attack.attackIdNum3)),
            .. Each(attacks, "its buffs exist",
                attack => HasRun<MstBuff>(attack.buffId1, attack.buffIdNum1)
                    && HasRun<MstBuff>(attack.buffId2, attack.buffIdNum2)
                    && HasRun<MstBuff>(attack.buffId3, attack.buffIdNum3)
                    && HasRun<MstBuff>(attack.subBuffId1, attack.subBuffIdNum1)
                    && HasRun<MstBuff>(attack.subBuffId2, attack.subBuffIdNum2)
                    && HasRun<MstBuff>(attack.subBuffId3, attack.subBuffIdNum3)),
            .. Each(attacks, "the later stages have a chance to come",
                attack => (attack.attackProbability2 > 0 || attack is { attackIdNum2: 0, buffIdNum2: 0, subBuffIdNum2: 0 })
                    && (attack.attackProbability3 > 0 || attack is { attackIdNum3: 0, buffIdNum3: 0, subBuffIdNum3: 0 })),
            .. Each(MstBuff.instance.list, "what wears off lasts a while",
                buff => buff.cycleType == CycleType.None || buff is { cycleLv1: > 0, cycleLv10: > 0 }),
            .. Each(MstBuff.instance.list, "param2 says how strong burns, blindness and the like are: without it they do nothing",
                buff => BuffFeed.Of(buff.buffFuntion).Source != BuffFeed.Amount.Param2 || buff is { param2Lv1: > 0, param2Lv10: > 0 }),
            .. Each(MstBuff.instance.list, "what lasts for turns or blows is seen meanwhile",
                buff => buff.effectId > 0 || buff.cycleType is CycleType.None or CycleType.Effects),
            .. Each(MstPassiveSkill.instance.list, "its buff exists", skill => Has<MstBuff>(skill.buffId)),
            .. Each(MstPassiveSkill.instance.list, "it fires again after a continue, which takes all buffs back",
                skill => skill.trigger != PassiveSkillTrigger.GameInit),
            .. Each(MstPassiveSkill.instance.list, "it changes something: the second skill is ready when a battle begins",
                skill => skill is not { trigger: PassiveSkillTrigger.WaveStart, condition: PassiveSkillCondition.Always, resetTrigger: PassiveSkillTrigger.None }
                    || MstBuff.instance.Search(skill.buffId)?.buffFuntion is not (BuffFuntion.CoolTimeB or BuffFuntion.RateCoolTimeB)),

            .. Each(MstAttack.instance.list, "its tag group has tags",
                hit => hit.attackTagId == 0
                    || IsThere("the group", hit.attackTagId, MstAttackTagGroup.instance.list.Where(row => row.groupId == hit.attackTagId))),
            .. Each(MstAttackTagGroup.instance.list, "an enemy has the tag", row => Enemies.Any(unit =>
                MstUnitTagGroup.instance.list.Exists(tag => tag.groupId == unit.unitTagId && tag.tagId == row.tagId))),
            .. Each(PlayerUnits, "an enemy is weak to the person's blows", person => MstJob.instance.Search(person.jobId1) is { weakPoint: var blow }
                && Enemies.Any(unit => unit.tag4 == blow || unit.tag5 == blow)),
            .. Each(MstUnitTagGroup.instance.list, "the tag exists", row => Has<MstTag>(row.tagId)),
            .. Whole<MstFormation>("quests use formation 101, the arena up to 106", HasRun<MstFormation>(101, 6)),
        ];
    }

    /// <summary>
    /// Yields at most one line for a character. Someone without a Figure gets a null fault and is
    /// dropped by the filter, just like someone whose figure has no fault.
    /// </summary>
    static IEnumerable<string> Headgear(IEnumerable<Character> cast) =>
        from who in cast
        let fault = who.Figure is { } figure ? HeadPiece.FaultOf(figure) : null
        where fault is not null
        select $"{FileOf(who)}: {fault}";

    /// <summary>
    /// Yields a line for every fault that SkillProof finds, so one character can fill several. The
    /// file name in it is built from the runtime class name, so it leads to the right place only
    /// while moves are kept in a file named after the class.
    /// </summary>
    static IEnumerable<string> Skills(IEnumerable<Character> cast) =>
        from who in cast
        from fault in SkillProof.FaultsOf(who)
        select $"{who.GetType().Name}.Moves.cs: {fault}";

    /// <summary>
    /// Ties each support character to the unit it stands for: same name, same attacks, and costs
    /// that agree with the skill table. A change to a unit's attack set therefore has to be
    /// repeated in MstSupportchar.
    /// </summary>
    static IEnumerable<string> Supportchars()
    {
        // Because an id is type + level, the level rows of a type form a run that starts at type +
        // 1. With expTypeId 1000 and a levelCap of 50, the rows 1001 to 1050 must exist. Distinct
        // leaves each type once, in order of first appearance, before Rises compares them.
        var levels = MstSupportcharLevelExp.instance.list;
        var people = MstSupportchar.instance.list;
        return
        [
            .. Each(levels, "the id is type + level", row => row.id == row.type + row.level),
            .. Whole<MstSupportcharLevelExp>("types stand one after another", Rises(levels.Select(row => row.type).Distinct())),
            .. Each(people, "each level up to the limit has its row", row => HasRun<MstSupportcharLevelExp>(row.expTypeId + 1, row.levelCap)),
            .. Each(people, "its skills are the normal attack and the two skills of its unit", row =>
            {
                // A missing unit does not throw here: its job id becomes 0, and the search goes on
                // with that.
                var job = MstJob.instance.Search(MstUnit.instance.Search(row.charUnitId)?.jobId1 ?? 0);
                // Goes through the job and not through the unit's series, so it finds the set that
                // the job names. A missing job turns into a search for 0.
                var set = MstUnitAttackSet.instance.Search(job?.unitAttackId1 ?? 0);
                // The order of the comparisons matters. If no set was found, the first one
                // compares a number with null, is false and ends the expression, so set is not
                // touched without "?." on a null. Position counts too: for a set with 10, 20 and
                // 30 the three skill ids must be 10, 20 and 30 in that order.
                return row.charSkillId1 == set?.normalAtk && row.charSkillId2 == set.skill1Atk && row.charSkillId3 == set.skill2Atk;
            }),
            .. Each(people, "its unit has the same name", row => MstUnit.instance.Search(row.charUnitId)?.name == row.charName),
            .. Each(people, "the skills have their texts",
                row => Has<MstSupportcharSkill>(row.charSkillId1, row.charSkillId2, row.charSkillId3)),
            .. Each(people, "the gaugeLevel of each skill, which its details show, is the skill's cost",
                row => new[] { (row.charSkillId1, row.skill1Cost), (row.charSkillId2, row.skill2Cost), (row.charSkillId3, row.skill3Cost) }
                    .All(static skill => MstSupportcharSkill.instance.Search(skill.Item1)?.gaugeLevel == skill.Item2)),
            .. Each(MstSupportcharSkill.instance.list, "the skill exists as attack and as hit",
                skill => Has<MstUnitAttack>(skill.id) && Has<MstAttack>(skill.id)),
        ];
    }

    /// <summary>
    /// Covers default outfits, weapons, avatar pieces and cards. An evolution id of 0 means that
    /// nothing follows and passes. The levelCap rules take in only weapons and pieces whose values
    /// differ between level 1 and level 30, so one with constant values may have any cap; cards
    /// meant only for enhancement or evolution are left out as well.
    /// </summary>
    static IEnumerable<string> Equipment()
    {
        // In spite of its name, evolveAvatarsId is looked up among the cards themselves. The next
        // card needs the same series, a higher id and a higher rarity: card 10 of rarity 3 may
        // lead to 12 of rarity 4, but not to 9. If the next card is missing, the comparisons with
        // null are false and the row is reported.
        var cards = MstEquipment.instance.list;
        // An outfit's id is the id of its unit. Units asks for an outfit for each unit and the
        // first rule here for a unit for each outfit, so the two tables have to grow and shrink
        // together.
        var outfits = MstDefaultAvatar.instance.list;
        return
        [
            .. Each(outfits, "the unit and the weapon exist",
                row => Has<MstUnit>(row.id) && Has<MstWeapon>(row.bestMuchWeaponId)),
            .. Each(outfits, "the parts exist",
                row => HasOrNone<MstAvatar>(
                    row.head, row.upper, row.downer, row.accessory1, row.accessory2, row.innerUpper, row.innerDowner)),

            .. Whole<MstAvatar>("there is something of each kind",
                Enum.GetValues<AvatarType>().All(kind => MstAvatar.instance.list.Exists(piece => piece.avatarType == kind))),
            .. Whole<MstWeapon>("there is something of each kind", Enum.GetValues<WeaponType>().Except([WeaponType.None]).All(
                kind => MstWeapon.instance.list.Exists(weapon => weapon.weaponType == kind))),
            .. Each(MstWeapon.instance.list, "it becomes another of its kind",
                weapon => weapon.evolveWeaponsId == 0
                    || Has<MstWeapon>(weapon.evolveWeaponsId) && MstWeapon.instance.Search(weapon.evolveWeaponsId)!.weaponType == weapon.weaponType),

            .. Each(cards.Where(card => card.equipmentType is not (EquipmentType.StrengthOnly or EquipmentType.EvolveOnly)),
                LimitedTo(MemoriaManager.MaxLevel), card => card.levelCap == MemoriaManager.MaxLevel),
            .. Each(MstWeapon.instance.list.Where(weapon => weapon.attackLv30 != weapon.attackLv1), LimitedTo(30), weapon => weapon.levelCap == 30),
            .. Each(MstAvatar.instance.list.Where(piece => piece.defenseLv30 != piece.defenseLv1), LimitedTo(30), piece => piece.levelCap == 30),

            .. Each(cards, "the rarity has its value as material", card => Has<MstEquipmentLevel>(card.rarity)),
            .. Each(cards, "the price exists", card => HasOrNone<MstSell>(card.sellingPriceId)),
            .. Each(cards, "it evolves within its series",
                card => card.evolveAvatarsId == 0
                    || MstEquipment.instance.Search(card.evolveAvatarsId)?.equipmentSeriesId == card.equipmentSeriesId),
            .. Each(cards, "what it becomes is rarer and stands below it: the last of a series counts as its highest form",
                card => card.evolveAvatarsId == 0
                    || card.evolveAvatarsId > card.id && MstEquipment.instance.Search(card.evolveAvatarsId)?.rarity > card.rarity),
            .. Each(cards, "its passive skills exist",
                card => HasRun<MstPassiveSkill>(card.passiveSkillId1, card.passiveSkillId1Num)
                    && HasRun<MstPassiveSkill>(card.passiveSkillId2, card.passiveSkillId2Num)
                    && HasRun<MstPassiveSkill>(card.passiveSkillId3, card.passiveSkillId3Num)),
            .. Each(cards.Where(card => card.equipmentType == EquipmentType.StrengthOnly),
                "a card for enhancement has its extra experience", card => Has<MstEquipmentSpecialExp>(card.id)),
        ];

        // Builds only the text of the rule. The check itself is the lambda beside each call, which
        // repeats the number, so a new limit has to be entered in both or the message will
        // contradict what was tested.
        static string LimitedTo(int level) =>
            $"the levelCap is {level}: menus reach the last values at the levelCap, but battles at level {level}, so with another one menus would tell wrong values";
    }
}
