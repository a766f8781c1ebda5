namespace Tomoshibi;

/// <summary>The tab of a panel. Some open only to those who know the unit well.</summary>
public sealed class SphereBoardPanelButton : Component
{
    public SwitchUI _Switch = null!;
    public Text _TextOn = null!;
    public Text _TextOff = null!;
    public Text _TextClose = null!;
    public Node _OnOffBase = null!;
    public Node _CloseObj = null!;
    public Signal<SphereBoardPanelButton> _Tapped = new();

    /// <summary>The panel's page.</summary>
    public int Page { get; private set; }

    public void OnTap() => _Tapped.Invoke(this);

    public void SetPanel(Unit unit, MstSphereBoardPanel.Param panel)
    {
        Page = panel.panelIndex;
        _TextOn.Value = _TextOff.Value = panel.name;
        var isLocked = UnitBoardManager.IsLocked(unit, panel);
        _TextClose.Value = isLocked ? $"貢献度Lv{panel.requireValue}以上で解放" : "";
        (_OnOffBase.Active, _CloseObj.Active) = (!isLocked, isLocked);
    }
}
