/*
 * Raises Clicked for a pointer click or a submit, both through Press, while the button is shown
 * and interactable; a submit also shows the pressed state for one fade.
 */
using System.Collections;

namespace Tomoshibi.Engine;

/// <summary>Does something when it is clicked.</summary>
public class Button : Selectable, IPointerClick, ISubmit
{
    [field: Saved]
    public Signal Clicked { get; } = new();

    public virtual void OnPointerClick(PointerEvent e) => Press();

    public virtual void OnSubmit()
    {
        // A handler of Clicked may have switched the node off.
        if (!Press() || !Node.ActiveInHierarchy) return;

        ShowState(SelectableState.Pressed, instant: false);
        StartRoutine(ShowRelease());
    }

    bool Press()
    {
        if (!IsShown || !IsInteractable) return false;

        Clicked.Invoke();
        return true;
    }

    IEnumerator ShowRelease()
    {
        yield return Wait.RealSeconds(Colors.FadeSeconds);
        Refresh();
    }
}
