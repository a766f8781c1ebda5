namespace Tomoshibi;

/// <summary>Hangs plates and numbers on their units, as soon as the camera stands where the frame is seen from.</summary>
public sealed class Overheads : Component
{
    /// <summary>Whoever reaches over so much of the picture's height is looked at from nearby.</summary>
    const float Portrait = 0.6f;

    public UINode Plates = null!;
    public UINode Popups = null!;

    /// <summary>Leave the rest of the picture to the fight.</summary>
    public UINode[] Controls = [];

    readonly FreePicture _free = new();

    /// <summary>Those of the lower heads first: they are the last to give way.</summary>
    readonly List<UnitHUD> _plates = [];

    readonly List<Rect> _taken = [];

    protected override void OnStarted() => CameraController.instance?.Moved += Place;

    protected override void OnDestroyed() => CameraController.instance?.Moved -= Place;

    void Place()
    {
        if (CameraController.instance?.CurrentCamera() is not { } camera) return;

        _free.Measure(UINode, camera, Controls);
        _taken.Clear();
        PlacePlates(FindPortrayed(camera));
        PlacePopups();
    }

    // The older ones first: they stay where they are.
    void PlacePopups()
    {
        foreach (var popup in Popups.Children) popup.Get<DamagePopup>()?.Place(_free, _taken);
    }

    /// <summary>Who fills the picture with their face towards it, as a skill begins.</summary>
    static UnitController? FindPortrayed(Camera camera)
    {
        if (!TimelineBridge.IsPlaying || Battlefield.instance?.GetInAttackUnit() is not { } unit) return null;

        var (feet, head) = (unit.Node.Position, unit.Node.Position + unit.Node.Up * unit.HeadHeight);
        var looksHere = Vector3.Dot(unit.Node.Forward, camera.Node.Position - feet) > 0;
        return looksHere && camera.WorldToScreen(head).Y - camera.WorldToScreen(feet).Y > camera.PixelRect.Height * Portrait ? unit : null;
    }

    /// <param name="portrayed">The plates of those behind would lie on that face.</param>
    void PlacePlates(UnitController? portrayed)
    {
        if (_plates.Count != Plates.Children.Count) FindPlates();

        foreach (var plate in _plates) plate.Follow(_free, portrayed);
        for (var i = 1; i < _plates.Count; i++)
            for (var j = i; j > 0 && _plates[j].IsBelow(_plates[j - 1]); j--)
                (_plates[j], _plates[j - 1]) = (_plates[j - 1], _plates[j]);
        foreach (var plate in _plates) plate.Hang(_free, _taken);
    }

    void FindPlates()
    {
        _plates.Clear();
        foreach (var plate in Plates.Children) _plates.Add(plate.Get<UnitHUD>()!);
    }
}
