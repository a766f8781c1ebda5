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

    public bool IsViewAttack { get; set; } = true;
    public bool IsViewDefense { get; set; } = true;
    public bool IsViewSupport { get; set; } = true;
    public bool IsViewStrengthOnly { get; set; }
    public bool IsViewEvolveOnly { get; set; }

    /// <summary>Cards that are in the party already; the picker marks them.</summary>
    public List<Memorial?> OrganizationMemoria { get; } = [];

    /// <summary>The candidates.</summary>
    public MemoriaFilterList MemoriaList { get; } = new();

    public int CursorIndex { get; set; } = -1;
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

    /// <summary>Takes the switches from what the player last chose on a page.</summary>
    public void LoadFilter(string key)
    {
        MemoriaList.LoadUserSetting(key);
        IsViewAttack = MemoriaList.Filter.HasFlag(MemoriaFilterType.Attacker);
        IsViewDefense = MemoriaList.Filter.HasFlag(MemoriaFilterType.Defender);
        IsViewSupport = MemoriaList.Filter.HasFlag(MemoriaFilterType.Supporter);
        (IsViewStrengthOnly, IsViewEvolveOnly) = (false, false);
    }

    /// <summary>Applies the switches to the list, and keeps them for the page. Materials are never worn.</summary>
    public void Sort(string key)
    {
        MemoriaList.Filter = (IsViewAttack ? MemoriaFilterType.Attacker : 0)
            | (IsViewDefense ? MemoriaFilterType.Defender : 0)
            | (IsViewSupport ? MemoriaFilterType.Supporter : 0);
        MemoriaList.SaveUserSetting(key);
        MemoriaList.Filtering();
        MemoriaList.Sorting();
    }
}
