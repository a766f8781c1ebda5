namespace Tomoshibi;

/// <summary>The scenery of an event's stall, and the voice files of whoever keeps it.</summary>
public sealed class EventShopBg : Component
{
    public string[] VoicesOpen = [];
    public string[] VoicesClose = [];
    public string[] VoicesPurchase = [];
}
