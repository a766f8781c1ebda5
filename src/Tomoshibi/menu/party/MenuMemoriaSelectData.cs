namespace Tomoshibi;

/// <summary>What a party page asks the memoria picker for, and how it gets the answer.</summary>
public sealed class MenuMemoriaSelectData
{
    public enum RootType { FormationParty, ArenaFormationParty, FormationSupport }

    public enum SymbolType { Organization }

    /// <param name="memoria">Null empties the place.</param>
    public delegate void DecideMemoria(Memorial? memoria);

    /// <summary>The page to go back to.</summary>
    public RootType MemoriaSelectRootType { get; set; }

    public DecideMemoria? OnDecideMemoria { get; set; }

    /// <summary>Only cards of <see cref="MaskType"/> can be chosen.</summary>
    public bool IsClassMaskLock => MaskType != EquipmentType.None;

    public EquipmentType MaskType { get; private set; }

    /// <summary>Cards that are in the party already; the picker marks them.</summary>
    public List<Memorial?> OrganizationMemoria { get; } = [];

    /// <summary>The candidates.</summary>
    public MemoriaFilterList MemoriaList { get; } = new();

    public Memorial? SelectedMemoria { get; set; }

    /// <summary>The unit that is to wear the card.</summary>
    public Unit? Unit { get; set; }

    public void SetListData(Memorial[] memoria, EquipmentType nMaskType)
    {
        MemoriaList.Items = [.. memoria];
        MaskType = nMaskType;
    }

    public void SetSymbolData(Memorial?[] memoria, SymbolType type)
    {
        if (type != SymbolType.Organization) return;

        OrganizationMemoria.Clear();
        OrganizationMemoria.AddRange(memoria);
    }
}
