/*
 * Ties a switch to one or more flags of EquipmentFilterType: a tap asks the EquipmentListPage
 * above it to flip them, and the page's ViewUpdate then sets the switch from the resulting filter.
 */
namespace Tomoshibi;

/// <summary>A switch for the kinds of equipment that a list shows.</summary>
public sealed class EquipmentFilterElement : Component
{
    public EquipmentFilterType _Type;
    public SwitchUI _Switch = null!;

    public void OnTap() => Node.GetInParents<EquipmentListPage>()!.Flip(_Type);

    public static EquipmentFilterElement Build(string name, EquipmentFilterType type, float width)
    {
        var element = new EquipmentFilterElement { _Type = type };
        element._Switch = TabTemplate.OnPlace(name, width, element.OnTap);
        return TabTemplate.Area(element._Switch).Node.Add(element);
    }
}
