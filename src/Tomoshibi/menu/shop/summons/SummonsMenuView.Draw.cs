/*
 * Takes a tapped draw button through the check of stones, the price dialog and the request, and
 * passes the rewards to Present. OnButton_SummonsStart opens the dialog, which calls OnGachaDraw
 * by name; from there the tutorial goes to GachaRedraw and the rest to GachaDraw. What GachaRedraw
 * brings is temporary until OnButton_GachaRedrawCommit confirms it. _SummonsDetail and
 * _SelectGachaType keep the choice for redraws and for the presentation.
 */
namespace Tomoshibi;

// From a draw button to the server's answer.
public sealed partial class SummonsMenuView
{
    const int TooFewStones = 10004;

    List<RewardData> _SummonsRewards = [];
    GachaDetail? _SummonsDetail;
    GachaType _SelectGachaType;

    // What the player may still draw again. It is theirs once they say so.
    RewardData[]? _TempRewards;
    /// <summary>
    /// Goes with _TempRewards. Empty means there is nothing to commit, which is why GachaRedraw
    /// turns a null hash into "".
    /// </summary>
    string _TempHash = "";

    public void OnButton_SummonsStart(SummonsButton button)
    {
        var option = button.GachaDetail!;
        Log.Info($"***** price = {option.use_count} numberOfTimes = {option.number_of_times} gachaID : {option.id}");
        // The price may equal what is held: 50 stones pay for an option of 50, 49 don't. Without a
        // user the comparison with null is false, and the price dialog opens.
        if (!IsShortOfStones(option))
        {
            SummonsConfDialog.Open(button, Node, nameof(OnGachaDraw));
            return;
        }

        var message = MessageManager.GetParam(TooFewStones)!;
        ConfirmDialog.OpenReply(message.title, message.message, static isYes =>
        {
            if (isYes) InAppPurchaseDialog.Open();
            else Log.Info("NO");
        });
    }

    /// <summary>The player agrees to the price.</summary>
    [Handler]
    public void OnGachaDraw(SummonsButton button)
    {
        Log.Info("********** OnGachaDraw");
        (_SummonsDetail, _SelectGachaType) = (button.GachaDetail, button.GachaType);
        if (_SelectGachaType == GachaType.Tutorial) GachaRedraw(_SummonsDetail!);
        else GachaDraw(_SummonsDetail!);
    }

    public void OnButton_GachaRedraw()
    {
        Log.Info("++++++++++ OnButton_GachaRedraw");
        if (_SummonsDetail is not null) GachaRedraw(_SummonsDetail);
    }

    public void OnButton_GachaRedrawCommit()
    {
        Log.Info("++++++++++ OnButton_GachaRedrawCommit");
        if (_SummonsDetail is not { } option || _TempRewards is null || _TempHash.Length == 0) return;

        Log.Info("+++++ Commit +++++");
        InputLock.Lock(MenuNetworkManager.Post_GachaRedrawConfirm(option.id, option.number_of_times, _TempRewards, _TempHash, _ =>
        {
            MainMenuController.Instance?.RefreshHeader();
            if (!this.Alive()) return;

            // What can be drawn has changed: an empty list makes ResultToMain ask for it again.
            _SummonsListItems = [];
            OnButton_CloseResult();
        }));
    }

    /// <summary>Whether the player has too few stones. Only the server checks points and tickets.</summary>
    static bool IsShortOfStones(GachaDetail option) => option.use_type switch
    {
        GachaUseType.Vel => option.use_count > Player.GetUser()?.vel,
        GachaUseType.ChargeVel => option.use_count > Player.GetUser()?.valuablevel,
        _ => false,
    };

    static void GachaTelemetry(GachaDetail option)
    {
        if (option.use_type is GachaUseType.Vel or GachaUseType.ChargeVel) TelemetryCall.Spend("gacha", "stone", option.use_count);
        if (option.use_type == GachaUseType.FriendPoint) TelemetryCall.Spend("gacha", "point", option.use_count);
    }

    void GachaDraw(GachaDetail option)
    {
        // A presentation still loading for an earlier draw would otherwise start on top of this
        // one.
        CancelLoad();
        UnansweredPayment.Make<JsonRpc.GachaDrawRes>(
            "召喚",
            (onMade, onFailed) => MenuNetworkManager.Post_GachaDraw(option.id, option.number_of_times, onMade, onFailed),
            answer =>
            {
                // The draw has gone through even if the page is gone by now, so the report and the
                // header come before the Alive check.
                GachaTelemetry(option);
                MainMenuController.Instance?.RefreshHeader();
                if (!this.Alive()) return;

                // The answer carries the list as it is after the draw, so ResultToMain needn't ask
                // for it unless it is empty.
                _SummonsListItems = MakeSummonsListItemData(answer.gacha_list);
                _ScrollListInstance?.RefleshView(isParamOnly: true);
                Present(answer.rewards ?? []);
            });
    }

    /// <summary>
    /// Each answer replaces the rewards and hash of the one before, so only the last draw can be
    /// committed.
    /// </summary>
    void GachaRedraw(GachaDetail option)
    {
        CancelLoad();
        InputLock.Lock(MenuNetworkManager.Post_GachaRedraw(option.id, option.number_of_times, answer =>
        {
            MainMenuController.Instance?.RefreshHeader();
            if (!this.Alive()) return;

            (_TempRewards, _TempHash) = (answer.temporary_rewards, answer.hash ?? "");
            Present(answer.temporary_rewards ?? []);
        }));
    }
}
