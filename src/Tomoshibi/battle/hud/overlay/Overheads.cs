namespace Tomoshibi;

/// <summary>Hangs plates and numbers on their units, as soon as the camera stands where the frame is seen from.</summary>
public sealed class Overheads : Component
{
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
        PlacePlates();
        PlacePopups();
    }

    // The older ones first: they stay where they are.
    void PlacePopups()
    {
        foreach (var popup in Popups.Children) popup.Get<DamagePopup>()?.Place(_free, _taken);
    }

    void PlacePlates()
    {
        if (_plates.Count != Plates.Children.Count) FindPlates();

        foreach (var plate in _plates) plate.Follow(_free);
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
