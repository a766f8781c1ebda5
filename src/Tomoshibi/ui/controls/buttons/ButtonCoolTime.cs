/*
 * Blocks a button for a number of seconds after a click: the handler added in OnCreated starts the
 * wait, and OnFrame ends it.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Keeps its button from being pressed again for a while.</summary>
public sealed class ButtonCoolTime : Component
{
    public float sec = 3;

    double onClickTime;

    public ButtonSA? Button { get; private set; }

    public bool IsWait { get; private set; }

    public void CoolTime()
    {
        IsWait = true;
        // Another call during the wait starts the count anew.
        onClickTime = Time.RealNow;
        if (Button.Alive()) Button.Interactable = false;
    }

    /// <summary>
    /// Can also be called early, which ends the wait at once.
    /// </summary>
    public void CoolTimeClear()
    {
        IsWait = false;
        if (Button.Alive()) Button.Interactable = true;
    }

    protected override void OnCreated()
    {
        Button = Node.Get<ButtonSA>();
        Button?.Clicked.Add(CoolTime);
    }

    protected override void OnFrame()
    {
        if (IsWait && Button.Alive() && Time.RealNow - onClickTime > sec) CoolTimeClear();
    }
}
