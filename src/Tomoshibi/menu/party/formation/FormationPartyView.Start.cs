/*
 * Checks in turn whether the party can set out for the chosen stage, and stops at the first reason
 * against it with a dialog. Action points and memoria are checked before the player is asked about
 * absent units; stage limits and fighting strength come after.
 */
namespace Tomoshibi;

// Setting out for the chosen stage.
public sealed partial class FormationPartyView
{
    public void OnButtonQuestStart()
    {
        if (Session.NowTeamData is not { } party) return;

        if (UserManager.ActionPoint < Cache.SelectStage.cost)
        {
            ConfirmDialog.OpenReply("クエスト制限", "霊気が足りないため、出撃できません。\n霊気を回復しますか？", static yes =>
            {
                if (yes) APRecoveryDialog.Open();
            });
            return;
        }

        if (MemoriaManager.IsEquipInvalidMemoria(party))
        {
            ConfirmDialog.Open("エラー", "素材翠環録を装備しているため出撃できません。", null);
            return;
        }

        // QuestStart gets the party with its absent units emptied if the player agreed to go
        // without them, so its checks count only those who really go.
        GoWithPresent(party, QuestStart);
    }

    void QuestStart(UserParty party)
    {
        var support = Cache.SelectedSupport?.support_unit?.unit is { } unit ? MstUnit.instance.Search(unit.mst_id) : null;
        var units = UnitIdsOf(party);
        if (!StageManager.GetIsPartyAbleToEntry(Limit, units, support))
        {
            ConfirmDialog.Open("出撃制限", "出撃できる条件を満たしていません。", null);
            return;
        }

        if (!CanFight(party, hasGuest: Cache.SelectedSupport is not null)) return;

        PartySelectSaveLoader.SaveSelectParty(Session.EditMode, Session.NowSelectParty);
        QuestDeparture.Start(party, Cache.SelectedSupport, _Voice);
    }
}
