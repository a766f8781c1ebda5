/*
 * Switches a list of nodes on or off, all at once or one by its index.
 */
namespace Tomoshibi;

/// <summary>Objects that are switched on and off together.</summary>
public sealed class ObjectAssociation : Component
{
    public Node?[] _Objects = [];

    public void AllObject_SetActive(bool isActive)
    {
        for (var i = 0; i < _Objects.Length; i++) TargetObject_SetActive(isActive, i);
    }

    public void TargetObject_SetActive(bool isActive, int index)
    {
        // An index outside the array or an empty entry changes nothing.
        if (_Objects.ElementAtOrDefault(index).OrNull() is { } target) target.Active = isActive;
    }
}
