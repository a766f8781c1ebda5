namespace Tomoshibi;

/// <summary>The soft spot under a unit, in pictures that have no real shadows.</summary>
public sealed class FootShadow : Component
{
    UnitControllerBridge _unit = null!;
    Renderer _spot = null!;

    public static void AddTo(UnitControllerBridge unit)
    {
        if (UnitFactory.instance?.unitShadow is not { } template) return;

        var node = Util.Instantiate(template, unit.Node, reverse: false);
        node.Add(new FootShadow { _unit = unit, _spot = node.Get<Renderer>()! });
    }

    protected override void OnLateFrame() => _spot.Enabled = _unit.UnitVisible();
}
