/*
 * Runs the enhance and evolve pages on a made-up stock of cards. OnStarted sets the player up
 * offline, lends it the cards and a party that wears two of them, and then shows the first page;
 * OnDestroyed calls the action that Debug_Lend returned. ShowEnhance, ShowEvolve and the tabs go
 * by the order of s_pages, so they must change together.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Enhancing and evolving memoria cards, each on one page, with cards of the testers' own.</summary>
public sealed class MemoriaRoom : PagesTool
{
    public const string SceneName = "test_memoria";

    static readonly (WinMoniker Moniker, string Template)[] s_pages =
    [
        (new("Memoria/Enhance", MonikerIndex.Memoria, "強化"), MemoriaEnhanceView.Template),
        (new("Memoria/Evolve", MonikerIndex.Memoria, "進化"), MemoriaEvolveView.Template),
    ];

    static readonly DateTime s_firstDay = new(2018, 3, 1, 12, 0, 0);

    Action? _giveBack;

    protected override (WinMoniker Moniker, string Template)[] Pages => s_pages;

    public void ShowEnhance() => Show(0);

    public void ShowEvolve() => Show(1);

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        var cards = MakeCards();
        _giveBack = Player.Debug_Lend(cards, new UserParty { seq = 1, slot1 = new() { memoria_id1 = cards[0].id, memoria_id2 = cards[^1].id } });
        ShowEnhance();
    }

    /// <summary>
    /// Runs at each Show on a page just made, before it begins, so a page gets one button. Each
    /// template in s_pages must yield a MemoriaFusionView, or the cast throws.
    /// </summary>
    protected override void Prepare(SubPageContent page) => ((MemoriaFusionView)page).Left.Add(ToolTemplate.GoBack);

    protected override void OnDestroyed() => _giveBack?.Invoke();

    /// <summary>Two of each card, at the levels that the pages tell apart. Some are locked.</summary>
    static Memorial[] MakeCards() => [.. MstEquipment.instance.list.SelectMany(static row => new[] { row, row }).Select(static (row, index) =>
    {
        // Index 0 gets level 1, index 1 half the cap and index 3 the full cap. As each row comes
        // twice, its first copy stays at level 1.
        var level = index % 2 == 0 ? 1 : index % 3 == 0 ? row.levelCap : Math.Max(row.levelCap / 2, 1);
        return new Memorial
        {
            id = index + 1,
            mst_id = row.id,
            level = level,
            exp = MstEquipmentLevelExp.instance.list.AtLevel(level)?.exp ?? 0,
            protect = index % 11 == 5 ? 1 : 0,
            created_at = s_firstDay.AddDays(index * 7 % 100).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        };
    })];

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var room = new MemoriaRoom();
        return Around(room, [room.ShowEnhance, room.ShowEvolve]);
    }
}
