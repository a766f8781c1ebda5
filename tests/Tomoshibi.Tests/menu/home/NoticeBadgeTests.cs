/*
 * Builds a notice badge on a bare canvas, hands the player's data a list of notices as a server
 * answer would, and checks whether the badge shows and with which number.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class NoticeBadgeTests : IDisposable
{
    readonly TestFolders _folders = new();

    public NoticeBadgeTests()
    {
        GameParts.Register();
        TestRules.Set(new());
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// An id of -1 follows any notice of the type, another id only its own, so 13 ignores notice
    /// 12. An amount of 0 shows the badge without a counter, and above 99 it reads "99+".
    /// </summary>
    [Theory]
    [InlineData(-1, 12, 1, 7, true, "7")]
    [InlineData(-1, 12, 1, 0, true, null)]
    [InlineData(-1, 12, 1, 99, true, "99")]
    [InlineData(-1, 12, 1, 100, true, "99+")]
    [InlineData(-1, 12, 0, 7, false, null)]
    [InlineData(12, 12, 1, 7, true, "7")]
    [InlineData(13, 12, 1, 7, false, null)]
    public void ABadgeShowsWhatWaits(long followed, long id, int isActive, int amount, bool isShown, string? number)
    {
        UserNoticeIcon badge = null!;
        new UINode("Canvas") { Components = { new Canvas() } }.Children.Add(Templates.Build(() => (badge = UserNoticeIcon.Badge(NoticeType.PanelClear)).Node));
        // Notice 11 leaves is_active unset; were its 3 added, the badge would show 10 and not 7.
        badge.id = followed;
        Player.ReceivePlayerCommon(new()
        {
            update_data = new()
            {
                user_notices =
                [
                    new() { id = 11, type = NoticeType.PanelClear, amount = 3 },
                    new() { id = id, type = NoticeType.PanelClear, is_active = isActive, amount = amount },
                ],
            },
        });
        Assert.Equal((isShown, number), (badge.Node.Active, badge._Counter!.Active ? badge._Count.Value : null));
    }
}
