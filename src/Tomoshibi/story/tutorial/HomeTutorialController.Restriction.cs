/*
 * Finds parts of the menus by their tag's id, to wait until one is shown, to switch its button, or
 * to point at it. It also builds the controller's own prefab.
 */
namespace Tomoshibi;

// A step can point at a part of the menus, or leave the player nothing else to press.
public sealed partial class HomeTutorialController
{
    const string PrefabName = "PrefabHomeTutorialController";

    static IEnumerator WaitObjectActive(int id)
    {
        while (FindTag<TutorialTag>(id, isShown: true) is null) yield return Wait.Seconds(0.5f);
    }

    static void SetInteractable(int id, bool isOn)
    {
        if (FindTag<TutorialTag>(id)?.FindButton() is { } button) button.Interactable = isOn;
    }

    void RestrictInput(int id)
    {
        // A tag on an inactive node counts as missing here: the step warns and restricts nothing.
        if (FindTag<TutorialTag>(id) is { Node.Active: true } tag) Restrict(tag);
        else Log.Warning($"The tutorial finds no tag {id}.");
    }

    IEnumerator WaitButtonFreeInput(int id)
    {
        // Runs as soon as Run builds the step, since this method is no iterator; only the wait is
        // left to the returned routine.
        Expect(id);
        return AwaitPress();
    }

    void ViewCursor(int id)
    {
        if (FindTag<TutorialTag>(id) is { } tag) Show(tag, isRestricted: false);
    }

    [Template("Prefabs/Tutorial/" + PrefabName)]
    static Node Build()
    {
        var mark = Theme.Picture("IconLock", Theme.Gold).Sized(36, 36).At(Point.TopRight, -8, -8);
        mark.RaycastTarget = false;
        var root = Build(PrefabName, new HomeTutorialController { AutoWait = 0.2f, _DebugSprite = mark.Node });
        root.Children.Add(mark.Node);
        return root;
    }
}
