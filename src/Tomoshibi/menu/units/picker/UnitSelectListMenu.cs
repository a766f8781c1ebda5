namespace Tomoshibi;

/// <summary>Whom to put in a place of a party. A tap chooses, and leads back to the page that asked.</summary>
public sealed class UnitSelectListMenu : SubPageContent
{
    public UnitPicker _Picker = null!;

    /// <summary>Who has the place now.</summary>
    public UnitViewEasy _Present = null!;

    /// <summary>Shown instead of <see cref="_Present"/> while the place is empty.</summary>
    public Node _Vacant = null!;

    /// <summary>Only where somebody can be taken out.</summary>
    public Node _Remove = null!;

    static MenuUnitSelectData Request => MenuGameData.Instance!.UnitSelectData;

    static EditSession Session => Request.UnitSelectRootType == MenuUnitSelectData.RootType.FormationSupport
        ? MenuGameData.Instance!.FormationSupportData
        : MenuGameData.Instance!.FormationData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _Picker.SetData(Request);
        _Present.SetUnitData(Request.SelectedUnit);
        _Present.Node.Active = _Remove.Active = Request.SelectedUnit is not null;
        _Vacant.Active = Request.SelectedUnit is null;
    }

    public override void OnBackMenu()
    {
        var menu = MainMenuController.Instance!;
        switch (Request.UnitSelectRootType)
        {
            case MenuUnitSelectData.RootType.FormationParty: menu.ChangeMenu_FormationParty(); break;
            case MenuUnitSelectData.RootType.ArenaFormationParty: menu.ChangeMenu_ArenaFormationParty(); break;
            case MenuUnitSelectData.RootType.FormationSupport: menu.ChangeMenu_FormationSupport(); break;
        }
    }

    public override void OnLeave(Action leave) => Session.Leave(leave);

    public void OnButtonSelect(Unit unit) => Decide(unit);

    /// <summary>Takes whoever is there out of their place.</summary>
    public void OnButtonUnitSelectCancel() => Decide(null);

    void Decide(Unit? unit)
    {
        Request.OnDecideUnit?.Invoke(unit);
        OnBackMenu();
    }
}
