/*
 * Translates the ViewType of a banner or link into a call, in two groups. Web addresses and
 * dialogs open over the present page and return at once, so the shelf keeps its position. The
 * others switch the page and break out to the common end, where the shelf is lowered. Nothing here
 * goes through Leave; a caller that wants the page to be asked first has to wrap the call in it.
 */
namespace Tomoshibi;

// Where banners and links lead.
public sealed partial class MainMenuController
{
    public void ChangeMenu_DestinationView(ViewType type)
    {
        // Needed by both groups, for the dialogs and for the lowering at the end, so the shelf has
        // to exist before this is called.
        var shelf = MainMenuButton.Instance!;
        switch (type)
        {
            // Here the type says only how to open something; the address comes from the banner
            // selected in MenuGameData, which has to be set before the call.
            case ViewType.WebView: UrlManager.OpenWebViewDialog(null, SelectedAddress); return;
            case ViewType.UrlScheme: UrlManager.OpenOfficialSite(SelectedAddress); return;
            // Dialogs use the shelf's own handlers, so they open just as from its buttons; the
            // panel missions, for instance, also get their callback that refreshes the page.
            case ViewType.MyProfileDialog: shelf.OnButtonSub_MyProfile(); return;
            case ViewType.MissionListDialog: shelf.OnButton_Mission(); return;
            case ViewType.GiftBoxListDialog: shelf.OnButton_GiftBox(); return;
            case ViewType.BeginnersGuideDialog: shelf.OnButton_BeginersGuide(); return;
            case ViewType.ArenaRewardInfoDialog: shelf.OnButtonSub_ArenaInfo(); return;
            case ViewType.PanelMissionListDialog: shelf.OnButton_PanelMission(); return;

            case ViewType.QuestMain: ChangeMenu_QuestMain(); break;
            case ViewType.QuestStoryMain: ChangeMenu_QuestStoryMain(); break;
            case ViewType.QuestExercisesMain: ChangeMenu_QuestExercisesMain(); break;
            case ViewType.QuestQuietTalkMain: ChangeMenu_QuestQuietTalkMain(); break;
            case ViewType.QuestEvent: ChangeMenu_QuestEvent(); break;
            case ViewType.SupportSelect: ChangeMenu_SupportSelect(); break;
            case ViewType.ArenaMain: ChangeMenu_ArenaMain(); break;
            case ViewType.ArenaFormationParty: ChangeMenu_ArenaFormationParty(); break;
            case ViewType.ExpeditionMain: ChangeMenu_ExpeditionMain(); break;
            case ViewType.EventShop: ChangeMenu_EventShop(); break;
            case ViewType.EventPanel: ChangeMenu_EventPanel(); break;
            case ViewType.ShopMain: ChangeMenu_ShopMain(); break;
            case ViewType.SummonsMain: ChangeMenu_SummonsMain(); break;
            case ViewType.UnitList: ChangeMenu_UnitList(); break;
            case ViewType.FormationMain: ChangeMenu_FormationMain(); break;
            // Goes through ChangeMenu_FormationEdit to reset the edit mode. With ArenaSelect left
            // over from before, ChangeMenu_FormationParty would switch nothing.
            case ViewType.FormationParty: ChangeMenu_FormationEdit(); break;
            case ViewType.FormationSupport: ChangeMenu_FormationSupport(); break;
            case ViewType.MemoriaMain: ChangeMenu_MemoriaMain(); break;
            case ViewType.MemoriaList: ChangeMenu_MemoriaList(); break;
            case ViewType.MemoriaEnhanceBaseSelect: ChangeMenu_MemoriaEnhanceBaseSelect(); break;
            case ViewType.MemoriaEvolutionBaseSelect: ChangeMenu_MemoriaEvolutionBaseSelect(); break;
            case ViewType.OtherMain: ChangeMenu_OtherMain(); break;
            case ViewType.OptionMain: ChangeMenu_OptionMain(); break;
            case ViewType.ItemListMain: ChangeMenu_ItemListMain(); break;
            case ViewType.FriendMain: ChangeMenu_FriendMain(); break;
            case ViewType.DictionaryUnitMain: ChangeMenu_DictionaryUnitMain(); break;
            case ViewType.DictionaryMemoriaMain: ChangeMenu_DictionaryMemoriaMain(); break;
            case ViewType.CharacterIntroduction: ChangeMenu_CharacterIntroduction(); break;
            case ViewType.History: ChangeMenu_History(); break;
            default:
                // A type without a case is only logged, and page and shelf stay. A new type needs
                // a case above: with return if it opens over the page, with break if it replaces
                // it.
                Log.Error($"遷移先 未指定: {type}");
                return;
        }

        shelf.Play_CloseMainMenuTween();
    }

    /// <summary>Where the banner that was tapped leads.</summary>
    static string? SelectedAddress => MenuGameData.Instance?.SelectedBanner.open_url;
}
