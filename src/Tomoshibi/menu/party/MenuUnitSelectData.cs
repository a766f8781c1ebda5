namespace Tomoshibi;

/// <summary>What a party page asks the unit picker for, and how it gets the answer.</summary>
public sealed class MenuUnitSelectData
{
    public enum RootType { FormationParty, ArenaFormationParty, FormationSupport }

    public enum SymbolType { Organization }

    /// <param name="unit">Null takes the unit out of its place.</param>
    public delegate void DecideUnit(Unit? unit);

    // What the player has chosen to see, kept while a request takes one element only.
    UnitFilterType _chosenFilter = UnitFilterType.DefaultALL;

    /// <summary>The page to go back to.</summary>
    public RootType UnitSelectRootType { get; set; }

    public DecideUnit? OnDecideUnit { get; set; }

    /// <summary>Only units of <see cref="MaskType"/> can be chosen.</summary>
    public bool IsClassMaskLock => MaskType != UnitElementType.None;

    public UnitElementType MaskType { get; private set; }

    /// <summary>Units that are in the party already; the picker marks them.</summary>
    public List<Unit?> OrganizationUnit { get; } = [];

    /// <summary>The candidates.</summary>
    public UnitFilterList UnitList { get; } = new();

    public Unit? SelectedUnit { get; set; }

    public void SetListData(Unit[] unit, UnitElementType nMaskType)
    {
        if (!IsClassMaskLock) _chosenFilter = UnitList.Filter;
        MaskType = nMaskType;
        UnitList.Filter = IsClassMaskLock ? nMaskType.ToFilterType() : _chosenFilter;
        UnitList.Items = [.. unit];
    }

    public void SetSymbolData(Unit?[] unit, SymbolType type)
    {
        if (type != SymbolType.Organization) return;

        OrganizationUnit.Clear();
        OrganizationUnit.AddRange(unit);
    }
}
