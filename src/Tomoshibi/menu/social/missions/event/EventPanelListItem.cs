namespace Tomoshibi;

/// <summary>A cell of an event's sheet, or the reward of the whole sheet.</summary>
public sealed class EventPanelListItem : PanelMissionListItem
{
    /// <summary>Takes the piece without asking the server.</summary>
    public void Debug_ForceReceiveAction()
    {
        _Mission!.status = MissionStatus.Completed;
        OnReceived();
    }

    protected override void Receive()
    {
        if (EventPanelView.IsDebug) Debug_ForceReceiveAction();
        else base.Receive();
    }

    protected override void OnReceived()
    {
        NotificationMessage.Open("イベントパネルの報酬を取得");
        if (this.Alive()) StartRoutine(Perform());
    }

    protected override void OnRefused() => EventPanelView.Instance?.Refresh();

    IEnumerator Perform()
    {
        yield return StartRoutine(PerformAnimation());
        EventPanelView.Instance?.UpdateUI();
    }
}
