namespace Tomoshibi;

/// <summary>A cell of an event's sheet, or the reward of the whole sheet.</summary>
public sealed class EventPanelListItem : PanelMissionListItem
{
    protected override void OnReceived()
    {
        NotificationMessage.Open("イベントパネルの報酬を取得");
        if (this.Alive()) StartRoutine(Perform());
    }

    IEnumerator Perform()
    {
        yield return StartRoutine(PerformAnimation());
        EventPanelView.Instance?.UpdateUI();
    }
}
