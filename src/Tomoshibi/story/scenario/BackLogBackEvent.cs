namespace Tomoshibi;

/// <summary>Sits on the backlog's back button.</summary>
public sealed class BackLogBackEvent : Component
{
    public void OnTapBack() => BackLogBackReceiver.OnTapBack();
}
