namespace Tomoshibi;

/// <summary>The pedestals of a stage, one for each rarity, hidden at first.</summary>
public sealed class UnitModelStand : Component
{
    public Node[] _StandObject = [];

    public void Clear()
    {
        foreach (var stand in _StandObject) stand.Active = false;
    }

    /// <summary>Shows that pedestal alone.</summary>
    public void Show(int rarity)
    {
        Clear();
        SetRarity(rarity);
    }

    /// <summary>Shows a pedestal besides those that are there: call <see cref="Clear"/> first.</summary>
    public void SetRarity(int rarity)
    {
        if (rarity >= 1 && rarity <= _StandObject.Length) _StandObject[rarity - 1].Active = true;
    }
}
