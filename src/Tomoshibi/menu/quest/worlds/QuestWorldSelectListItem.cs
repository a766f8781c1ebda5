namespace Tomoshibi;

/// <summary>An entry in a list of worlds.</summary>
public sealed class QuestWorldSelectListItem : ScrollItem
{
    public ScenarioWorldListItem _ItemLeft = null!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        SetItemData(index);
    }

    public void SetItemData(int index)
    {
        if (ScenarioWorldListItem.GetWorldList() is not { } worlds) return;

        Node.Active = index >= 0 && index < worlds.Count;
        if (!Node.Active) return;

        _ItemLeft.SetItemData(index);
        // The tutorial points at the first world only.
        if (index != 0) Node.GetInChildren<TutorialTag>(includeInactive: true)?.Destroy();
    }
}
