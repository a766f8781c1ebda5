/*
 * Opens the login bonus dialog with sheets of its own and taps through it. One test follows the
 * change from the daily sheet to a special one in time and checks what each shows. The other makes
 * a content server refuse the background picture and answers the dialogs that follow. Both wait
 * for or check _PressView, which is active once a sheet can be read and tapped away.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The login bonus shows each sheet that has something new, and always lets the player go on.</summary>
public sealed class LoginBonusTests : IDisposable
{
    /// <summary>
    /// Long enough for a frame to swallow a good part of a fade, which is when a change of sheets
    /// at the wrong moment would show.
    /// </summary>
    const double SlowFrame = 0.3;

    readonly GameServerDouble _server = new();
    readonly TestFolders _folders = new();

    public void Dispose()
    {
        _server.Dispose();
        _folders.Dispose();
    }

    [Fact]
    public void SheetsFollowEachOtherAndUnknownOnesAreLeftOut()
    {
        // The table has 20 days, more than a sheet holds, with day 2 as a special one. The special
        // bonus 3 reaches its two rewards through group 9, which its list row names for day 1.
        TestRules.Set(
            new()
            {
                mst_login_bonuses =
                [
                    .. Enumerable.Range(1, 20).Select(static day => new MstLoginBonus.Param
                    {
                        id = day, typeId = RewardType.Item, targetId = 1, amount = day, special = day == 2,
                    }),
                ],
                mst_login_special_bonuses = [new() { id = 3, description = "祭り" }],
                mst_login_special_bonus_lists = [new() { id = 1, mstLoginSpecialId = 3, loginBonusNum = 1, rewardGroupId = 9 }],
                mst_login_special_bonus_rewards =
                [
                    new() { id = 1, groupId = 9, typeId = RewardType.Item, targetId = 1, amount = 5 },
                    new() { id = 2, groupId = 9, typeId = RewardType.Item, targetId = 2, amount = 5 },
                ],
            },
            new() { users = new() { id = 7 } });
        var isDone = false;
        // Beginner bonus 99 and special bonus 4 have no rows above, so they are passed over. What
        // remains is the daily sheet and then special bonus 3.
        LoginBounusDialog.Open(
            new()
            {
                beginner_bonus = new() { id = 99 },
                daily_bonus = new() { id = 2, sheet_num = 1 },
                special_bonus = [new() { id = 3, day = 1 }, new() { id = 4, day = 1 }],
            }, () => isDone = true);

        var dialog = LoginBounusDialog.Registered!;
        Frames.Until(() => dialog._PressView.Active);
        Assert.Equal((false, true, 15), (dialog._BeginnerBonusView.Node.Active, dialog._DailyBonusView.Node.Active, Shown(dialog._DailyBonusView)));
        Assert.Equal(("1枚目", true), (dialog._SeatCountText.Value, dialog._SpecialBonus.Active));
        Assert.True(dialog._Night.Active, "The camp flashes up before the next sheet.");
        // The daily bonus has id 2, so days 1 and 2 are marked as received and day 3 is not.
        Assert.Equal([true, true, false], dialog._DailyBonusView._Days[..3].Select(static day => day._GetView.Active));

        dialog.OnTap();
        bool isFading;
        do
        {
            // Read before the step, so after the loop it holds the state just ahead of the frame
            // that hid the daily sheet. It must be false: the fade backward has to be over before
            // the sheets are exchanged.
            isFading = dialog._TweenFloat.IsPlayingBackward;
            Runtime.Step(SlowFrame);
        }
        while (dialog._DailyBonusView.Node.Active);
        Assert.False(isFading, "The next sheet is seen in front of the last one's place.");
        Frames.Until(() => dialog._PressView.Active);
        Assert.Equal(("祭り", 2), (dialog._SpecialBonusView._InfoText.Value, Shown(dialog._SpecialBonusView)));
        Assert.False(dialog._Night.Active);
        dialog.OnTap();
        // The special sheet is the last one, so a tap on it calls the callback given to Open.
        Frames.Until(() => isDone);

        static int Shown(LoginBonusListView view) => view._Days.Count(static day => day.Node.Active);
    }

    [Fact]
    public void APictureThatDoesNotComeIsAskedForAgain()
    {
        const string Picture = "DLImg_LoginBonusBgNomal";
        using var content = new ContentServer();
        Web.UseHandler(content);
        // The icon is added before the catalogue is written, so that the catalogue which is then
        // loaded can list it.
        TestContent.AddIcon(Picture);
        TestContent.WriteCatalogue();
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        // Only this picture fails, and it goes on failing until the entry is removed; the
        // catalogue has loaded by then. The key is the name in lower case.
        content.Trouble[Picture.ToLowerInvariant()] = static () => ContentServer.Status(503);
        TestRules.Set(
            new()
            {
                mst_login_bonuses =
                    [.. Enumerable.Range(1, 15).Select(static day => new MstLoginBonus.Param { id = day, typeId = RewardType.Item, targetId = 1, amount = 1 })],
            },
            new() { users = new() { id = 7 } });
        LoginBounusDialog.Open(new() { daily_bonus = new() { id = 1, sheet_num = 1 } }, static () => { });

        // Whoever wants neither to try again nor to leave can read the sheet before they are asked again.
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // The first No declines another try, the second declines to leave. Both dialogs are then
        // gone and the sheet can be tapped.
        ErrorDialog.Registered!.OnButton_No();
        Frames.Until(static () => ConfirmDialog.Registered is { IsOpend: true });
        ConfirmDialog.Registered!.OnButton_No();
        Frames.Until(static () => ConfirmDialog.Registered is null);
        Assert.Null(ErrorDialog.Registered);
        Assert.True(LoginBounusDialog.Registered!._PressView.Active);

        // Nothing is pressed before this wait, so the dialog has to try the picture again by
        // itself and report the failure.
        Frames.Until(static () => ErrorDialog.Registered is { IsOpend: true });
        // The trouble is removed before Yes is pressed, so that this try succeeds and the
        // background gets its icon.
        content.Trouble.Clear();
        ErrorDialog.Registered!.OnButton_Yes();
        Frames.Until(static () => LoginBounusDialog.Registered!._BGImage.IconDataRef is not null);
    }
}
