/*
 * Creates the filter lists once, together with the object that owns them. They have no setter, so
 * pages share the same instances and change their contents. OnCreated calls LoadListSettings
 * before LoadPlayerPrefs.
 */
namespace Tomoshibi;

// The lists of the menu pages. Those with a page name begin as the player last had them sorted and filtered.
public sealed partial class MenuGameData
{
    public UnitFilterList UnitList { get; } = new();
    public MemoriaFilterList MemoriaList { get; } = new();
    public MemoriaFilterList MemoriaSaleList { get; } = new();
    public ItemFilterList ItemList { get; } = new();
    public EquipmentFilterList ChangeCloseList { get; } = new();
    public EquipmentFilterList EquipmentList { get; } = new();
    public EquipmentFilterList EquipmentEnhanceBaseItems { get; } = new();
    public EquipmentFilterList EquipmentEnhanceMaterials { get; } = new();
    public EquipmentFilterList EquipmentEvolutionBaseItems { get; } = new();
    public EquipmentFilterList EquipmentEvolutionMaterials { get; } = new();
    public SupportFilterList SupportList { get; } = new();
    public SoulPieceFilterList SoulPieceList { get; } = new();

    /// <summary>Soul pieces that are enough to summon a unit.</summary>
    public List<SoulPieceElement> EnableSummonSoulpieceList { get; set; } = [];

    /// <summary>
    /// Restores the unit, change-close and equipment lists only. The memoria, item, support and
    /// soul piece lists get no saved setting here.
    /// </summary>
    void LoadListSettings()
    {
        // The property's name is passed as the setting's name, so renaming a property also changes
        // what is asked for: as Units, this list would load "Units" instead of "UnitList".
        UnitList.LoadUserSetting(nameof(UnitList));
        ChangeCloseList.LoadUserSetting(nameof(ChangeCloseList));
        EquipmentList.LoadUserSetting(nameof(EquipmentList));
        EquipmentEnhanceBaseItems.LoadUserSetting(nameof(EquipmentEnhanceBaseItems));
        EquipmentEnhanceMaterials.LoadUserSetting(nameof(EquipmentEnhanceMaterials));
        EquipmentEvolutionBaseItems.LoadUserSetting(nameof(EquipmentEvolutionBaseItems));
        EquipmentEvolutionMaterials.LoadUserSetting(nameof(EquipmentEvolutionMaterials));
    }
}
