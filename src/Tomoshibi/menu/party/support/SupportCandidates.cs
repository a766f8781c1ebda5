namespace Tomoshibi;

/// <summary>Completes the units that the server proposes to borrow, and has one of its own for playing offline.</summary>
public static class SupportCandidates
{
    const int OfflineUnit = 301;

    /// <summary>Somebody to borrow when there is no server to ask.</summary>
    public static SupportCandidate Offline => new()
    {
        support_user = new() { name = "offline", logged_in_at = "2000/01/01 00:00:00" },
        support_unit = new() { unit = new() { id = 1, mst_id = OfflineUnit } },
    };

    /// <summary>
    /// Units that the game itself lends come with the levels of their skills, but without opened cells on their boards. Opens as many
    /// cells as raise the skills to those levels, panel by panel.
    /// </summary>
    public static void OpenBoard(SupportCandidate candidate)
    {
        if (candidate is not { support_user.is_npc: 1, support_unit: { unit: { } unit } slot }) return;

        var (leftA, leftB) = (Math.Max(0, slot.npcSkillLvA - 1), Math.Max(0, slot.npcSkillLvB - 1));
        if (leftA + leftB == 0 || MstUnit.instance.Search(unit.mst_id) is not { } row) return;

        var panels = MstSphereBoardPanel.instance.list.Where(panel => panel.groupId == row.sphereBoardGroupId);
        foreach (var (panel, opened) in panels.Zip(unit.sphere_panels ?? []))
        {
            var cells = MstSphereBoard.instance.list.FindAll(cell => cell.groupId == panel.rootId);
            int[] a = [.. cells.Where(static cell => cell.addSkillLevelA == 1).Take(leftA).Select(static cell => cell.id)];
            int[] b = [.. cells.Where(static cell => cell.addSkillLevelB == 1).Take(leftB).Select(static cell => cell.id)];
            opened.mst_sphere_board_ids = [.. a, .. b];
            (leftA, leftB) = (leftA - a.Length, leftB - b.Length);
        }
    }
}
