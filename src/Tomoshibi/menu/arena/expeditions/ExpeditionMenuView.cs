/*
 * Runs the expedition page from choosing a destination and a party to sending them off and meeting
 * them again. The state lives in ExpeditionManager: the buttons change it there or post to the
 * server, and UpdateUI redraws the page from it. OnFrame redraws when the status or destination
 * differs from what was last drawn, and moves the gauge while a party is away. Both server answers
 * go through ShowAnswer, which refreshes the manager before the page.
 */
namespace Tomoshibi;

/// <summary>Sends a party away for some hours, and meets them when they are back. They walk on while the game is closed.</summary>
public sealed class ExpeditionMenuView : SubPageContent
{
    public ExpeditionInfoView ExpeditionInfoView = null!;
    public UnitIcon[] UnitIcons = [];
    public TweenGauge Gauge = null!;

    /// <summary>Call for people while nobody is away.</summary>
    public Node[] EmptyPlaces = [];

    // What has been chosen can be changed until they set out.
    public Node DestinationHint = null!;
    public Node PartyHint = null!;

    // Only one of them is seen: the one for the next thing to do.
    public Node DestinationButton = null!;
    public Node PartyButton = null!;
    public Node StartButton = null!;
    public Node DoingButton = null!;
    public Node DoneButton = null!;

    public ExpeditionWindow Window = null!;

    public SimpleSoundPlayer Voice = null!;

    bool _comesFromQuests;
    /// <summary>
    /// This and _destination hold what UpdateUI last drew, for OnFrame to compare with the manager.
    /// </summary>
    ExpeditionStatusType _shown;
    int _destination;

    /// <summary>
    /// Holds only in the home scene, as Instance is null elsewhere; OnFrame tests Instance itself
    /// for that reason.
    /// </summary>
    static ExpeditionManager Manager => ExpeditionManager.Instance!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Kept for OnBackMenu, which returns to the quests only if the player came from there, and
        // otherwise goes home.
        _comesFromQuests = prevMoniker?.Index == MonikerIndex.Adventure;
        UpdateUI();
    }

    public override void OnBackMenu()
    {
        if (_comesFromQuests) MainMenuController.Instance?.ChangeMenu_QuestMain();
        else MainMenuController.Instance?.ChangeMenu_HomeMain();
    }

    public void OnButton_OpenExpeditionStageSelectDialog()
    {
        if (!Manager.IsInExpedition) ExpeditionStageSelectDialog.Open(Node, nameof(Callback_ExpeditionStageSelectDialog));
    }

    [Handler]
    public void Callback_ExpeditionStageSelectDialog(int mstId)
    {
        Manager.SelectExpeditionMstId = mstId;
        UpdateUI();
    }

    public void OnButton_OpenExpeditionPartySelectDialog()
    {
        if (Manager.SelectExpeditionMstId < 1) ConfirmDialog.Open("制限", "遠征先を選択してください", null);
        else if (!Manager.IsInExpedition) MainMenuController.Instance?.ChangeMenu_ExpeditionPartySelect();
    }

    /// <summary>
    /// Does not check the choice itself: UpdateUI shows StartButton only when there is a
    /// destination and at least one unit.
    /// </summary>
    public void OnButton_ExpeditionStart() => InputLock.Lock(MenuNetworkManager.Post_ExpeditionStart(
        Manager.SelectExpeditionMstId, UnitManager.GetUserPartyFromUnitList(Manager.SelectUnitList), _ =>
        {
            TelemetryCall.Event("expedition", "expediton");
            Window.IsFirstVoice = true;
            // Must come before the search below: once the status is Doing, SelectExpeditionMstId
            // gives the destination the party was really sent to, not the chosen one.
            ShowAnswer(UnitVoiceCategoryType.ExpeditionStart);
            // The server now and then sends the party to a rare destination instead of the chosen one.
            if (MstExpedition.instance.Search(Manager.SelectExpeditionMstId) is { IsRare: true } sight) NotificationMessage.Open(sight.description);
        }));

    public void OnButton_ExpeditionFinish()
    {
        // Copied as plain values before the request, so the result dialog still has the old levels
        // and exp after the answer has changed the units.
        var before = UnitManager.GetUnitTeamList(PartyType.Expedition).ConvertAll(static unit => (unit.id, unit.level, unit.exp));
        InputLock.Lock(MenuNetworkManager.Post_ExpeditionFinish(answer =>
        {
            ShowAnswer(UnitVoiceCategoryType.ExpeditionReturn);
            ExpeditionResultDialog.Open(before, answer.playercommon?.results ?? []);
        }));
    }

    protected override void OnFrame()
    {
        if (ExpeditionManager.Instance is not { } manager) return;

        // The destination changes by itself when its event ends.
        if (_shown != manager.ExpdStatus || _destination != manager.SelectExpeditionMstId) UpdateUI();
        // The constant is in minutes, so 7200 seconds of 480 minutes give 7200 / 28800 = 0.25. The
        // float factor matters: whole-number division would stay at 0 until the end.
        if (_shown == ExpeditionStatusType.Doing) Gauge.SetGauge(manager.ElapsedSec / (MstConstant.Int(MstConstantType.EXPEDITION_TIME_MAX) * 60f));
    }

    void ShowAnswer(UnitVoiceCategoryType voice)
    {
        // Done even if the page is gone, and before UpdateUI, which would otherwise draw the
        // status from before the answer.
        Manager.UpdateExpeditionStatus();
        // The player may have left meanwhile.
        if (!this.Alive()) return;

        UpdateUI();
        if (UnitManager.GetUnitTeamList(PartyType.Expedition).FirstOrDefault() is { } leader)
            UnitVoiceManager.PlayVoiceRandom(Voice, leader.mst_id, voice, null);
    }

    void UpdateUI()
    {
        // Read once, since SelectUnitList may build a new list at each call.
        var (status, units) = (Manager.ExpdStatus, Manager.SelectUnitList);
        (_shown, _destination) = (status, Manager.SelectExpeditionMstId);
        ExpeditionInfoView.SetItemData(_destination);
        for (var i = 0; i < UnitIcons.Length; i++)
        {
            // Icons past the end of the party are hidden, and units beyond the last icon are not
            // drawn.
            UnitIcons[i].Node.Active = i < units.Count;
            if (i < units.Count) UnitIcons[i].SetItemData(units[i], UnitSort.Type.Level, i);
        }

        var (isFree, hasDestination) = (!Manager.IsInExpedition, _destination > 0);
        foreach (var place in EmptyPlaces) place.Active = isFree;
        (DestinationHint.Active, PartyHint.Active) = (isFree, isFree && units.Count > 0);
        // While nobody is away, exactly one of the next three shows. They go by the choice, not by
        // Ready: after a return the last destination and party still count, so StartButton can
        // show at once under Prepare.
        DestinationButton.Active = isFree && !hasDestination;
        PartyButton.Active = isFree && hasDestination && units.Count == 0;
        StartButton.Active = isFree && hasDestination && units.Count > 0;
        DoingButton.Active = status == ExpeditionStatusType.Doing;
        DoneButton.Active = status == ExpeditionStatusType.Done;
        Gauge.Node.Active = status == ExpeditionStatusType.Doing;
    }
}
