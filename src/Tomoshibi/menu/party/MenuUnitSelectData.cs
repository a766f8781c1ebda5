namespace Tomoshibi;

/// <summary>What a party page asks the unit picker for, and how it gets the answer.</summary>
public sealed class MenuUnitSelectData
{
    public enum RootType { FormationParty, ArenaFormationParty, FormationSupport }

    public enum SymbolType { Organization }

    /// <param name="unit">Null takes the unit out of its place.</param>
    public delegate void DecideUnit(Unit? unit);

    /// <summary>The page to go back to.</summary>
    public RootType UnitSelectRootType { get; set; }

    public DecideUnit? OnDecideUnit { get; set; }

    /// <summary>Only units of <see cref="MaskType"/> can be chosen.</summary>
    public bool IsClassMaskLock => MaskType != UnitElementType.None;

    public UnitElementType MaskType { get; private set; }

    public bool IsViewPowerful { get; set; } = true;
    public bool IsViewTricky { get; set; } = true;
    public bool IsViewSchemer { get; set; } = true;
    public bool IsViewNegative { get; set; } = true;
    public bool IsViewPositive { get; set; } = true;
    public bool IsViewTen { get; set; } = true;

    /// <summary>Units that are in the party already; the picker marks them.</summary>
    public List<Unit?> OrganizationUnit { get; } = [];

    /// <summary>The candidates.</summary>
    public UnitFilterList UnitList { get; } = new();

    public int CursorIndex { get; set; } = -1;
    public Unit? SelectedUnit { get; set; }

    public void SetListData(Unit[] unit, UnitElementType nMaskType)
    {
        UnitList.Items = [.. unit];
        MaskType = nMaskType;
    }

    public void SetSymbolData(Unit?[] unit, SymbolType type)
    {
        if (type != SymbolType.Organization) return;

        OrganizationUnit.Clear();
        OrganizationUnit.AddRange(unit);
    }
}
