/*
 * Turns presses into page switches and dialogs. A button for a page hands one of the controller's
 * ChangeMenu methods to Go, which passes it through Leave, so the present page has its say before
 * anything changes, and the shelf is lowered together with the switch. Dialogs and the official
 * site open directly, without Leave, and leave the page and the shelf as they are.
 */
namespace Tomoshibi;

// What the buttons of the shelf do, and those of pages that lead to the same places.
public sealed partial class MainMenuButton
{
    // The areas

    public void OnButton_MenuHome() => Menu.Leave(() =>
    {
        // Home doesn't use Go, because that would lower the shelf, which stays up there. Only the
        // side menu has to go.
        Menu.ChangeMenu_HomeMain();
        ShowSideMenu(null);
    });

    public void OnButton_MenuQuest() => Go(Menu.ChangeMenu_QuestMain);
    public void OnButton_MenuFormation() => Go(Menu.ChangeMenu_FormationMain);
    public void OnButton_MenuUnit() => Go(Menu.ChangeMenu_UnitList);
    public void OnButton_MenuMemoria() => Go(Menu.ChangeMenu_MemoriaMain);
    public void OnButton_MenuExpedition() => Go(Menu.ChangeMenu_ExpeditionMain);
    public void OnButton_MenuSummon() => Go(Menu.ChangeMenu_SummonsMain);
    public void OnButton_MenuOther() => Go(Menu.ChangeMenu_OtherMain);

    // Other pages

    public void OnButton_MenuEvent() => Go(Menu.ChangeMenu_QuestEvent);
    public void OnButton_MenuEventShop() => Go(Menu.ChangeMenu_EventShop);
    public void OnButton_EventPanel() => Go(Menu.ChangeMenu_EventPanel);
    public void OnButton_Shop() => Go(Menu.ChangeMenu_ShopMain);
    public void OnButton_FormationSupport() => Go(Menu.ChangeMenu_FormationSupport);
    public void OnButton_Arena() => Go(Menu.ChangeMenu_ArenaMain);
    public void OnButton_QuestMain() => Go(Menu.ChangeMenu_QuestMain);
    public void OnButton_QuestStoryMain() => Go(Menu.ChangeMenu_QuestStoryMain);
    public void OnButton_QuestExerciseMain() => Go(Menu.ChangeMenu_QuestExercisesMain);
    public void OnButton_QuestQuietTalkMain() => Go(Menu.ChangeMenu_QuestQuietTalkMain);
    public void OnButton_MemoriaList() => Go(Menu.ChangeMenu_MemoriaList);
    public void OnButtonSub_Option() => Go(Menu.ChangeMenu_OptionMain);
    public void OnButtonSub_ItemList() => Go(Menu.ChangeMenu_ItemListMain);

    // Dialogs

    public void OnButton_Mission() => MissionListDialog.Open();
    public void OnButton_GiftBox() => GiftBoxListDialog.Open();
    public void OnButton_BeginersGuide() => BeginnersGuideDialog.Open();
    public void OnButtonSub_ArenaInfo() => ArenaRewardInfoDialog.Open();
    public void OnButtonSub_MyProfile() => MyProfileDialog.Open();
    public void OnButtonSub_EquipmentExtension() => MemoriaExtensionDialog.Open(null, "");
    public void OnButtonSub_Inheritance() => TransferSetDialog.Open();

    public void OnButton_PanelMission()
    {
        // Opened first, because the callback is set on the dialog's Instance; without one it is
        // skipped. The callback looks up the controller only when it runs, so it does nothing once
        // the menu is gone.
        PanelMissionListDialog.Open();
        // The home page hides its button once the last sheet is complete.
        PanelMissionListDialog.Instance?.SetCallback(static () => MainMenuController.Instance?.RefreshView());
    }

    public void OnButtonSub_OfficialSite() => UrlManager.OpenOfficialSite();

    public void OnButton_TitleBack() => ConfirmDialog.OpenReply("確認", "タイトルに戻りますか？", static yes =>
    {
        // A "no" changes nothing.
        if (yes) ErrorBackToTitleManager.Instance.ErrorBackToTitle();
    });

    /// <summary>Leads to a page, unless the player has to save something first, and lowers the shelf.</summary>
    public void Go(Action changeMenu) => Menu.Leave(() =>
    {
        // Both steps belong to the action given to Leave: while the page holds that back, the
        // shelf stays where it is too.
        changeMenu();
        Play_CloseMainMenuTween();
    });

    /// <summary>
    /// Set when the controller starts and cleared when it is destroyed, so the handlers that use it
    /// may only run in between.
    /// </summary>
    static MainMenuController Menu => MainMenuController.Instance!;
}
