namespace Tomoshibi.Engine;

/// <summary>
/// What the game asks of the system around it. This one serves runs without a window: it remembers and does nothing.
/// </summary>
public class DeviceServices
{
    /// <summary>Two letters, such as "ja".</summary>
    public virtual string LanguageCode => "ja";

    public virtual string Clipboard { get; set; } = "";

    public virtual bool KeepAwake { get; set; }

    public virtual bool CanVibrate => false;

    public virtual bool HasFocus => false;

    public virtual void Vibrate()
    {
    }

    /// <summary>The address has been checked. False when the system refuses it.</summary>
    public virtual bool Open(Uri address) => false;
}
