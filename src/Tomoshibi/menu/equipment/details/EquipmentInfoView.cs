namespace Tomoshibi;

/// <summary>All about a weapon or a costume piece at a glance.</summary>
public sealed class EquipmentInfoView : Component
{
    public PartIcon _PartIcon = null!;
    public Text _TypeName = null!;
    public Text _EquipmentName = null!;
    public Text _Level = null!;
    public GaugeChange _Gauge = null!;

    /// <summary>What the piece adds to, and how much.</summary>
    public Text _EffectType = null!;

    public Text _EffectNumber = null!;

    /// <summary>What else it can do.</summary>
    public Text _DetailText = null!;

    /// <summary>What is told of it; only where there is room for that.</summary>
    public Text? _CommentText;

    /// <summary>Its picture with the face of its wearer.</summary>
    public EquipmentIcon _EquipIcon = null!;

    public SwitchUI _SwitchLock = null!;

    /// <summary>Gone for pieces that nobody owns.</summary>
    public Node _LockRoot = null!;

    /// <summary>Shows a piece as the player owns it now, or what it would be if it were theirs.</summary>
    public void SetItemData(EquipmentCommon piece)
    {
        if (piece.IsWeapon)
        {
            if ((EquipmentManager.ConvertToWeapon(piece) ?? WeaponManager.MakeDummyWeapon(piece.mst_id)) is { } weapon) Show(new EquipmentCommon().Set(weapon));
        }
        else if ((EquipmentManager.ConvertToCloth(piece) ?? ClothManager.MakeDummyCloth(piece.mst_id)) is { } cloth)
        {
            Show(new EquipmentCommon().Set(cloth));
        }
    }

    /// <summary>Shows a piece as it is given.</summary>
    public void Show(EquipmentCommon piece)
    {
        // The tables don't know the piece.
        if (piece.name is null) return;

        _PartIcon.SetIcon(piece.filterType);
        (_TypeName.Value, _EquipmentName.Value, _Level.Value) = (EquipmentManager.GetTypeText(piece), piece.name, EquipmentIcon.GetLevelText(piece));
        var (effect, amount) = EffectOf(piece);
        (_EffectType.Value, _EffectNumber.Value) = (effect, $"{amount}");
        var ability = EquipmentManager.GetEnchantAbilityParam(piece);
        _DetailText.Value = EquipmentManager.GetEnchantAbilityName(piece) + (ability > 0 ? $"+{ability}" : "");
        if (_CommentText.Alive()) _CommentText.Value = EquipmentManager.GetDisp(piece);
        ShowGrowth(piece);
        _EquipIcon.SetItemData(piece);
        _SwitchLock.SetSwitchOn(piece.protect == 1);
        _LockRoot.Active = piece.id > 0;
    }

    /// <summary>Shows that there is none.</summary>
    public void Clear()
    {
        (_Level.Value, _EquipmentName.Value) = ("Lv. 00/00", "-");
        (_TypeName.Value, _EffectType.Value, _EffectNumber.Value, _DetailText.Value) = ("", "", "", "");
        if (_CommentText.Alive()) _CommentText.Value = "";
        _PartIcon.SetIcon(EquipmentFilterType.None);
        _EquipIcon.SetItemData(null);
        _Gauge.Init();
        _LockRoot.Active = false;
    }

    void ShowGrowth(EquipmentCommon piece)
    {
        var curve = MstEquipmentLevelExp.instance.list;
        var isDone = piece.level >= EquipmentManager.GetLevelCap(piece);
        _Gauge.SetValue(isDone ? 1 : curve.GainedOf(piece.exp), isDone ? 1 : curve.SpanOf(piece.level));
    }

    static (string Name, int Amount) EffectOf(EquipmentCommon piece)
    {
        if (piece.IsWeapon) return ("攻撃力", piece.base_attack);

        return MstAvatar.instance.Search(piece.mst_id)!.attributeType switch
        {
            AttributeType.Physical => ("物理防御力", piece.base_defence),
            AttributeType.Magic => ("魔法防御力", piece.base_mdef),
            _ => ("防御力", piece.base_mdef),
        };
    }
}
