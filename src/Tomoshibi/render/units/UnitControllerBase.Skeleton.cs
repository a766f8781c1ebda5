namespace Tomoshibi;

// The operations of a figure that are still being built.
public abstract partial class UnitControllerBase
{
    /// <summary>Builds the figure's model: the body with what it wears and holds.</summary>
    /// <param name="_accessoryBones">For each accessory the bone that it hangs on, unless it names one itself.</param>
    /// <param name="reverse">Left and right change places: the enemy's side.</param>
    public CharacterMeshRoot? InstantiateModel(
        Node _model, Node? _rightWeapon, Node? _leftWeapon, EquipMeshRoot[]? _accessories, string[]? _accessoryBones,
        Node[]? _clothes, bool reverse, float sizeScale) => throw new NotImplementedException();

    /// <summary>Takes over the unit's motions. The model stands already.</summary>
    protected void BaseInitialize(UnitDatabase.Unit _unit) => throw new NotImplementedException();
}
