namespace Tomoshibi.Server;

/// <summary>Rewards that the game did not have yet when the player earned them. They wait in the gift box until they are taken.</summary>
static class LateRewards
{
    public static void Give(PlayerState player, DateTime now)
    {
        foreach (var world in MstWorld.instance.list.Where(world => world.chapterRewardType1 == RewardType.Supportchar && QuestMap.AdvanceOf(player, world.id) > 1))
        {
            var companion = world.chapterRewardId1;
            if (!player.support_chars.Exists(held => held.mst_id == companion))
                Give(player, RewardType.Supportchar, companion, $"「{world.name}」を終えたお礼", now);
        }

        foreach (var unit in player.units.Where(unit => unit.favorite_level >= UnitManager.GetFriendshipMaxLevel()))
            if (QuestRewards.IconFor(player, unit) is { } icon) Give(player, RewardType.PlayerIcon, icon.id, $"{icon.name}と歩いたしるし", now);
    }

    static void Give(PlayerState player, RewardType type, int mstId, string reason, DateTime now)
    {
        if (!player.present_list.Exists(present => present.type == (UserPresentType)type && present.mst_id == mstId))
            Presents.Add(player, type, mstId, 1, reason, now, isKept: true);
    }
}
