using Tomoshibi.Game.Common;

namespace Tomoshibi;

public enum ExpeditionStatusType { Prepare, Ready, Doing, Done }

/// <summary>Knows how the expedition stands, and where to and with whom the player means to send the next one.</summary>
public sealed class ExpeditionManager : Component
{
    static ExpeditionManager? s_instance;

    // limited_at of the last expedition whose return the player was told of.
    static string s_toldReturn = "";

    int _selectedId;
    List<Unit> _selectedUnits = [];

    /// <summary>Null outside the home scene.</summary>
    public static ExpeditionManager? Instance => s_instance.OrNull();

    public ExpeditionStatusType ExpdStatus { get; private set; }

    /// <summary>The party is under way, or back and not yet met.</summary>
    public bool IsInExpedition => ExpdStatus is ExpeditionStatusType.Doing or ExpeditionStatusType.Done;

    /// <summary>
    /// The chosen destination, or that of the last party, for which its usual road counts if it found a rare sight; 0 when nobody can
    /// go there any more.
    /// </summary>
    public int SelectExpeditionMstId
    {
        get
        {
            var last = Player.ExpeditionData?.mst_expedition_id ?? 0;
            if (IsInExpedition) return last;

            var next = _selectedId != 0 ? _selectedId : MstExpedition.instance.Search(last)?.groupId ?? 0;
            return MstExpedition.instance.Search(next) is { } row && IsOffered(row) ? next : 0;
        }
        set => _selectedId = value;
    }

    /// <summary>The chosen people as they are now, or the last party.</summary>
    public List<Unit> SelectUnitList
    {
        get => _selectedUnits.Count > 0 && !IsInExpedition
            ? [.. _selectedUnits.Select(static unit => Player.SearchUnit(unit.id)).OfType<Unit>()]
            : UnitManager.GetUnitTeamList(PartyType.Expedition);
        set => _selectedUnits = value;
    }

    public int ElapsedSec => -TimeUtil.GetRemainingTimeTotalSeconds(Player.ExpeditionData?.started_at);

    public string ElapsedTime
    {
        get
        {
            if (ExpdStatus == ExpeditionStatusType.Done) return TimeUtil.REMAINING_COMPLETE;
            if (ExpdStatus != ExpeditionStatusType.Doing) return TimeUtil.REMAINING_DEFAULT;

            TimeUtil.UpdateElapsedTime(Player.ExpeditionData!.started_at, out _, out var text);
            return text;
        }
    }

    /// <summary>The player can send a party there now. Destinations of events are offered while their event runs.</summary>
    public static bool IsOffered(MstExpedition.Param row) =>
        !row.IsRare && (row.eventId < 1 || StageManager.GetEventIds().Contains(row.eventId));

    /// <summary>Takes over what the server has just answered.</summary>
    public void UpdateExpeditionStatus()
    {
        ExpdStatus = StatusOf(Player.ExpeditionData);
        if (ExpdStatus != ExpeditionStatusType.Done || Player.ExpeditionData!.limited_at == s_toldReturn) return;

        s_toldReturn = Player.ExpeditionData.limited_at ?? "";
        NotificationMessage.Open("遠征が完了しました");
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnFrame() => UpdateExpeditionStatus();

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    ExpeditionStatusType StatusOf(ExpeditionData? expedition)
    {
        if (expedition is null || TimeUtil.IsNullOrEmpty(expedition.started_at) && TimeUtil.IsNullOrEmpty(expedition.limited_at))
            return ExpeditionStatusType.Prepare;
        if (expedition.received_at == TimeUtil.TIMESTAMP_EMPTY)
            return TimeUtil.GetRemainingTimeTotalSeconds(expedition.limited_at) >= 0 ? ExpeditionStatusType.Doing : ExpeditionStatusType.Done;

        return _selectedId > 0 && _selectedUnits.Count > 0 ? ExpeditionStatusType.Ready : ExpeditionStatusType.Prepare;
    }
}
