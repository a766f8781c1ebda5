/*
 * Joins a stage's chat lines to their actions, then swaps the bubbles at each wave for copies of
 * the prefab, one per line of that wave. ReadChats must run before WaveStart, which otherwise
 * finds no lines.
 */
namespace Tomoshibi;

// What the units say during a wave.
public sealed partial class StageInterfaceController
{
    public Node? m_BattleChatPrefabRoot;
    public Node? m_BattleChatPrefab;

    readonly List<BattleChatData> m_BattleChat = [];
    readonly List<Node> m_BattleChatBags = [];

    /// <summary>The fighting begins.</summary>
    public void WaveStart(int wave)
    {
        DeleteChats();
        if (m_BattleChatPrefab is null) return;

        foreach (var chat in m_BattleChat)
        {
            // The table counts waves from 1, the caller from 0: wave 0 shows lines marked 1.
            if (chat.mstBattleStageChat.wave != wave + 1) continue;

            var bubble = m_BattleChatPrefab.Copy(m_BattleChatPrefabRoot);
            bubble.Active = true;
            m_BattleChatBags.Add(bubble);
            bubble.Get<BattleChat>()!.Init(chat.mstBattleStageChat, chat.mstBattleChatAction);
        }
    }

    public void DeleteChats()
    {
        foreach (var bubble in m_BattleChatBags) bubble.Destroy();
        m_BattleChatBags.Clear();
    }

    void ReadChats(int stageId)
    {
        // A line whose action isn't found is dropped. Entries add up over repeated calls, as
        // nothing here clears the list.
        foreach (var line in MstBattleStageChat.instance.list)
            if (line.stageId == stageId && MstBattleChatAction.instance.Search(line.actionId) is { } action) m_BattleChat.Add(new(line, action));
    }

    readonly record struct BattleChatData(MstBattleStageChat.Param mstBattleStageChat, MstBattleChatAction.Param mstBattleChatAction);
}
