/*
 * Checks the chosen place and the player's items before asking whether to use a key, then sends
 * the request and writes the answer into the same section.
 */
namespace Tomoshibi;

// A key opens a closed place for a while. The server takes it.
public sealed partial class QuestExercisesView
{
    const string IsOpenNow = "このクエストは現在開放中です。";

    public void OnButton_OpenSPQuest()
    {
        var now = Time.LocalNow;
        if (Section is not { } section) CreateError("不正なクエストパラメータです。", reload: true);
        else if ((!section.IsQuestTypeLimitCount() && section.GetCurrentInterval(now) is not null) || section.IsForceOpen(now)) CreateError(IsOpenNow);
        else if (SPQuestCommon.GetOpenSPQuestItem(Player.Items, section.KeyItem) is not { } key) CreateError("このクエストを開放するアイテムを持っていません。");
        else
        {
            var name = SPQuestCommon.GetKeyNameFromQuestType(section.KeyItem);
            ConfirmDialog.OpenReply("確認", $"{name}を使用してこのクエストを開放しますか？\n所持数：{key.amount}", OnKeyUse);
        }
    }

    void OnKeyUse(bool yes)
    {
        // Section is looked up anew from the cached index; OnFrame doesn't replace the list while
        // the question is open.
        if (!yes || Section is not { } section || SPQuestCommon.GetWorldParamFromSectionID(section.SectionID) is not { } world) return;

        InputLock.Lock(MenuNetworkManager.Post_QuestOpen(world.id, answer =>
        {
            // The new closing time must be set before the lists are sorted and shown. The page may
            // be gone by the time the answer comes, hence the check.
            section.SetForceOpen(new(Time.LocalNow, QuestEventView.Parse(answer.close_at)));
            QuestList.SortLists();
            if (this.Alive()) ShowSections();
            NotificationMessage.Open("クエストを開放しました。");
        }));
    }
}
