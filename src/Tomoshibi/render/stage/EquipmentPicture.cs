namespace Tomoshibi;

/// <summary>A weapon or a costume piece as part of a page or a dialog: it turns slowly.</summary>
public sealed class EquipmentPicture : ModelPicture
{
    const float SecondsPerTurn = 12;

    /// <summary>Gives the stage its piece.</summary>
    public EquipmentModelLoader Loader => Stage.GetInChildren<EquipmentModelLoader>()!;

    protected override Node BuildStage(Camera camera)
    {
        (camera.Orthographic, camera.FieldOfView, camera.LayerMask) = (false, 33, ~LayerSettings.UI_Mask);
        var pivot = new Node("Pivot");
        var rotate = new Node("Rotate") { Children = { pivot } };
        var turntable = new Node("Turntable") { Children = { rotate } };
        turntable.Add(new TweenRotation { To = new(0, 360, 0), Duration = SecondsPerTurn, Ease = Ease.Linear, Repeat = TweenRepeat.Loop, PlaysWhenShown = true });
        var view = new Node("Camera") { LocalPosition = new(0, 0, -2), Components = { camera } };
        rotate.Add(new EquipmentModelLoader { _Rotate = rotate, _Pivot = pivot, _Camera = view });
        return new Node("EquipmentStage") { Children = { turntable, view } };
    }
}
