namespace Tomoshibi;

/// <summary>Hangs plates and numbers on their units, as soon as the camera stands where the frame is seen from.</summary>
public sealed class Overheads : Component
{
    /// <summary>A unit that takes more than this share of the picture's height is filmed from nearby.</summary>
    const float Portrait = 0.6f;

    public UINode Plates = null!;
    public UINode Popups = null!;

    /// <summary>Plates and numbers keep off these.</summary>
    public UINode[] Controls = [];

    /// <summary>What units say lies in there, where close-ups have heads.</summary>
    public Node Talk = null!;

    readonly FreePicture _free = new();

    /// <summary>The lowest head first: where plates would cover each other, the upper one gives way.</summary>
    readonly List<UnitHUD> _plates = [];

    readonly List<Rect> _taken = [];

    readonly List<Rect> _faces = [];

    /// <summary>Whom the last attack was about.</summary>
    readonly List<UnitController> _fighting = [];

    protected override void OnStarted() => CameraController.instance?.Moved += Place;

    protected override void OnDestroyed() => CameraController.instance?.Moved -= Place;

    void Place()
    {
        if (CameraController.instance?.CurrentCamera() is not { } camera) return;

        _free.Measure(UINode, camera, Controls);
        foreach (var line in Talk.Children)
            if (line.Get<BattleChat>()?.Shown is { } row) _free.KeepOff(UINode, row);
        _taken.Clear();
        var attacker = Battlefield.instance?.GetInAttackUnit();
        if (attacker is not null) FindFighting(attacker);
        // The camera also comes near those who arrive.
        else if (Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.WAVESETUP) _fighting.Clear();
        var user = TimelineBridge.IsPlaying ? attacker : null;
        var head = user is null ? null : FindHead(user, camera);
        if (head is not null) _taken.Add(head.Value);
        PlacePlates(user is not null && IsPortrayed(user, camera) ? user : null, IsFightNear(camera));
        // Plates keep off the head of a skill's user. Numbers may lie on it.
        if (head is not null) _taken.Remove(head.Value);
        PlacePopups(camera);
    }

    void FindFighting(UnitController attacker)
    {
        _fighting.Clear();
        _fighting.Add(attacker);
        foreach (var target in attacker.AimedAt) _fighting.Add(target.unit);
    }

    // The camera stays for a moment after the blow.
    bool IsFightNear(Camera camera)
    {
        foreach (var unit in _fighting)
            if (unit.Alive() && camera.IsNear(unit.Node.Position)) return true;
        return false;
    }

    // The older ones first: they stay where they are.
    void PlacePopups(Camera camera)
    {
        if (Popups.Children.Count == 0) return;

        _faces.Clear();
        if (Battlefield.instance is { } field)
        {
            AddFaces(field.GetPlayers(), camera);
            AddFaces(field.GetEnemies(field.waveIndex), camera);
        }

        foreach (var popup in Popups.Children) popup.Get<DamagePopup>()?.Place(_free, _taken, _faces);
    }

    void AddFaces(List<UnitController> units, Camera camera)
    {
        foreach (var unit in units)
            if (unit.Alive() && unit.UnitVisible() && FindHead(unit, camera) is { } head) _faces.Add(head);
    }

    /// <summary>Where somebody's head lies on the overlay; null behind the camera.</summary>
    Rect? FindHead(UnitController unit, Camera camera)
    {
        // From the middle of the face to the edge of the hair, in heights of the figure.
        const float Edge = 0.19f;

        if (!unit.faceType.Alive()) return null;

        var face = unit.faceType.Position;
        var (middle, top) = (camera.WorldToScreen(face), camera.WorldToScreen(face + camera.Node.Up * (Edge * unit.modelSize)));
        if (middle.Z < 0) return null;

        var place = OverlayPlace.Find(Plates, new(middle.X, middle.Y));
        var edge = new Vector2(OverlayPlace.Find(Plates, new(top.X, top.Y)).Y - place.Y);
        return new(place - edge, 2 * edge);
    }

    /// <summary>Whether somebody fills the picture with their face towards it, as a skill begins.</summary>
    static bool IsPortrayed(UnitController unit, Camera camera)
    {
        var (feet, head) = (unit.Node.Position, unit.Node.Position + unit.Node.Up * unit.HeadHeight);
        var looksHere = Vector3.Dot(unit.Node.Forward, camera.Node.Position - feet) > 0;
        return looksHere && camera.WorldToScreen(head).Y - camera.WorldToScreen(feet).Y > camera.PixelRect.Height * Portrait;
    }

    /// <param name="portrayed">Whose face fills the picture, or null. Nobody else gets a plate then, as it would lie on that face.</param>
    /// <param name="isFightNear">Then the plates of those who only stand by fade: they would hang over the heads of those who fight.</param>
    void PlacePlates(UnitController? portrayed, bool isFightNear)
    {
        if (_plates.Count != Plates.Children.Count) FindPlates();

        foreach (var plate in _plates) plate.Follow(_free, portrayed, isFightNear ? _fighting : null);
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
