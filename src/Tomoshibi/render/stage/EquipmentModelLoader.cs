namespace Tomoshibi;

/// <summary>Shows one weapon or costume piece as a model, in the way that the piece itself asks for.</summary>
public sealed class EquipmentModelLoader : Component
{
    /// <summary>Turned as the piece wants to be seen.</summary>
    public Node _Rotate = null!;

    /// <summary>Holds the piece; hidden until there is one.</summary>
    public Node _Pivot = null!;

    /// <summary>Comes as near as the piece asks for. Without one it is seen as it stands.</summary>
    public Node? _Camera;

    // Grows with each request: only the newest one's piece is shown.
    int _request;

    public void CreateWeaponForPreview(int mstWeaponID)
    {
        Release();
        var request = _request;
        UnitFactory.instance?.CreateWeaponForPreview(mstWeaponID, weapon =>
        {
            if (Show(weapon, request)) _Pivot.Active = true;
        });
    }

    /// <param name="elem">The piece in the list: how it is turned depends on its kind.</param>
    public void CreateAvatarForPreview(int mstAvatarID, EquipmentCommon? elem)
    {
        Release();
        var request = _request;
        UnitFactory.instance?.CreateAvatarForPreview(mstAvatarID, Vector3.Zero, Quaternion.Identity, piece =>
        {
            if (Show(piece, request) && elem is not null) AdjustEquipmentModelPreview(piece!, elem);
            if (request == _request) _Pivot.Active = true;
        });
    }

    /// <summary>Takes the piece away, also one that is still to come.</summary>
    public void Release()
    {
        _request++;
        foreach (var piece in _Pivot.Children.ToArray()) piece.Destroy();
    }

    protected override void OnCreated() => _Pivot.Active = false;

    protected override void OnDestroyed() => Release();

    bool Show(Node? piece, int request)
    {
        if (piece is null) return false;

        if (request != _request)
        {
            piece.Destroy();
            return false;
        }

        piece.SetParent(_Pivot);
        var framing = piece.Get<ModelImageSetup>();
        _Rotate.LocalEulerAngles = framing?.m_TargetRotate ?? Vector3.Zero;
        _Pivot.LocalPosition = framing?.m_TargetCenter ?? Vector3.Zero;
        if (_Camera.Alive() && framing is { m_CameraDepth: > 0 }) _Camera.LocalPosition = new(0, 0, -framing.m_CameraDepth);
        return true;
    }

    static void AdjustEquipmentModelPreview(Node obj, EquipmentCommon elem)
    {
        // On a mannequin only shields need a place of their own.
        if (obj.Name == "000000_Manekin(Clone)" && elem.commonType == EquipmentCommonType.Buckler)
            (obj.LocalPosition, obj.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        if (obj.Name != "model") return;

        switch (elem.commonType)
        {
            case EquipmentCommonType.Head or EquipmentCommonType.Accessory:
                obj.LocalEulerAngles = new Vector3(0, 180, 0);
                break;
            case EquipmentCommonType.Buckler:
                obj.LocalPosition += new Vector3(0.35f, 0, 0);
                obj.LocalEulerAngles = new Vector3(-90, 0, 0);
                break;
            case EquipmentCommonType.Whole or EquipmentCommonType.Upper or EquipmentCommonType.Downer:
                obj.LocalPosition -= new Vector3(0, 0.5f, 0);
                obj.LocalEulerAngles = new Vector3(0, 180, 0);
                break;
        }
    }
}
