namespace Tomoshibi;

/// <summary>A step of the awakening: the unit's soul pieces that it takes, or its light.</summary>
public sealed class AwakeCell : SphereBoardBase
{
    public Node _IconAwakeLock = null!;

    /// <summary>The soul piece, while the step is still to come.</summary>
    public CommonIcon _IconAwakeLockClosed = null!;

    public Text _TextParamUp = null!;

    /// <summary>All that the step gives, where the text above only says that it is several things.</summary>
    public Text _TextBonuses = null!;

    public Text _TextNeedAmount = null!;
    public Node _OpenableEffect = null!;
    public Node _OpenedEffect = null!;

    /// <summary>Shown when it has just been taken.</summary>
    public Node _OpenEffectRoot = null!;

    public Signal<AwakeCell> _Tapped = new();

    public void OnTap() => _Tapped.Invoke(this);

    public void OnOpen() => _OpenEffectRoot.Active = true;

    public override void Refresh(Unit unit, SphereBoardList list)
    {
        var held = 0;
        if (UnitManager.GetSoulpieceFromUnitId(unit.mst_id) is { } piece)
        {
            held = ItemManager.GetHavingAmount(piece.id);
            _IconAwakeLockClosed.LoadItemIcon(piece.id);
            _IconAwakeLockClosed.Icon.monochrome = IsOpenable ? 0 : 1;
        }

        _IconAwakeLock.Active = _OpenedEffect.Active = IsOpened;
        _IconAwakeLockClosed.Node.Active = _TextNeedAmount.Node.Active = !IsOpened;
        _OpenableEffect.Active = IsOpenable;
        _OpenEffectRoot.Active = false;
        var bonuses = UnitBoardManager.GetParamUpTexts(Board!, UnitManager.GetSeriesID(unit.mst_id));
        _TextParamUp.Value = SphereBoardCell.GetShortText(bonuses);
        _TextBonuses.Value = bonuses.Count > 1 ? string.Join("　", bonuses) : "";
        _TextNeedAmount.Value = $"×{Board!.requireSoulpiece}";
        _TextNeedAmount.Color = held < Board.requireSoulpiece ? Theme.Missing : Color.White;
    }
}
