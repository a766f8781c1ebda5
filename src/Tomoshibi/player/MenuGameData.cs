namespace Tomoshibi;

/// <summary>
/// What the menus remember while scenes come and go: the choice that one page asks another for, the quest under way,
/// and lists fetched from the server. A return to the title destroys it, and the next one starts afresh.
/// </summary>
public sealed partial class MenuGameData : Component
{
    public const int SupportListMax = 6;

    static MenuGameData? s_instance;

    /// <summary>Null before the menus were first up, and after a return to the title.</summary>
    public static MenuGameData? Instance => s_instance.OrNull();

    /// <summary>The home page has not been up yet.</summary>
    public bool IsMenuSceneFirstLoad { get; set; } = true;

    /// <summary>When lists were last refreshed, in ticks. Nothing enters its time yet, so every list counts as due.</summary>
    public Dictionary<string, long> LastUpdateTable { get; } = [];

    // Selection requests between pages, and what is chosen on them.
    public MenuFormationData FormationData { get; set; } = new();
    public MenuFormationSupportData FormationSupportData { get; set; } = new();
    public MenuUnitSelectData UnitSelectData { get; set; } = new();
    public MenuMemoriaSelectData MemoriaSelectData { get; set; } = new();
    public MenuSupportcharSelectData SupportcharSelectData { get; set; } = new();
    public SelectUnitElement SelectedUnit { get; set; } = new();
    public SelectItemElement SelectedItem { get; set; } = new();
    public EquipmentCommon SelectedEquipment { get; set; } = new();
    public EquipmentCommon SelectedEvolutionMaterialEquipment { get; set; } = new();
    public List<EquipmentCommon> SelectedMaterialList { get; set; } = [];

    /// <summary>Whom the player borrows for the next quest.</summary>
    public SupportCandidate? SelectedSupport { get; set; }

    /// <summary>The card to be enhanced or evolved.</summary>
    public Memorial? SelectedMemoria { get; set; }

    public List<RewardData> SelectedSaleMemoriaList { get; set; } = [];
    public List<Memorial> SelectedMaterialMemoriaList { get; set; } = [];
    public Stack<MemoriaFusionViewType> PageStackFusionView { get; set; } = [];
    public ShopCategory SelectShopCategory { get; set; } = ShopCategory.Vel;

    /// <summary>The offers of all shops as the server last told them, and what the player had spent this month by then.</summary>
    public ShopItemshop[]? ShopItemBundleList { get; set; }

    public int ShopMonthPaidAmount { get; set; }
    public bool EquipmentEnhanceReachingLevelMaxFlg { get; set; }

    /// <summary>Remembers the step of enhancing or evolving a card that the player has reached, for the way back.</summary>
    public void EnterFusionView(MemoriaFusionViewType view)
    {
        if (!PageStackFusionView.TryPeek(out var last) || last != view) PageStackFusionView.Push(view);
    }

    /// <summary>Chooses the card to be enhanced or evolved; what was to be fused with another is put back.</summary>
    public void SelectFusionBase(Memorial? memoria)
    {
        SelectedMemoria = memoria;
        SelectedMaterialMemoriaList.Clear();
    }

    public void ForgetFusion()
    {
        PageStackFusionView.Clear();
        SelectFusionBase(null);
    }

    // Voices and stories being listened to.
    public List<MenuVoiceParam> VoiceList { get; set; } = [];
    public List<SupportCharVoiceParam> SupportCharVoiceList { get; set; } = [];
    public string ScenarioName { get; set; } = "";

    /// <summary>The unit that the pages of growth are about. Who hasn't chosen any sees the first.</summary>
    public Unit GetSelectedUnit() => UnitManager.GetUnit(SelectedUnit.id) ?? Player.units![0];

    protected override void OnCreated()
    {
        // A second copy is destroyed at once. It loads the settings all the same, since OnDestroyed saves them.
        Util.RegisterSingleton(this, ref s_instance);
        LoadListSettings();
        LoadPlayerPrefs();
    }

    protected override void OnDestroyed() => SavePlayerPrefs();
}
