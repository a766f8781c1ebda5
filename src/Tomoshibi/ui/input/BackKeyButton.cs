namespace Tomoshibi;

/// <summary>Marks a control that the back key can press. Of all on the screen the one of highest priority is pressed.</summary>
public sealed class BackKeyButton : Component
{
    public float _Priority;

    /// <summary>Its depth takes the place of the priority.</summary>
    public Camera? _Camera;

    public Button? _Button;

    /// <summary>Raised when there is no button.</summary>
    public Signal _Event = new();

    public float Priority => _Priority;

    public void ClickEvent()
    {
        if (_Button.Alive()) _Button.Clicked.Invoke();
        else _Event.Invoke();
    }

    protected override void OnCreated()
    {
        if (_Camera.Alive()) _Priority = _Camera.Depth;
        _Button ??= Node.Get<Button>();
    }

    protected override void OnFrame()
    {
        if (!Input.BackKey || BackkeyManager.Instance is not { } manager) return;
        if (ScreenFade.Instance is not { IsWorking: false } || InputLock.IsLock || EventSystemController.IsLocked()) return;
        if (Scenes.Active.Name == MainMenuController.SceneName && !MayGoBackAtHome()) return;

        manager.AddButton(this);
    }

    // The tutorial leads the player through the pages; only its own dialogs may be closed.
    bool MayGoBackAtHome() =>
        Player.GetUser() is not null && (!Player.IsTutorial() || _Priority >= BackkeyManager.DialogMinPriority);
}
