namespace Tomoshibi.Content.MasterData;

/// <summary>Units with all that they fight, grow and dress with.</summary>
static partial class TableRules
{
    const int LastPlayerUnit = 2999999;

    static IEnumerable<MstUnit.Param> PlayerUnits => MstUnit.instance.list.Where(unit => unit.id <= LastPlayerUnit);

    static IEnumerable<string> Units()
    {
        var units = MstUnit.instance.list;
        return
        [
            .. Each(units, "the job exists and has the unit's weapon type",
                unit => MstJob.instance.Search(unit.jobId1)?.weaponType == unit.weaponType1),
            .. Each(units, "the first weapon exists and is of the first weapon type",
                unit => MstWeapon.instance.Search(unit.weaponId1)?.weaponType == unit.weaponType1),
            .. Each(units, "the series has its texts", unit => Has(MstUnitText.instance, unit.unitSeriesId)),
            .. Each(units, "there is a default outfit", unit => Has(MstDefaultAvatar.instance, unit.id)),
            .. Each(units, "the rarity has its highest level", unit => Has(MstUnitLevel.instance, unit.rarity)),
            .. Each(units, "a unit has a size and agility", unit => unit is { size: > 0, agilityLv1: > 0 } && unit.minInitAgility <= unit.maxInitAgility),
            .. Each(PlayerUnits, "menus and battle use the same attacks: the job's set is the series' own",
                unit => MstJob.instance.Search(unit.jobId1)?.unitAttackId1 == unit.unitSeriesId),
            .. Each(PlayerUnits, "the series has voices", unit => Has(MstUnitVoiceList.instance, unit.unitSeriesId)),
            .. Each(PlayerUnits, "the first unit of a series follows the series' number", unit => Has(MstUnit.instance, unit.unitSeriesId + 1)),
            .. Each(PlayerUnits, "the level limit is that of the rarity",
                unit => MstUnitLevel.instance.Search(unit.rarity)?.maxLevel == unit.levelCap),
            .. Each(PlayerUnits, "both level curves exist",
                unit => MstUnitLevelExp.instance.list.Exists(row => row.type == unit.expTypeId)
                    && MstUnitFriendshipLevelExp.instance.list.Exists(row => row.type == unit.friendshipTypeId)),
            .. Each(PlayerUnits, "the sphere board has panels",
                unit => MstSphereBoardPanel.instance.list.Exists(panel => panel.groupId == unit.sphereBoardGroupId)),
            .. Each(PlayerUnits, "the series has rewards for board ranks", unit => Has(MstSphereReward.instance, unit.unitSeriesId)),
            .. Each(MstUnitEvolution.instance.list, "it leads to a unit of the same series, and its materials exist",
                evolution => Has(MstUnit.instance, evolution.newUnitId)
                    && MstUnit.instance.Search(evolution.id)?.unitSeriesId == MstUnit.instance.Search(evolution.newUnitId)?.unitSeriesId
                    && new[] { evolution.mstItemId1, evolution.mstItemId2, evolution.mstItemId3, evolution.mstItemId4, evolution.mstItemId5 }
                        .All(item => item == 0 || Has(MstItem.instance, item))),
            .. Each(MstSphereBoard.instance.list, "the cell is on a panel, and its materials and earlier cells exist",
                cell => MstSphereBoardPanel.instance.list.Exists(panel => panel.rootId == cell.groupId)
                    && new[] { cell.requireItemId1, cell.requireItemId2, cell.requireItemId3 }.All(item => item == 0 || Has(MstItem.instance, item))
                    && new[] { cell.requireBoardId1, cell.requireBoardId2, cell.requireBoardId3 }
                        .All(other => other == 0 || MstSphereBoard.instance.Search(other)?.groupId == cell.groupId)),
        ];
    }

    static IEnumerable<string> Attacks()
    {
        var attacks = MstUnitAttack.instance.list;
        return
        [
            .. Each(MstJob.instance.list, "the job's texts, attack set and passive skills exist",
                job => Has(MstJobText.instance, job.id)
                    && Has(MstUnitAttackSet.instance, job.unitAttackId1)
                    && HasRun(MstPassiveSkill.instance, job.passiveSkillId1, job.passiveSkillId1Num)
                    && HasRun(MstPassiveSkill.instance, job.supportSkillId, job.supportSkillIdNum)
                    && HasRun(MstPassiveSkill.instance, job.deSupportSkillId, job.deSupportSkillIdNum)),
            .. Each(MstUnitAttackSet.instance.list, "there is a normal attack", set => Has(MstUnitAttack.instance, set.normalAtk)),
            .. Each(MstUnitAttackSet.instance.list, "both skills exist as attack and as hit: texts show the numbers of that hit",
                set => HasAll(MstUnitAttack.instance, set.skill1Atk, set.skill2Atk) && HasAll(MstAttack.instance, set.skill1Atk, set.skill2Atk)),
            .. Each(MstUnitAttackSet.instance.list, "skills take at least a second to come back",
                set => Math.Min(Math.Min(set.skill1CoolDownLv1, set.skill1CoolDownLv10), Math.Min(set.skill2CoolDownLv1, set.skill2CoolDownLv10)) >= 1),
            .. Each(attacks, "somebody is the target", attack => attack is { target: not AttackTarget.None, targetNumLv1: > 0, targetNumLv10: > 0 }),
            .. Each(attacks, "its hits and buffs exist",
                attack => HasRun(MstAttack.instance, attack.attackId1, attack.attackIdNum1)
                    && HasRun(MstAttack.instance, attack.attackId2, attack.attackIdNum2)
                    && HasRun(MstAttack.instance, attack.attackId3, attack.attackIdNum3)
                    && HasRun(MstBuff.instance, attack.buffId1, attack.buffIdNum1)
                    && HasRun(MstBuff.instance, attack.buffId2, attack.buffIdNum2)
                    && HasRun(MstBuff.instance, attack.buffId3, attack.buffIdNum3)
                    && HasRun(MstBuff.instance, attack.subBuffId1, attack.subBuffIdNum1)
                    && HasRun(MstBuff.instance, attack.subBuffId2, attack.subBuffIdNum2)
                    && HasRun(MstBuff.instance, attack.subBuffId3, attack.subBuffIdNum3)),
            .. Each(MstPassiveSkill.instance.list, "its buff exists", skill => Has(MstBuff.instance, skill.buffId)),
            .. Each(MstAttack.instance.list, "its tag group has tags",
                hit => hit.attackTagId == 0 || MstAttackTagGroup.instance.list.Exists(row => row.groupId == hit.attackTagId)),
            .. Each(MstAttackTagGroup.instance.list, "the tag exists", row => Has(MstTag.instance, row.tagId)),
            .. Each(MstUnitTagGroup.instance.list, "the tag exists", row => Has(MstTag.instance, row.tagId)),
            .. Whole(nameof(MstFormation), "battles use formation 101, menus up to 106",
                HasRun(MstFormation.instance, 101, 6)),
        ];
    }

    static IEnumerable<string> Supportchars()
    {
        var levels = MstSupportcharLevelExp.instance.list;
        var chars = MstSupportchar.instance.list;
        return
        [
            .. Each(levels, "the id is type + level", row => row.id == row.type + row.level),
            .. Whole(nameof(MstSupportcharLevelExp), "types and levels rise", Rises(levels.Select(row => row.type * 1000 + row.level))),
            .. Each(chars, "the level limit has its row", row => Has(MstSupportcharLevelExp.instance, row.expTypeId + row.levelCap)),
            .. Each(chars, "in battle its three skills are the normal attack and the two skills of its unit", row =>
            {
                var job = MstJob.instance.Search(MstUnit.instance.Search(row.charUnitId)?.jobId1 ?? 0);
                var set = MstUnitAttackSet.instance.Search(job?.unitAttackId1 ?? 0);
                return (row.charSkillId1, row.charSkillId2, row.charSkillId3) == (set?.normalAtk, set?.skill1Atk, set?.skill2Atk);
            }),
            .. Each(chars, "the skills have their texts", row => HasAll(MstSupportcharSkill.instance, row.charSkillId1, row.charSkillId2, row.charSkillId3)),
            .. Each(MstSupportcharSkill.instance.list, "the skill exists as attack and as hit",
                skill => Has(MstUnitAttack.instance, skill.id) && Has(MstAttack.instance, skill.id)),
        ];
    }

    static IEnumerable<string> Equipment()
    {
        var cards = MstEquipment.instance.list;
        return
        [
            .. Each(MstDefaultAvatar.instance.list, "the unit, the weapon and all parts exist",
                outfit => Has(MstUnit.instance, outfit.id)
                    && Has(MstWeapon.instance, outfit.bestMuchWeaponId)
                    && new[] { outfit.head, outfit.upper, outfit.downer, outfit.accessory1, outfit.accessory2, outfit.innerUpper, outfit.innerDowner }
                        .All(part => part == 0 || Has(MstAvatar.instance, part))),
            .. Each(cards, "the rarity has its value as material", card => Has(MstEquipmentLevel.instance, card.rarity)),
            .. Each(cards, "the price exists", card => card.sellingPriceId == 0 || Has(MstSell.instance, card.sellingPriceId)),
            .. Each(cards, "it evolves within its series",
                card => card.evolveAvatarsId == 0 || MstEquipment.instance.Search(card.evolveAvatarsId)?.equipmentSeriesId == card.equipmentSeriesId),
            .. Each(cards, "its passive skills exist",
                card => HasRun(MstPassiveSkill.instance, card.passiveSkillId1, card.passiveSkillId1Num)
                    && HasRun(MstPassiveSkill.instance, card.passiveSkillId2, card.passiveSkillId2Num)
                    && HasRun(MstPassiveSkill.instance, card.passiveSkillId3, card.passiveSkillId3Num)),
            .. Each(cards.Where(card => card.equipmentType == EquipmentType.StrengthOnly), "a card for enhancement has its extra experience",
                card => Has(MstEquipmentSpecialExp.instance, card.id)),
        ];
    }
}
