/*
 * Keeps one badge entry per notice type, added on first use and active only while its amount is
 * above zero.
 */
namespace Tomoshibi.Server;

/// <summary>The badge counters of the menus.</summary>
static class Notices
{
    public static void Set(PlayerState player, NoticeType type, int amount)
    {
        var notice = player.user_notices.Find(held => held.type == type);
        if (notice is null) player.user_notices.Add(notice = new UserNotices { id = (int)type + 1, type = type });
        notice.amount = amount;
        notice.is_active = amount > 0 ? 1 : 0;
    }
}
