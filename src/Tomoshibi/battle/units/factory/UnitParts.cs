namespace Tomoshibi;

/// <summary>What a figure is put together from. It fills up while the loads run.</summary>
sealed class UnitParts
{
    readonly List<(Node? Template, string Bone)> _pieces = [];

    public UnitDatabase.Unit Unit { get; set; } = new();

    public Node? Body { get; set; }

    /// <summary>A costume is missing. Nobody is shown in their underclothes: a neutral figure stands in.</summary>
    public bool IsUndressed { get; set; }

    public Node? RightWeapon { get; private set; }

    public Node? LeftWeapon { get; private set; }

    /// <summary>The unit's further bodies; a place is null when the tables don't know the body.</summary>
    public UnitParts?[] SubUnits { get; set; } = [];

    /// <summary>Rigid pieces, which hang on bones.</summary>
    public EquipMeshRoot[] Accessories => [.. Rigid.Select(static piece => piece.Root)];

    public string[] AccessoryBones => [.. Rigid.Select(static piece => piece.Bone)];

    /// <summary>Skinned pieces, which become one with the body.</summary>
    public Node[] Clothes =>
        [.. from piece in _pieces where piece.Template?.Get<EquipMeshRoot>() is { m_SingleMesh: null } select piece.Template];

    IEnumerable<(EquipMeshRoot Root, string Bone)> Rigid =>
        from piece in _pieces
        let root = piece.Template?.Get<EquipMeshRoot>()
        where root?.m_SingleMesh is not null
        select (root, piece.Bone);

    /// <summary>Keeps a place for a piece, so that what comes late is still put on in its turn.</summary>
    /// <param name="bone">Where it hangs if it is rigid.</param>
    public int Reserve(string bone)
    {
        _pieces.Add((null, bone));
        return _pieces.Count - 1;
    }

    public void SetPiece(int place, Node template) => _pieces[place] = (template, _pieces[place].Bone);

    /// <summary>Bows and spells are held in the left hand, pairs in both.</summary>
    public void SetWeapon(WeaponType weaponType, Node template)
    {
        if (weaponType is not (WeaponType.Bow or WeaponType.Magic)) RightWeapon = template;
        if (weaponType is WeaponType.Bow or WeaponType.Magic or WeaponType.Knife or WeaponType.HandUnit) LeftWeapon = template;
    }
}
