namespace Tomoshibi;

/// <summary>All that a unit can say, and what opens the lines that are still locked.</summary>
public static class UnitVoiceList
{
    /// <summary>Every voice of the unit's kind, in the game's order. A unit that nobody has recorded has none.</summary>
    /// <param name="owned">The player's own unit, by which lines are opened; null if the player has none.</param>
    public static List<MenuVoiceParam> Of(int mst_unit_id, Unit? owned)
    {
        if (MstUnitVoiceList.instance.Search(UnitManager.GetSeriesID(mst_unit_id)) is not { } files) return [];

        return
        [
            .. from voice in MstUnitVoiceText.instance.list
               let names = FilesOf(files, voice)
               from index in Enumerable.Range(0, names.Length)
               select new MenuVoiceParam(
                   voice, voice.voiceCategoryName, voice.voiceItemName + (names.Length > 1 ? $" {index + 1}" : ""), names[index],
                   GetReleased(voice, files, names[index], owned)),
        ];
    }

    /// <summary>Whether a line can be heard. One of its two conditions is enough.</summary>
    public static bool GetReleased(MstUnitVoiceText.Param voice, MstUnitVoiceList.Param files, string filename, Unit? owned) =>
        IsReleased(voice, files, [filename], owned, []);

    /// <summary>What the player has to do for a line: the first of its conditions.</summary>
    public static string GetReleaseText(MstUnitVoiceText.Param voice) => "解放条件:" + ConditionOf(voice, []);

    /// <param name="asked">Lines can open with others. Where that goes round in a circle, none of them opens.</param>
    static bool IsReleased(MstUnitVoiceText.Param voice, MstUnitVoiceList.Param files, string[] names, Unit? owned, HashSet<int> asked)
    {
        return names.Length > 0 && asked.Add(voice.id) && (Holds(voice.releaseType1, voice.releaseId1) || Holds(voice.releaseType2, voice.releaseId2));

        bool Holds(UnitVoiceReleaseType type, int id) => type switch
        {
            UnitVoiceReleaseType.Always => true,
            UnitVoiceReleaseType.PlayVoice => names.Any(SoundManager.HasPlayedVoice),
            UnitVoiceReleaseType.Released => MstUnitVoiceText.instance.Search(id) is { } other && IsReleased(other, files, FilesOf(files, other), owned, asked),
            UnitVoiceReleaseType.UnitLevel => owned?.level >= id,
            UnitVoiceReleaseType.UnitBond => owned?.favorite_level >= id,
            UnitVoiceReleaseType.UnitRarity => owned is not null && UnitManager.GetRarity(owned.mst_id) >= id,
            UnitVoiceReleaseType.UnitAwake => owned?.awake_level >= id,
            _ => false,
        };
    }

    static string ConditionOf(MstUnitVoiceText.Param voice, HashSet<int> asked) => voice.releaseType1 switch
    {
        UnitVoiceReleaseType.PlayVoice => $"{voice.voiceCategoryName}で{voice.voiceItemName}のボイスを再生",
        UnitVoiceReleaseType.Released when asked.Add(voice.id) && MstUnitVoiceText.instance.Search(voice.releaseId1) is { } other => ConditionOf(other, asked),
        UnitVoiceReleaseType.UnitLevel => $"レベルを{voice.releaseId1}にする",
        UnitVoiceReleaseType.UnitBond => $"貢献度レベルを{voice.releaseId1}にする",
        UnitVoiceReleaseType.UnitRarity => $"レアリティを{voice.releaseId1}にする",
        UnitVoiceReleaseType.UnitAwake => $"覚醒ランクを{voice.releaseId1}にする",
        _ => "",
    };

    static string[] FilesOf(MstUnitVoiceList.Param files, MstUnitVoiceText.Param voice) =>
        [.. Enumerable.Range(0, UnitVoiceManager.GetCountMasterVoiceList(files, voice)).Select(index => UnitVoiceManager.GetFilename(files, voice, index))];
}
