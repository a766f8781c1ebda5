/*
 * Holds the menu's pages as static objects that are linked through Parent and lead back to Home.
 * An area's page brings its own MonikerIndex and ContentType; a page further in is made from its
 * parent and takes over both. The constructor builds two keys from the field's name, Main for the
 * page and Title for its sign, and enters the object in the list behind All. Static initializers
 * run from top to bottom, so the list, Home and a page's parent have to stand above whatever uses
 * them.
 */
using System.Runtime.CompilerServices;
using static Tomoshibi.MainMenuButton;

namespace Tomoshibi;

/// <summary>
/// The pages of the menu. What a page shows is the template named after it: <c>[Template(MenuPage.Folder +
/// nameof(MenuPage.UnitList))]</c>.
/// </summary>
public sealed class MenuPage
{
    /// <summary>
    /// Has to stay a constant: templates put their paths together from it in attributes, which take
    /// only compile-time values.
    /// </summary>
    public const string Folder = "Prefabs/Page/";

    /// <summary>
    /// Has to stay above the pages. Each page's constructor adds to this list, and further down it
    /// would still be null when the first page is made.
    /// </summary>
    static readonly List<MenuPage> s_all = [];

    /// <summary>
    /// This page and Home are both constructed while the field Home is still null, so neither has a
    /// Parent. Whoever walks up through Parent has to expect that null at the end.
    /// </summary>
    public static readonly MenuPage Empty = new("", MonikerIndex.Home, ContentType.Home);
    public static readonly MenuPage Home = new("ホーム", MonikerIndex.Home, ContentType.Home);

    public static readonly MenuPage Quest = new("クエスト", MonikerIndex.Adventure, ContentType.Quest);
    public static readonly MenuPage QuestStory = new("物語", Quest);
    public static readonly MenuPage QuestQuietTalk = new("幕間", Quest);
    public static readonly MenuPage QuestExercises = new("鍛錬", Quest);
    public static readonly MenuPage QuestAdvent = new("降臨", Quest);
    public static readonly MenuPage ChapterSelect = new("章をえらぶ", QuestStory);
    public static readonly MenuPage StageSelect = new("ステージ", QuestStory);
    public static readonly MenuPage SupportSelect = new("助っ人", StageSelect);
    /// <summary>
    /// Back buttons lead from here through SupportSelect, StageSelect, QuestStory and Quest to
    /// Home. Index and area are handed down the same way, so Quest's Adventure and
    /// ContentType.Quest arrive here unchanged. The initializer in braces runs after the
    /// constructor, when the page is already in the list.
    /// </summary>
    public static readonly MenuPage PartySelect = new("部隊編成", SupportSelect) { Tip = TipsType.Formation };
    /// <summary>
    /// Lights the quest button, yet its back button leads to Home: it is made with the area
    /// constructor, not from Quest as its parent.
    /// </summary>
    public static readonly MenuPage QuestEvent = new("イベント", MonikerIndex.Adventure, ContentType.Quest) { HasAddress = false };
    public static readonly MenuPage EventShop = new("交換所", QuestEvent) { HasAddress = false };
    /// <summary>
    /// Has a MonikerIndex of its own but Home's ContentType, so the home button is the one that is
    /// lit.
    /// </summary>
    public static readonly MenuPage EventPanel = new("灯火祭の絵札", MonikerIndex.EventPanel, ContentType.Home);

    public static readonly MenuPage Arena = new("闘技場", MonikerIndex.Arena, ContentType.Quest) { Tip = TipsType.Arena };
    public static readonly MenuPage ArenaFormationParty = new("闘技場の部隊", Arena);
    public static readonly MenuPage Expedition = new("遠征", MonikerIndex.Expedition, ContentType.Expedition) { Tip = TipsType.Expedition };
    public static readonly MenuPage ExpeditionPartySelect = new("遠征の仲間", Expedition);

    /// <summary>
    /// The one page with an address of its own. Main becomes "Main/Top/Formation", while Name and
    /// the sign's key still follow the field: "FormationMain" and "Title/FormationMain".
    /// </summary>
    public static readonly MenuPage FormationMain = new("編成", MonikerIndex.Unit, ContentType.Formation, "Main/Top/Formation");
    public static readonly MenuPage FormationParty = new("部隊編成", FormationMain) { Tip = TipsType.Formation };
    public static readonly MenuPage FormationUnitSelect = new("仲間をえらぶ", FormationParty);
    public static readonly MenuPage FormationMemoriaSelect = new("翠環録をえらぶ", FormationParty);
    public static readonly MenuPage FormationSupportCharacterSelect = new("同行の仲間", FormationParty);
    public static readonly MenuPage FormationSupport = new("助っ人に出す仲間", FormationMain);

    public static readonly MenuPage UnitList = new("仲間", MonikerIndex.Unit, ContentType.Unit);
    public static readonly MenuPage UnitEnhance = new("強化", UnitList);
    public static readonly MenuPage UnitEvolution = new("進化", UnitList) { Tip = TipsType.UnitEvolution };
    public static readonly MenuPage UnitBoard = new("能力解放", UnitList) { Tip = TipsType.UnitBoard };
    public static readonly MenuPage UnitAwake = new("覚醒", UnitList) { Tip = TipsType.UnitAwake };

    public static readonly MenuPage MemoriaMenu = new("翠環録", MonikerIndex.Memoria, ContentType.Memoria);
    public static readonly MenuPage MemoriaList = new("翠環録の一覧", MemoriaMenu);
    public static readonly MenuPage MemoriaEnhanceBase = new("翠環録の強化", MemoriaMenu) { Tip = TipsType.MemoriaEnhance };
    /// <summary>
    /// Shares its caption with its parent. Only the field's name keeps their keys apart, so pages
    /// can't be told from one another by caption.
    /// </summary>
    public static readonly MenuPage MemoriaEnhanceMain = new("翠環録の強化", MemoriaEnhanceBase);
    public static readonly MenuPage MemoriaEnhanceMaterial = new("素材をえらぶ", MemoriaEnhanceMain);
    public static readonly MenuPage MemoriaEvolutionBase = new("翠環録の進化", MemoriaMenu) { Tip = TipsType.MemoriaEvolution };
    public static readonly MenuPage MemoriaEvolutionMain = new("翠環録の進化", MemoriaEvolutionBase);
    public static readonly MenuPage MemoriaEvolutionMaterial = new("素材をえらぶ", MemoriaEvolutionMain);
    public static readonly MenuPage MemoriaSale = new("翠環録の売却", MemoriaMenu);

    public static readonly MenuPage Summons = new("召喚", MonikerIndex.Summons, ContentType.Summon);
    public static readonly MenuPage SummonsResult = new("召喚の結果", Summons) { HasAddress = false };
    public static readonly MenuPage ShopList = new("ショップ", MonikerIndex.Shop, ContentType.Home);

    public static readonly MenuPage Other = new("その他", MonikerIndex.Other, ContentType.Other);
    public static readonly MenuPage Option = new("オプション", Other);
    public static readonly MenuPage ItemList = new("持ち物", Other);
    public static readonly MenuPage Friend = new("フレンド", Other);
    public static readonly MenuPage History = new("物語の記録", Other);
    public static readonly MenuPage HistoryDetail = new("物語の記録", History) { HasAddress = false };
    public static readonly MenuPage Dictionary = new("図鑑", Other);
    /// <summary>
    /// Without the header, SignTemplate hangs the page's sign from the edge of the screen instead
    /// of 74 units down.
    /// </summary>
    public static readonly MenuPage DictionaryUnit = new("仲間図鑑", Dictionary) { HasHeader = false };
    public static readonly MenuPage DictionaryMemoria = new("翠環録図鑑", Dictionary) { HasHeader = false };
    public static readonly MenuPage CharacterIntroduction = new("人物紹介", Dictionary) { HasHeader = false };

    /// <summary>
    /// In a field initializer, CallerMemberName yields the field's name, so renaming a field
    /// changes the page's keys and the template it is matched with. The constructor for inner pages
    /// passes its own captured name on explicitly, as this attribute would not see the field from
    /// there.
    /// </summary>
    MenuPage(string caption, MonikerIndex index, ContentType area, string? address = null, [CallerMemberName] string name = "")
    {
        (Name, Parent) = (name, Home);
        // Quest, for example, gets "Main/Top/Quest" here and "Title/Quest" below. The area travels
        // in the key as a number, and Area casts it back from Main.Group.
        Main = new(address ?? "Main/Top/" + name, index, caption, (int)area);
        Title = new("Title/" + name, index, caption, (int)area);
        s_all.Add(this);
    }

    /// <summary>A page further in, to which the area's own page leads.</summary>
    MenuPage(string caption, MenuPage parent, [CallerMemberName] string name = "")
        : this(caption, parent.Main.Index, parent.Area, null, name) => Parent = parent;

    /// <summary>
    /// In the order of declaration, with Empty and Home at the front.
    /// </summary>
    public static IReadOnlyList<MenuPage> All => s_all;

    /// <summary>
    /// The field's name, as in "UnitList"; the caption for players is kept in the keys.
    /// </summary>
    public string Name { get; }

    /// <summary>Where the page's back button leads.</summary>
    public MenuPage? Parent { get; }

    /// <summary>Key of the page itself.</summary>
    public WinMoniker Main { get; }

    /// <summary>Key of the sign with its name.</summary>
    public WinMoniker Title { get; }

    /// <summary>The button that is lit in the main menu.</summary>
    public ContentType Area => (ContentType)Main.Group;

    /// <summary>The player's points and purse are seen over the page.</summary>
    public bool HasHeader { get; private init; } = true;

    /// <summary>What the question mark on the page's sign explains.</summary>
    public TipsType Tip { get; private init; }

    /// <summary>The tutorial may open the page by its address; the others need something chosen before.</summary>
    public bool HasAddress { get; private init; } = true;
}
