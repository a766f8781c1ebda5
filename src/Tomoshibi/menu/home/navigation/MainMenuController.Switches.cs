/*
 * Gives each destination a method without parameters, so that buttons, links and the start of the
 * menu can pass it around as an Action. Nearly all hand a MenuPage to Change, which sets the
 * shelf's light and asks the hosts for sign, header and page. Change logs the name of the method
 * that called it, so a switch that forwards to another appears under the other's name. Some
 * switches first read the state in MenuGameData: the quest mode, the edit mode of the parties or
 * the stack of fusion views. For certain modes they ask for no page at all, and the present one
 * stays.
 */
namespace Tomoshibi;

// One switch for each page that others lead to.
public sealed partial class MainMenuController
{
    public void ChangeMenu_HomeMain() => Change(MenuPage.Home);

    // Quests

    public void ChangeMenu_QuestMain() => Change(MenuPage.Quest);
    public void ChangeMenu_QuestStoryMain() => Change(MenuPage.QuestStory);
    public void ChangeMenu_QuestEvent() => Change(MenuPage.QuestEvent);
    public void ChangeMenu_QuestExercisesMain() => Change(MenuPage.QuestExercises);
    public void ChangeMenu_QuestAdvent() => Change(MenuPage.QuestAdvent);
    public void ChangeMenu_QuestQuietTalkMain() => Change(MenuPage.QuestQuietTalk);
    public void ChangeMenu_ChapterSelect() => Change(MenuPage.ChapterSelect);
    public void ChangeMenu_SupportSelect() => Change(MenuPage.SupportSelect);
    public void ChangeMenu_EventShop() => Change(MenuPage.EventShop);
    public void ChangeMenu_EventPanel() => Change(MenuPage.EventPanel);

    /// <summary>The page where the player chose the quest under way.</summary>
    public void ChangeMenu_StageSelect()
    {
        // Without MenuGameData the value is null and falls to the default, the stage selection. A
        // quest of type Special leads to the exercises instead, one of type Arena to the arena.
        switch (MenuGameData.Instance?.QuestMode)
        {
            case QuestType.Special: ChangeMenu_QuestExercisesMain(); break;
            case QuestType.Arena: ChangeMenu_ArenaMain(); break;
            // No page is asked for here. When the menu starts, OpenFirstPage notices that the main
            // host has no next page and opens home.
            case QuestType.Advent or QuestType.Event: break;
            default: Change(MenuPage.StageSelect); break;
        }
    }

    // Arena, expeditions, summons and shops

    public void ChangeMenu_ArenaMain() => Change(MenuPage.Arena);
    public void ChangeMenu_ArenaFormationParty() => Change(MenuPage.ArenaFormationParty);
    public void ChangeMenu_ExpeditionMain() => Change(MenuPage.Expedition);
    public void ChangeMenu_ExpeditionPartySelect() => Change(MenuPage.ExpeditionPartySelect);
    public void ChangeMenu_ShopMain() => Change(MenuPage.ShopList);
    public void ChangeMenu_SummonsMain() => Change(MenuPage.Summons);

    /// <summary>Only the sign changes: the draws and their results are one page.</summary>
    public void ChangeMenu_SummonsTitle(bool isOn) =>
        m_TitleHost.NextWindow((isOn ? MenuPage.Summons : MenuPage.SummonsResult).Title, skipTransition: true);

    /// <summary>Back from the results to the draws.</summary>
    public void ChangeMenu_SummonsMainFromSummonsMenu()
    {
        // These steps don't pass through Change, so the shelf's lights and the menu button stay as
        // they are, and no tap shield is raised. The sign changes without a transition.
        ChangeMenu_SummonsTitle(true);
        m_HeaderHost.NextWindow(HeaderHome);
        m_MainHost.NextWindow(MenuPage.Summons.Main);
        // Draws and results share one page, so its moniker alone can't say which of them to show;
        // this message does.
        m_MainHost.SendPageMessage("ResultToMain");
    }

    // Units and parties

    public void ChangeMenu_UnitList() => Change(MenuPage.UnitList);
    public void ChangeMenu_UnitEnhance() => Change(MenuPage.UnitEnhance);
    public void ChangeMenu_UnitEvolution() => Change(MenuPage.UnitEvolution);
    public void ChangeMenu_UnitBoard() => Change(MenuPage.UnitBoard);
    public void ChangeMenu_UnitAwake() => Change(MenuPage.UnitAwake);
    public void ChangeMenu_FormationMain() => Change(MenuPage.FormationMain);
    public void ChangeMenu_FormationUnitSelect() => Change(MenuPage.FormationUnitSelect);
    public void ChangeMenu_FormationMemoriaSelect() => Change(MenuPage.FormationMemoriaSelect);
    public void ChangeMenu_FormationSupport() => Change(MenuPage.FormationSupport);
    public void ChangeMenu_FormationSupportCharacterSelect() => Change(MenuPage.FormationSupportCharacterSelect);

    /// <summary>Opens the parties to edit them, whatever they were last opened for.</summary>
    public void ChangeMenu_FormationEdit()
    {
        // Has to come before the switch, which reads the edit mode: PartySelect would bring the
        // wrong sign, and ArenaSelect no page at all.
        MenuGameData.Instance!.FormationData.Init(PartyEditType.FormationEdit);
        ChangeMenu_FormationParty();
    }

    /// <summary>Parties are edited for themselves, or chosen for a quest. The arena has a page of its own.</summary>
    public void ChangeMenu_FormationParty()
    {
        switch (MenuGameData.Instance?.FormationData.EditMode)
        {
            // Asks for nothing, so a caller in this mode has to open the arena's page with
            // ChangeMenu_ArenaFormationParty.
            case PartyEditType.ArenaSelect: break;
            // Only the sign is taken from PartySelect; page, header and the light on the shelf are
            // those of FormationParty.
            case PartyEditType.PartySelect: Change(MenuPage.FormationParty, MenuPage.PartySelect.Title); break;
            default: Change(MenuPage.FormationParty); break;
        }
    }

    // Memoria cards

    public void ChangeMenu_MemoriaMain() => Change(MenuPage.MemoriaMenu);
    public void ChangeMenu_MemoriaList() => Change(MenuPage.MemoriaList);
    public void ChangeMenu_MemoriaSale() => Change(MenuPage.MemoriaSale);
    public void ChangeMenu_MemoriaEnhanceBaseSelect() => Change(MenuPage.MemoriaEnhanceBase);
    /// <summary>
    /// Opening a step pushes nothing onto PageStackFusionView, while the two methods for a step
    /// back below pop from it. The view to return from has to be pushed separately.
    /// </summary>
    public void ChangeMenu_MemoriaEnhanceMain() => Change(MenuPage.MemoriaEnhanceMain);
    public void ChangeMenu_MemoriaEnhanceMaterialSelect() => Change(MenuPage.MemoriaEnhanceMaterial);
    public void ChangeMenu_MemoriaEvolutionBaseSelect() => Change(MenuPage.MemoriaEvolutionBase);
    public void ChangeMenu_MemoriaEvolutionMain() => Change(MenuPage.MemoriaEvolutionMain);
    public void ChangeMenu_MemoriaEvolutionMaterialSelect() => Change(MenuPage.MemoriaEvolutionMaterial);

    /// <summary>A step back in the enhancement of cards.</summary>
    public void ChangeMenu_MemoriaEnhancement() => Change(LastFusionView() switch
    {
        MemoriaFusionViewType.Main => MenuPage.MemoriaEnhanceBase,
        MemoriaFusionViewType.SelectMaterial => MenuPage.MemoriaEnhanceMain,
        _ => MenuPage.MemoriaMenu,
    });

    /// <summary>A step back in the evolution of cards.</summary>
    public void ChangeMenu_MemoriaEvolution() => Change(LastFusionView() switch
    {
        MemoriaFusionViewType.Main => MenuPage.MemoriaEvolutionBase,
        MemoriaFusionViewType.SelectMaterial => MenuPage.MemoriaEvolutionMain,
        MemoriaFusionViewType.SelectBase => MenuPage.Home,
        _ => MenuPage.MemoriaMenu,
    });

    /// <summary>
    /// Takes the view off the stack, so each call goes one step further back; call it once per
    /// step. With Main below SelectMaterial, ChangeMenu_MemoriaEnhancement leads first to
    /// MemoriaEnhanceMain, then to MemoriaEnhanceBase, and with the stack empty, which gives None,
    /// to MemoriaMenu. Enhancement and evolution share this stack, but treat SelectBase
    /// differently: evolution goes home, enhancement to MemoriaMenu.
    /// </summary>
    static MemoriaFusionViewType LastFusionView() =>
        MenuGameData.Instance!.PageStackFusionView.TryPop(out var view) ? view : MemoriaFusionViewType.None;

    // Other

    public void ChangeMenu_OtherMain() => Change(MenuPage.Other);
    public void ChangeMenu_OptionMain() => Change(MenuPage.Option);
    public void ChangeMenu_ItemListMain() => Change(MenuPage.ItemList);
    public void ChangeMenu_FriendMain() => Change(MenuPage.Friend);
    public void ChangeMenu_Dictionary() => Change(MenuPage.Dictionary);
    public void ChangeMenu_DictionaryUnitMain() => Change(MenuPage.DictionaryUnit);
    public void ChangeMenu_DictionaryMemoriaMain() => Change(MenuPage.DictionaryMemoria);
    public void ChangeMenu_CharacterIntroduction() => Change(MenuPage.CharacterIntroduction);
    public void ChangeMenu_History() => Change(MenuPage.History);
    /// <summary>
    /// Also the first page of the menu when StageLoader.ScenarioReadback is set, so that a player
    /// returns here after a story.
    /// </summary>
    public void ChangeMenu_HistoryDetail() => Change(MenuPage.HistoryDetail);
}
