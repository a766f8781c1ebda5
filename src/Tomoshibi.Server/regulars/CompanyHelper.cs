namespace Tomoshibi.Server;

/// <summary>The helper whom the company itself lends, for players who know nobody yet: one trained unit of each element.</summary>
static class CompanyHelper
{
    public const int NpcId = 1;

    const int HighestLevel = 30;
    const int Lead = 8;
    const long Id = Neighbours.FirstId - 1; // nobody's: it can't be visited or befriended

    /// <param name="place">An element, or the last place for whoever the company is proudest of.</param>
    public static SupportCandidate Candidate(PlayerState player, int place, DateTime now)
    {
        var level = Neighbours.LevelFor(player, HighestLevel, Lead);
        var row = Neighbours.FormOf(SeriesOf(place), level);
        var unit = Neighbours.MakeUnit(Id, place, row, level);
        // The client opens as many cells on these panels as the skills' levels ask for.
        unit.sphere_panels =
        [
            .. from panel in MstSphereBoardPanel.instance.list
               where panel.groupId == row.sphereBoardGroupId
               select new UnitSphereBoardPanel { panel_index = panel.panelIndex, panel_mst_id = panel.id, mst_sphere_board_ids = [] },
        ];
        return new()
        {
            support_user = new()
            {
                id = Id,
                name = "灯火の旅団",
                comment = "困ったときは、お互いさま。",
                level = level,
                logged_in_at = now.ToStamp(),
                friend_point = MstConstant.Int(MstConstantType.QUEST_FRIEND_POINT_FOR_OTHER),
                icon_id = 1,
                is_npc = 1,
                npc_id = NpcId,
            },
            support_unit = new() { seq = place, unit = unit, npcSkillLvA = 3, npcSkillLvB = 2 },
        };
    }

    static int SeriesOf(int place) => MstUnit.instance.list
        .First(row => place == Neighbours.FavoritePlace || row.battleType == (UnitElementType)place).unitSeriesId;
}
