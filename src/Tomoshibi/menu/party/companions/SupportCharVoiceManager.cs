namespace Tomoshibi;

/// <summary>What a support character says: nine lines in battle, and one for a new level.</summary>
public static class SupportCharVoiceManager
{
    const int LevelThatOpens = 2;
    const int SkillLineCount = 9;

    /// <summary>All lines, in their order; none for an unknown character.</summary>
    public static List<SupportCharVoiceParam> GetSupportCharVoiceList(SupportChar character)
    {
        if (MstSupportchar.instance.Search(character.mst_id) is not { } row)
        {
            Log.Error("指定のサポートキャラがマスターで見つけることができませんでした");
            return [];
        }

        var isRisen = character.level >= LevelThatOpens;
        return
        [
            .. SkillLines(row).Select(static line => new SupportCharVoiceParam { title = "戦闘", name = line.Text, fileName = line.File, isReleased = true }),
            new() { title = "キャラ強化", name = row.textLevelUp, fileName = row.voiceLevelUp, isReleased = isRisen, releaseText = isRisen ? "" : "解放条件：レベルを2にする" },
        ];
    }

    public static void PlayVoiceLvUp(SupportChar character, SimpleSoundPlayer player)
    {
        if (GetSupportCharVoiceList(character) is [.., { isReleased: true } line]) player.Play(line.fileName!, SimpleSoundPlayer.SoundType.Voice, null);
        else Log.Error($"レベルアップボイスの再生可能レベルに到達していません level:{character.level}");
    }

    /// <summary>Says the line that goes with a skill.</summary>
    /// <param name="skill">From 1.</param>
    public static void PlayVoiceSkill(int mst_id, int skill, SimpleSoundPlayer player)
    {
        if (MstSupportchar.instance.Search(mst_id) is { } row) player.Play(SkillLines(row)[skill - 1].File, SimpleSoundPlayer.SoundType.Voice, null);
    }

    /// <summary>Says any line but the one for a new level, which may still be locked.</summary>
    public static void PlayVoiceRandom(SimpleSoundPlayer player, int mst_id) => PlayVoiceSkill(mst_id, Runtime.Random.Next(SkillLineCount) + 1, player);

    static (string Text, string File)[] SkillLines(MstSupportchar.Param row) =>
    [
        (row.textSkill1, row.voiceSkill1), (row.textSkill2, row.voiceSkill2), (row.textSkill3, row.voiceSkill3),
        (row.textSkill4, row.voiceSkill4), (row.textSkill5, row.voiceSkill5), (row.textSkill6, row.voiceSkill6),
        (row.textSkill7, row.voiceSkill7), (row.textSkill8, row.voiceSkill8), (row.textSkill9, row.voiceSkill9),
    ];
}
