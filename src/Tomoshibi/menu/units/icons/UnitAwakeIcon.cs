namespace Tomoshibi;

/// <summary>How far a unit is awake: a flame for each rank, one below the other.</summary>
public sealed class UnitAwakeIcon : Component
{
    const float FlameSize = 36;
    const float Pitch = 24;

    public Node[] _Flames = [];

    public void SetIcon(int level)
    {
        for (var rank = 0; rank < _Flames.Length; rank++) _Flames[rank].Active = rank < level;
    }

    public static UnitAwakeIcon Build()
    {
        var flames = Enumerable.Range(0, UnitManager.UnitMaxLvAwake).Select(static rank => Theme.Picture("Awake").Sized(FlameSize, FlameSize).At(Point.Top, 0, -rank * Pitch)).ToArray();
        return new UINode("Awake").Add(new UnitAwakeIcon { _Flames = [.. flames.Select(static flame => flame.Node)] }).Sized(FlameSize, FlameSize).With(flames);
    }
}
