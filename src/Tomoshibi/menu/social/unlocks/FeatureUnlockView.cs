using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Locks a button until its feature is open. Then the lock falls off, once, and this cover goes with it.</summary>
public sealed class FeatureUnlockView : Component
{
    const float LockSize = 36;

    // Half as loud, as the sound was made for celebrations that fill the screen.
    const float SoundVolume = 0.5f;

    static readonly Color s_locked = Color.FromHex("#a8aed0");

    public ButtonSA? _FeatureButton;

    /// <summary>What has to be done first. Small buttons have no room for it and tell it when they are tapped.</summary>
    public Text? _Desc;

    public ViewType _UnlockTarget;
    public Node _LockObj = null!;

    /// <summary>What the open button shows; the lock stands in its place.</summary>
    public Node? _OpenLook;

    public Node _UnlockAnimObj = null!;

    /// <summary>From the start of the animation until the lock is gone.</summary>
    public float _LockHiddenWait = 0.35f;

    public float _UnlockAnimeStartWait = 1;
    public float _UnlockAnimDuration = 1;

    SimpleSoundPlayer _sound = null!;

    string Condition => FeatureUnlockManager.GetMstUnlockParam(_UnlockTarget) is { } unlock ? Util.FormatMasterText(unlock.text, unlock.param1) : "";

    /// <summary>Shows the lock opening, without remembering it.</summary>
    public void Unlock(Action? callback) => StartRoutine(PlayUnlock(isStatusSave: false, callback));

    /// <summary>Lets testers see the lock open as often as they like.</summary>
    public void Debug_OnButton_Unlock()
    {
        if (BuildConfig.ServerSelectable) Unlock(null);
    }

    /// <summary>Bound to a tap on the lock.</summary>
    public void OnButton_Condition()
    {
        if (Condition is { Length: > 0 } text) SimpleGuideDialog.OpenTapPosition(text, "", UINode);
    }

    protected override void OnCreated()
    {
        _UnlockAnimObj.Active = false;
        if (_OpenLook.Alive()) _OpenLook.Active = false;
        _sound = Node.Add(new SimpleSoundPlayer { Volume = SoundVolume });
        if (_FeatureButton.Alive()) _FeatureButton.Interactable = false;
    }

    // Whoever looks away while the lock opens sees it open the next time.
    protected override void OnShown() => StartRoutine(ShowStatus());

    // Covers that come up with the scene are there before the server has answered.
    IEnumerator ShowStatus()
    {
        while (FeatureUnlockManager.Instance is not { waitSyncFinish: false }) yield return null;

        if (_Desc.Alive()) _Desc.Value = Condition;
        switch (FeatureUnlockManager.Instance.GetUnlockStatus(_UnlockTarget))
        {
            case UnlockStatus.Releasable:
                yield return PlayUnlock(isStatusSave: true, null);
                break;
            case UnlockStatus.Unlocked:
                Open();
                Node.Destroy();
                break;
        }
    }

    IEnumerator PlayUnlock(bool isStatusSave, Action? callback)
    {
        _UnlockAnimObj.Active = false;
        yield return Wait.Seconds(_UnlockAnimeStartWait);
        _UnlockAnimObj.Active = true;
        _sound.Play("SE_SYS_Evolution_End01", SimpleSoundPlayer.SoundType.SE, null);
        yield return Wait.Seconds(_LockHiddenWait);
        Open();
        yield return Wait.Seconds(_UnlockAnimDuration - _LockHiddenWait);

        if (isStatusSave && FeatureUnlockManager.GetMstUnlockParam(_UnlockTarget) is { } unlock)
            FeatureUnlockManager.Instance?.SetUnlockStatus(unlock.id);
        callback?.Invoke();
        Node.Destroy();
    }

    void Open()
    {
        _LockObj.Active = false;
        if (_OpenLook.Alive()) _OpenLook.Active = true;
        if (_FeatureButton.Alive()) _FeatureButton.Interactable = true;
    }

    /// <summary>Shows a lock in the place of a small button's look, which comes out when the feature opens.</summary>
    /// <param name="back">Stands behind the lock, when the look hides that too.</param>
    public static ButtonSA Cover(ButtonSA button, string name, ViewType target, Component? back = null)
    {
        var locked = new UINode("Look").Add(new CanvasGroup()).Filling();
        if (back is not null) locked.With(back.Filling());
        return Cover(button, target, locked.With(
            Theme.Picture("IconLock", s_locked).Sized(LockSize, LockSize).At(Point.Top, 0, -14),
            Theme.Caption(name, Theme.ButtonText, s_locked).Sized(140, 26).At(Point.Bottom, 0, 8)));
    }

    /// <param name="locked">Stands in the place of the button's look.</param>
    public static ButtonSA Cover(ButtonSA button, ViewType target, Component locked)
    {
        var view = new FeatureUnlockView { _FeatureButton = button, _UnlockTarget = target, _OpenLook = button.Node.Children[0] };
        var cover = new UINode("Lock").Add(new ButtonInvisibleCollider()).Filling().With(locked);
        var lockButton = cover.Node.Add(new Button { Transition = SelectableTransition.None });
        lockButton.Clicked.Bind(view.OnButton_Condition);

        var light = Theme.Picture("Glow", Theme.Flame).Sized(180, 180);
        light.Node.Add(new TweenScale { From = new(0.3f), To = new(1.4f), Duration = view._UnlockAnimDuration, PlaysWhenShown = true });
        light.Node.Add(new TweenAlpha { From = 1, To = 0, Duration = view._UnlockAnimDuration, Ease = Ease.InQuad, PlaysWhenShown = true });
        (view._LockObj, view._UnlockAnimObj) = (cover.Node, light.Node);
        return button.With(new UINode("Feature").Add(view).Filling().With(cover, light));
    }
}
