namespace Tomoshibi;

/// <summary>What a party page asks the memoria picker for, and how it gets the answer.</summary>
public sealed class MenuMemoriaSelectData
{
    public enum RootType { FormationParty, ArenaFormationParty, FormationSupport }

    /// <param name="memoria">Null empties the place.</param>
    public delegate void DecideMemoria(Memorial? memoria);

    /// <summary>The page to go back to.</summary>
    public RootType MemoriaSelectRootType { get; private set; }

    public DecideMemoria? OnDecideMemoria { get; private set; }

    /// <summary>Cards that are in the party already; the picker marks them.</summary>
    public Memorial?[] OrganizationMemoria { get; private set; } = [];

    /// <summary>The candidates.</summary>
    public MemoriaFilterList MemoriaList { get; } = new();

    /// <summary>The card that is there now.</summary>
    public Memorial? SelectedMemoria { get; private set; }

    /// <summary>The unit that is to wear the card.</summary>
    public Unit? Unit { get; private set; }

    /// <summary>Leads to the picker.</summary>
    public void Open(RootType root, Memorial?[] party, Unit? unit, Memorial? selected, DecideMemoria onDecide)
    {
        (MemoriaSelectRootType, OrganizationMemoria, Unit, SelectedMemoria, OnDecideMemoria) = (root, party, unit, selected, onDecide);
        MainMenuController.Instance?.ChangeMenu_FormationMemoriaSelect();
    }
}
