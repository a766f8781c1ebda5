/*
 * Picks one of a unit's voice lines at random and plays it. The unit's series leads to a row with
 * the name parts and a count for each kind of voice; the kind leads to a text row whose id goes
 * into the file name. PlayVoiceRandom joins the two through GetCountMasterVoiceList and
 * GetFilename, which callers can also use with rows of their own. Indexes count from 0 in code and
 * from 1 in file names.
 */
namespace Tomoshibi;

/// <summary>What a unit says, and when: which voices there are, and what their files are called.</summary>
public static class UnitVoiceManager
{
    /// <summary>Says something of a kind that the unit has voices for.</summary>
    /// <returns>Which of the kind's lines it was, from 0; also 0 when there is none.</returns>
    public static int PlayVoiceRandom(SimpleSoundPlayer player, int mst_unit_id, UnitVoiceCategoryType type, Action? onFinishCB)
    {
        // These three lookups return before Play, so onFinishCB is not called when one of them
        // finds nothing.
        if (MstUnit.instance.Search(mst_unit_id) is not { } unit) return 0;
        if (MstUnitVoiceList.instance.Search(unit.unitSeriesId) is not { } files) return 0;
        // Takes the first row of the kind; further rows of the same kind play no part here.
        if (MstUnitVoiceText.instance.list.Find(voice => voice.voiceCategoryType == type) is not { } voice) return 0;

        // The upper bound is excluded: a count of 3 gives 0, 1 or 2. A count of 0 is raised to 1,
        // so the first file is still asked for.
        var index = Runtime.Random.Next(Math.Max(1, GetCountMasterVoiceList(files, voice)));
        // The wrapper lets onFinishCB be null.
        player.Play(GetFilename(files, voice, index), SimpleSoundPlayer.SoundType.Voice, () => onFinishCB?.Invoke());
        return index;
    }

    /// <summary>
    /// Voice id 7 at index 0 ends in "07_01". Two digits are the least, not the limit: id 100 stays
    /// "100".
    /// </summary>
    public static string GetFilename(MstUnitVoiceList.Param mstFile, MstUnitVoiceText.Param voice, int index) =>
        $"{mstFile.kindIdName}{mstFile.unitIdName}{voice.id:00}_{index + 1:00}";

    /// <summary>How many lines a unit has of the voice's kind.</summary>
    public static int GetCountMasterVoiceList(MstUnitVoiceList.Param mstFile, MstUnitVoiceText.Param voice) => voice.voiceCategoryType switch
    {
        UnitVoiceCategoryType.TitleCall => mstFile.countTitleCall,
        UnitVoiceCategoryType.FirstSummon => mstFile.countFirstSummon,
        UnitVoiceCategoryType.QuestStart => mstFile.countQuestStart,
        UnitVoiceCategoryType.Attack => mstFile.countAttack,
        UnitVoiceCategoryType.SkillA => mstFile.countSkillA,
        UnitVoiceCategoryType.SkillB => mstFile.countSkillB,
        UnitVoiceCategoryType.SkillC => mstFile.countSkillC,
        UnitVoiceCategoryType.Damage => mstFile.countDamage,
        UnitVoiceCategoryType.Dead => mstFile.countDead,
        UnitVoiceCategoryType.Win => mstFile.countWin,
        UnitVoiceCategoryType.LevelUp => mstFile.countLevelUp,
        UnitVoiceCategoryType.BondUp1 => mstFile.countBondUp1,
        UnitVoiceCategoryType.BondUp2 => mstFile.countBondUp2,
        UnitVoiceCategoryType.BondUp3 => mstFile.countBondUp3,
        UnitVoiceCategoryType.BondUp4 => mstFile.countBondUp4,
        UnitVoiceCategoryType.BondUp5 => mstFile.countBondUp5,
        UnitVoiceCategoryType.ExpeditionStart => mstFile.countExpeditionStart,
        UnitVoiceCategoryType.ExpeditionSearch => mstFile.countExpeditionSearch,
        UnitVoiceCategoryType.ExpeditionTraining => mstFile.countExpeditionTraining,
        UnitVoiceCategoryType.ExpeditionReturn => mstFile.countExpeditionReturn,
        UnitVoiceCategoryType.Conversation => mstFile.countConversation,
        UnitVoiceCategoryType.BonusBond1 => mstFile.countBonusBond1,
        UnitVoiceCategoryType.BonusBond2 => mstFile.countBonusBond2,
        UnitVoiceCategoryType.BonusBond3 => mstFile.countBonusBond3,
        UnitVoiceCategoryType.BonusBond4 => mstFile.countBonusBond4,
        UnitVoiceCategoryType.BonusBond5 => mstFile.countBonusBond5,
        UnitVoiceCategoryType.Like => mstFile.countLike,
        UnitVoiceCategoryType.Dislike => mstFile.countDislike,
        UnitVoiceCategoryType.Evolution => mstFile.countEvolution,
        UnitVoiceCategoryType.EvolutionMax => mstFile.countEvolutionMax,
        UnitVoiceCategoryType.Awake => mstFile.countAwake,
        UnitVoiceCategoryType.AwakeMax => mstFile.countAwakeMax,
        _ => 0,
    };

    /// <summary>
    /// Counts on BondUp1 to BondUp5 having consecutive values: level 3 gives BondUp1 + 2, which is
    /// BondUp3. Other levels give None.
    /// </summary>
    public static UnitVoiceCategoryType GetUnitVoiceCategoryTypeForBondUp(int bondsLv) =>
        bondsLv is >= 1 and <= 5 ? UnitVoiceCategoryType.BondUp1 + bondsLv - 1 : UnitVoiceCategoryType.None;
}
