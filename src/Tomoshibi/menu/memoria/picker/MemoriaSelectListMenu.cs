namespace Tomoshibi;

/// <summary>Which memoria card a unit is to wear. A tap shows what a card gives; only then is it decided.</summary>
public sealed class MemoriaSelectListMenu : MemoriaListPage
{
    public MemoriaSelectDetail _DetailWindow = null!;

    /// <summary>Only where there is a card to take out.</summary>
    public Node _Remove = null!;

    public override MemoriaFilterList List => Request.MemoriaList;

    // Each page that opens the picker keeps its own sorting and filter.
    protected override string UserSettingKey => $"{nameof(MemoriaSelectListMenu)}_{(int)Request.MemoriaSelectRootType}";

    protected override int CountLimit => Player.memorias?.Length ?? 0;

    static MenuMemoriaSelectData Request => MenuGameData.Instance!.MemoriaSelectData;

    static EditSession Session => Request.MemoriaSelectRootType == MenuMemoriaSelectData.RootType.FormationSupport
        ? MenuGameData.Instance!.FormationSupportData
        : MenuGameData.Instance!.FormationData;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _DetailWindow.SetMemoriaData(Request.SelectedMemoria, Request.Unit);
        _Remove.Active = Request.SelectedMemoria is not null;
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnBackMenu()
    {
        var menu = MainMenuController.Instance!;
        switch (Request.MemoriaSelectRootType)
        {
            case MenuMemoriaSelectData.RootType.FormationParty: menu.ChangeMenu_FormationParty(); break;
            case MenuMemoriaSelectData.RootType.ArenaFormationParty: menu.ChangeMenu_ArenaFormationParty(); break;
            case MenuMemoriaSelectData.RootType.FormationSupport: menu.ChangeMenu_FormationSupport(); break;
        }
    }

    public override void OnLeave(Action leave) => Session.Leave(leave);

    public override MemoriaMark MarkOf(Memorial memoria) => new(
        IsChosen: _DetailWindow.Memoria?.id == memoria.id,
        Note: Request.SelectedMemoria?.id == memoria.id ? "いまの札" : Array.Exists(Request.OrganizationMemoria, card => card?.id == memoria.id) ? "この部隊" : null);

    public override void OnButtonSelect(Memorial memoria)
    {
        _DetailWindow.SetMemoriaData(memoria, Request.Unit);
        UpdateMarks();
    }

    public void OnButtonDecision() => Decide(_DetailWindow.Memoria);

    /// <summary>Empties the place.</summary>
    public void OnButtonMemoriaSelectCancel() => Decide(null);

    /// <summary>The card to be replaced stands first, then the others of the party.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted)
    {
        long[] first = [Request.SelectedMemoria?.id ?? 0, .. Request.OrganizationMemoria.Select(static card => card?.id ?? 0)];
        return sorted.OrderBy(card => Array.IndexOf(first, card.id) is >= 0 and var place ? place : first.Length);
    }

    void Decide(Memorial? memoria)
    {
        Request.OnDecideMemoria?.Invoke(memoria);
        OnBackMenu();
    }
}
