namespace Tomoshibi;

/// <summary>Shows one weapon or costume piece in full, and lets the player lock it. There is only one at a time.</summary>
public sealed class EquipmentDetailDialog : DialogBase
{
    const string PrefabName = "PrefabEquipmentDetailDialog";
    const float Height = 384;

    static EquipmentDetailDialog? _Instance;

    public EquipmentInfoView _Status = null!;
    public EquipmentPicture _Model = null!;

    EquipmentCommon _EqCo = null!;

    /// <summary>The piece can't be used up.</summary>
    public bool isProtect => _EqCo.IsProtected;

    /// <param name="methodLock">The owner's handler that hears when the piece was locked or unlocked.</param>
    public static void Open(Node owner, EquipmentCommon piece, string methodLock)
    {
        if (_Instance.Alive() || Open<EquipmentDetailDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        _Instance = dialog;
        dialog._EqCo = piece;
        dialog._Status.Clear();
        dialog.SetDetailData();
        dialog.SetCallBack(owner, methodLock, "");
    }

    /// <summary>The lock is the server's. Without one, as in the testers' tools, the piece keeps its own.</summary>
    public void OnButton_Lock()
    {
        Log.Info("OnButton_Lock");
        var protect = isProtect ? 0 : 1;
        var request = MenuNetworkManager.Post_EquipmentProtect(_EqCo.id, protect, answer => OnLocked(answer.protect));
        InputLock.Lock(request);
        if (request is not null) return;

        if (EquipmentManager.ConvertToWeapon(_EqCo) is { } weapon) weapon.protect = protect;
        if (EquipmentManager.ConvertToCloth(_EqCo) is { } cloth) cloth.protect = protect;
        OnLocked(protect);
    }

    protected override void OnDestroyed()
    {
        if (_Instance == this) _Instance = null;
    }

    void OnLocked(int protect)
    {
        Log.Info("装備ロック処理のAPI成功");
        _EqCo.protect = protect;
        // The answer may come after the player has closed the dialog.
        if (this.Alive()) _Status.SetItemData(_EqCo);
        SendMessageEnterCallback(0);
    }

    /// <summary>Of material there is nothing to tell.</summary>
    void SetDetailData()
    {
        if (_EqCo.filterType is not (EquipmentFilterType.Weapon or EquipmentFilterType.Cloth or EquipmentFilterType.Accessory)) return;

        _Status.SetItemData(_EqCo);
        if (_EqCo.IsWeapon) _Model.Loader.CreateWeaponForPreview(_EqCo.mst_id);
        else _Model.Loader.CreateAvatarForPreview(_EqCo.mst_id, _EqCo);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new EquipmentDetailDialog();
        dialog._Status = EquipmentInfoTemplate.Build(Height, dialog.OnButton_Lock).At(Point.TopLeft, 44, -54);
        var picture = new UINode("Equipment").Add(new RawImage { RaycastTarget = false }).Filling(4, 4, 4, 4);
        dialog._Model = picture.Node.Add(new EquipmentPicture { _Picture = picture });
        DialogTemplate.Title(out var plate).Value = "装備";
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            840, 482, plate, dialog._Status, Theme.Frame("Glass").Sized(360, 302).At(Point.TopRight, -44, -54).With(picture),
            Theme.Button("閉じる", dialog.OnButton_Close).At(Point.BottomRight, -44, 34).OnBackKey()));
    }
}
