/*
 * Fills the cache with five fixed sections of one stage each, selects the first and then takes the
 * same path as the page otherwise does, through InitializeSections and UpdateView.
 */
namespace Tomoshibi;

// Without a server there is a chapter that never changes.
public sealed partial class StageSelectView
{
    void ShowOfflineChapter()
    {
        List<UserSection> sections =
        [
            Section(10100, id: 1, stage: 10100, hard: 2, veryHard: 3),
            Section(10100, id: 2, stage: 10105, hard: 2, veryHard: 3),
            Section(10100, id: 3, stage: 10110, hard: 1, veryHard: 2),
            Section(10200, id: 3, stage: 10203, hard: 1, veryHard: 2),
            Section(10300, id: 3, stage: 10301, hard: 1, veryHard: 2),
        ];
        (Cache.SectionList, Cache.SectionListAll) = ([.. sections], [.. sections]);
        Entry_SelectStage(sections[0].stages, 0);
        // Set before the routine starts, because InitializeSections compares this section with the
        // list to decide whether there is progress to celebrate.
        PrevPlaySection = sections[0];
        Log.Info("OFFLINEのため、第一章で固定表示");
        StartRoutine(InitializeSections(Cache.SelectWorld, sections));
        UpdateView();
    }

    static UserSection Section(int section, int id, int stage, int hard, int veryHard) => new()
    {
        mst_section_id = section,
        stages = [new() { id = id, mst_id = stage, normal_status = 1, hard_cost = hard, veryhard_cost = veryHard }],
    };
}
