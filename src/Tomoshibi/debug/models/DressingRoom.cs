/*
 * Shows three equipment pages without a server, with a lent bag that holds the gear. The start
 * prepares an offline player, lends the bag, fills the unit list and then opens a page through
 * OnUnitChosen. The buttons and the unit list all end in Open, which shows a page and decides
 * whether the list is visible. Closing the bag on destruction gives the player's own equipment
 * back.
 */
namespace Tomoshibi;

/// <summary>The pages about weapons and clothes, with a bag that holds everything. Players have neither.</summary>
public sealed class DressingRoom : PagesTool
{
    public const string SceneName = "test_equipment";

    /// <summary>
    /// ShowList, ShowChange and ShowEnhancement open these by index, so the order here must match
    /// theirs.
    /// </summary>
    static readonly (WinMoniker Moniker, string Template)[] s_pages =
    [
        (new("Equipment/List", MonikerIndex.Unit, "装備一覧"), EquipmentListView.Template),
        (new("Equipment/Change", MonikerIndex.Unit, "着せ替え"), AvatarChangeMenuView.Template),
        (new("Equipment/Enhance", MonikerIndex.Unit, "強化"), EquipmentEnhanceView.Template),
    ];

    /// <summary>Chooses the unit for the page of clothes; hidden on the other pages.</summary>
    public UISA.DropdownSA _Units = null!;

    TestersBag _bag = null!;

    protected override (WinMoniker Moniker, string Template)[] Pages => s_pages;

    public void ShowList() => Open(0);

    public void ShowChange() => Open(1);

    public void ShowEnhancement() => Open(2);

    public void OnUnitChosen(int index)
    {
        MenuGameData.Instance!.SelectedUnit.Set(index, Player.units![index]);
        Open(Shown);
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        // Comes after the offline setup, because the bag lends to the player and dresses units
        // that must already exist.
        _bag = new();
        _Units.Options = [.. Player.units!.Select(static unit => new DropdownOption { Text = MstUnit.instance.Search(unit.mst_id)?.name ?? "" })];
        OnUnitChosen(0);
    }

    /// <summary>
    /// The bag is still null if the tool goes before it has started.
    /// </summary>
    protected override void OnDestroyed() => _bag?.Close();

    void Open(int page)
    {
        Show(page);
        // Compares templates and not indices, so the list follows the clothes page wherever it
        // stands in s_pages.
        _Units.Node.Active = s_pages[page].Template == AvatarChangeMenuView.Template;
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var room = new DressingRoom { _Units = DropdownTemplate.Build(280).At(Point.TopRight, -24, -12) };
        room._Units.Changed.Bind(room.OnUnitChosen);
        return
        [
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            .. Around(room, [room.ShowList, room.ShowChange, room.ShowEnhancement], room._Units),
        ];
    }
}
