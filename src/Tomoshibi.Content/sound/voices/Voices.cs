/*
 * Pairs the name of each voice file with a function that makes its sound. In goes through the
 * tables twice over: first the comrades, whose names are put together from series, entry and
 * number, then the companions, whose names stand in the table itself. Say chooses words and mood
 * at once, but the throat speaks when the function is called. As In is an iterator, a gap in the
 * tables shows while the result is walked through, not when In is called.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>What the characters say, by the voice tables: everybody the same words but for their cries, each in a voice of their own.</summary>
static class Voices
{
    /// <summary>
    /// Each row needs at least one line, since Say divides by their number. The words are spelt for
    /// Phone.Read, in small letters that it knows: an "l" or a "v" would throw, and not before the
    /// sound is made.
    /// </summary>
    static readonly Dictionary<UnitVoiceCategoryType, (string Words, Mood Mood)[]> s_lines = new()
    {
        [UnitVoiceCategoryType.TitleCall] = [("tomosibi no ryodan", Mood.Glad)],
        [UnitVoiceCategoryType.FirstSummon] = [("yorosiku ne", Mood.Glad)],
        [UnitVoiceCategoryType.QuestStart] = [("saa ikou", Mood.Glad)],
        [UnitVoiceCategoryType.Attack] = [("ei", Mood.Shout), ("taa", Mood.Shout), ("soko", Mood.Shout)],
        [UnitVoiceCategoryType.SkillA] = [("hikare", Mood.Shout)],
        [UnitVoiceCategoryType.SkillB] = [("moeagare", Mood.Shout)],
        [UnitVoiceCategoryType.SkillC] = [("ikimasu", Mood.Shout)],
        [UnitVoiceCategoryType.Damage] = [("uu", Mood.Hurt), ("ita", Mood.Hurt)],
        [UnitVoiceCategoryType.Dead] = [("gomen ne", Mood.Sad)],
        [UnitVoiceCategoryType.Win] = [("yattaa", Mood.Glad)],
        [UnitVoiceCategoryType.LevelUp] = [("tuyoku natta", Mood.Glad)],
        [UnitVoiceCategoryType.BondUp1] = [("arigatou", Mood.Plain)],
        [UnitVoiceCategoryType.BondUp2] = [("uresii na", Mood.Glad)],
        [UnitVoiceCategoryType.BondUp3] = [("soba ni ite", Mood.Plain)],
        [UnitVoiceCategoryType.BondUp4] = [("mamoru yo", Mood.Plain)],
        [UnitVoiceCategoryType.BondUp5] = [("zutto issyo", Mood.Glad)],
        [UnitVoiceCategoryType.ExpeditionStart] = [("ittekimasu", Mood.Glad)],
        [UnitVoiceCategoryType.ExpeditionSearch] = [("nani ka aru", Mood.Asking)],
        [UnitVoiceCategoryType.ExpeditionTraining] = [("mou itido", Mood.Shout)],
        [UnitVoiceCategoryType.ExpeditionReturn] = [("tadaima", Mood.Glad)],
        [UnitVoiceCategoryType.Conversation] =
            [("nee", Mood.Asking), ("fufu", Mood.Plain), ("danchou", Mood.Asking), ("yoru da ne", Mood.Plain), ("yakusoku", Mood.Glad)],
        [UnitVoiceCategoryType.Evolution] = [("tikara ga", Mood.Glad)],
        [UnitVoiceCategoryType.EvolutionMax] = [("asa made ikeru", Mood.Glad)],
        [UnitVoiceCategoryType.Awake] = [("me ga sameta", Mood.Plain)],
        [UnitVoiceCategoryType.AwakeMax] = [("akari yo", Mood.Shout)],
    };

    static readonly (string Words, Mood Mood) s_other = ("hai", Mood.Plain);

    /// <summary>Every voice file that the tables name.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> In(JsonRpc.MasterDownloadRes tables)
    {
        foreach (var series in tables.mst_unit_voice_list!)
        {
            // Each series in this table has to belong to a Comrade, as no other kind of character
            // passes the cast.
            var speaker = (Comrade)Cast.Find(series.id)!;
            foreach (var entry in tables.mst_unit_voice_texts!)
            {
                // Counts from 1, as the file names do. A category with a count of 0 gives no
                // files.
                for (var number = 1; number <= CountOf(series, entry.voiceCategoryType); number++)
                {
                    // Entry 4 with number 2 ends in "04_02".
                    var name = $"{series.kindIdName}{series.unitIdName}{entry.id:00}_{number:00}";
                    yield return (name, Say(speaker.Voice.Throat, entry.voiceCategoryType, number, speaker.Cries));
                }
            }
        }

        foreach (var companion in tables.mst_supportchars!)
        {
            // A companion is found by way of its unit: charUnitId leads to the unit, and that
            // one's series to the character whose throat it borrows. First throws if there is no
            // such unit.
            var unit = tables.mst_units!.First(unit => unit.id == companion.charUnitId);
            var throat = Cast.Find(unit.unitSeriesId)!.Voice!.Throat;
            string[] skills =
            [
                companion.voiceSkill1, companion.voiceSkill2, companion.voiceSkill3, companion.voiceSkill4, companion.voiceSkill5,
                companion.voiceSkill6, companion.voiceSkill7, companion.voiceSkill8, companion.voiceSkill9,
            ];
            // An empty name means that there is no such voice. The index still counts it, so a gap
            // doesn't change the words of the skills after it: voiceSkill4 has index 3, and 3 % 3
            // = 0 gives "ei" in any case.
            for (var i = 0; i < skills.Length; i++)
                if (skills[i].Length > 0) yield return (skills[i], Say(throat, UnitVoiceCategoryType.Attack, i));
            if (companion.voiceLevelUp.Length > 0) yield return (companion.voiceLevelUp, Say(throat, UnitVoiceCategoryType.LevelUp, 1));
        }
    }

    /// <summary>
    /// Looks for a public field named after the category, such as countAttack for Attack. Without
    /// one the answer is 0, so a category whose name doesn't match to the letter falls silent
    /// without an error.
    /// </summary>
    static int CountOf(MstUnitVoiceList.Param series, UnitVoiceCategoryType category) =>
        (int?)typeof(MstUnitVoiceList.Param).GetField($"count{category}")?.GetValue(series) ?? 0;

    static Func<Sound> Say(Throat throat, UnitVoiceCategoryType category, int number, string[]? cries = null)
    {
        // The number goes round the lines and may start anywhere. Attack has three: a comrade's 1,
        // 2, 3 give "taa", "soko", "ei", and a companion's 0, 1, 2 give "ei", "taa", "soko".
        var lines = s_lines.GetValueOrDefault(category, [s_other]);
        var (words, mood) = lines[number % lines.Length];
        if (cries is not null)
        {
            // A comrade's own cries replace the words but not the mood, and there have to be at
            // least four: the first two take turns for attacks, with number 1 giving cries[1] and
            // number 2 cries[0]. SkillC keeps the common words. Companions pass no cries, so
            // theirs are the common ones throughout.
            words = category switch
            {
                UnitVoiceCategoryType.Attack => cries[number % 2],
                UnitVoiceCategoryType.SkillA => cries[2],
                UnitVoiceCategoryType.SkillB => cries[3],
                _ => words,
            };
        }

        return () => throat.Say(words, mood);
    }
}
