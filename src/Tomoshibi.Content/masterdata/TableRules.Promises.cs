/*
 * Compares the numbers written in descriptions with the rows that the battle uses. Promises pairs
 * each text with its skill; TellsSkill and TellsPassives collect the numbers that the text may
 * name, with Run to turn a first id and a count into rows. Tells then looks for a number in the
 * text that is not among them, and leaves it in s_tested.Missing. The check goes one way: a number
 * in the rows that the text keeps quiet about is no error.
 */
using System.Text.RegularExpressions;

namespace Tomoshibi.Content.MasterData;

/// <summary>What texts say that skills and cards do is what the battle makes of their rows.</summary>
static partial class TableRules
{
    static IEnumerable<string> Promises()
    {
        // The id of a text is a unitSeriesId, and the id of the attack set as well. One text
        // therefore speaks for all forms of a person.
        var texts = MstUnitText.instance.list;
        return
        [
            .. Each(texts, "weapon1SkillTextA tells the numbers of the skill", text => TellsSkill(text.weapon1SkillTextA, AttacksOf(text)?.skill1Atk)),
            .. Each(texts, "weapon1SkillTextB tells the numbers of the skill", text => TellsSkill(text.weapon1SkillTextB, AttacksOf(text)?.skill2Atk)),
            .. Each(MstSupportcharSkill.instance.list, "skillDescription tells the numbers of the skill", skill => TellsSkill(skill.skillDescription, skill.id)),
            .. Each(texts, "passiveText tells the numbers of the passive skills",
                text => JobOf(text) is not { } job || TellsPassives(text.passiveText, (job.passiveSkillId1, job.passiveSkillId1Num))),
            .. Each(texts, "supportSkillText tells the numbers of the support skills", text => JobOf(text) is not { } job
                || TellsPassives(text.supportSkillText, (job.supportSkillId, job.supportSkillIdNum), (job.deSupportSkillId, job.deSupportSkillIdNum))),
            .. Each(MstJobText.instance.list, "abilityDisp tells the numbers of the passive skills", text => MstJob.instance.Search(text.jobId) is not { } job
                || TellsPassives(text.abilityDisp, (job.passiveSkillId1, job.passiveSkillId1Num))),
            .. Each(MstEquipment.instance.list, "disp2 tells the numbers of the passive skills", card => TellsPassives(card.disp2,
                (card.passiveSkillId1, card.passiveSkillId1Num), (card.passiveSkillId2, card.passiveSkillId2Num), (card.passiveSkillId3, card.passiveSkillId3Num))),
        ];

        // Without a set the skill is null, which TellsSkill lets pass.
        static MstUnitAttackSet.Param? AttacksOf(MstUnitText.Param text) => MstUnitAttackSet.instance.Search(text.id);

        // Takes jobId1 of the first unit in the series. Where there is no unit or no job the
        // result is null, and the rules above count that as nothing to tell.
        static MstJob.Param? JobOf(MstUnitText.Param text) =>
            MstJob.instance.Search(MstUnit.instance.list.Find(unit => unit.unitSeriesId == text.id)?.jobId1 ?? 0);
    }

    /// <summary>What grows with the skill's level has a place in the text, which the game fills. All other numbers are written out.</summary>
    static bool TellsSkill(string text, int? skill)
    {
        // A null skill is looked up as 0. Where no attack is found there are no numbers to hold
        // the text to.
        if (MstUnitAttack.instance.Search(skill ?? 0) is not { } attack) return true;

        var hits = Run(MstAttack.instance.Search, (attack.attackId1, attack.attackIdNum1), (attack.attackId2, attack.attackIdNum2), (attack.attackId3, attack.attackIdNum3));
        var buffs = Run(MstBuff.instance.Search,
            (attack.buffId1, attack.buffIdNum1), (attack.buffId2, attack.buffIdNum2), (attack.buffId3, attack.buffIdNum3),
            (attack.subBuffId1, attack.subBuffIdNum1), (attack.subBuffId2, attack.subBuffIdNum2), (attack.subBuffId3, attack.subBuffIdNum3));
        // Only what is the same at level 1 and level 10 may be written out. A param1 of 20 at both
        // allows "20" in the text; one that goes from 20 to 35 allows neither, as it needs a place
        // that is filled.
        var steady = buffs.SelectMany(static buff => new[] { (First: buff.param1Lv1, Last: buff.param1Lv10), (First: buff.cycleLv1, Last: buff.cycleLv10) })
            .Where(static number => number.First == number.Last).Select(static number => number.First);
        // The numbers of a hit's tags are not in the attack itself, but in the param1 of the rows
        // that share its attackTagId.
        var tags = MstAttackTagGroup.instance.list.Where(tag => hits.Exists(hit => hit.attackTagId == tag.groupId)).Select(static tag => tag.param1);
        // Filled at level 1 only to learn which places get filled; the numbers put in are not
        // compared.
        var shown = UnitTextManager.GetSkillText(text, attack.id, level: 1);
        // Places that were filled are cut out. One that is still there in the filled text stays,
        // and Tells reports it, as no number looks like it. 全員, everybody, is read as 5, so it is
        // true only where 5 is among the numbers.
        return Tells(Regex.Replace(text, @"#\{\w+\}", place => shown.Contains(place.Value) ? place.Value : "").Replace("全員", "5"),
            [attack.targetNumLv1, attack.targetExtentRange, attack.attackProbability2, attack.attackProbability3, hits.Count, .. steady, .. tags]);
    }

    static bool TellsPassives(string text, params ReadOnlySpan<(int First, int Count)> skills) => Tells(text,
    [
        .. Run(MstPassiveSkill.instance.Search, skills).SelectMany(static skill =>
            MstBuff.instance.Search(skill.buffId) is { } buff ? new[] { skill.conditionParam, buff.param1Lv1, buff.cycleLv1 } : []),
    ]);

    /// <summary>
    /// Numbers are compared as text, and the first that fits none is reported. For "20% for 3
    /// turns" with 20 and 2 allowed, the 3 is wrong.
    /// </summary>
    static bool Tells(string text, int[] numbers)
    {
        // スキル1 and スキル2 are names.
        var wrong = Regex.Matches(text, @"(?<!スキル)\d+|#\{\w+\}").Select(static word => word.Value)
            .FirstOrDefault(word => !Array.Exists(numbers, number => $"{number}" == word));
        if (wrong is not null) s_tested.Missing = $" (none of them is {wrong})";
        return wrong is null;
    }

    /// <summary>
    /// Reads skills as the tables store them, as a first id and how many follow: (100, 3) means
    /// 100, 101 and 102. A count of 0 gives none.
    /// </summary>
    static List<TRow> Run<TRow>(Func<int, TRow?> search, params ReadOnlySpan<(int First, int Count)> runs)
    {
        var rows = new List<TRow>();
        // Range throws on a negative count, so it is raised to 0. OfType drops the nulls of ids
        // that have no row, which means that a missing row is not reported here.
        foreach (var (first, count) in runs) rows.AddRange(Enumerable.Range(first, Math.Max(count, 0)).Select(search).OfType<TRow>());
        return rows;
    }
}
