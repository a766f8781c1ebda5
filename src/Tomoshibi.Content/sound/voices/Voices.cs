namespace Tomoshibi.Content.Sounds;

/// <summary>What the characters say, by the voice tables: everybody the same words but for their cries, each in a voice of their own.</summary>
static class Voices
{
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

    /// <summary>
    /// The company, as one would know them in the dark: neighbours in pitch differ in mouth, pace and tune. Everybody has two cries of
    /// their own for blows, and one for each skill.
    /// </summary>
    static readonly Dictionary<int, (Throat Throat, string[] Cries)> s_people = new()
    {
        [100100] = (new(280, 0.97, 0.25) { Lilt = 1.2 }, ["ei", "taa", "issen", "ikuyo"]),
        [100200] = (new(92, 1.26, 0.35) { Pace = 0.82, Lilt = 0.6 }, ["fun", "nuu", "iwakudaki", "niou"]),
        [100300] = (new(190, 1.03, 0.2) { Pace = 1.2, Lilt = 1.3 }, ["hoi", "yotto", "sanren", "oikaze"]),
        [100400] = (new(236, 1.02, 0.45) { Pace = 0.88, Lilt = 0.6 }, ["haa", "nagare", "seiryuu", "harae"]),
        [100500] = (new(160, 1.08, 0.12) { Pace = 1.08, Lilt = 1.5 }, ["osu", "toryaa", "nitirin", "kiai"]),
        [100600] = (new(300, 0.86, 0.3) { Pace = 1.12, Lilt = 1.5 }, ["nya", "hunyaa", "ranbu", "sinobi"]),
        [100700] = (new(308, 1.02, 0.1) { Pace = 1.3 }, ["don", "sorya", "hanabi", "kemuri"]),
        [100800] = (new(212, 0.93, 0.65) { Pace = 0.95, Lilt = 0.4 }, ["soko", "tugi", "arasi", "siori"]),
        [100900] = (new(262, 0.86, 0.8) { Pace = 0.78, Lilt = 0.8 }, ["kiete", "yaa", "yotuyu", "nenne"]),
        [101000] = (new(122, 1.13, 0.6) { Pace = 1.1, Lilt = 0.7 }, ["ora", "simee", "kagenui", "tigiri"]),
        [101100] = (new(362, 0.97, 0.15) { Pace = 0.82, Lilt = 0.9 }, ["yaa", "hikari", "syokou", "norito"]),
        [101200] = (new(225, 0.9, 0.2) { Pace = 0.92, Lilt = 1.9 }, ["rara", "kirari", "hosi otosi", "meguru"]),
    };

    /// <summary>Every voice file that the tables name.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> In(JsonRpc.MasterDownloadRes tables)
    {
        var men = MenOf(tables);
        foreach (var series in tables.mst_unit_voice_list!)
        {
            var throat = ThroatOf(series.id, men.Contains(series.id));
            foreach (var entry in tables.mst_unit_voice_texts!)
            {
                for (var number = 1; number <= CountOf(series, entry.voiceCategoryType); number++)
                {
                    var name = $"{series.kindIdName}{series.unitIdName}{entry.id:00}_{number:00}";
                    yield return (name, Say(throat, entry.voiceCategoryType, number, s_people.GetValueOrDefault(series.id).Cries));
                }
            }
        }

        foreach (var companion in tables.mst_supportchars!)
        {
            var throat = ThroatOf(companion.id, isMan: false);
            string[] skills =
            [
                companion.voiceSkill1, companion.voiceSkill2, companion.voiceSkill3, companion.voiceSkill4, companion.voiceSkill5,
                companion.voiceSkill6, companion.voiceSkill7, companion.voiceSkill8, companion.voiceSkill9,
            ];
            for (var i = 0; i < skills.Length; i++)
                if (skills[i].Length > 0) yield return (skills[i], Say(throat, UnitVoiceCategoryType.Attack, i));
            if (companion.voiceLevelUp.Length > 0) yield return (companion.voiceLevelUp, Say(throat, UnitVoiceCategoryType.LevelUp, 1));
        }
    }

    /// <summary>By series.</summary>
    public static HashSet<int> MenOf(JsonRpc.MasterDownloadRes tables) =>
        [.. tables.mst_units!.Where(unit => unit.genderType == GenderType.Male).Select(unit => unit.unitSeriesId)];

    static int CountOf(MstUnitVoiceList.Param series, UnitVoiceCategoryType category) =>
        (int?)typeof(MstUnitVoiceList.Param).GetField($"count{category}")?.GetValue(series) ?? 0;

    static Func<Sound> Say(Throat throat, UnitVoiceCategoryType category, int number, string[]? cries = null)
    {
        var lines = s_lines.GetValueOrDefault(category, [s_other]);
        var (words, mood) = lines[number % lines.Length];
        if (cries is not null)
        {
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

    /// <summary>Everybody's own, which is always the same.</summary>
    public static Throat ThroatOf(int speaker, bool isMan)
    {
        if (s_people.TryGetValue(speaker, out var known)) return known.Throat;

        var own = new Random(speaker);
        return isMan
            ? new Throat(125 + 50 * own.NextDouble(), 1.12 + 0.1 * own.NextDouble(), 0.2 + 0.3 * own.NextDouble())
            : new Throat(225 + 90 * own.NextDouble(), 0.92 + 0.1 * own.NextDouble(), 0.2 + 0.4 * own.NextDouble());
    }
}
